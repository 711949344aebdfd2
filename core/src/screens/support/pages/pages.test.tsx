import { currentScreen, findScreen, goBack, goTo, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { navigation, show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { followLink } from '@/common/slots';
import { ScreenMap } from '@/navigation/routes';
import { NewsLetterCard } from './NewsLetterCard';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

afterEach(() => jest.restoreAllMocks());

describe('a card of news', () => {
  const follow = jest.fn();
  beforeEach(() => {
    follow.mockClear();
    followLink.fill(follow);
  });

  test.each([
    ['rewards_page', true, true],
    ['rewards_page', undefined, false],
    ['roaming_add_ons', true, false],
  ])('leads to "%s"; opened by a message: %s', async (type, isNotification, isPassedOn) => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logNewsLetterClick');
    const content = {
      titleFields: { title: 'Summer, <b>sorted</b>' },
      imageFields: { image: '/beach.png', imageLink: '/en/a.html', appNavigationLink: type },
      ctaFields: { ctaText: 'have a look' },
    };
    await show(<NewsLetterCard aemData={content} navigation={navigation} params={{ isNotification }} />);
    await press('Summer, sorted');
    const details = { appNavigationLink: type, isNotification: isPassedOn, isStandaloneEntry: true };
    expect(follow.mock.calls).toEqual([['/en/a.html', { navigation, ...details }]]);

    // A button without a link value is only counted.
    await press('have a look');
    expect(follow).toHaveBeenCalledTimes(1);
    expect(log.mock.calls).toEqual([
      ['image', type, '/en/a.html'],
      ['button', undefined, undefined],
    ]);
  });

  test('has a picture that is no button where it leads nowhere', async () => {
    const content = {
      titleFields: { title: 'Summer' },
      imageFields: { image: '/a.png', appNavigationLink: '' },
    };
    await show(<NewsLetterCard aemData={content} navigation={navigation} params={{}} />);
    await screen.findByText('Summer');
    expect(screen.queryByRole('button')).toBeNull();
  });
});

test('a newsletter can be tried again, and its button opens the prices abroad', async () => {
  await openScreen(
    'sanne',
    ScreenMap.NewsLetterScreen,
    { offerUrl: '/en/newsletter.html' },
    { before: () => giveFault({ match: 'newsletter', kind: 'error', status: 500, times: 1 }) },
  );
  await press('Try again');
  await press('Check a country');
  await findScreen(ScreenMap.RoamingRateFinderScreen);
});

test('the stories are still there after one of them was read', async () => {
  await openScreen('emma', ScreenMap.tuvoraConnected);
  await screen.findByText('Two numbers, one phone');
  await goTo(ScreenMap.tuvoraConnectedDatails, { url: '/en/tuv-connected/battery.html' });
  await screen.findByText('Keep it cool');
  await goBack();
  await screen.findByText('Two numbers, one phone');
});

test('a number is handed over after a sign-in', async () => {
  const store = await openScreen({ guestIn: 'GB' }, ScreenMap.changeOwnerScreen);
  await fireEvent.press(await screen.findByText('Log in to start'));
  expect(currentScreen().name).toBe(ScreenMap.LoginScreen);
  expect(store.getState().oldReducer.currentFlow).toBe(LoginFlowIdentifier.CHANGE_OWNER);
});
