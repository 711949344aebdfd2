import { Config } from '@/common/config/config';
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { dayjs } from '@/common/dates/dayjs';
import * as phone from '@/platform/device/locale';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { i18n } from './i18n';
import {
  changeLanguage,
  getContentLanguage,
  getCountryBasedOnLang,
  getDeviceLanguage,
  getDeviceLanguageWithCountryCode,
  getLanguageCode,
  getLocaleLanguage,
  getRegisterContentUrl,
  getSupportedAppLanguage,
  isLocaleTypeSafe,
} from './language';
import { translationsDa } from './texts/da';
import { translationsDe } from './texts/de';
import { translationsEn } from './texts/en';
import { translationsFr } from './texts/fr';
import { translationsNl } from './texts/nl';

const onPhoneIn = (locale: string) => jest.spyOn(phone, 'localeIdentifier').mockReturnValue(locale);

beforeEach(() => withConfigJs({}));

test('texts and dates follow the language; without one they are English', async () => {
  expect(i18n.t('tryAgain')).toBe('Try again');
  await changeLanguage('de');
  expect(i18n.t('tryAgain')).toBe('Versuch es noch einmal');
  expect(i18n.t('contractSummaryRootPath')).toBe(translationsEn.contractSummaryRootPath);
  expect(dayjs('2025-05-01').format('D. MMMM yyyy')).toBe('1. Mai 2025');
  for (const noLanguage of [undefined, '', 'false']) await changeLanguage(noLanguage);
  expect([i18n.language, dayjs.locale()]).toEqual(['de', 'de']);
  await changeLanguage('en');
  expect(i18n.t('Next')).toBe('Next');
});

test('in French no line begins with a sign that belongs to the word before it', async () => {
  await changeLanguage('fr');
  expect(i18n.t('thankYou')).toBe('Merci\u00a0!');
  expect(i18n.t('rafHtmlText')).toContain('«\u00a0Parrainer\u00a0»');
  await changeLanguage('en');
});

const tables = { de: translationsDe, nl: translationsNl, fr: translationsFr, da: translationsDa };

test.each(Object.entries(tables))(
  'the texts in "%s" have the same gaps and tags as the English ones',
  (_, table) => {
    const frame = (text: string) => (text.match(/\{\d\}|<\/?\w+/g) ?? []).sort();
    for (const [key, text] of Object.entries(table)) {
      expect([key, frame(text)]).toEqual([key, frame(translationsEn[key as keyof typeof translationsEn])]);
    }
    expect(table.listNotificationData.split(',')).toHaveLength(4);
    expect(table.emailShareMessage).toMatch(/^mailto:\?subject=[^&]+&body=[^&]+$/);
  },
);

test.each<[phone: string, Country, supported: string, locale: string]>([
  ['en_GB', 'GB', 'en', 'en-GB'],
  ['de_DE', 'DE', 'de', 'de-DE'],
  ['de_DE', 'NL', 'en', 'nl-NL'],
  ['en_GB', 'DE', 'en', 'en-US'],
  ['fr_FR', 'DE', 'en', 'de-DE'],
  ['pl_PL', 'DK', 'en', 'en-US'],
])('a phone in %s in %s gets "%s" and asks for "%s"', async (phone, country, supported, locale) => {
  onPhoneIn(phone);
  inCountry(country);
  expect(await getSupportedAppLanguage()).toBe(supported);
  expect(getLocaleLanguage()).toBe(locale);
});

test('the content may set the locale', () => {
  withConfigJs({ locale: 'nl-NL' });
  expect(getLocaleLanguage()).toBe('nl-NL');
});

test('the chosen language comes before that of the phone', async () => {
  onPhoneIn('fr_FR');
  expect(getDeviceLanguageWithCountryCode()).toBe('fr-FR');
  expect(await getDeviceLanguage()).toBe('fr');
  await keyValueStore.setItem(STORAGE_KEYS.LANGUAGE_CODE, 'da');
  expect(await getLanguageCode()).toBe('da');
  await keyValueStore.setItem(STORAGE_KEYS.LANGUAGE_CODE, 'false');
  expect(await getLanguageCode()).toBe('fr');
  inCountry('FR');
  expect(await getContentLanguage()).toBe('fr');
  expect(['null', 'false', '', 7, 'de'].map(isLocaleTypeSafe)).toEqual([false, false, false, false, true]);
});

test('addresses tell their country, and pages fall back to English', () => {
  expect([Config.aemUrlNL, `${Config.aemUrlDK}/da/home.html`, undefined].map(getCountryBasedOnLang)).toEqual([
    'nl',
    'dk',
    'gb',
  ]);
  const page = '/fr/roveriri/register.model.json';
  expect(getRegisterContentUrl('FR', page)).toBe(page);
  expect(getRegisterContentUrl('DE', page)).toBe('/en/roveriri/register.model.json');
});
