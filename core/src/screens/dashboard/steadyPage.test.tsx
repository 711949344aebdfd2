import { goTo, openScreen, startApp, untilAnswered } from '@test/openScreen';
import { giveFault, signInAs, unanswered } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeyValueStore } from '@/common/storage/stored';
import { dashboardSnapshot } from '@/common/store/dashboard';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { GET_CONTRACT_ENDING_DATE } from '@/gateway/graphql/documents/contracts';
import { ScreenMap } from '@/navigation/routes';

test('nothing shows that the plan would push away, until the plan is here', async () => {
  await signInAs('emma');
  await giveFault({ match: 'getDashboardData', kind: 'silent' });
  await startApp();
  await screen.findByText('Abroad', { includeHiddenElements: true });
  expect(screen.queryByText('Abroad')).toBeNull();
  expect(screen.queryByText('Something for you', { includeHiddenElements: true })).toBeNull();
});

test('on return the page is drawn before it asks for anything, and stays whole while it waits', async () => {
  const store = await openScreen('paul', ScreenMap.DashboardScreen);
  const banners = () => [
    screen.getByRole('link', { name: /^Half price/, includeHiddenElements: true }),
    screen.getByText('For you', { includeHiddenElements: true }),
  ];
  await waitFor(banners);
  await fireEvent.press(screen.getByRole('tab', { name: 'More', includeHiddenElements: true }));
  await untilAnswered();
  await giveFault({ match: 'getDashboardData', kind: 'silent' });

  const frames: ((time: number) => void)[] = [];
  const nextFrame = jest
    .spyOn(globalThis, 'requestAnimationFrame')
    .mockImplementation((draw) => frames.push(draw));
  await fireEvent.press(screen.getByRole('tab', { name: /Tuvora$/, includeHiddenElements: true }));
  nextFrame.mockRestore();
  expect([store.getState().apiUser.dashboard.status, unanswered()]).toEqual(['success', []]);

  await waitFor(() => {
    for (const draw of frames.splice(0)) draw(0);
    expect(store.getState().apiUser.dashboard.status).toBe('loading');
  });
  banners();
});

test('a look at the page is reported once, though its data come in two answers', async () => {
  const report = jest.spyOn(LogsManager.getInstance(), 'logDashboardView');
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const addOns = () => dashboardSnapshot(store.getState())?.addons;
  await waitFor(() =>
    expect(addOns()).toContainEqual(expect.objectContaining({ expiration: expect.anything() })),
  );
  expect(report).toHaveBeenCalledTimes(1);
  await goTo(ScreenMap.HelpScreen);
  await goTo(ScreenMap.DashboardScreen);
  await waitFor(() => expect(report).toHaveBeenCalledTimes(2));
});

test('what a code has opened stays open, also when its answer is there before the page', async () => {
  await openScreen('sanne', ScreenMap.DashboardScreen);
  // The end of a contract is told once without a code.
  await API.get(GET_CONTRACT_ENDING_DATE, { msisdn: '31612345001' });
  await fireEvent.press(await screen.findByRole('button', { name: 'Your contract' }));
  await fireEvent.changeText(
    await screen.findByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP),
    '12345',
  );

  const frames: ((time: number) => void)[] = [];
  const nextFrame = jest
    .spyOn(globalThis, 'requestAnimationFrame')
    .mockImplementation((draw) => frames.push(draw));
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  const answer = /^Your contract runs until/;
  await screen.findByText(answer);
  nextFrame.mockRestore();
  await act(async () => {
    for (const draw of frames) draw(0);
  });
  await untilAnswered();
  screen.getByText(answer);
});

test('the end of a contract that another page tells opens no card here', async () => {
  await openScreen('jonas', ScreenMap.DashboardScreen);
  await screen.findByRole('button', { name: 'Your contract' });
  await goTo(ScreenMap.ActivePlansScreen);
  await screen.findByText(/^Your contract runs until/);
  await goTo(ScreenMap.DashboardScreen);
  await untilAnswered();
  expect(screen.getByRole('button', { name: 'Your contract' })).toBeCollapsed();
});

test('a code that “My plans” has asked for opens the contract there, not here', async () => {
  await openScreen('jonas', ScreenMap.DashboardScreen);
  await screen.findByRole('button', { name: 'Your contract' });
  await API.get(GET_CONTRACT_ENDING_DATE, { msisdn: '4915510010001' });
  await goTo(ScreenMap.ActivePlansScreen);
  await untilAnswered();
  const contract = () => screen.getByRole('button', { name: 'Your contract' });
  // It stands open without a date.
  await fireEvent.press(contract());
  await fireEvent.press(contract());
  await fireEvent.changeText(
    await screen.findByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP),
    '12345',
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText(/^Your contract runs until/);
  await goTo(ScreenMap.DashboardScreen);
  await untilAnswered();
  expect(contract()).toBeCollapsed();
});

test('an advert that comes when the customer has left waits until they are back', async () => {
  await openScreen('paul', ScreenMap.DashboardScreen);
  const isDue = () => inKeyValueStore.read(STORAGE_KEYS.ADVERT_OVERLAY_POPUP_SHOWN);
  await waitFor(async () => expect(await isDue()).toContain('travel-'));
  await fireEvent.press(screen.getByRole('tab', { name: 'More', includeHiddenElements: true }));
  // Half a second until the page has settled, and at most one for the picture.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1800)));
  const advert = { name: 'Off somewhere?', includeHiddenElements: true };
  expect(screen.queryByRole('heading', advert)).toBeNull();
  await fireEvent.press(screen.getByRole('tab', { name: /Tuvora$/, includeHiddenElements: true }));
  await screen.findByRole('heading', advert);
});
