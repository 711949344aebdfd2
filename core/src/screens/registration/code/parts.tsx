import { StyleSheet, View } from 'react-native';
import { InputStatusType } from '@/common/enums/display';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { ResendRow } from '../ResendRow';
import type { CodeState } from './codeState';
import type { CodeTexts } from './codeTexts';

export const InfoCard = ({ text, errorType }: { text: string; errorType?: string }) => (
  <ClosableMessageCard messageText={text} errorType={errorType} showClose={false} style={styles.card} />
);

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
  code: { fontSize: 20, letterSpacing: 10 },
});
