import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { getInitialTabScreenName } from '@/common/nav/routes';
import { followLink } from '@/common/slots';
import { setUserEmailInStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { askForRunningContract, contractInBasket, openContractOrder } from '@/screens/signIn/contractOrder';
import { startLocationAfterLogin } from '@/screens/signIn/locationAfterLogin';
import { askForCart, buyForNumber } from '@/state/cart/basket';
import { plansInCart } from '@/state/cart/cartRules';

/** What the page that asked for the sign-in wants to go on with. */
export interface PurchaseLoginParams {
  /** A link of the content. */
  ctaLink?: string;
  /** The contract that was chosen before. */
  onPlanSelected?: Dynamic;
}

/** Whom the order of a buyer without an account is for. The checkout finds it on its route, beside the parameters. */
interface GuestContact {
  msisdn: string;
  emailId: string;
}

const cartFlows: readonly (string | undefined)[] = [
  LoginFlowIdentifier.ADD_ON,
  LoginFlowIdentifier.SIM_ONLY,
  LoginFlowIdentifier.TOP_UP,
  LoginFlowIdentifier.CURRENT_OFFERS,
  LoginFlowIdentifier.ADD_TO_CART,
  LoginFlowIdentifier.FREE_SIM,
  LoginFlowIdentifier.CHANGE_OWNER,
  LoginFlowIdentifier.POSTPAID,
];

const openCheckout = (navigation: Navigation, guestLogin?: GuestContact) =>
  moveTo(navigation, 'reset', [
    { name: getInitialTabScreenName() },
    { name: ScreenMap.OrderDetailScreen, ...(guestLogin && { guestLogin }) },
  ]);

/** The settings of the location service go by the e-mail address, so they are read after it is kept. */
async function remember(email: string) {
  await setUserEmailInStorage(email);
  await inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
  startLocationAfterLogin();
}

/** Whether there is nothing to buy. The gateway may hold what the app has put in before its last start. */
async function isBasketEmpty(): Promise<boolean> {
  if (!plansInCart().length) await askForCart();
  return !plansInCart().length && getState().apiPurchase.cart.status !== 'failure';
}

/** Takes a customer who has signed in back to where their purchase was. */
export async function continuePurchase(
  navigation: Navigation,
  email: string,
  { ctaLink, onPlanSelected }: PurchaseLoginParams,
): Promise<void> {
  await remember(email);
  const flow = getState().oldReducer.currentFlow;
  // The form for those without a number leads to the login. Other buyers have said that they have one.
  const isForNewNumber = flow === LoginFlowIdentifier.POSTPAID;
  // Whoever was ordering a SIM goes on with that.
  if (flow !== LoginFlowIdentifier.FREE_SIM) await buyForNumber();
  if (ctaLink) followLink(ctaLink, { navigation, reset: true });
  else if (cartFlows.includes(flow) && (await isBasketEmpty())) {
    moveTo(navigation, 'push', ScreenMap.EmptyBasketScreen);
  } else if (flow === LoginFlowIdentifier.DASHBOARD) goHome(navigation);
  else if (contractInBasket() && ((await askForRunningContract()) || isForNewNumber)) {
    openContractOrder(navigation, onPlanSelected, isForNewNumber);
  } else openCheckout(navigation);
}

/** Takes a buyer without an account to the checkout, or to their basket while it is empty. */
export async function continueAsGuest(navigation: Navigation, guest: GuestContact): Promise<void> {
  // Not as signed in: the next start would find no session, and ask them to log in again.
  await setUserEmailInStorage(guest.emailId);
  if (await isBasketEmpty()) moveTo(navigation, 'push', ScreenMap.EmptyBasketScreen);
  else {
    await buyForNumber(guest.msisdn);
    openCheckout(navigation, guest);
  }
}
