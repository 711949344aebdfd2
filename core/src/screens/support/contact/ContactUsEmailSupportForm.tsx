import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SUPPORT_EMAIL_ADDRESS } from '@/common/constants/support';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import type { PickedImage } from '@/common/files/attachments';
import { trimMoreSpaces } from '@/common/format/texts';
import { validateEmptyInput } from '@/common/validate/fields';
import { validateEmail, validateFirstName, validateLastName } from '@/common/validate/personalDetails';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputField } from '@/components/inputs/InputField';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { AddAttachmentCard } from './AddAttachmentCard';
import { type SupportRequest, writeToSupport } from './supportMail';

const QUESTION = 'How can we help?';
const subjects = [{ name: 'Prepaid' }, { name: 'Postpaid' }];
const atStart = {
  txtFirstName: '',
  txtLastName: '',
  txtEmailAddress: '',
  txtSubject: 'Prepaid',
  txtMessageBody: '',
};

interface SupportFormProps {
  onSubmitPress(request: SupportRequest): void;
  hideMessageDescription?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Collects a request to customer service. It is in English in every country. */
export function ContactUsEmailSupportForm({
  onSubmitPress,
  hideMessageDescription,
  style,
}: SupportFormProps) {
  const [photos, setPhotos] = useState<PickedImage[]>([]);
  const { values, field, setValue, hasErrors, judgeAll } = useJudgedFields(atStart, {
    txtFirstName: ({ txtFirstName }) => validateFirstName(txtFirstName),
    txtLastName: ({ txtLastName }) => (txtLastName.trim() ? validateLastName(txtLastName) : ''),
    txtEmailAddress: ({ txtEmailAddress }) => validateEmail(txtEmailAddress),
    txtMessageBody: ({ txtMessageBody }) => validateEmptyInput(txtMessageBody, QUESTION),
  });
  const { txtLastName, ...required } = values;
  const isFilledIn = Object.values(required).every((value) => value.trim());

  const submit = () => {
    if (!judgeAll()) return;
    onSubmitPress({
      ...values,
      txtFirstName: trimMoreSpaces(values.txtFirstName),
      txtLastName: trimMoreSpaces(txtLastName),
      imagesObjectArray: photos,
    });
  };

  return (
    <FormPanel style={style}>
      <InputField {...field('txtFirstName')} title="First Name" required maxLength={50} />
      <InputField {...field('txtLastName')} title="Last Name" maxLength={75} />
      <InputField
        {...field('txtEmailAddress')}
        title="Email"
        required
        maxLength={100}
        keyboardType="email-address"
        autoComplete="email"
      />
      <View>
        <FieldTitle title="Subject" required />
        <SimpleDropDown
          title="Subject"
          list={subjects}
          defaultSelectedIndex={0}
          placeholderText="Select an option"
          onItemSelected={({ name }) => setValue('txtSubject', name)}
        />
      </View>
      <InputField
        {...field('txtMessageBody')}
        title={QUESTION}
        required
        multiline
        maxLength={300}
        hint="Max 300 Characters"
        showTextLengthCounter
        inputTextStyle={styles.message}
      />
      {!hideMessageDescription && (
        <Body size="small" testID={TEST_IDS.CONTACTUSEMAILSUPPORT_LABEL_DETAILS}>
          Please enter the details of your request. A member of our support staff will respond as soon as
          possible.
        </Body>
      )}
      <View>
        <FieldTitle title="Attachment" />
        <AddAttachmentCard onSelectedImage={setPhotos} />
      </View>
      <Button
        disabled={!isFilledIn || hasErrors}
        onPress={submit}
        clickEvent={CLICK_EVENTS.EMAIL_SUPPORT_SUCCESS}
        accessibilityID={TEST_IDS.CONTACT_US_BUTTON_SUBMIT}
      >
        SUBMIT
      </Button>
      <View style={styles.mailbox}>
        <Body testID={TEST_IDS.CONTACTUSEMAILSUPPORT_LABEL_EMAILUS}>You can also Email us at</Body>
        <TextLink size={16} onPress={() => writeToSupport(values.txtSubject)}>
          {SUPPORT_EMAIL_ADDRESS}
        </TextLink>
      </View>
    </FormPanel>
  );
}

const styles = StyleSheet.create({
  message: { height: 150, paddingVertical: 12, textAlignVertical: 'top' },
  mailbox: { alignItems: 'center' },
});
