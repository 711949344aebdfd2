import type { Dynamic } from '@/common/types/dynamic';
import { getCountryCode } from '@/common/validate/phoneNumbers';

export interface CountryRow {
  /** The country code, such as "GB". */
  name: string;
  /** The calling code without its "+". */
  code: string;
  PlaceHolder: string;
  displayname: string;
  flag: string;
}

/** The rows of a country picker, from the list that a content block holds under `key`. */
export const getCountryList = (
  content: Dynamic,
  key: string,
  config: { aemUrl?: string | undefined },
): CountryRow[] =>
  (content?.[key]?.countryList ?? []).map(
    ({ countryCallingCode, countryName, countryFlag }: Dynamic): CountryRow => ({
      name: getCountryCode(countryCallingCode),
      code: (countryCallingCode ?? '').replace('+', ''),
      PlaceHolder: 'x'.repeat(12),
      displayname: countryName,
      flag: countryFlag ? `${config.aemUrl}${countryFlag}` : '',
    }),
  );
