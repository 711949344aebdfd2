import { Config } from '@/common/config/config';
import { inCountry, withState } from '@/common/config/fixtures';
import { selectedTab } from '@/common/slots';
import {
  checkIfTabExists,
  getAppNavigationLinkByUrl,
  getBottomTabItem,
  getNavigationData,
  mapAppNavHeaderContent,
} from './appNavigation';
import { extractScreenTypeFromURL, getNavigationUrl } from './deepLinks';
import { getInitialTabScreenName } from './routes';

const type = 'tuvora/components/app/appnavigation';

const state = ({ billing = '', plans = 0, user = 'registeredUser', tabs = [] as object[] } = {}) => ({
  oldReducer: { userDetails: { type: user } },
  apiUser: {
    dashboard: { data: { getDashboardData: { userBillingType: billing, plans: Array(plans).fill({}) } } },
  },
  aemUser: { appNavigation: { data: { [type]: { bottomNavigation: tabs } } } },
});

test('contract customers get their own tabs, where there are some', () => {
  const usual = { ':type': type, showUserType: [''] };
  const contract = { ':type': type, showUserType: ['postpaid'] };
  const pages = [{ ':type': 'other', showUserType: [''] }, usual, contract];
  withState({});
  expect(getNavigationData(false, pages)).toBe(usual);
  withState(state({ billing: 'POSTPAID' }));
  expect(getNavigationData(false, pages)).toBe(contract);
  expect(getNavigationData(false, [usual])).toBe(usual);
  expect(getNavigationData(true, pages)).toBe(usual);
  expect(getNavigationData(false, undefined)).toBeUndefined();
  const forNobodyNamed = { ...usual, showUserType: undefined };
  expect(getNavigationData(false, [contract, forNobodyNamed])).toBe(contract);
  expect(getNavigationData(true, [contract, forNobodyNamed])).toBe(forNobodyNamed);
  expect(getNavigationData(true, [forNobodyNamed, usual])).toBe(usual);
});

test('tabs, header icons and pages are found in the navigation content', () => {
  const tabs = ['help', 'rewards', 'help'].map((appNavigationLink, index) => ({
    appNavigationLink,
    url: `/${index}`,
  }));
  expect(getBottomTabItem('help', { bottomNavigation: tabs })?.url).toBe('/2');
  expect(getBottomTabItem('help', undefined)).toBeNull();
  withState(state({ tabs }));
  expect([checkIfTabExists('rewards'), checkIfTabExists('refer_and_earn')]).toEqual([true, false]);
  withState({});
  expect(checkIfTabExists('rewards')).toBe(false);

  expect(mapAppNavHeaderContent([{ icon: 'a.svg', url: '/a', accessibilityId: '' }], [])).toEqual([
    { icon: 'a.svg', link: '/a' },
  ]);
  expect(mapAppNavHeaderContent([], 'fallback')).toBe('fallback');

  const content = {
    menu: [{ url: '/en/x.html' }, { items: [{ url: '/de/sim-only.html', appNavigationLink: 'pdp' }] }],
  };
  expect(getAppNavigationLinkByUrl('/en/shop/sim-only.html?a=1', content)).toBe('pdp');
  expect(getAppNavigationLinkByUrl('/en/x.html', content)).toBeUndefined();
  expect(getAppNavigationLinkByUrl('/en/', content)).toBeUndefined();
});

test('a page of the website leads into the app, whichever its language', async () => {
  inCountry('DE');
  const pages = { '/en/plans/x.html': 'add_on', '/en/empty.html': '' };
  await expect(extractScreenTypeFromURL(`${Config.aemUrl}/de/plans/x.html?promo=1`, pages)).resolves.toBe(
    'add_on',
  );
  await expect(extractScreenTypeFromURL('/fr/plans/x.html', pages)).resolves.toBe('add_on');
  await expect(extractScreenTypeFromURL('https://other.example/en/plans/x.html', pages)).resolves.toBeNull();
  await expect(extractScreenTypeFromURL(undefined, pages)).resolves.toBeNull();
  await expect(extractScreenTypeFromURL('/en/plans/x.html', {})).resolves.toBeUndefined();
});

test('the site of another country opens in the customer’s language or in English', () => {
  const countries = [{ code: 'DK', localesList: [{ code: 'en', navigationUrl: '/en/order' }] }];
  expect(getNavigationUrl(countries, 'DK', 'da')).toBe('/en/order');
  expect(getNavigationUrl(countries, 'FR', 'fr')).toBeNull();
});

test.each([
  [undefined, 'GB', {}, 'DASHBOARDSCREEN'],
  [0, 'GB', { user: 'guest' }, 'HOME'],
  [1, 'GB', { billing: 'PREPAID' }, 'ADDON'],
  [1, 'GB', { billing: 'POSTPAID', plans: 1 }, 'USAGEDETAILSSCREEN'],
  [1, 'GB', { billing: 'POSTPAID' }, 'REWARDSSCREEN'],
  [1, 'NL', { user: 'guest', billing: 'PREPAID' }, 'POSTPAIDSCREENNL'],
  [1, 'DE', { user: 'guest' }, 'POSTPAIDSCREEN'],
  [3, 'DE', {}, 'HELP'],
] as const)('tab %p in %s begins, for %j, with %s', (tab, country, customer, screen) => {
  inCountry(country);
  withState(state(customer));
  selectedTab.fill(() => tab);
  expect(getInitialTabScreenName()).toBe(screen);
});
