import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { getConfigJs } from '@/common/store/configJs';
import { makeValidator, messageOr } from './makeValidator';
import { passwordRegex } from './patterns';

const validateNewPassword = makeValidator({
  isValid: (value) => passwordRegex.test(value),
  missing: 'passwordMissing',
  invalid: 'passwordTooWeak',
});

/** Whoever signs in may have a password from before the rules. */
export const validatePassword = (
  value: string | null | undefined,
  missingMessage?: string,
  invalidMessage?: string,
  screen?: string,
): string =>
  value && screen === ScreenIdentifierEnum.LOGIN_FORM
    ? ''
    : validateNewPassword(value, missingMessage, invalidMessage);

const say = (key: 'passwordIsRequired' | 'passwordsDoNotMatch') =>
  messageOr(getConfigJs().passwordValidations?.messages?.[key], key);

/** For fields under which the rules of the content stand: only a missing password is told here. */
export const validateRuledPassword = (password: string | null | undefined): string =>
  password ? '' : say('passwordIsRequired');

export const validateRuledConfirmPassword = (
  password: string | null | undefined,
  confirmation: string | null | undefined,
): string => {
  if (!confirmation) return say('passwordIsRequired');
  return confirmation === password ? '' : say('passwordsDoNotMatch');
};
