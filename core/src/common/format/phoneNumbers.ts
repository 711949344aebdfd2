import { Config } from '@/common/config/config';
import { DK_CALL_CODE } from '@/common/constants/countries';
import type { Dynamic } from '@/common/types/dynamic';
import { validateCountryCode } from '@/common/validate/phoneNumbers';

const danishNumber = (number: string) => number.slice(-8);

/** Danish numbers without their calling code; others as they are. */
export const formatPhoneNumberByCountry = (
  number: string | null | undefined,
  country: string | null | undefined,
): string | undefined => (number && country === 'DK' ? danishNumber(number) : number || undefined);

/** A number that begins with "+" for the usage history, where Danes see their national form. */
export function formatPhoneNumberForUsageHistory<Number extends string | null | undefined>(
  number: Number,
  dropPlus = false,
): Number {
  if (!number) return number;
  const digits = number.slice(1);
  if (Config.countryCode === 'DK' && digits.startsWith(String(DK_CALL_CODE))) {
    return danishNumber(number) as Number;
  }
  return (dropPlus ? digits : number) as Number;
}

const nationalNumber = ({ msisdn }: Dynamic): string =>
  validateCountryCode(String(msisdn ?? ''), Config.countryCode);

/** The numbers of one or several records, joined by commas. */
export function normalizeMsisdnComma(value: Dynamic): string {
  if (Array.isArray(value)) {
    return value
      .map((record) => nationalNumber(record ?? {}))
      .filter(Boolean)
      .join(',');
  }
  if (typeof value === 'string' || typeof value === 'number') return String(value);
  return nationalNumber(value ?? {});
}
