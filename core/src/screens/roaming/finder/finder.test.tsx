import { currentScreen, findScreen, goBack, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { findDestination, matchDestinations } from './destinations';
import { titleSize } from './finderContent';

const list = [{ country: 'Germany' }, {}, { country: 'Algeria' }, { country: 'Niger' }];

test.each([
  ['ger', ['Germany'], undefined],
  ['GERMANY', ['Germany'], 'Germany'],
  ['any', [], undefined],
  ['', ['Germany', 'Algeria', 'Niger'], undefined],
])('"%s" matches %j and means %s', (typed, matches, meant) => {
  expect(matchDestinations(list, typed).map(({ country }) => country)).toEqual(matches);
  expect(findDestination(list, typed)?.country).toBe(meant);
});

test.each([
  [18, 18],
  ['24px', 24],
  ['large', 20],
  [undefined, 20],
])('a title of size %s is %i points high', (size, points) => expect(titleSize(size)).toBe(points));

const field = () => screen.findByTestId('roamingInputSearch');
const button = (name: string) => screen.findByRole('button', { name });
const countries = () => screen.queryAllByRole('radio');

test('a country is found as it is typed, and leads to its prices with the way there', async () => {
  const journey = { startJourneyTouchPoint: 'dashboard', relevantJourneyType: 'dashboard_roaming_tile' };
  await openScreen('emma', ScreenMap.RoamingRateFinderScreen, journey);
  expect(await button('Show prices')).toBeDisabled();

  await fireEvent.changeText(await field(), 'unit');
  expect(countries()).toHaveLength(1);
  await fireEvent.press(await button('Show prices'));
  expect(currentScreen().name).toBe(ScreenMap.RoamingRateFinderScreen);

  await fireEvent.press(screen.getByRole('radio', { name: 'United States' }));
  // The field is left by this, and tells its text once more.
  await fireEvent(await field(), 'blur');
  expect(countries()).toEqual([]);
  await fireEvent.press(await button('Show prices'));
  expect(await findScreen(ScreenMap.RoamingRateFinderResultScreen)).toEqual({
    ...journey,
    selectedCountry: expect.objectContaining({ country: 'United States', country_code: 'US' }),
    offerUrl: '/en/roaming/roaming-rate-finder-results.html',
  });

  await goBack();
  await fireEvent.press(await button('Clear the text'));
  expect((await field()).props.value).toBe('');
  expect(countries().length).toBeGreaterThan(10);
});

test('where the page doesn’t show as a whole, the screen asks alone', async () => {
  const analyticsData = { totalCount: 7 };
  await openScreen('sanne', ScreenMap.RoamingRateFinderScreen, { analyticsData });
  await fireEvent.changeText(await field(), 'spain');
  expect(screen.queryByText('Calling another country?')).toBeNull();
  await fireEvent.press(await button('Show prices'));
  expect(await findScreen(ScreenMap.RoamingRateFinderResultScreen)).toEqual({
    analyticsData,
    selectedCountry: expect.objectContaining({ country: 'Spain' }),
    offerUrl: '/en/roaming/roaming-rate-finder-results.html',
  });
});

test('the tab names its page, which comes anew with each press', async () => {
  const store = await openScreen('mia', TabMapping.HelpScreen);
  const pressTab = () => fireEvent.press(screen.getByRole('tab', { name: 'Roaming' }));
  await pressTab();
  await field();
  const { oldReducer, aemUser } = store.getState();
  expect(oldReducer.offerUrlBottomTab).toBe('');
  expect(aemUser.roamingCounties.payload).toMatch(/roaming-rate-finder\.html$/);

  await pressTab();
  await waitFor(() => {
    const { roamingCounties, roamingRateFinder } = store.getState().aemUser;
    expect([roamingCounties.status, roamingRateFinder.status]).toEqual(['success', 'success']);
    expect(roamingCounties.data).not.toBe(aemUser.roamingCounties.data);
    expect(roamingRateFinder.data).not.toBe(aemUser.roamingRateFinder.data);
  });
});

test('without the countries it can be tried again', async () => {
  await openScreen('emma', ScreenMap.RoamingRateFinderScreen, undefined, {
    before: () => giveFault({ match: 'roamingcountries', kind: 'error', status: 500, times: 1 }),
  });
  await fireEvent.press(await button('Try again'));
  await field();
});
