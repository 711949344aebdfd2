/*
 * Draws one form for two ways to name an account: by mobile number, with a country picker above
 * the field, or by email address. `useResetContent` supplies the page and its texts, and
 * `useResetRequest` holds the chosen method, the typed text, its error and the sending. What the
 * customer enters goes to that second hook and comes back as props. The button and the keyboard's
 * submit key both call the same `send`. Headings and labels fall back to the app's translations
 * where the page has none.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { showToast } from '@/common/errors/toasts';
import { Button } from '@/components/buttons/Button';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputField } from '@/components/inputs/InputField';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { countryPickerRows } from './countryPickerRows';
import { MethodChoice } from './password/MethodChoice';
import { useResetContent } from './password/passwordContent';
import { ResetMethod } from './password/resetMethod';
import { useResetRequest } from './password/useResetRequest';
import { useHeldPushMessages } from './useHeldPushMessages';

/**
 * These two sets are spread into a single `InputField` whose `key` is the method, so a switch
 * mounts a fresh field instead of changing the keyboard type and the length limit of the old one.
 * `as const` keeps the values as literal types.
 */
const emailField = { keyboardType: 'email-address', autoComplete: 'email', maxLength: 100 } as const;
const numberField = {
  keyboardType: 'number-pad',
  autoComplete: 'tel',
  maxLength: 16,
  ignoresGaps: true,
} as const;

/** For a customer who can't sign in: where shall the PIN for a new password go? */
export function ResetPassword({ navigation, route }: ScreenProps<'ResetPasswordScreen'>) {
  const { t } = useTranslation();
  const { page, texts, mobileLabel, emailPrompt } = useResetContent();
  const reset = useResetRequest(navigation, emailPrompt);
  const isMobile = reset.method === ResetMethod.MOBILE;
  // Names from the page are matched by position, so `texts.countryList` must have the order of
  // `countryPickerRows`. A missing or empty name leaves the row's own: with three rows and two
  // names, the third keeps its `displayname`. `name` is not touched, because the selected index is
  // found by it; these rows are copies, so comparing the objects themselves would find nothing.
  const countries = countryPickerRows.map((row, place) => ({
    ...row,
    displayname: texts.countryList?.[place]?.countryName || row.displayname,
  }));

  // Serves both the close icon and the cancel button.
  const goBack = () => {
    Keyboard.dismiss();
    moveTo(navigation, 'back');
  };
  useHeldPushMessages(navigation);

  // Stays undefined until the page's texts are there, and for good if the route doesn't ask for
  // the notice.
  const notice = route.params?.showMigrateToWSO2 ? texts.migrateToWSO2 : undefined;
  // Depends on the text alone: the toast shows when the text arrives, and typing, which renders
  // the screen again, doesn't repeat it.
  useEffect(() => {
    if (notice) showToast(notice);
  }, [notice]);

  return (
    <>
      <Screen
        title={null}
        header={{ hideMenuBack: true, close: { onPress: goBack } }}
        page={page}
        isBusy={reset.isBusy}
        contentStyle={styles.content}
      >
        <View style={styles.head}>
          <Heading level={1} testID={TEST_IDS.RESETPWD_LABEL_RESET}>
            {texts.resetPwdTitle || t('resetPassword')}
          </Heading>
          <HTMLTextComponent isFlush text={texts.resetPwdDescription} navigation={navigation} />
          <MethodChoice texts={texts} chosen={reset.method} onChoose={reset.chooseMethod} />
        </View>
        {isMobile && (
          <View>
            <FieldTitle
              title={texts.countryLabel || t('country')}
              accessibilityIDLabel={TEST_IDS.VERIFYPHONE_LABEL_COUNTRY}
            />
            <SimpleDropDown
              country
              list={countries}
              defaultSelectedIndex={countries.findIndex(({ name }) => name === reset.row?.name)}
              onItemSelected={reset.chooseCountry}
              placeholderText={texts.countryPlaceHolder || t('selectYourCountry')}
            />
          </View>
        )}
        <InputField
          key={reset.method}
          {...(isMobile ? numberField : emailField)}
          title={isMobile ? mobileLabel || t('mobileNumber') : texts.resetPwdEmailLabel || t('emailAddress')}
          hint={isMobile ? (reset.row?.PlaceHolder ?? mobileLabel) : undefined}
          value={reset.text}
          errorText={reset.error}
          onChangeText={reset.type}
          onSubmitEditing={reset.send}
          accessibilityID={TEST_IDS.VERIFYPHONE_TEXTINPUT_MOBILENUMBER}
        />
        <View style={styles.buttons}>
          <Button
            capitalize
            disabled={!reset.canSend}
            onPress={reset.send}
            accessibilityID={TEST_IDS.RESET_PWD_BUTTON_RESET}
            clickEvent={ScreenMap.UserLogin}
          >
            {texts.resetPwdButtonLabel || t('resetPassword')}
          </Button>
          <Button
            outline
            capitalize
            onPress={goBack}
            accessibilityID={TEST_IDS.RESET_PWD_BUTTON_CANCEL}
            clickEvent={ScreenMap.UserLogin}
          >
            {texts.resetPwdButtonCancelLabel || t('Cancel')}
          </Button>
        </View>
      </Screen>
      {reset.captcha}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  head: { gap: 8 },
  buttons: { gap: 12, marginTop: 8 },
});
