import { Linking } from 'react-native';
import { APP_CONFIG, Config } from '@/common/config/config';
import { inCountry, withConfigJs, withState } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import type { Dynamic } from '@/common/types/dynamic';
import { toast } from '@/platform/screen/toast';
import { AEMNavigationManager, followContentLink } from './AEMNavigationManager';
import { type AemNavigationParams, linkTable, stepFor } from './linkTable';

const url = '/en/page.html';
const submenu = [{ label: 'a' }, { label: 'b' }];

/** A screen whose navigation notes what it is asked for. */
function fakeScreen() {
  const asked: Dynamic[] = [];
  const navigation = {
    getState: () => undefined,
    dispatch({ type, payload }: Dynamic) {
      asked.push(
        type === 'RESET'
          ? [type, ...payload.routes.map(({ name }: Dynamic) => name)]
          : [type, payload?.name, payload?.params],
      );
    },
  };
  return { asked, navigation };
}

const follow = (
  country: Country,
  params: AemNavigationParams | string,
  flags: { reset?: boolean; isNotification?: boolean; isStandaloneEntry?: boolean } = {},
  link: string | undefined = url,
) => {
  inCountry(country);
  const { asked, navigation } = fakeScreen();
  const { reset, isNotification, isStandaloneEntry } = flags;
  AEMNavigationManager.getInstance().navigate(
    link,
    navigation,
    params,
    reset,
    isNotification,
    isStandaloneEntry,
  );
  return asked;
};

let opened: string[];
let told: unknown[];

beforeEach(() => {
  opened = [];
  told = [];
  withConfigJs(undefined);
  jest.useFakeTimers();
  jest.spyOn(Linking, 'openURL').mockImplementation(async (link) => void opened.push(link));
  jest.spyOn(toast, 'show').mockImplementation(({ text1 }) => told.push(text1));
});
afterEach(() => jest.useRealTimers());

test('only few link values do nothing, each on purpose', () => {
  const silent: string[] = [];
  for (const appNavigationLink of Object.keys(linkTable)) {
    for (const country of ['GB', 'DE', 'NL', 'FR', 'DK']) {
      const link = { offerUrl: url, params: { appNavigationLink }, country };
      const none = {
        reset: false,
        isNotification: true,
        isStandaloneEntry: false,
        isInboxNotification: false,
      };
      if (!stepFor({ ...link, ...none })) silent.push(`${appNavigationLink} ${country}`);
    }
  }
  expect(
    silent.filter((each) => !/^(topup_nl|prepaid30|prepaid12|biometric|anleitung.html) /.test(each)),
  ).toEqual([]);
  expect(silent).not.toContain('topup_nl NL');
  expect(silent).not.toContain('prepaid12 GB');
});

test.each<[Country, AemNavigationParams, string, string, object | undefined]>([
  [
    'DE',
    { appNavigationLink: 'prepaid', menuList: submenu },
    'NAVIGATE',
    'IntermediateScreen',
    { menuList: submenu },
  ],
  [
    'DE',
    { appNavigationLink: 'prepaid', menuList: [{}] },
    'NAVIGATE',
    'PRODUCTSSCREEN',
    { OfferUrl: url, targetMboxName: [] },
  ],
  ['GB', { appNavigationLink: 'prepaid', isPrepaidDeepLink: true }, 'PUSH', 'PRODUCTSSCREEN', {}],
  [
    'GB',
    { appNavigationLink: 'prepaid12', isPrepaid12DeepLink: true },
    'PUSH',
    'PRODUCTSSCREEN',
    { planState: 1 },
  ],
  [
    'GB',
    { appNavigationLink: 'prepaid30', isPrepaid12DeepLink: true },
    'NAVIGATE',
    'PRODUCTSSCREEN',
    { planState: 0 },
  ],
  [
    'NL',
    { appNavigationLink: 'postpaid' },
    'NAVIGATE',
    'POSTPAIDSCREENNL',
    { appNavigationLink: 'postpaid' },
  ],
  ['DE', { appNavigationLink: 'postpaid' }, 'NAVIGATE', 'POSTPAIDSCREEN', { appNavigationLink: 'postpaid' }],
  [
    'DE',
    { appNavigationLink: 'change_plan' },
    'NAVIGATE',
    'POSTPAIDSCREENNL',
    { offerId: '', isChangePlan: true },
  ],
  [
    'NL',
    { appNavigationLink: 'retention', selectedPromotionLog: { a: 1 } },
    'NAVIGATE',
    'POSTPAIDSCREENNL',
    { url, selectedPromotionLog: { a: 1 } },
  ],
  ['DE', { appNavigationLink: 'retention' }, 'NAVIGATE', 'POSTPAIDSCREEN', { isRetentionConfigurator: true }],
  ['FR', { appNavigationLink: 'register_sim' }, 'NAVIGATE', 'LEGALREGISTRATIONPERSONALDETAILS', {}],
  ['DE', { appNavigationLink: 'register_sim' }, 'NAVIGATE', 'SimRegistrationGuideScreen', { url }],
  ['DE', { appNavigationLink: 'register' }, 'RESET', 'HOME', undefined],
  [
    'DE',
    { appNavigationLink: 'phones_page', phonesLink: '/phones' },
    'NAVIGATE',
    'PHONESSCREEN',
    { url: '/phones' },
  ],
  ['DE', { appNavigationLink: 'close' }, 'GO_BACK', undefined as never, undefined],
  [
    'DE',
    { appNavigationLink: 'unheard_of' },
    'PUSH',
    'PRODUCTSSCREEN',
    { OfferUrl: url, targetMboxName: [] },
  ],
  ['DE', { appNavigationLink: 'toString' }, 'PUSH', 'PRODUCTSSCREEN', { OfferUrl: url }],
])('in %s, %j does %s %s', (country, params, type, name, given) => {
  const [asked] = follow(country, params);
  expect(asked.slice(0, 2)).toEqual([type, name]);
  if (given) expect(asked[2]).toMatchObject(given);
  else expect(asked[2]).toBeUndefined();
});

test('contracts are sold where the build has them', () => {
  const params = { appNavigationLink: 'sim-only.html', currentOfferId: '7' };
  const before = APP_CONFIG.countryWithPostpaid;
  APP_CONFIG.countryWithPostpaid = true;
  expect(follow('NL', params)).toEqual([['NAVIGATE', 'POSTPAIDSCREENNL', { offerId: '7' }]]);
  expect(follow('DE', { ...params, isPrepaid: true })).toEqual([['NAVIGATE', 'POSTPAIDSCREEN', {}]]);
  APP_CONFIG.countryWithPostpaid = false;
  const page = { OfferUrl: url, productType: 'simOnly', targetMboxName: [] };
  expect(follow('NL', params)).toEqual([['NAVIGATE', 'PRODUCTSSCREEN', page]]);
  APP_CONFIG.countryWithPostpaid = before;
});

test('a link of Britain’s plans also picks their tab', () => {
  const actions = withState({});
  follow('GB', { appNavigationLink: 'prepaid12' });
  expect(actions).toEqual([expect.objectContaining({ payload: 1 })]);
  expect(follow('DE', { appNavigationLink: 'prepaid12' })).toEqual([]);
  expect(actions).toHaveLength(1);
});

test('an offer that is opened from a banner loads its own content', () => {
  const params = { appNavigationLink: 'pdp' };
  expect(follow('GB', params, { isStandaloneEntry: true })[0][2].isNotification).toBe(true);
  expect(follow('GB', params)[0][2].isNotification).toBe(false);
});

test.each([
  ['webViewInApp', url, `${Config.aemUrl}${url}`],
  ['webViewInApp', 'https://a.example/x', 'https://a.example/x'],
  ['community', url, url],
  [
    'community',
    'http://localhost:4400/services/community/esim',
    'http://localhost:4400/services/community/esim',
  ],
])('"%s" shows %s in the app', (appNavigationLink, link, shown) => {
  inCountry('GB');
  const [[, , params]] = follow('GB', { appNavigationLink }, { isNotification: true }, link);
  expect(Object.values(params)).toEqual([shown]);
});

test('a new history holds a page that can load', () => {
  const reset = { reset: true };
  expect(follow('DE', {}, reset)).toEqual([['RESET', 'HOME', 'PRODUCTSSCREEN']]);
  expect(follow('DE', {}, reset, '')).toEqual([['RESET', 'HOME']]);
  expect(follow('DE', {}, { ...reset, isNotification: true })).toEqual([]);
  expect(follow('DE', { appNavigationLink: 'dashboard' })).toEqual([['RESET', 'HOME']]);
  expect(follow('DE', { appNavigationLink: 'help' }, reset)).toEqual([['RESET', 'HELP']]);
  const late = follow('DE', { appNavigationLink: 'order-details.html' }, reset);
  expect(late).toEqual([]);
  jest.advanceTimersByTime(100);
  expect(late).toEqual([['RESET', 'HOME', 'ORDERDETAILS']]);
});

test('friends are invited in the tab, where there is one', () => {
  const params = { appNavigationLink: 'refer_and_earn' };
  const type = 'tuvora/components/app/appnavigation';
  const late = follow('DE', params);
  jest.advanceTimersByTime(999);
  expect(late).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(late[0][1]).toBe('ReferAndEarnScreen');
  const bottomNavigation = [params];
  withState({ aemUser: { appNavigation: { data: { [type]: { bottomNavigation } } } } });
  const inTab = follow('DE', params);
  jest.advanceTimersByTime(1000);
  expect(inTab[0][1]).toBe('REFERANDEARN');
});

test('pages of the website and of others open outside', async () => {
  for (const appNavigationLink of ['rates', 'tuvora-empfehlen.html', 'recommend_tuvora', 'web_view']) {
    expect(follow('GB', { appNavigationLink })).toEqual([]);
    expect(follow('GB', { appNavigationLink }, {}, 'https://a.example/x')).toEqual([]);
    await jest.runAllTimersAsync();
    expect(opened.splice(0)).toEqual([`${Config.aemUrl}${url}`, 'https://a.example/x']);
  }
  follow('GB', { appNavigationLink: 'feedback' }, {}, '');
  follow('GB', {}, {}, 'https://a.example/y');
  // The second one has the community's host as the name of a user.
  const elsewhere = ['https://a.example/community', 'https://localhost:x@a.example/'];
  for (const link of elsewhere) follow('GB', { appNavigationLink: 'community' }, {}, link);
  await jest.runAllTimersAsync();
  expect([opened.splice(0), told]).toEqual([['https://a.example/y', ...elsewhere], []]);
  follow('GB', { appNavigationLink: 'webview' }, {}, 'intent://evil#Intent;end');
  await jest.runAllTimersAsync();
  expect([opened, told]).toEqual([[], ['Error']]);
});

test('a link without a navigation of its own acts on the last one that a screen gave', () => {
  inCountry('GB');
  const { asked, navigation } = fakeScreen();
  AEMNavigationManager.getInstance().setNavigation(navigation);
  AEMNavigationManager.getInstance().navigateWith(url);
  followContentLink(url, { appNavigationLink: 'help', isNotification: true });
  expect(asked).toEqual([
    ['PUSH', 'PRODUCTSSCREEN', { OfferUrl: url, targetMboxName: [] }],
    ['NAVIGATE', 'HelpScreen', { backButton: true, offerUrl: url }],
  ]);
});
