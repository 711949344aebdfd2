import { type Country, type Language, languageOf } from '@sandbox/core/customers';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { App } from '@/App';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { goHome, moveTo, type ParamsOf, placeOf, type RouteName } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, type ScreenName } from '@/navigation/routes';
import { screens } from '@/navigation/stacks';
import { consentManager } from '@/platform/vendors/consentManager';
import { fillSlots } from '@/start';
import { createAppStore } from '@/store';
import { phone } from './device/_phone';
import { forgetSession, signInAs, unanswered } from './phone';
import { switchOff, switchOn } from './power';

/** A customer of the sandbox by their first name, such as 'emma', or somebody who isn't signed in. */
export type Visitor = string | { guestIn: Country };

export type Store = ReturnType<typeof createAppStore>;

interface Options {
  /** English, unless another one of the visitor's country is named. */
  language?: Language;
  /** Runs between the start and the opening: fills the cart, or gives a fault that the start must not use up. */
  before?(store: Store): unknown;
}

afterEach(async () => {
  jest.useRealTimers();
  await switchOff();
  // A test may have put a listener of its own into one.
  fillSlots();
});

/** The page that the customer sees: its name in `ScreenMap`, and its parameters. */
export function currentScreen() {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name, params };
}

/** The names of the pages that lie on each other in the open tab, or over the tabs: the one that shows last. */
export function history(state = navigationRef.getRootState()): string[] {
  const inner = state?.routes[state.index]?.state as typeof state;
  return inner ? history(inner) : (state?.routes.map(({ name }) => name) ?? []);
}

/** Waits until the customer sees a page, and answers its parameters. */
export async function findScreen<Name extends RouteName>(name: Name) {
  await waitFor(() => expect(currentScreen().name).toBe(name));
  return currentScreen().params as NonNullable<ParamsOf<Name>[0]>;
}

/** Waits until the sandbox has answered all that the app asked, and all that those answers led to. */
export async function untilAnswered() {
  let quietTurns = 0;
  await waitFor(
    () => {
      quietTurns = unanswered().length ? 0 : quietTurns + 1;
      if (quietTurns < 3) throw new Error(`The app still waits for ${unanswered().join(', ')}.`);
    },
    { interval: 1 },
  );
}

/** Opens one more page from the one that shows, as a button would. */
export const goTo = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) =>
  act(async () => moveTo(navigationRef, 'navigate', name, ...params));

/** Signs a customer in at the app's login, up to the page that follows. */
export async function logIn(name: string) {
  await findScreen(ScreenMap.UserLogin);
  await fireEvent.changeText(await screen.findByLabelText('E-mail address'), `${name}@tuvora.example`);
  await fireEvent.changeText(screen.getByLabelText('Password'), 'Sandbox1!');
  await fireEvent.press(screen.getByRole('button', { name: 'Log in' }));
  await waitFor(() => expect(currentScreen().name).not.toBe(ScreenMap.UserLogin));
  await untilAnswered();
}

/** Leaves the page that shows, as the phone's own gesture does. */
export const goBack = () => act(async () => navigationRef.goBack());

/**
 * Starts the app on the phone as it is, and waits for nothing: for tests of the start itself, and of a dashboard
 * that is slow or fails. A second start in one test finds what the first one stored.
 */
export async function startApp(): Promise<Store> {
  await switchOn();
  const store = createAppStore();
  await render(<App store={store} />);
  return store;
}

/** Leaves on the phone what an earlier visit would have. */
async function visitBefore(visitor: Visitor, language: Language) {
  if (typeof visitor === 'string') await signInAs(visitor);
  else {
    forgetSession();
    phone.keyValues.set('IsExistingUser', '1');
    // A guest's country is that of their language, unless the phone has kept another.
    if (languageOf[visitor.guestIn] === language) phone.keyValues.delete(STORAGE_KEYS.COUNTRY_CODE);
    else phone.keyValues.set(STORAGE_KEYS.COUNTRY_CODE, visitor.guestIn);
  }
  phone.keyValues.set(STORAGE_KEYS.LANGUAGE_CODE, language);
  consentManager.saveConsent('bannerRejectAll');
}

/** Goes through the start up to the tabs, with the visitor's first page loaded. */
async function reachTabs() {
  await waitFor(() => expect([undefined, ScreenMap.IntroductionScreen]).not.toContain(currentScreen().name), {
    interval: 1,
  });
  // A guest is greeted first, and an account without a number is asked for one.
  if (currentScreen().name === ScreenMap.WelcomeScreen || currentScreen().name === ScreenMap.VerifyPhone) {
    await act(async () => goHome(navigationRef));
  }
  await untilAnswered();
}

function isWithinReach(name: RouteName) {
  const { tab, screen } = placeOf(name);
  return Boolean(tab ?? screen) || navigationRef.getRootState()?.routeNames.includes(name);
}

/**
 * Starts the whole app for a visitor, and opens a screen from their first page: in its tab, or over the tabs.
 * Answers as soon as the screen is drawn, so what it asks for may still be on its way: use `findBy…`.
 *
 *     await openScreen('emma', ScreenMap.WebViewScreen, { url });
 *     await openScreen({ guestIn: 'DE' }, ScreenMap.HelpScreen, undefined, { language: 'de' });
 */
export async function openScreen<Name extends RouteName>(
  visitor: Visitor,
  name: Name,
  ...[params, options]: [...ParamsOf<Name>, options?: Options]
): Promise<Store> {
  const { language = 'en', before } = (options ?? {}) as Options;
  await visitBefore(visitor, language);
  const store = await startApp();
  await reachTabs();
  if (before) {
    await act(async () => before(store));
    await untilAnswered();
  }
  if (!isWithinReach(name)) throw new Error(`${JSON.stringify(visitor)} has no tab with ${name}.`);
  await screens[name as ScreenName]?.preload();
  await goTo<RouteName>(name, params as object | undefined);
  return store;
}
