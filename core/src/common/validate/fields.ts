import { makeSilentValidator, makeValidator, messageOr } from './makeValidator';
import { alphaNumericRegex, regExpOTP } from './patterns';

export const validateOTP = makeValidator({
  isValid: (value) => value.length >= 5 && regExpOTP.test(value),
  missing: 'pinMissing',
  invalid: 'pinInvalid',
});

export const validateSelection = (value: unknown): string =>
  value ? '' : messageOr(undefined, 'selectionMissing');

/** The code with which another operator lets a number go. */
export const validateAlphaNumericRegex = makeSilentValidator((value) => alphaNumericRegex.test(value));

/** A text that says something. Both messages mean the same; the second comes first. */
export const validateEmptyInput = (
  value: unknown,
  missingMessage?: string,
  invalidMessage?: string,
): string | undefined => (typeof value === 'string' && value.trim() ? '' : invalidMessage || missingMessage);
