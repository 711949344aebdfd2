import { StackActions } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { formatSecondsTimer } from '@/common/dates/durations';
import { ESIMessageCardType, InputStatusType } from '@/common/enums/display';
import { OtpInputLength } from '@/common/enums/journeys';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { Button } from '@/components/buttons/Button';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { MessageCard } from '@/components/cards/MessageCard';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { InputField } from '@/components/inputs/InputField';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { tones } from '@/components/text/tones';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useNewPasswordContent } from './password/passwordContent';
import { ResetMethod } from './password/resetMethod';
import { roomForRules } from './password/roomForRules';
import { useNewPassword } from './password/useNewPassword';
import { ResendRow } from './ResendRow';

/** Takes the PIN that the first step has sent, and the new password. */
export function CreateNewPasswordScreen({ navigation, route }: ScreenProps<'CreateNewPasswordScreen'>) {
  const { resetType = ResetMethod.EMAIL, email = '', msisdn = '', countrycode = '' } = route.params ?? {};
  const { t } = useTranslation();
  const { page, texts } = useNewPasswordContent();
  const form = useNewPassword(navigation, { resetType, email, msisdn, countrycode }, texts);
  const { pair, error, isPinValid } = form;
  const [showsInfo, setShowsInfo] = useState(true);
  const destination =
    resetType === ResetMethod.MOBILE ? validateCountryCode(msisdn, Config.countryCode) : email;

  // The button is at the other end of the page.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (error) scroll.current?.scrollTo({ y: 0 });
  }, [error]);

  return (
    <>
      <Screen
        title={null}
        header={{
          hideMenuBack: true,
          close: { onPress: () => navigation.dispatch(StackActions.popToTop()) },
        }}
        page={page}
        isBusy={form.isBusy}
        scrollRef={scroll}
        scrollProps={roomForRules()}
        contentStyle={styles.content}
      >
        <View style={styles.head}>
          <Heading level={1} testID={TEST_IDS.CREATENEWPWD_LABEL_HEADING}>
            {texts.compHeading || t('createNewPassword')}
          </Heading>
          <Body testID={TEST_IDS.CREATENEWPWD_LABEL_DESC}>
            {texts.compHeadingDescription || t('loggedInAutomatically')}
          </Body>
        </View>
        {error && (
          <MessageCard
            key={error.at}
            cardType={ESIMessageCardType.ERROR}
            messageText={error.text}
            showRightIcon={false}
            onHideMessageCardCallback={form.clearError}
            style={styles.error}
          />
        )}
        {showsInfo && (
          <ClosableMessageCard
            messageText={`${(texts.alertSuccessSuffixMsg || t('enterTheCode')).trimEnd()} ${destination}`}
            onPressClose={() => setShowsInfo(false)}
            style={styles.info}
          />
        )}
        <View>
          <InputField
            {...form.pinField}
            title={texts.frmLabelPin || t('enterPin')}
            keyboardType="number-pad"
            maxLength={OtpInputLength.five}
            isOneTimeCode
            returnKeyType="next"
            onSubmitEditing={() => pair.focusPassword()}
            renderRightIcon={isPinValid ? getIconByInputStatus(InputStatusType.SUCCESS) : undefined}
            inputTextStyle={styles.pin}
            inputFieldContainerStyle={isPinValid && styles.valid}
            accessibilityID={TEST_IDS.CREATEPASSWORD_TEXTINPUT_PIN}
          />
          <ResendRow
            resendAt={form.resendAt}
            waitingLabel={t('resendPinAfter')}
            formatTime={formatSecondsTimer}
            label={texts.compResendPinText || t('resendPin')}
            onPress={form.resendPin}
            testID={TEST_IDS.CREATENEWPWD_LABEL_RESENDPIN}
            timeTestID={TEST_IDS.CREATENEWPWD_LABEL_TIMER}
          />
        </View>
        <InputField
          {...pair.passwordField}
          title={texts.frmLabelNewPwd || t('enterNewPassword')}
          required={false}
          showPwdIcon
          showCaution={false}
          accessibilityID={TEST_IDS.CREATEPASSWORD_TEXTINPUT_PASSWORD}
        />
        <InputField
          {...pair.confirmationField}
          title={texts.frmLabelReEnterNewPwd || t('reEnterNewPassword')}
          required={false}
          showPwdIcon
          showCaution={false}
          onSubmitEditing={form.sendPassword}
          accessibilityID={TEST_IDS.CREATEPASSWORD_TEXTINPUT_REENTERPASSWORD}
        />
        <Button
          capitalize
          disabled={!form.canContinue}
          onPress={form.sendPassword}
          style={styles.button}
          accessibilityID={TEST_IDS.CREATENEWPWD_BUTTON_CONTINUE}
          clickEvent={ScreenMap.UserLogin}
        >
          {texts.frmBtnPrimaryLabel || t('continueLabel')}
        </Button>
      </Screen>
      {form.captcha}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  head: { gap: 8 },
  error: { marginHorizontal: 0, marginTop: 0 },
  info: { paddingHorizontal: 16, paddingVertical: 14 },
  pin: { fontSize: 20, letterSpacing: 10 },
  valid: { borderColor: tones.success.classic },
  button: { marginTop: 8 },
});
