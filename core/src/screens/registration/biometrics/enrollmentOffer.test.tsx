/*
 * Tests the offer of biometrics that follows a sign-in, by way of the login form itself.
 * `sendLogin` fills in and submits the form, and `signIn` also waits until the offer is there. The
 * cases then answer it during a contract order, without a connection, and around a return to the
 * app. `watchPhone` replaces the app-state subscription and counts the prompts. `wait` moves
 * Jest's fake timers, so `jest.useFakeTimers()` has to come before it.
 */
import { setNetwork } from '@test/device/@react-native-community/netinfo';
import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { TEST_IDS } from '@/components/testIds';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import * as states from '@/platform/device/appState';
import { biometrics } from '@/platform/device/biometrics';
import { apiPurchaseActions } from '@/state/apiPurchase';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const kept = (key: string) => KeychainManager.getInstance().getItem(key);

type Store = Awaited<ReturnType<typeof openScreen>>;

/**
 * `prepare` runs between opening the login and submitting it, because the store exists only once
 * `openScreen` has answered. The function doesn't wait for the next screen; that is left to the
 * caller.
 */
async function sendLogin(name: string, prepare?: (store: Store) => Promise<void>) {
  const store = await openScreen({ guestIn: 'DE' }, ScreenMap.UserLogin);
  await prepare?.(store);
  await fireEvent.changeText(
    screen.getByTestId(TEST_IDS.USERLOGIN_TEXTINPUT_USERNAME),
    `${name}@tuvora.example`,
  );
  await fireEvent.changeText(screen.getByTestId(TEST_IDS.USERLOGIN_TEXTINPUT_PASSWORD), 'Sandbox1!');
  await fireEvent.press(screen.getByTestId(TEST_IDS.LOGIN_BUTTON_LOGIN));
  return store;
}

/** Only a sign-in gives the token that an enrolment needs. */
async function signIn(name: string) {
  const store = await sendLogin(name);
  await screen.findByText('Switch it on');
  await untilAnswered();
  return store;
}

const orderContract = (store: Store) =>
  act(async () => {
    const data = { items: [], offerDetails: [{ offerType: PlanType.POST_PAID }] };
    store.dispatch(apiPurchaseActions.fetchCartItemsSuccess({ data }));
    store.dispatch(updateCurrentFlow(LoginFlowIdentifier.POSTPAID));
  });

/** Answers how to leave the app and come back, and how often the phone has asked for a finger. */
function watchPhone() {
  // Only listeners added after the spy is in place are kept here, so `watchPhone` has to run
  // before the offer is mounted. The returned function removes a listener, as the hook's effect
  // expects on unmounting.
  const listeners = new Set<(state: states.AppStateStatus) => void>();
  jest.spyOn(states, 'onAppStateChange').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const leaveAndReturn = () =>
    act(async () => {
      // The order matters: the hook reacts to 'active' only if it has noted a 'background' before.
      for (const state of ['background', 'active'] as const) for (const tell of listeners) tell(state);
    });
  return { leaveAndReturn, prompt: jest.spyOn(biometrics, 'prompt') };
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// Without this, the spies of one case would still be in place in the next.
afterEach(() => jest.restoreAllMocks());

// Only the first answer goes on with the order; putting the offer off leads to the dashboard even
// then, and leaves the flag unset.
test.each([
  ['Switch it on', ScreenMap.FilledPersonalDetailsScreen, 'true'],
  ['Maybe later', ScreenMap.DashboardScreen, null],
])('in the middle of a contract order "%s" leads to %s', async (answer, next, flag) => {
  await orderContract(await signIn('mia'));
  await press(answer);
  await findScreen(next);
  // `|| null` lets an absent and an empty value count alike.
  expect((await kept(STORAGE_KEYS.BIOMETRIC_ENROLLED_FLAG)) || null).toBe(flag);
  // The offer must have left the stack, or going back would open it again.
  const pages = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(pages).not.toContain(ScreenMap.BiometricEnrollmentScreen);
});

test('a contract order goes on after a sign-in that offers no biometrics', async () => {
  // A skip dated to this moment keeps the offer from showing after the sign-in.
  await KeychainManager.getInstance().setItem(STORAGE_KEYS.LAST_BIOMETRIC_SKIPPED_TIMESTAMP, `${Date.now()}`);
  await sendLogin('mia', orderContract);
  await findScreen(ScreenMap.FilledPersonalDetailsScreen);
});

test('a press without a connection is repeated once there is one', async () => {
  await signIn('mia');
  await act(async () => setNetwork({ isConnected: false }));
  await press('Maybe later');
  const retry = await screen.findByTestId(TEST_IDS.INTERNET_DISCONNECTIVITY_BUTTON);
  // The time of the skip is stored before the connection is checked, so it is there although the
  // press has not led on yet.
  expect(Number(await kept(STORAGE_KEYS.LAST_BIOMETRIC_SKIPPED_TIMESTAMP))).toBeGreaterThan(0);
  await act(async () => setNetwork({ isConnected: true }));
  await fireEvent.press(retry);
  await findScreen(ScreenMap.DashboardScreen);
});

test('who comes back to the app is asked after a moment, unless they put it off meanwhile', async () => {
  const { leaveAndReturn, prompt } = watchPhone();
  await signIn('mia');
  // The question is to fail, so that no enrolment follows and the offer stays open for the second
  // half.
  phone.user.passesBiometrics = false;
  jest.useFakeTimers();
  await leaveAndReturn();
  // The hook waits 1500 ms after a return: at 1400 nothing has been asked, and at 1400 + 200 =
  // 1600 the question has come once.
  await wait(1400);
  expect(prompt).not.toHaveBeenCalled();
  await wait(200);
  expect(prompt).toHaveBeenCalledTimes(1);

  await leaveAndReturn();
  // Offline, the press leaves the offer on screen, so the count shows that the press itself
  // cancelled the pending question. The 2000 ms are well past the 1500 after which it would have
  // come.
  await act(async () => setNetwork({ isConnected: false }));
  await fireEvent.press(screen.getByText('Maybe later'));
  await wait(2000);
  expect(prompt).toHaveBeenCalledTimes(1);
});

test('a question that sends the app to the background is not followed by another', async () => {
  const { leaveAndReturn, prompt } = watchPhone();
  await signIn('mia');
  // Does nothing until the prompt has been called and its promise has put the real answer here,
  // which is why the test waits for that call first.
  let cancel = () => {};
  prompt.mockImplementation(
    () =>
      new Promise((answer) => {
        cancel = () => answer({ success: false, error: 'user_cancel' });
      }),
  );
  await press('Switch it on');
  await waitFor(() => expect(prompt).toHaveBeenCalled());
  jest.useFakeTimers();
  // The question is still open here, so the hook doesn't count this 'background' as leaving, and
  // 'active' starts no timer. The count is therefore still 1 after the cancel and another 2000 ms.
  await leaveAndReturn();
  cancel();
  await wait(2000);
  expect(prompt).toHaveBeenCalledTimes(1);
  expect(currentScreen().name).toBe(ScreenMap.BiometricEnrollmentScreen);
});
