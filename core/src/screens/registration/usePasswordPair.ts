import { validateRuledConfirmPassword, validateRuledPassword } from '@/common/validate/passwords';
import { getValidationsRules } from '@/components/inputs/passwordRules';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { useConfigJs } from '@/content/configJs';

const secret = {
  secureTextEntry: true,
  editable: true,
  required: true,
  maxLength: 256,
  keyboardType: 'default',
  autoComplete: 'password-new',
  textContentType: 'newPassword',
} as const;

/**
 * A new password and its repetition, judged at every key. Spread `passwordField` and `confirmationField` on an
 * `InputField` each, and add their texts. The return key leads from the first to the second.
 */
export function usePasswordPair() {
  const validations = useConfigJs((config) => config.passwordValidations);
  const form = useJudgedFields(
    { password: '', confirmation: '' },
    {
      password: ({ password }) => validateRuledPassword(password),
      confirmation: ({ password, confirmation }) => validateRuledConfirmPassword(password, confirmation),
    },
  );
  const { password, confirmation } = form.values;
  const areRulesMet = getValidationsRules(password, validations).every(({ status }) => status);
  const field = (name: keyof typeof form.values) => ({ ...secret, ...form.eagerField(name) });

  return {
    password,
    confirmation,
    /** Both are given and equal, and keep to the country's rules. */
    isValid: form.isComplete && areRulesMet,
    focusPassword: (delay?: number) => form.focus('password', delay),
    reset() {
      form.reset('password');
      form.reset('confirmation');
    },
    passwordField: {
      ...field('password'),
      showPasswordValidation: true,
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => form.focus('confirmation'),
    } as const,
    confirmationField: {
      ...field('confirmation'),
      isConfirmPassword: true,
      submitBehavior: 'blurAndSubmit',
    } as const,
  };
}
