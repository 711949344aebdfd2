import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NO_NUMBER } from '@/common/constants/markers';
import { dayjs } from '@/common/dates/dayjs';
import { removeHtmlTags } from '@/common/html/clean';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { BIRTH_DATE_FORMAT, BirthDateField } from '@/components/dates/BirthDateField';
import { DropDownSearchList } from '@/components/dropdowns/DropDownSearchList';
import { InputField } from '@/components/inputs/InputField';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { FormPanel } from '@/components/layout/FormPanel';
import { ShowMoreText } from '@/components/rows/ShowMoreText';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { portInDetails } from '@/gateway/store/oldActions';
import { birthDateFault, isPortable, numberFault, type PortInTexts, type Provider } from './portInRules';

export interface PortInFormResult {
  txtMobile: string;
  txtCurrentProvider: string;
  txtDOB: string;
}

interface SimPortNumberFormProps {
  aemData?: PortInTexts;
  /** Called once the number is stored. */
  onContinuePress(result: PortInFormResult): void;
  onCancelPress(): void;
  onDoLaterPress(): void;
  style?: StyleProp<ViewStyle>;
}

const agreements = ['contractInfo', 'portingInfo', 'advertisingInfo', 'partnersInfo'] as const;

/** Asks for the number to bring, its operator and the date of birth that the operator knows. */
export function SimPortNumberForm({ aemData: texts = {}, style, ...host }: SimPortNumberFormProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const stored = useSelector(({ oldReducer }: RootState) => oldReducer.portIn) ?? {};
  const [isTyping, setTyping] = useState(false);
  // An operator of an earlier visit shows, but has to be picked again.
  const [provider, setProvider] = useState<Provider>();
  const [agreesToPorting, setAgreesToPorting] = useState(false);
  const { values, field, setValue, errorOf, isComplete } = useJudgedFields(
    {
      txtDOB: stored.dob ? dayjs(stored.dob).format(BIRTH_DATE_FORMAT) : '',
      txtMobile: (stored.msisdn !== NO_NUMBER && stored.msisdn) || '',
    },
    {
      txtDOB: ({ txtDOB }) => birthDateFault(txtDOB, texts),
      txtMobile: ({ txtMobile }) => numberFault(txtMobile, isTyping, texts),
    },
  );

  const submit = () => {
    if (!provider?.value) return;
    const dob = dayjs(values.txtDOB, BIRTH_DATE_FORMAT).toISOString();
    dispatch(portInDetails({ dob, previousProvider: provider.value, msisdn: values.txtMobile }));
    host.onContinuePress({ ...values, txtCurrentProvider: provider.value });
  };

  return (
    <View style={[styles.form, style]}>
      <FormPanel>
        {Boolean(texts.title) && <Heading level={3}>{texts.title}</Heading>}
        <BirthDateField
          title={texts.dobTitle || t('dateOfBirth')}
          description={texts.dobDesc}
          value={values.txtDOB}
          errorText={errorOf('txtDOB')}
          onChange={(text) => setValue('txtDOB', text)}
        />
        <InputField
          {...field('txtMobile')}
          accessibilityID={TEST_IDS.SIMPORTNUMBER_TEXTINPUT_MOBILENUMBER}
          title={texts.mobileNumberLabel || t('mobileNumber')}
          required
          editable
          ignoresGaps
          keyboardType="number-pad"
          maxLength={15}
          onChangeText={(text) => setValue('txtMobile', text)}
          onFocus={() => setTyping(true)}
          onEndEditing={() => setTyping(false)}
        />
        <DropDownSearchList
          identifierString="current_provider"
          headerTitleText={texts.currentProviderLabel}
          headerDescriptionText={texts.currentProviderDesc}
          placeholderText={texts.currentProviderDefaultSelectValue}
          modelPlaceholderText={t('searchProvider')}
          originalDataListArray={texts.currentProvidersOptions}
          defaultSelectedString={stored.previousProvider}
          onItemSelected={({ full_object }) => setProvider(full_object)}
          renderLeftIconInput={null}
          showSearchBar
          required
        />
      </FormPanel>
      {agreements.some((name) => texts[name]) && (
        <FormPanel style={styles.agreements}>
          {agreements
            .filter((name) => texts[name])
            .map((name) => (
              <TVCheckBox
                key={name}
                isHtml
                onCheckChanged={(isTicked) => name === 'portingInfo' && setAgreesToPorting(isTicked)}
              >
                <ShowMoreText numberOfLines={2} ShowMore={texts.moreLabel} textStyle={styles.agreement}>
                  {removeHtmlTags(texts[name])}
                </ShowMoreText>
              </TVCheckBox>
            ))}
        </FormPanel>
      )}
      <View style={styles.buttons}>
        <Button
          accessibilityID={TEST_IDS.SIMPORT_NUMBER_BUTTON_CONITNUE}
          capitalize
          disabled={!(isComplete && isPortable(values.txtMobile) && provider?.name && agreesToPorting)}
          onPress={submit}
        >
          {texts.continueButtonLabel || t('Continue')}
        </Button>
        <Button
          accessibilityID={TEST_IDS.SIMPORT_NUMBER_BUTTON_CANCEL}
          capitalize
          outline
          onPress={host.onCancelPress}
        >
          {texts.cancelbuttonlabel || t('Cancel')}
        </Button>
        <TextLink
          accessibilityID={TEST_IDS.SIMPORT_NUMBER_TEXTBUTTON_DOITLATER}
          onPress={host.onDoLaterPress}
          style={styles.later}
        >
          {texts.doitLaterButtonLabel || t('willDoItLater')}
        </TextLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  agreements: { gap: 12 },
  agreement: { fontSize: 14, lineHeight: 20 },
  buttons: { gap: 12 },
  later: { alignSelf: 'center' },
});
