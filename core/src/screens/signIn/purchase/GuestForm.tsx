import { useTranslation } from 'react-i18next';
import { Config } from '@/common/config/config';
import type { Dynamic } from '@/common/types/dynamic';
import { validateMobile } from '@/common/validate/mobileNumbers';
import { validateEmail } from '@/common/validate/personalDetails';
import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { TEST_IDS } from '@/components/testIds';
import { emailInput } from '@/screens/signIn/loginFields';
import { loginFormStyles } from '@/screens/signIn/loginFormStyles';

const atStart = { txtEmail: '', txtMobile: '', txtConfirmMobile: '' };
export type GuestValues = typeof atStart;

interface GuestFormProps {
  /** The login block of the login page. */
  texts: Dynamic;
  onSubmit(values: GuestValues): void;
}

/** Of both number fields. */
const number = {
  required: true,
  editable: true,
  ignoresGaps: true,
  maxLength: 16,
  keyboardType: 'number-pad',
} as const;

/** For buyers without an account: where to write to, and which number the order is for. */
export function GuestForm({ texts, onSubmit }: GuestFormProps) {
  const { t } = useTranslation();

  const missing = texts.validMobileNumberErrorMessage || t('mobileMissing');
  const different = texts.mobileNumberNotMatchErrorMessage || t('confirmMobileDiffers');
  const { values, hasErrors, judgeAll, field, focus } = useJudgedFields(atStart, {
    txtEmail: ({ txtEmail }) =>
      validateEmail(txtEmail, texts.loginEmailMobileErrMessage, texts.errorEmailPatternValidMsg),
    txtMobile: ({ txtMobile }) =>
      validateMobile(txtMobile, missing, texts.mobileNumberFieldPattern, Config.countryCode, true),
    txtConfirmMobile: ({ txtMobile, txtConfirmMobile }) =>
      txtConfirmMobile === txtMobile ? '' : txtConfirmMobile ? different : missing,
  });
  const { txtEmail, txtMobile, txtConfirmMobile } = values;
  const confirmation = field('txtConfirmMobile');
  /** No further digit can make the numbers the same. */
  const isLost = !txtMobile.startsWith(txtConfirmMobile);

  return (
    <>
      <InputField
        {...emailInput}
        {...field('txtEmail')}
        accessibilityID={TEST_IDS.LOGINGUEST_TEXTINPUT_EMAIL}
        title={texts.guestEmailAddressLabel || t('emailAddress')}
        hint={texts.loginEmailAddressPlaceholder || t('yourEmailAddress')}
        autoComplete="email"
        onSubmitEditing={() => focus('txtMobile')}
      />
      <InputField
        {...number}
        {...field('txtMobile')}
        accessibilityID={TEST_IDS.LOGINGUEST_TEXTINPUT_MOBILE}
        title={texts.guestMobileNumberLabel || t('mobileNumber')}
        hint={texts.guestMobileNumberLabel || t('mobileNumber')}
        autoComplete="tel"
      />
      <InputField
        {...number}
        {...confirmation}
        errorText={isLost ? different : confirmation.errorText}
        accessibilityID={TEST_IDS.LOGINGUEST_TEXTINPUT_CONFIRMMOBILE}
        title={texts.guestMobileNumberConfirmLabel || t('repeatMobileNumber')}
        hint={texts.guestMobileNumberConfirmLabel || t('repeatMobileNumber')}
      />
      <Button
        accessibilityID={TEST_IDS.LOGINGUEST_BUTTON_GUESTLOGIN}
        capitalize
        disabled={!txtEmail || !txtMobile || txtMobile !== txtConfirmMobile || hasErrors}
        onPress={() => judgeAll() && onSubmit(values)}
        style={loginFormStyles.loginButton}
      >
        {texts.guestContinueLabel || t('continueAsGuest')}
      </Button>
    </>
  );
}
