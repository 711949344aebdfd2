import type { Country } from './countries';

/** The languages of the app. */
export const tuvoraLanguageCodesList: readonly string[] = ['de', 'en', 'da', 'fr', 'nl'];

export type Language = 'de' | 'en' | 'da' | 'fr' | 'nl';

/** The languages that each country offers. */
export const languageCodeListCountryWise: Record<Country, readonly string[]> = {
  DE: ['de', 'en'],
  FR: ['en', 'fr'],
  DK: ['da', 'en'],
  NL: ['en', 'nl'],
  GB: ['en'],
};

export const mapCountryCodesToLocales = {
  GB: 'en-GB',
  DE: 'de-DE',
  DK: 'da-DK',
  FR: 'fr-FR',
  NL: 'nl-NL',
} as const satisfies Record<Country, string>;

export const mapLanguageCodeToLocale = {
  en: 'en-GB',
  de: 'de-DE',
  da: 'da-DK',
  fr: 'fr-FR',
  nl: 'nl-NL',
} as const satisfies Record<Language, string>;

export const defaultFallbackLanguageCode = 'en';
export const defaultDKLang = 'da';
export const defualtEnglishLocale = 'en-US';
