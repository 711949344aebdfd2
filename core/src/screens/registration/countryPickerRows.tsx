import type { ReactElement } from 'react';
import type { Country } from '@/common/constants/countries';
import { DE, DK, FR, GB, NL } from '@/components/icons/flags';

export interface CountryPickerRow {
  name: Country;
  /** The calling code, without "+". */
  code: number;
  /** The hint of the number field. */
  PlaceHolder: string;
  displayname: string;
  flag: ReactElement;
}

/** The countries that a number can be from. */
export const countryPickerRows: readonly CountryPickerRow[] = [
  { name: 'DE', code: 49, PlaceHolder: '151xxxxxxx', displayname: 'Germany', flag: <DE /> },
  { name: 'DK', code: 45, PlaceHolder: 'xxxxxxxx', displayname: 'Denmark', flag: <DK /> },
  { name: 'FR', code: 33, PlaceHolder: 'xxxxxxxxxx', displayname: 'France', flag: <FR /> },
  { name: 'NL', code: 31, PlaceHolder: '0612345678', displayname: 'Netherlands', flag: <NL /> },
  { name: 'GB', code: 44, PlaceHolder: '07xxxxxx', displayname: 'United Kingdom', flag: <GB /> },
];
