import type { Fault } from '@sandbox/core/faults';
import { findScreen, goBack, goTo, openScreen, type Store, untilAnswered } from '@test/openScreen';
import { giveFault, unanswered } from '@test/phone';
import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { act, fireEvent, renderHook, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { shopLoggers } from '@/analytics/shopLoggers';
import { TEST_IDS } from '@/components/testIds';
import { fetchRoamingCountriesContentRequest } from '@/content/aemUser';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { bundlePage } from './bundles';
import { DestinationBar } from './DestinationBar';
import { RoamingAccordian } from './RoamingAccordian';
import type { ResultParams } from './resultParams';
import { useSectionScroll } from './useSectionScroll';

const finder = '/en/roaming/roaming-rate-finder.html';
const offerUrl = '/en/roaming/roaming-rate-finder-results.html';
const india = { country: 'India', country_code: 'IN' };

const openResults = (
  visitor: Parameters<typeof openScreen>[0],
  selectedCountry = india,
  before = (store: Store): unknown => store.dispatch(fetchRoamingCountriesContentRequest(finder)),
) => openScreen(visitor, ScreenMap.RoamingRateFinderResultScreen, { selectedCountry, offerUrl }, { before });

async function changeTo(country: string) {
  await fireEvent.press(screen.getByRole('button', { name: 'Change' }));
  await fireEvent.changeText(screen.getByTestId(TEST_IDS.ROAMING_INPUT_SEARCH_RESULT), country);
  await fireEvent.press(screen.getByTestId(TEST_IDS.ROAMING_LIST_CLICK + country));
}

const buyButtons = () => screen.queryAllByTestId(/^buyPlanButtonBuyNow/);

afterEach(() => jest.restoreAllMocks());

test('one country’s prices never stand under another’s name', async () => {
  const listed = jest.spyOn(shopLoggers, 'logViewItemList');
  const said = jest.spyOn(toast, 'show').mockReturnValue(undefined);
  const hidden = jest.spyOn(toast, 'hide');
  await openResults('emma', { country: 'Spain', country_code: 'ES' });
  await screen.findByText('9p/min');
  expect(buyButtons()).toEqual([]);

  await giveFault({ match: 'countrydata', kind: 'error', status: 500, times: 1 });
  await changeTo('India');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(said).toHaveBeenCalledTimes(1);
  expect(hidden).not.toHaveBeenCalled();
  expect(screen.queryByText('9p/min')).toBeNull();
  await fireEvent.press(retry);
  await screen.findByText('£1.25/min');
  expect(hidden).toHaveBeenCalledTimes(1);
  expect(buyButtons()).toHaveLength(3);
  expect(listed).toHaveBeenCalledTimes(1);

  await giveFault({ match: 'countrydata', kind: 'slow', ms: 300, times: 1 });
  await changeTo('Spain');
  expect([screen.queryByText('£1.25/min'), ...buyButtons()]).toEqual([null]);
  await screen.findByText('9p/min');
  expect(buyButtons()).toEqual([]);
});

test('what was offered is reported once the page shows it, under its title', async () => {
  const listed = jest.spyOn(shopLoggers, 'logViewItemList');
  await openResults('emma', india, () =>
    giveFault({ match: 'rate-finder-results.model', kind: 'slow', ms: 300, times: 1 }),
  );
  await screen.findByText('£1.25/min');
  expect(listed.mock.calls.map(([, , name]) => name)).toEqual(['Abroad']);
});

test('who comes back reads what the page says by now, or said last', async () => {
  await openResults('emma');
  await screen.findByText('£1.25/min');
  const faults: Omit<Fault, 'match'>[] = [
    { kind: 'changed', values: { payGRatesTitle: 'New rates' } },
    { kind: 'error', status: 500 },
  ];
  for (const fault of faults) {
    await goBack();
    await giveFault({ match: 'rate-finder-results.model', times: 1, ...fault });
    await goTo(ScreenMap.RoamingRateFinderResultScreen, { selectedCountry: india, offerUrl });
    await screen.findByRole('heading', { name: 'New rates' });
    await untilAnswered();
    expect(screen.getByRole('heading', { name: 'New rates' })).toBeVisible();
  }
});

test('who comes back needn’t wait for a page that they have read', async () => {
  await openResults('emma');
  await screen.findByText('£1.25/min');
  await untilAnswered();
  await goBack();
  await giveFault({ match: 'rate-finder-results.model', kind: 'slow', ms: 500, times: 1 });
  await goTo(ScreenMap.RoamingRateFinderResultScreen, { selectedCountry: india, offerUrl });
  await screen.findByText('£1.25/min');
  expect(unanswered().join()).toContain('rate-finder-results.model');
  expect(screen.queryAllByRole('progressbar', { includeHiddenElements: true })).toEqual([]);
});

test('offers that the app may not sell leave no heading behind', async () => {
  await openResults('emma', india, () => giveFault({ match: 'offer.json', kind: 'null' }));
  await screen.findByText('£1.25/min');
  expect(screen.queryByRole('heading', { name: 'Data for your trip' })).toBeNull();
});

test('coming back from the travel eSIMs leads to the bundles, choosing another country then doesn’t', async () => {
  jest.useFakeTimers();
  const scrollTo = jest.fn();
  const { result, rerender } = await renderHook<ReturnType<typeof useSectionScroll>, [ResultParams, boolean]>(
    (inputs) => useSectionScroll(...inputs),
    { initialProps: [{}, true] },
  );
  result.current.scrollRef.current = { scrollTo } as never;
  result.current.mark('bundles', { nativeEvent: { layout: { y: 300 } } } as never);

  const params = { fromTravelComparisonScreen: true };
  for (const hasBundles of [true, false, true]) {
    await rerender([params, hasBundles]);
    await act(async () => jest.runAllTimers());
  }
  expect(scrollTo.mock.calls).toEqual([[{ y: 200, animated: true }]]);
});

test.each([
  ['jonas', 'Trip 3 GB'],
  ['mia', 'Travel data 1 GB'],
  [{ guestIn: 'GB' } as const, 'Travel data 3GB'],
])('%j is offered what goes with the plan, in the length that was chosen', async (visitor, name) => {
  await openResults(visitor);
  await screen.findByRole('heading', { name });
  await untilAnswered();
  await fireEvent.press(buyButtons()[1] as never);
  await findScreen(ScreenMap.BestSimOnlyDealsDetail);
  await screen.findByRole('tab', { name: '15 days', selected: true });
  expect(screen.getAllByRole('heading', { name })).not.toHaveLength(0);
});

test.each([
  ['Going to {0}?', 'Going to Spain?'],
  ['Destination: ', 'Destination: Spain'],
  ['{0} or {1}?', 'Spain or ?'],
  [undefined, 'Spain'],
])('%p names the country: %s', async (travellingToCountryText, line) => {
  const content = { travellingToCountryText };
  await show(<DestinationBar destination={{ country: 'Spain' }} content={content} onChoose={() => {}} />);
  expect(screen.getByText(line)).toBeVisible();
});

test('a bundle’s page knows all its lengths, and how the customer came to it', () => {
  const countryData = {
    bundle_8days: { offerId: 8, BasketURL: '/8.html' },
    bundle_30days: { offerId: '30', BasketURL: '/30.html' },
  };
  const params = { startJourneyTouchPoint: 'dashboard', relevantJourneyType: 'dashboard_roaming_tile' };
  expect(bundlePage('8', countryData, params)).toMatchObject({ selectedIndex: 0, OfferUrl: '/8.html' });
  expect(bundlePage(30, countryData, params)).toMatchObject({
    selectedIndex: 2,
    day30RoamingUrl: '/30.html',
    simoPlanData: { selectedPlanId: '30', entryPoint: 'dashboard_roaming_tile' },
  });
});

describe('what to know about a country', () => {
  const entry = (heading: string, hideFor?: string[]) => ({
    heading,
    hideFor,
    description: `<p>${heading} at home</p>`,
    descriptionSecondary: `<p>${heading} in {0}</p>`,
  });
  const inputs = {
    title: 'Good to know',
    data: [entry('Surfing'), entry('Ferries', ['Austria'])],
    countryData: { RLH: 'As at home', roamingCountry: 'Austria' },
    aemContent: {
      secondary: { accordionTitleLoggedin: '<p>With {0}</p>', accordionTitleNonLoggedin: '<p>Any plan</p>' },
    },
  };

  test('closes by itself, and leaves out what isn’t true there', async () => {
    await show(<RoamingAccordian {...inputs} collapseAccordionIn={50} />);
    expect(screen.getByText('Surfing at home')).toBeVisible();
    expect(screen.queryByText('Ferries')).toBeNull();
    await waitForElementToBeRemoved(() => screen.queryByText('Surfing at home'));
  });

  test.each([
    ['any plan', [], 'Any plan'],
    [
      'the customer’s own',
      [
        { name: 'Extra', offer: { type: 'BOLTON' } },
        { name: 'Abroad', isRoaming: true },
        { name: 'Fish <& Chips>' },
      ],
      'With Fish <& Chips>',
    ],
  ])('speaks of the country, and of %s', async (_, plans, title) => {
    const store = createAppStore();
    store.dispatch({ type: 'GET_DASHBOARD_SUCCESS', payload: { data: { getDashboardData: { plans } } } });
    await show(<RoamingAccordian {...inputs} variant="secondary" />, store);
    for (const text of ['As at home', title, 'Surfing in Austria'])
      expect(screen.getByText(text)).toBeVisible();
  });
});
