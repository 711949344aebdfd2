import { i18n } from '@/common/locales/i18n';
import { urlConstants } from './urls';

test('content pages follow the language of the app, end points do not', async () => {
  const { FETCH_PAYMENTS_URL, AGGREGATOR_HOST } = urlConstants;
  expect(urlConstants.FETCH_HOME_CONTENT_URL).toBe('/en/home.model.json');
  await i18n.changeLanguage('de');
  expect(urlConstants.FETCH_HOME_CONTENT_URL).toBe('/de/home.model.json');
  expect(urlConstants.CONTACT_CARDS_FRAGMENT_URL).toContain('/tuvora/de/de/rebrand/');
  expect(urlConstants).toMatchObject({ FETCH_PAYMENTS_URL, AGGREGATOR_HOST });
});
