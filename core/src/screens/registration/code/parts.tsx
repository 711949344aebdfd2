import { StyleSheet, View } from 'react-native';
import { InputStatusType } from '@/common/enums/display';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { InfoIconSVG } from '@/components/icons/signs';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ResendRow } from '../ResendRow';
import type { CodeState } from './codeState';
import type { CodeTexts } from './codeTexts';

export const InfoCard = ({ text, errorType }: { text: string; errorType?: string }) => (
  <ClosableMessageCard messageText={text} errorType={errorType} showClose={false} style={styles.card} />
);

/** The back end was asked too often. It stays for as long as the screen. */
export function LimitCard({ text }: { text: string }) {
  // The British card is light, whatever it is given.
  const isLight = useReskinStyle()(ReskinTypes.isGBReskinEnabled);
  return (
    <ClosableMessageCard
      messageText={text}
      renderIcon={<InfoIconSVG width={17} height={17} stroke={isLight ? undefined : COLORS.tuvoraWhite} />}
      showClose={false}
      style={[styles.card, styles.limit]}
    />
  );
}

export const Recipient = ({ title, value }: NonNullable<CodeTexts['recipient']>) => (
  <InputField
    title={title}
    value={value}
    onChangeText={() => undefined}
    editable={false}
    accessibilityID={TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_COUNTRYCODE}
  />
);

interface CodeFieldProps {
  texts: CodeTexts;
  state: CodeState;
  totalDigits: number;
  onChange(code: string): void;
  onFocus(): void;
  onResend(): void;
}

export function CodeField({ texts, state, totalDigits, onChange, onFocus, onResend }: CodeFieldProps) {
  const { txtVerificationCode: code, errOTP: error, isOTPVerified, placeHolder, resendAt } = state;
  return (
    <View>
      <InputField
        title={texts.codeTitle}
        hint={placeHolder ? undefined : texts.codeHint}
        value={code}
        onChangeText={onChange}
        onFocus={onFocus}
        errorText={error}
        keyboardType="number-pad"
        maxLength={totalDigits}
        isOneTimeCode
        dontShowSucceessStyle={!isOTPVerified}
        renderRightIcon={isOTPVerified && !error ? getIconByInputStatus(InputStatusType.SUCCESS) : undefined}
        inputTextStyle={Boolean(code) && styles.code}
        accessibilityID={TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP}
      />
      <ResendRow
        resendAt={resendAt}
        waitingLabel={texts.resendIn}
        label={texts.resend}
        onPress={onResend}
        testID={TEST_IDS.PROFILE_ADDRESS_VERIFY_BUTTON_RESENDCODE}
        timeTestID={TEST_IDS.ADDRESSVERIFICATION_LABEL_TIMERCOUNT}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 14 },
  limit: { backgroundColor: COLORS.tuvoraErrorRed },
  code: { fontSize: 20, letterSpacing: 10 },
});
