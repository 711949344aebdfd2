import { APP_CONFIG, Config } from '@/common/config/config';
import { NO_NUMBER } from '@/common/constants/markers';
import { GET_APP_NAVIGATION } from '@/common/constants/startContentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ERROR_TYPES } from '@/common/enums/errors';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { showToast } from '@/common/errors/toasts';
import { inTime } from '@/common/inTime';
import { signOut } from '@/common/slots';
import { inKeyValueStore } from '@/common/storage/stored';
import type { AppStore } from '@/common/store/stateAccess';
import { fetchAppNavigationContentRequest } from '@/content/aemUser';
import { fetchAllContentAgain } from '@/content/reload';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import { updateCurrentFlow, updateUser } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import {
  getUserProfileIdle,
  getUserProfileRequest,
  getUserSessionIdle,
  getUserSessionRequest,
} from '@/state/apiUser';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { outcomeOf } from './outcomeOf';
import { settleCountry } from './settleCountry';
import { startContent } from './startContent';
import type { Visitor } from './visitor';

/**
 * Where the start leads:
 *
 * - `slides`: the visitor stays and reads what the app is about
 * - `unreachable`: a customer whose session may still hold, but the back end doesn't say, or the menu doesn't come
 * - else another page. One `over` this page leaves the slides under itself.
 */
export type FirstPage = 'slides' | 'unreachable' | { open(navigation: Navigation): void; isOver?: true };

/** How long the back end may think, in milliseconds. A guest has nothing to wait for. */
const patience = { customer: 10_000, guest: 3000 };

/** Whether the gateway says that the session has ended: by a 401, which the client tells so, or by its code. */
const isRefusal = ({ message, code }: Pick<RequestRecord, 'message' | 'code'>) =>
  message === 'User not authorized.' || ['UNAUTHORIZED', 'UNAUTHENTICATED'].includes(code);

const unnoticed = () => undefined;

const goTo = (name: Parameters<typeof moveTo>[2]): FirstPage => ({
  open: (navigation) => moveTo(navigation, 'reset', name as never),
});

/** Whether the menu that the tabs are built from has come. */
async function hasMenu(store: AppStore): Promise<boolean> {
  const menu = await outcomeOf(
    store,
    ({ aemUser }) => aemUser.appNavigation,
    fetchAppNavigationContentRequest(),
  );
  return menu.isDone && Boolean(menu.data?.[GET_APP_NAVIGATION]);
}

/** Asks for the profile, which says where an account is at home. Tells the customer when it doesn't come. */
async function fetchProfile(store: AppStore, msisdn: string) {
  const profile = await outcomeOf(
    store,
    ({ apiUser }) => apiUser.userProfile,
    getUserProfileRequest({ msisdn }),
  );
  store.dispatch(getUserProfileIdle());
  if (!profile.isDone && profile.message) {
    showToast(profile.message, undefined, ERROR_TYPES.SYSTEM_ERROR, profile.code);
  }
  return profile.isDone ? profile.data?.getCustomerProfile : undefined;
}

/** Takes the app to the country of an account that this phone has not kept. Answers whether the way on is clear. */
async function moveToCountryOf(store: AppStore, msisdn: string): Promise<boolean> {
  const before = Config.countryCode;
  const profile = await fetchProfile(store, msisdn);
  if (!profile) return false;
  const { country } = profile;
  // Asking again would say no more, so the customer goes on in the country of the phone.
  if (!country) return true;
  inKeyValueStore.write(STORAGE_KEYS.COUNTRY_CODE, country);
  if (country !== before) {
    await settleCountry(country);
    store.dispatch(fetchAllContentAgain());
    await startContent(store, country, { wasSignedIn: true });
  }
  return true;
}

const openDashboard = (
  { email, crmId, msisdn, enrollmentStatus }: SessionStatus,
  store: AppStore,
): FirstPage => ({
  open(navigation) {
    const msisdns = msisdn ?? [];
    inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
    store.dispatch(
      updateUser({
        type: UserTypeIdentifier.REGISTERED_USER,
        emailId: email,
        crmId,
        phone: msisdns[0],
        msisdns,
        enrollmentStatus,
      }),
    );
    store.dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    moveTo(navigation, 'reset', ScreenMap.DashboardScreen);
  },
});

const openNumberCheck = (
  { email, crmId, enrollmentStatus }: SessionStatus,
  country: string | null,
  store: AppStore,
): FirstPage => ({
  isOver: true,
  open(navigation) {
    store.dispatch(
      updateUser({
        type: UserTypeIdentifier.REGISTERED_USER,
        emailId: email,
        phone: NO_NUMBER,
        crmId,
        msisdns: [],
        enrollmentStatus,
      }),
    );
    moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
      email,
      hideCountryLogout: false,
      currentCountry: country,
      defaultCountry: country,
    });
  },
});

/**
 * Finds out who opens the app, and which page they begin with. What a customer's first page needs is fetched while
 * their session is asked for; that needs the country, which `settled` waits for.
 */
export async function findFirstPage(
  store: AppStore,
  { isKnown, wasSignedIn }: Visitor,
  settled: Promise<unknown>,
): Promise<FirstPage> {
  const askForMenu = () => settled.then(() => hasMenu(store));
  const menu = wasSignedIn ? askForMenu() : undefined;

  const session = await inTime(
    outcomeOf(store, ({ apiUser }) => apiUser.userSession, getUserSessionRequest()),
    wasSignedIn ? patience.customer : patience.guest,
    () => undefined,
  );
  store.dispatch(getUserSessionIdle());
  if (!session?.isDone) {
    if (wasSignedIn && !(session && isRefusal(session))) return 'unreachable';
    // The sign-out that the refusal set off leads to the login page.
    if (wasSignedIn) await Promise.resolve(signOut()).catch(unnoticed);
    if (!isKnown) return 'slides';
    return goTo(APP_CONFIG.forceLogin ? ScreenMap.UserLogin : ScreenMap.WelcomeScreen);
  }

  const stay = wasSignedIn ? 'unreachable' : 'slides';
  const customer = session.data.getSessionStatus;
  if (!customer) return stay;
  const [msisdn] = customer.msisdn ?? [];
  const country = await inKeyValueStore.read(STORAGE_KEYS.COUNTRY_CODE);
  if (!customer.msisdn) return openNumberCheck(customer, country, store);
  if (!country && msisdn && !(await moveToCountryOf(store, msisdn))) return stay;
  return (await (menu ?? askForMenu())) ? openDashboard(customer, store) : stay;
}
