import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BirthDateField } from '@/components/dates/BirthDateField';
import { SimpleDropDown, type SimpleDropDownProps } from '@/components/dropdowns/SimpleDropDown';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputField } from '@/components/inputs/InputField';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { NamedOption, RegistrationContent } from './registrationContent';
import type { useHolderFields } from './useHolderFields';

interface HolderFieldsProps {
  holder: ReturnType<typeof useHolderFields>;
  texts: RegistrationContent;
  onDocumentLeft(): void;
}

/** The cursor goes on once the list has slid away. */
const UNTIL_LIST_GONE = 800;

const textField = { required: true, maxLength: 50 };
const nameField = { ...textField, isAutoCapitalize: true, autoCapitalizeType: 'words' } as const;

/** Title, names, date of birth and identity document. */
export function HolderFields({ holder, texts, onDocumentLeft }: HolderFieldsProps) {
  const { t } = useTranslation();
  return (
    <FormPanel>
      <Choice
        title={texts.titleLabel}
        titleID={TEST_IDS.PERSONALDETAILSFR_LABEL_TITLE}
        starID={TEST_IDS.PERSONALDETAILSFR_LABEL_TITLEASTERISK}
        list={texts.titleOptions}
        placeholderText={texts.titlePlaceholder}
        validationReq={texts.titleErrorRequired}
        onItemSelected={(title) => {
          holder.set('title', title);
          holder.focus('firstName', UNTIL_LIST_GONE);
        }}
      />
      <InputField
        {...nameField}
        {...holder.field('firstName')}
        title={texts.firstNameLabel || t('firstName')}
        hint={texts.firstNamePlaceholder}
        autoComplete="given-name"
        textContentType="givenName"
        returnKeyType="next"
        onSubmitEditing={() => holder.focus('lastName')}
        accessibilityID={TEST_IDS.PERSONALDETAILSFR_TEXTINPUT_FIRSTNAME}
      />
      <InputField
        {...nameField}
        {...holder.field('lastName')}
        title={texts.lastNameLabel || t('lastName')}
        hint={texts.lastNamePlaceholder}
        autoComplete="family-name"
        textContentType="familyName"
        accessibilityID={TEST_IDS.PERSONALDETAILSFR_TEXTINPUT_LASTNAME}
      />
      <BirthDateField
        {...holder.birthDate}
        title={texts.dobLabel || t('dateOfBirth')}
        placeholder={texts.dobPlaceholder}
        accessibilityIDLabel={TEST_IDS.PERSONALDETAILSFR_TEXTINPUT_DOB}
      />
      <View style={styles.section}>
        <Heading level={3} testID={TEST_IDS.PERSONALDETAILSFR_LABEL_REGLABEL}>
          {texts.registrationLabel}
        </Heading>
        <Body size="small" testID={TEST_IDS.PERSONALDETAILSFR_LABEL_SIMREGINFO}>
          {texts.simRegistrationInfo}
        </Body>
      </View>
      <Choice
        title={texts.documentLabel}
        titleID={TEST_IDS.PERSONALDETAILSFR_LABEL_TITLEDOC}
        list={texts.documentTypes}
        placeholderText={texts.documentPlaceholder}
        validationReq={texts.documentErrorRequired}
        onItemSelected={(documentType) => {
          holder.set('documentType', documentType);
          holder.focus('documentNumber', UNTIL_LIST_GONE);
        }}
      />
      <InputField
        {...textField}
        {...holder.field('documentNumber')}
        title={texts.documentNumberLabel}
        hint={texts.documentNumberPlacholder}
        submitBehavior="blurAndSubmit"
        onBlur={onDocumentLeft}
        accessibilityID={TEST_IDS.PERSONALDETAILSFR_TEXTINPUT_DOCUMENT}
      />
    </FormPanel>
  );
}

function Choice({
  titleID,
  starID,
  ...dropDown
}: SimpleDropDownProps<NamedOption> & { titleID: string; starID?: string }) {
  return (
    <View>
      <FieldTitle required title={dropDown.title} accessibilityIDLabel={titleID} asteriskID={starID} />
      <SimpleDropDown {...dropDown} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 4, marginTop: 8 } });
