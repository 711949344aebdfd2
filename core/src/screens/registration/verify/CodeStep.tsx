import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { formatSecondsTimer } from '@/common/dates/durations';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { InputStatusType } from '@/common/enums/display';
import { TextLink } from '@/components/buttons/TextLink';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { InputField } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { tones } from '@/components/text/tones';
import { ResendRow } from '../ResendRow';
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
  const resend = labels?.ctaResendVerificationLabel || t('resendVerificationCode').trim();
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
      <ResendRow
        resendAt={resendAt}
        waitingLabel={resend}
        formatTime={formatSecondsTimer}
        label={resend}
        onPress={onResend}
        testID={TEST_IDS.VERIFYPHONE_LABEL_TIMER}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The link belongs to the number above, and has room for a finger around it.
  step: { marginTop: -16 },
  edit: { alignSelf: 'flex-end' },
  code: { letterSpacing: 10 },
  whole: { borderColor: tones.success.classic },
});
