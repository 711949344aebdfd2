import { getLocales } from 'expo-localization';

/** What the user chose in the system settings, best first, such as "de-DE". */
export const preferredLanguages = (): string[] => getLocales().map(({ languageTag }) => languageTag);

/** The first of them as "de_DE"; the region is the phone's own when the language names none. */
export function localeIdentifier(): string {
  const [first] = getLocales();
  const region = first?.languageRegionCode ?? first?.regionCode;
  return [first?.languageCode, region].filter(Boolean).join('_');
}

/** Tells screen readers which language the app speaks. Those of phones keep the system's. */
export function declareLanguage(_language: string | undefined): void {}
