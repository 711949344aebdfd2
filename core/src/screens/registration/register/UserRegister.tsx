import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOnLeave } from '@/common/hooks/useOnLeave';
import { escapeHtml } from '@/common/html/build';
import { Button } from '@/components/buttons/Button';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputField } from '@/components/inputs/InputField';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { GeneralPopUp } from '@/components/popups/GeneralPopUp';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { usePasswordPair } from '@/screens/registration/usePasswordPair';
import { COLORS } from '@/theme/palette';
import { CountryCodeText } from './CountryCodeText';
import { useEmailField } from './useEmailField';
import type { RegisterContent } from './useRegisterContent';
import type { Refusal, RegisterFormValues } from './useRegistration';

/** By then the country's sheet has gone and its page has come, in milliseconds. */
const UNTIL_FOCUS = 1000;

interface UserRegisterProps {
  content: RegisterContent;
  /** Gets the form, once the visitor has confirmed the country. */
  onCreateAccountPress(values: RegisterFormValues): void;
  /** A captcha was solved, and the form is about to be sent. */
  isSettling: boolean;
  /** Stands under the e-mail address until address, country or password is changed. */
  msgCardRequiredInfo?: Refusal;
  onEdit(): void;
}

/** Asks for e-mail address, country and password. */
export function UserRegister({
  content: { texts, countries, chosenIndex, chooseCountry },
  onCreateAccountPress,
  isSettling,
  msgCardRequiredInfo: refusal,
  onEdit,
}: UserRegisterProps) {
  const { t } = useTranslation();
  const address = useEmailField(texts);
  const passwords = usePasswordPair();
  const [isAsking, setAsking] = useState(false);
  const { afterClosing, onDismiss } = useAfterClosing();
  const country = countries[chosenIndex];
  useOnLeave(passwords.reset);

  const send = () =>
    onCreateAccountPress({
      txtEmail: address.email,
      txtPassword: passwords.password,
      selectedCountry: country?.name ?? '',
      defaultCountry: chosenIndex,
    });
  const isComplete = address.isValid && passwords.isValid && Boolean(country) && !refusal?.blocksForm;
  const isEnabled = isComplete && !isSettling;
  const confirm = () => {
    setAsking(false);
    // The address may have turned out to be taken meanwhile.
    if (isComplete) afterClosing(send);
  };

  const countryLabel = texts.countryLabel || t('country');
  const toggle = { showLabel: texts.showLabel, hideLabel: texts.hideLabel };
  return (
    <View style={styles.form}>
      <View style={styles.head}>
        {texts.registerSubHeading ? (
          <Body size="small" tone="muted">
            {texts.registerSubHeading}
          </Body>
        ) : null}
        <Heading level={1}>{texts.registerHeading || t('createAccount')}</Heading>
      </View>
      <InputField
        required
        editable
        title={texts.registrationEmailAddress || t('emailAddress')}
        hint={texts.registrationEmailAddressPlaceholder || t('enterYourEmailAddress')}
        maxLength={100}
        keyboardType="email-address"
        returnKeyType="default"
        autoComplete="email"
        textContentType="username"
        value={address.value}
        errorText={address.error || refusal?.messageText}
        onChangeText={(text) => {
          address.type(text);
          onEdit();
        }}
        onEndEditing={address.leave}
      />
      <View>
        <FieldTitle required title={countryLabel} />
        <CountryCodeText
          label={countryLabel}
          list={countries}
          placeholderText={texts.countryPlaceholder || t('selectYourCountry')}
          defaultSelectedIndex={chosenIndex}
          onItemSelected={(chosen) => {
            chooseCountry(chosen);
            onEdit();
            if (!passwords.password) passwords.focusPassword(UNTIL_FOCUS);
          }}
        />
      </View>
      <InputField
        {...passwords.passwordField}
        {...toggle}
        onChangeText={(text) => {
          passwords.passwordField.onChangeText(text);
          if (text !== passwords.password) onEdit();
        }}
        title={texts.registrationPassword || t('password')}
        hint={texts.passwordPlaceholder || t('yourPassword')}
      />
      <InputField
        {...passwords.confirmationField}
        {...toggle}
        title={texts.registrationConfirmPassword || t('confirmPassword')}
        hint={texts.confirmPasswordPlaceholder || t('repeatYourPassword')}
        onSubmitEditing={() => setAsking(isEnabled)}
      />
      <Button
        capitalize
        disabled={!isEnabled}
        leftIcon={isSettling && <ActivityIndicator aria-hidden color={COLORS.tuvoraWhite} />}
        onPress={() => setAsking(true)}
        accessibilityID={TEST_IDS.REGISTER_BUTTON_REGISTER}
        clickEvent={ScreenMap.VerifyPhone}
        style={styles.button}
      >
        {texts.registrationCtaLabel || t('createAccount')}
      </Button>

      {address.captcha}
      <GeneralPopUp
        Visible={isAsking}
        heading={texts.registerPopupHeading || t('confirmation')}
        Description={getDynamicValues(texts.registerPopupDescription || '{0}', [
          escapeHtml(country?.displayname),
        ])}
        SubmitButtonText={texts.registerPopupContinueLabel || t('confirmButton')}
        CancelButtonText={texts.registerPopupCancelLabel || t('cancelButton')}
        onPressContinue={confirm}
        onClose={() => setAsking(false)}
        onDismiss={onDismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 20 },
  head: { gap: 2 },
  button: { marginTop: 8 },
});
