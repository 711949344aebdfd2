import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { InputStatusType } from '@/common/enums/display';
import { useCountdown } from '@/common/hooks/useCountdown';
import { TextLink } from '@/components/buttons/TextLink';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import type { VerifyTexts } from './useVerifyContent';
import { CODE_LENGTH, isWholeCode } from './verifyState';

interface CodeStepProps {
  texts: VerifyTexts;
  code: string;
  resendAt?: number;
  onChange(code: string): void;
  onEditNumber(): void;
  onResend(): void;
}

/** What follows the number once a code has gone to it. */
export function CodeStep({ texts, code, resendAt, onChange, onEditNumber, onResend }: CodeStepProps) {
  const { t } = useTranslation();
  const labels = texts.frmFields;
  const isWhole = isWholeCode(code);
  return (
    <View style={styles.step}>
      <TextLink
        accessibilityID={TEST_IDS.VERFIYPHONE_TEXTBUTTON_EDITMOBILE}
        clickEvent={CLICK_EVENTS.VERIFYPHONE_EDIT_MOBILE}
        onPress={onEditNumber}
        style={styles.edit}
      >
        {labels?.ctaEditMobileLabel || t('edit')}
      </TextLink>
      <InputField
        title={labels?.verifyCodeLabel || t('verificationCode')}
        value={code}
        onChangeText={onChange}
        errorText={code && !isWhole ? texts.enterValidOtpErrorMessage || t('otpFiveDigits') : ''}
        keyboardType="number-pad"
        maxLength={CODE_LENGTH}
        isOneTimeCode
        renderRightIcon={isWhole ? getIconByInputStatus(InputStatusType.SUCCESS) : undefined}
        inputTextStyle={styles.code}
        inputFieldContainerStyle={isWhole && styles.whole}
        accessibilityID={TEST_IDS.VERIFYPHONE_TEXTINPUT_CODE}
        accessibilityIDLabel={TEST_IDS.VERIFYPHONE_LABEL_CODE}
      />
      <Resend
        label={labels?.ctaResendVerificationLabel || t('resendVerificationCode').trim()}
        resendAt={resendAt}
        onPress={onResend}
      />
    </View>
  );
}

const asMinutes = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

function Resend({ label, resendAt, onPress }: { label: string; resendAt?: number; onPress(): void }) {
  const seconds = useCountdown(resendAt);
  const isDue = seconds === 0;
  return (
    <Touchable disabled={!isDue} onPress={onPress} style={styles.resend}>
      <Body
        testID={TEST_IDS.VERIFYPHONE_LABEL_TIMER}
        size="small"
        tone={isDue ? 'link' : 'muted'}
        style={isDue && styles.link}
      >
        {isDue ? label : `${label} ${asMinutes(seconds)}`}
      </Body>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The link belongs to the number above, and the room around both links is that for a finger.
  step: { marginTop: -16, marginBottom: -8 },
  edit: { alignSelf: 'flex-end' },
  code: { letterSpacing: 10 },
  whole: { borderColor: tones.success.classic },
  resend: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: TOUCH_SIZE },
  link: { textDecorationLine: 'underline' },
});
