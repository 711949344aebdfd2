import { APP_CONFIG } from '@/common/config/config';
import { GET_APP_NAVIGATION } from '@/common/constants/startContentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { isRefusal } from '@/common/errors/failureKind';
import { tellFailure } from '@/common/errors/toasts';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch } from '@/common/store/stateAccess';
import { fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { fetchCartContentRequest } from '@/content/aemPurchase';
import { fetchAppNavigationContentRequest } from '@/content/aemUser';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import { noteSession } from '@/gateway/session';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getUserProfileRequest, getUserSessionRequest } from '@/state/apiUser';
import { ask } from '@/state/requests/ask';
import { customer } from '@/state/user/customer';
import { changeCountry } from '@/state/user/place';
import { askForFirstData } from '@/state/user/selectedNumber';
import { endLeftSession } from './leftSession';
import { startContent } from './startContent';
import type { Visitor } from './visitor';

/** Where the start leads. */
export interface FirstPage {
  /**
   * What the start page itself shows:
   *
   * - `slides`: what the app is about
   * - `unreachable`: a customer whose session may still hold, but the back end doesn't say, or the menu doesn't come
   */
  standing?: 'slides' | 'unreachable';
  /** Opens another page, in place of this one or over it. */
  open?(navigation: Navigation): void;
}

const slides: FirstPage = { standing: 'slides' };
const unreachable: FirstPage = { standing: 'unreachable' };
const greeting: FirstPage = {
  open: (navigation) =>
    moveTo(navigation, 'reset', APP_CONFIG.forceLogin ? ScreenMap.UserLogin : ScreenMap.WelcomeScreen),
};

/** The page of a visitor whom the back end doesn't know, or doesn't speak of. */
export function pageWithoutSession({ isKnown, wasSignedIn }: Visitor): FirstPage {
  if (wasSignedIn) return unreachable;
  return isKnown ? greeting : slides;
}

/** Whether the menu that the tabs are built from has come. */
async function hasMenu(): Promise<boolean> {
  const menu = await ask(fetchAppNavigationContentRequest);
  return menu?.status === 'success' && Boolean(menu.data[GET_APP_NAVIGATION]);
}

/** Takes the app to the country of an account that this phone has not kept. Answers whether the way on is clear. */
async function moveToCountryOf(msisdn: string): Promise<boolean> {
  const profile = await ask(getUserProfileRequest, { msisdn });
  const isAnswered = profile?.status === 'success';
  if (profile?.status === 'failure') tellFailure(profile);
  const country = isAnswered && profile.data.getCustomerProfile?.country;
  // Where asking again would say no more, the customer goes on in the country of the phone.
  if (!country) return isAnswered || profile?.kind === 'refused';
  await changeCountry(country);
  await startContent(country, { wasSignedIn: true });
  return true;
}

const openDashboard = (session: SessionStatus): FirstPage => ({
  open(navigation) {
    inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
    customer.signedIn(session);
    dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    goHome(navigation);
  },
});

const openNumberCheck = (session: SessionStatus, country: string | null): FirstPage => ({
  standing: 'slides',
  open(navigation) {
    customer.signedIn(session);
    moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
      email: session.email,
      hideCountryLogout: false,
      currentCountry: country,
      defaultCountry: country,
    });
  },
});

/**
 * Finds out who opens the app, and which page they begin with. What a customer's first page needs is fetched ahead: its
 * content once the country is `settled`, while the session is asked for, and the number's data once that has said which
 * number and the `settings` have come.
 */
export async function findFirstPage(
  visitor: Visitor,
  settled: Promise<unknown>,
  settings: Promise<unknown>,
): Promise<FirstPage> {
  const { wasSignedIn } = visitor;
  const askForMenu = () => settled.then(hasMenu);
  const menu = wasSignedIn ? askForMenu() : undefined;
  const askForPages = () => {
    dispatch(fetchRoVeririDashboardContentRequest());
    dispatch(fetchCartContentRequest());
  };
  if (wasSignedIn) settled.then(askForPages);

  if (visitor.hasSessionLeft) {
    await endLeftSession();
    return pageWithoutSession(visitor);
  }
  const endSession = noteSession();
  const session = await ask(getUserSessionRequest);
  const account = session?.status === 'success' && session.data.getSessionStatus;
  if (!account) {
    if (!wasSignedIn || !isRefusal(session?.kind)) return pageWithoutSession(visitor);
    // This leads to the login page.
    await endSession().catch(() => undefined);
    return pageWithoutSession({ ...visitor, wasSignedIn: false });
  }

  const [msisdn] = account.msisdn ?? [];
  const country = await inKeyValueStore.read(STORAGE_KEYS.COUNTRY_CODE);
  if (!account.msisdn) return openNumberCheck(account, country);
  const stay = wasSignedIn ? unreachable : slides;
  if (!country && msisdn && !(await moveToCountryOf(msisdn))) return stay;
  if (msisdn) settings.then(() => askForFirstData(msisdn));
  return (await (menu ?? askForMenu())) ? openDashboard(account) : stay;
}
