import { MINIMUM_POSTPAID_USER_AGE } from '@/common/constants/limits';
import { dayjs } from '@/common/dates/dayjs';
import type { TextKey } from '@/common/locales/texts/en';
import { makeValidator } from './makeValidator';

/** These fields say the same whether their value is missing or wrong, if the caller has a text for it. */
function makeDateValidator(pattern: RegExp, missing: TextKey, invalid: TextKey) {
  const validate = makeValidator({ isValid: (value) => pattern.test(value), missing, invalid });
  return (value: string | null | undefined, message?: string): string => validate(value, message, message);
}

export const validateDay = makeDateValidator(
  /^(([0]?[1-9])|([1-2][0-9])|(3[0-1]))$/,
  'dayMissing',
  'dayInvalid',
);
export const validateMonth = makeDateValidator(/^(([0]?[1-9])|1[0-2])$/, 'monthMissing', 'monthInvalid');
export const validateYear = makeDateValidator(/^([0-9]){4}$/, 'yearMissing', 'yearInvalid');
export const validateDOB = makeDateValidator(/^/, 'birthDateMissing', 'birthDateMissing');

/** Whether somebody born on a day is old enough for a contract today. */
export function isUserEligibleByAge(birthDate?: string | null, minimumAge?: number | string | null): boolean {
  if (!birthDate) return false;
  const [now, birth] = [dayjs.utc(), dayjs.utc(birthDate)];
  if (!birth.isValid()) return false;
  const hadBirthday = now.format('MMDD') >= birth.format('MMDD');
  const age = now.year() - birth.year() - (hadBirthday ? 0 : 1);
  return age >= (Number(minimumAge) || MINIMUM_POSTPAID_USER_AGE);
}
