import { countryTable } from '@/common/config/countryTable';
import {
  type Country,
  DE_CALL_CODE,
  DK_CALL_CODE,
  FR_CALL_CODE,
  GB_CALL_CODE,
  NL_CALL_CODE,
} from '@/common/constants/countries';

/** How a number of the country begins in other countries, and at home. */
const prefixes = countryTable(
  {
    GB: { international: GB_CALL_CODE, national: '0' },
    DE: { international: DE_CALL_CODE, national: '0' },
    FR: { international: FR_CALL_CODE, national: '0' },
    NL: { international: NL_CALL_CODE, national: '0' },
    DK: { international: DK_CALL_CODE, national: '' },
  },
  undefined,
);

const danishLength = 8;

/** An international number without "+" in the form of its own country: "447700900123" → "07700900123". */
export function validateCountryCode<Number extends string | null | undefined>(
  number: Number,
  country: string | null | undefined,
): Number {
  const prefix = prefixes(country);
  if (!number || !prefix || !number.startsWith(String(prefix.international))) return number;
  // A Danish number may itself begin with 45.
  if (country === 'DK' && number.length <= danishLength) return number;
  return `${prefix.national}${number.slice(2)}` as Number;
}

const countries: Partial<Record<string, Country>> = { '+49': 'DE', '+45': 'DK', '+33': 'FR', '+31': 'NL' };

/** The country behind a calling code such as "+49". */
export const getCountryCode = (callingCode: string | null | undefined): Country =>
  countries[callingCode ?? ''] ?? 'GB';
