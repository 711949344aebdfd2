import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { AwardList } from './AwardList';
import type { BlockParams } from './blockPage';
import { type FeatureBlocks, registerBlock } from './featureBlocks';
import { renderAEMUI } from './renderAEMUI';

/** Stand in for the blocks of features: each says its name, and whether it got what it sells. */
const named = (name: string) => (inputs: Dynamic) => (
  <Text testID="block">{name + ('dataObject' in inputs && !inputs.dataObject ? ' without offers' : '')}</Text>
);
const features: (keyof FeatureBlocks)[] = [
  'TabsOfferPlansList',
  'OfferPlanListComponent',
  'ShopBuyUpsellingCard',
  'Faqs',
  'trustPilotRatings',
  'RoamingRateFinderComp',
];
for (const name of features) registerBlock(name, async () => ({ [name]: named(name) }) as Dynamic);

const navigation: Dynamic = { getState: () => ({ index: 0, routes: [{ name: '' }] }) };
const block = (type: string, fields: object = {}) => ({ ':type': `tuvora/components/${type}`, ...fields });
const text = (words: string, fields?: object) => block('text', { text: `<p>${words}</p>`, ...fields });

const tabs = block('tabs');
const questions = block('brand-refresh/list/faq-list');
const offers = block('detailedviewplans');
const forCustomer = { showUserType: ['prepaid'] };
const basket = block('emptycart', forCustomer);
const ratings = block('trustpilot-header');
const forOthers = { showUserType: ['postpaid'] };
const notForApps = { hideUserType: ['app_user'] };

async function showBlocks(country: Country, screenName: string, data: Dynamic, params?: BlockParams) {
  inCountry(country);
  const store = createAppStore();
  store.dispatch(updateUser({ showfor: ['prepaid'] }));
  store.dispatch({
    type: 'FETCH_CONFIG_CONTENT_SUCCESS',
    payload: { data: { trustPilotRatingsEnabledCountries: ['GB'] } },
  });
  const record = { status: 'success', data };
  await show(<View>{renderAEMUI(record, navigation, screenName, undefined, undefined, params)}</View>, store);
  return screen.queryAllByText(/./).map(({ children }) => children.join(''));
}

const { DashboardScreen, ProductsScreen, AddOnScreen, RoamingRateFinderScreen } = ScreenMap;

test.each<[string, Country, string, Dynamic[], string[], BlockParams?]>([
  [
    'tabs take a British page',
    'GB',
    ProductsScreen,
    [text('Hi'), tabs, questions],
    ['TabsOfferPlansList', 'Faqs'],
  ],
  ['and leave a Dutch one', 'NL', ProductsScreen, [text('Hi'), tabs, questions], ['Hi', 'Faqs']],
  ['the dashboard sells plans its own way', 'GB', DashboardScreen, [offers, text('Hi')], []],
  [
    'offers for others are kept from the customer',
    'GB',
    ProductsScreen,
    [{ ...offers, ...forOthers }],
    ['OfferPlanListComponent without offers'],
  ],
  ['a basket on the British dashboard', 'GB', DashboardScreen, [basket], ['ShopBuyUpsellingCard']],
  ['none on the Dutch one', 'NL', DashboardScreen, [basket], []],
  ['none for others', 'GB', DashboardScreen, [{ ...basket, ...forOthers }], []],
  ['ratings where the country has them', 'GB', '', [ratings], ['trustPilotRatings']],
  ['and not elsewhere', 'FR', '', [ratings], []],
  ['a text for the website alone', 'GB', ProductsScreen, [text('Hi', notForApps)], []],
  ['which tabs show all the same', 'GB', AddOnScreen, [text('Hi', notForApps)], ['Hi'], { tabs: true }],
  ['and Germany, on every page', 'DE', DashboardScreen, [text('Hi', notForApps)], ['Hi']],
  [
    'a note stands before the prices abroad',
    'GB',
    RoamingRateFinderScreen,
    [block('roamingratesfinder', { rlhDescription: '<p>Free</p>' })],
    ['Free', 'RoamingRateFinderComp'],
  ],
  [
    'a broken block, or one that nobody knows, takes no other with it',
    'GB',
    ProductsScreen,
    [text('Before'), block('usp', { uspList: 5 }), block('new'), {}, text('After')],
    ['Before', 'After'],
  ],
])('%s', async (_, country, screenName, blocks, shown, ...[params]) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(await showBlocks(country, screenName, { array: blocks }, params)).toEqual(shown);
});

test('slides share the place of the first; pages by type show in their order', async () => {
  const slide = (title: string) => block('getitnow', { title });
  const shown = await showBlocks('GB', ProductsScreen, [
    text('Top'),
    slide('One'),
    text('Middle'),
    slide('Two'),
  ]);
  expect(shown.filter((words) => ['Top', 'One', 'Two', 'Middle'].includes(words))).toEqual([
    'Top',
    expect.stringMatching(/One|Two/),
    expect.stringMatching(/One|Two/),
    'Middle',
  ]);
  const byType = { header: { title: 'Page' }, 'tuvora/components/text': text('Hi'), other: questions };
  expect(await showBlocks('GB', ProductsScreen, byType)).toEqual(['Hi', 'Faqs']);
  expect(renderAEMUI({ status: 'loading', data: [text('Hi')] }, navigation)).toEqual([]);
});

test('the arrows lead through all awards, and nowhere without any', async () => {
  const arrow = (name: string) => screen.getByRole('button', { name });
  const view = (count: number) => (
    <AwardList data={{ title: 'Won', awards: Array(count).fill({ image: '/a.png' }) }} />
  );
  const { rerender } = await show(view(3));
  expect(arrow('Back')).toBeDisabled();
  expect(arrow('Next')).toBeEnabled();
  await rerender(view(0));
  expect(arrow('Next')).toBeDisabled();
});

test('the button of the dashboard makes the offer the only page above it', async () => {
  const links = jest.fn();
  followLink.fill(links);
  const button = block('dashboard/stickycircle', {
    linkLabel: 'See plans',
    linkPath: '/en/plans.html',
    ...forCustomer,
  });
  await showBlocks('GB', DashboardScreen, [button]);
  await fireEvent.press(screen.getByText('See plans'));
  expect(links).toHaveBeenCalledWith('/en/plans.html', expect.objectContaining({ reset: true }));
});
