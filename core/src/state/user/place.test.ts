import { phone } from '@test/device/_phone';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import type { Language } from '@/common/constants/languages';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { i18n } from '@/common/locales/i18n';
import { changeLanguage } from '@/common/locales/language';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { couponAdded } from '@/gateway/store/oldActions';
import { changeCountry, chooseLanguage } from './place';

/** Somebody in Germany who has chosen to read German, with a voucher in the basket. */
async function start() {
  inCountry('DE');
  await changeLanguage('de');
  phone.keyValues.set(STORAGE_KEYS.LANGUAGE_CODE, 'de');
  const store = createAppStore();
  store.dispatch(couponAdded({ code: 'SAVE10', amount: null }));
  return store;
}

const kept = () =>
  [STORAGE_KEYS.COUNTRY_CODE, STORAGE_KEYS.LANGUAGE_CODE].map((key) => phone.keyValues.get(key));

test.each<[Country, Parameters<typeof changeCountry>[1], Language, Language]>([
  ['GB', {}, 'en', 'en'],
  // Picked in a form: Germany brings German back.
  ['GB', { isTried: true }, 'en', 'de'],
  ['DE', {}, 'de', 'de'],
  ['DK', {}, 'en', 'en'],
  ['DK', { isLogin: true }, 'da', 'da'],
])(
  'whose country is %s %j reads %s, and finds %s at the next start',
  async (country, how, spoken, stored) => {
    const store = await start();
    const meta = { [`${Config.ENV}`]: { DK: { showDanishVariant: true } } };
    ConfigManager.getInstance().setContent({ 'app-meta': meta });
    await changeCountry(country, how);
    await waitFor(() => expect(kept()).toEqual([country, stored]));
    await waitFor(() => expect(store.getState().aemOffers.configJs.data.locale).toMatch(spoken));
    expect([Config.countryCode, Config.aemUrl, i18n.language]).toEqual([
      country,
      expect.stringMatching(new RegExp(`/${country}$`, 'i')),
      spoken,
    ]);
    // What was sold in the other country isn't sold here.
    const { coupon } = store.getState().oldReducer.cartNew;
    expect(coupon?.code).toBe(country === 'DE' ? 'SAVE10' : undefined);
  },
);

test('a chosen language holds for later starts, in the country of now', async () => {
  await start();
  await chooseLanguage('en');
  expect([i18n.language, ...kept()]).toEqual(['en', 'DE', 'en']);
  await chooseLanguage(undefined);
  expect(i18n.language).toBe('en');
});
