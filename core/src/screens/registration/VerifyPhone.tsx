/*
 * Runs two steps on one screen: first a mobile number with its country, then the code that was
 * sent to it. `useVerifyPhone` holds the state; the fields pass their input to it and draw what
 * comes back, and `state.step` decides which step shows. Ways out depend on two separate
 * questions: whether linking may be skipped, and whether the caller offers a return. At the end
 * `completion` drives the congratulation, whose closing and dismissal are reported back to it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { APP_CONFIG, Config } from '@/common/config/config';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { VerifyPhone as VerifyPhoneIcon } from '@/components/icons/things';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputField } from '@/components/inputs/InputField';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { countryPickerRows } from './countryPickerRows';
import { CodeStep } from './verify/CodeStep';
import { Congratulation, LogoutBlock, Note, Notices } from './verify/parts';
import { useVerifyContent } from './verify/useVerifyContent';
import { useVerifyPhone } from './verify/useVerifyPhone';
import { toDashboardScreen } from './verify/waysOn';

/** Links a mobile number to the signed-in account, by a code that is sent to it. */
export function VerifyPhone({ navigation, route: { params = {} } }: ScreenProps<'VerifyPhone'>) {
  // The screen may be opened without parameters, hence the default `{}` above. Each flag is then
  // undefined: the country picker and the log-out block show, and the header has no back button.
  const { email, currentCountry, hideCountryLogout, showCrossButton, fromPostpaid } = params;
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { page, texts, congratulation, register } = useVerifyContent(currentCountry);
  const verify = useVerifyPhone(navigation, params, texts);
  // `row` has to be the very object from `countryPickerRows`, since the picker finds its place
  // with `indexOf`, which compares by identity. An equal copy would give -1.
  const { state, row, completion, isBusy } = verify;
  const labels = texts.frmFields;
  // The code step locks the number field, so that the number can't drift from the one that the
  // code went to. It also hides the subheading and the skip link.
  const isCodeStep = state.step === 'code';
  // Decided once, on the first render, so the picker neither appears nor vanishes if
  // `Config.countryCode` changes while the screen is open. It is left out only if the caller sets
  // `hideCountryLogout` and a country code is configured; with the flag but no code it still
  // shows.
  const [asksCountry] = useState(() => !hideCountryLogout || !Config.countryCode);
  // A text of blanks becomes empty here, and so draws no note.
  const promotion = register?.extraBlockRegisterPromoMessage?.trim();

  // With `forceLogin` the close icon and the skip link are both left out.
  const maySkip = !APP_CONFIG.forceLogin;
  // Decides on the header's back button, and on whether the hardware key is taken over below while
  // nothing is running.
  const mayReturn = showCrossButton || fromPostpaid;
  const skip = () => toDashboardScreen(navigation);
  // With no page behind, the way back ends at the dashboard.
  const goBack = () => (navigationRef.canGoBack() ? moveTo(navigation, 'back') : skip());
  // The close icon stays visible during a request, so the check for `isBusy` has to be made here.
  const close = () => {
    if (isBusy) return;
    skip();
    reportPress({
      text: t('close'),
      element: ScreenMap.DashboardScreen,
      clickId: TEST_IDS.VERFIYPHONE_TEXTBUTTON_TODASHBOARD,
    });
  };
  // Behind a first link lies the sign-in form, which a customer who is signed in has no use for.
  useHardwareBack(
    () => {
      // During a request the press is swallowed: nothing moves, but the answer is still `true`,
      // which in React Native marks it as handled and keeps the default way back from running.
      // Otherwise, where skipping is allowed and no return is offered, the key does the same as
      // skipping.
      if (!isBusy) skip();
      return true;
    },
    isBusy || (maySkip && !mayReturn),
  );

  // The address is given as the `hint` of a locked field with an empty value, so it can be read
  // but is no input of this form. `Congratulation` stands beside `Screen`, and its visibility
  // hangs on `completion.stage` alone.
  return (
    <>
      <Screen
        title={null}
        header={{
          hideMenuBack: !mayReturn,
          close: maySkip
            ? { onPress: close, testID: TEST_IDS.VERFIYPHONE_TEXTBUTTON_TODASHBOARD }
            : undefined,
        }}
        onBack={goBack}
        page={page}
        isBusy={isBusy}
        contentStyle={styles.content}
      >
        <View style={styles.head}>
          <VerifyPhoneIcon color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })} />
          <Heading level={1} testID={TEST_IDS.VERIFYPHONE_LABEL_HEADING} style={styles.words}>
            {texts.heading || t('verifyPhoneHeading')}
          </Heading>
          {!isCodeStep && texts.subHeading ? (
            <Body testID={TEST_IDS.VERIFYPHONE_LABEL_ALMOSTTHERE} style={styles.words}>
              {texts.subHeading}
            </Body>
          ) : null}
        </View>
        <Notices state={state} texts={texts} country={row?.name} onClose={verify.close} />
        <InputField
          title={labels?.emailLabel || t('emailAddress')}
          value=""
          hint={email}
          onChangeText={() => undefined}
          editable={false}
          maxLength={100}
          accessibilityID={TEST_IDS.VERIFYPHONE_TEXTINPUT_EMAIL}
          accessibilityIDLabel={TEST_IDS.VERIFYPHONE_LABEL_EMAIL}
        />
        {asksCountry && (
          <View>
            <FieldTitle
              title={labels?.countryLabel || t('country')}
              accessibilityIDLabel={TEST_IDS.VERIFYPHONE_LABEL_COUNTRY}
            />
            <SimpleDropDown
              country
              list={countryPickerRows}
              defaultSelectedIndex={row && countryPickerRows.indexOf(row)}
              onItemSelected={verify.chooseCountry}
              placeholderText={register?.countryPlaceholder || t('selectYourCountry')}
              editable={!currentCountry}
              accessibilityID={TEST_IDS.VERIFYPHONE_DROPDOWN_COUNTRIES}
            />
          </View>
        )}
        <InputField
          title={labels?.mobileLabel || t('mobileNumber')}
          value={state.number}
          hint={row?.PlaceHolder}
          onChangeText={verify.typeNumber}
          errorText={state.numberError}
          editable={!isCodeStep}
          ignoresGaps
          keyboardType="number-pad"
          autoComplete="tel"
          maxLength={16}
          accessibilityID={TEST_IDS.VERIFYPHONE_TEXTINPUT_MOBILENUMBER}
          accessibilityIDLabel={TEST_IDS.VERIFYPHONE_LABEL_MOBILENUMBER}
        />
        {isCodeStep && (
          <CodeStep
            texts={texts}
            code={state.code}
            resendAt={state.resendAt}
            onChange={verify.typeCode}
            onEditNumber={verify.editNumber}
            onResend={verify.sendCode}
          />
        )}
        <Button
          capitalize
          disabled={!verify.canContinue}
          onPress={verify.goOn}
          accessibilityID={TEST_IDS.VERIFYPHONE_BUTTON_CONTINUE}
          clickEvent={ScreenMap.DashboardScreen}
        >
          {(isCodeStep ? labels?.ctaContinueLabel : labels?.buttonCTALabel) || t('Continue')}
        </Button>
        {promotion ? <Note html={promotion} /> : null}
        <View>
          {!hideCountryLogout && (
            <LogoutBlock
              texts={texts}
              onLogOut={() => {
                Keyboard.dismiss();
                verify.logOut();
              }}
            />
          )}
          {maySkip && !isCodeStep && (
            <TextLink accessibilityID={TEST_IDS.VERIFYPHONE_LABEL_SKIP} onPress={skip} style={styles.skip}>
              {labels?.ctaSkipLabel || t('legalRegSkipLabel')}
            </TextLink>
          )}
        </View>
      </Screen>
      <Congratulation
        isVisible={completion.stage === 'congratulating'}
        texts={congratulation}
        number={state.number}
        onClose={completion.closeCongratulation}
        onDismiss={completion.complete}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 24 },
  head: { alignItems: 'center', gap: 8 },
  words: { textAlign: 'center' },
  skip: { alignSelf: 'center' },
});
