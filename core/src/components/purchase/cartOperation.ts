import type { EntryPoints } from '@/analytics/cartData';
import { Config } from '@/common/config/config';
import { FR, GB } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { FMVNO_FREE_SIM, PlanType } from '@/common/enums/plans';
import { showToast } from '@/common/errors/toasts';
import { formatAmount } from '@/common/format/prices';
import { i18n } from '@/common/locales/i18n';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { isUserHasMultipleSims, isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { isUserEligibleByAge } from '@/common/validate/birthDates';
import { LENGTH_LONG, SnackBar } from '@/components/toasts/SnackBar';
import { getDynamicValues } from '@/content/contentTexts';
import { NO_ANSWER } from '@/gateway/graphql/API';
import {
  couponAdded,
  customerNotEligible,
  updateGlobalModal,
  updateQueuePlanErrorModal,
  updateQueuePlanModal,
} from '@/gateway/store/oldActions';
import { moveTo, type Navigation, type ParamsOf } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, type ScreenName } from '@/navigation/routes';
import { CartActions, cartErrorMessage } from '@/state/cart/CartActions';
import { type CartPlan, generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import { checkPersonalDetailsNotAvailable, getAllOfferData } from '@/state/cart/cartRules';
import { COLORS } from '@/theme/palette';

interface Options {
  simoPlanDataEntryPoints?: EntryPoints;
  isMultiMsisdnPostpaid?: boolean;
  /** For a page that doesn't watch the cart: told while the offer is on its way there. */
  setLoading?(isLoading: boolean): void;
}

/** One purchase: what is bought, and how the customer came to it. */
interface Purchase extends Options {
  plan: CartPlan;
  navigation?: Navigation;
  /** Texts of the block that sells it: with them, an add-on is confirmed in place. */
  labels?: Dynamic;
  screenName?: string;
  promoCodeFromLink?: string;
  isNotification?: boolean;
  analyticsData?: Dynamic;
  isOrderFreeSimFlow?: boolean;
  xTraceUrl?: string;
  xTraceJourneyId?: string;
}

/** Keeps the promotion code of a link; the checkout applies it. */
export function addPromoCodeWithUrl(code?: string | null): void {
  if (code) dispatch(couponAdded({ code, amount: null }));
}

const open = <Name extends ScreenName>({ navigation }: Purchase, screen: Name, ...params: ParamsOf<Name>) =>
  moveTo(navigation ?? navigationRef, 'navigate', screen, ...params);

const openCheckout = (purchase: Purchase, more?: object) => {
  const { isNotification, analyticsData } = purchase;
  open(purchase, ScreenMap.OrderDetailScreen, { isNotification, analyticsData, ...more });
};

const hasNumber = () => isUserLoggedIn() && userHasAttachedMsisd();

const hasSeveralNumbers = ({ screenName }: Purchase) =>
  Config.msisdnCount > 1 && isUserHasMultipleSims() && screenName !== ScreenMap.ChangePlanPrepaidScreen;

/** An expired plan that its number takes again. */
function isBoughtAgain({ id, screenIdentifier }: CartPlan): boolean {
  const bundles = getState().apiUser.dashboard.data?.getDashboardData?.purchaseHistory?.bundles;
  return (
    screenIdentifier === ScreenMap.DashboardScreen &&
    Boolean(bundles?.some(({ productId }) => productId === id))
  );
}

const chooseNumber = (purchase: Purchase, more?: object) => {
  const { plan, promoCodeFromLink, isNotification, analyticsData, isOrderFreeSimFlow } = purchase;
  const { simoPlanDataEntryPoints } = purchase;
  open(purchase, ScreenMap.SimListScreen, {
    plan,
    promoCodeFromLink,
    isNotification,
    analyticsData,
    isOrderFreeSimFlow,
    simoPlanDataEntryPoints,
    ...more,
  });
};

/** Contracts are for customers of age, whose details are known. */
function continueWithContract(purchase: Purchase): void {
  if (!hasNumber()) {
    open(purchase, ScreenMap.PostPaidPersonalDetailsScreen, { screenIdentifier: 'personal_details_screen' });
    return;
  }
  const ageLimit = getConfigJs().validationConstants?.postpaidUserAgeLimit;
  const birthDate = getState().apiUser.fullUserDetails.data?.getPersonalDetails?.dateOfBirth;
  if (!ageLimit || (birthDate && isUserEligibleByAge(birthDate, ageLimit))) {
    open(purchase, ScreenMap.FilledPersonalDetailsScreen);
    return;
  }
  open(purchase, ScreenMap.PaymentConfirmationScreen, {
    orderId: birthDate ? 'POSTPAID_AGE_VALIDATION' : 'INCOMPLETE_USER_DETAILS',
    paymentMethodIdentifier: 'PayWithCard',
    guestLogin: false,
    openPaymentMethod: () => undefined,
    cartDetails: null,
  });
}

function continueWithPlan(purchase: Purchase): void {
  if (!hasNumber()) {
    open(purchase, ScreenMap.SimPortChoiceScreen);
    return;
  }
  const { xTraceJourneyId, xTraceUrl, simoPlanDataEntryPoints } = purchase;
  addPromoCodeWithUrl(purchase.promoCodeFromLink);
  openCheckout(purchase, { xTraceJourneyId, xTraceUrl, simoPlanDataEntryPoints });
}

const labelOf = ({ labels }: Purchase, name: string): string =>
  labels?.[name] || labels?.generalLabels?.[name] || '';

/** Says that an add-on is in the cart; the customer may go on shopping. */
function confirmInPlace(purchase: Purchase): void {
  const { plan, isOrderFreeSimFlow, simoPlanDataEntryPoints } = purchase;
  const viewCart = () => {
    if (hasSeveralNumbers(purchase)) {
      chooseNumber(purchase);
      return;
    }
    addPromoCodeWithUrl(purchase.promoCodeFromLink);
    openCheckout(purchase, { isOrderFreeSimFlow, simoPlanDataEntryPoints });
  };
  const price = formatAmount(plan.appPromotionPrice || plan.cost);
  const text = getDynamicValues(labelOf(purchase, 'addedtoCartLabel'), [price]);
  SnackBar(text, viewCart, labelOf(purchase, 'viewCartLabel'), COLORS.tuvoraSuccessGreen, LENGTH_LONG);
}

function continueWithAddOn(purchase: Purchase): void {
  const isFree = purchase.plan.offerType === PlanType.BOLT_ON && `${purchase.plan.cost}` === '0';
  if (!isFree && labelOf(purchase, 'addedtoCartLabel')) confirmInPlace(purchase);
  else openCheckout(purchase);
}

/** The top-up of a free SIM goes with the SIM. */
function continueWithFreeSim(purchase: Purchase): void {
  const { navigation, labels } = purchase;
  void cartOperation(generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM), navigation, labels);
  openCheckout(purchase);
  void getAllOfferData();
}

/** Where a purchase goes on, by the kind of offer. After top-ups and others, the caller knows. */
const nextSteps: Partial<Record<string, (purchase: Purchase) => void>> = {
  [PlanType.POST_PAID]: continueWithContract,
  [PlanType.PRE_PAID]: continueWithPlan,
  [PlanType.FREE_SIM]: () => void getAllOfferData(),
  [PlanType.FREE_SIM_TOP_UP]: continueWithFreeSim,
  [PlanType.BOLT_ON]: continueWithAddOn,
  [PlanType.ADD_ON]: continueWithAddOn,
};

function onAdded(purchase: Purchase): void {
  const { plan, navigation, isOrderFreeSimFlow, simoPlanDataEntryPoints } = purchase;
  if (isOrderFreeSimFlow && !hasNumber() && plan.offerType === PlanType.PRE_PAID) {
    // A first SIM has its own steps, which also ask for a number to keep and open an account.
    open(purchase, ScreenMap.SimPortKeepExistingSimChoiceScreen);
  } else if (!isOrderFreeSimFlow || !checkPersonalDetailsNotAvailable()) {
    nextSteps[plan.offerType ?? '']?.(purchase);
  } else if (navigation) {
    open(purchase, ScreenMap.FmvnoContactInformationPage, {
      screenIdentifier: 'order-details',
      pageUrl: getConfigJs().fmvnoSimOrderCta?.personalDetailsCtaLink,
      isOrderFreeSimFlow,
      simoPlanDataEntryPoints,
    });
  }
}

interface Refusal {
  message?: string;
  code?: string;
  queueAfter?: Dynamic;
}

/** Whether the cart refused an offer as one that this customer may not have. */
export const isNotEligible = (message = '') => {
  const title = getConfigJs().planNotEligibleErrorTitle;
  return message.includes(cartErrorMessage.NOT_ELIGIBLE) || Boolean(title && message.includes(title));
};

const queueCodes = ['QUEUEABLE', 'NOT_QUEUEABLE', 'CPA_NOT_ENABLED'];

/** Whether the cart refused a plan because another one is running. */
export const isQueueRefusal = (code = '') => queueCodes.includes(code);

/** Offers to start the plan once that of the selected number has ended, or says why it can't wait. */
export function explainQueue(plan: CartPlan, code?: string, queueAfter?: Dynamic): void {
  if (code === 'QUEUEABLE') dispatch(updateQueuePlanModal({ queueProduct: plan, queueAfter }));
  else dispatch(updateQueuePlanErrorModal({ visible: true, code }));
}

function explainPlanRefusal(purchase: Purchase, { message, code, queueAfter }: Refusal): void {
  const { plan } = purchase;
  const isInCart = message === cartErrorMessage.ALREADY_EXISTS;
  const isForNewCustomers = plan.isAllowedForNewCustomers && !plan.isAllowedForExistingCustomers;
  if (isInCart && isUserLoggedIn()) {
    addPromoCodeWithUrl(purchase.promoCodeFromLink);
    openCheckout(purchase);
  } else if (isQueueRefusal(code)) {
    explainQueue(plan, code, queueAfter);
  } else if (isInCart) {
    open(purchase, ScreenMap.SimPortChoiceScreen);
  } else if (isNotEligible(message) && Config.countryCode === FR && isForNewCustomers) {
    dispatch(customerNotEligible(true));
  } else {
    dispatch(updateGlobalModal(true));
  }
}

/** Some refusals of an add-on have a pop-up of their own. Answers whether this is one of them. */
export function explainAddOn(plan: CartPlan, { message, code }: Refusal): boolean {
  const { addProductFailureReasons, enableRenewableBoltonPurchase } = getConfigJs().applicationConfigs ?? {};
  const flow = 'renewableAddonFlow';
  const isContractCustomer = getState().oldReducer.userDetails?.planType === PlanType.POST_PAID;
  const renews = plan.boltonSetting?.renewablePurchaseAllowed && enableRenewableBoltonPurchase;
  if (code === cartErrorMessage.ALREADY_SUBSCRIBED) {
    dispatch(updateGlobalModal(true, { message, code, flow }));
  } else if (
    plan.offerType === PlanType.BOLT_ON &&
    addProductFailureReasons?.isEnabled &&
    isContractCustomer &&
    code
  ) {
    dispatch(updateGlobalModal(true, { message, code }));
  } else if (message === cartErrorMessage.ALREADY_EXISTS && renews) {
    dispatch(updateGlobalModal(true, { message, code: 'ALREADY_EXISTS', flow }));
  } else {
    return false;
  }
  return true;
}

function explainRefusal(purchase: Purchase, refusal: Refusal): void {
  if (explainAddOn(purchase.plan, refusal)) return;
  if (refusal.message === cartErrorMessage.ALREADY_EXISTS) open(purchase, ScreenMap.OrderDetailScreen);
  else dispatch(updateGlobalModal(true));
}

/** The usual half minute would outlast the next try. */
const UNTIL_READ = 5000;

/** An HTTP status stands for the code of an answer that has none. */
const isOutage = (message?: string, code = '') => message === NO_ANSWER || (!message && /^\d*$/.test(code));

/**
 * After a lost connection, or an answer without a reason, nothing is wrong with the offer, and another press may do.
 * Answers whether that is what has happened.
 */
export function explainOutage(message?: string, code?: string): boolean {
  if (!isOutage(message, code)) return false;
  showToast(
    i18n.t('somethingWentWrongPleaseTryAgain'),
    undefined,
    ERROR_TYPES.SYSTEM_ERROR,
    ERROR_TYPES.CART_ERROR,
    UNTIL_READ,
  );
  return true;
}

function onRefused(purchase: Purchase, refusal: Refusal): void {
  // The pop-up that explains a blocked customer is on its way already.
  if (isPurchaseBlockedError(refusal.message)) return;
  if (explainOutage(refusal.message, refusal.code)) return;
  const { offerType } = purchase.plan;
  const isPlan =
    offerType === PlanType.PRE_PAID || (Config.countryCode === GB && offerType === PlanType.BOLT_ON);
  (isPlan ? explainPlanRefusal : explainRefusal)(purchase, refusal);
}

/** By then the next page, or the loader, has covered what was pressed. */
const UNTIL_COVERED = 500;

let lastPress: { id?: string; page?: Dynamic; at: number } = { at: 0 };

/** Whether an offer of a page is bought by the second of two quick presses that meant one. */
function isPressedTwice({ id }: CartPlan, page: Dynamic): boolean {
  const last = lastPress;
  lastPress = { id, page, at: Date.now() };
  return last.id === id && last.page === page && lastPress.at - last.at < UNTIL_COVERED;
}

/**
 * Buys an offer, wherever it is sold: asks for which number where there are several, puts it into the cart, and goes
 * on by what it is; or says why it can't be bought.
 */
export async function cartOperation(
  plan: CartPlan,
  navigation?: Navigation,
  labels?: Dynamic,
  screenName?: string,
  promoCodeFromLink?: string,
  isNotification?: boolean,
  analyticsData?: Dynamic,
  isOrderFreeSimFlow = false,
  xTraceUrl?: string,
  xTraceJourneyId?: string,
  { simoPlanDataEntryPoints, isMultiMsisdnPostpaid, setLoading }: Options = {},
): Promise<void> {
  if (isPressedTwice(plan, navigation)) return;
  const purchase: Purchase = {
    plan,
    navigation,
    labels,
    screenName,
    promoCodeFromLink,
    isNotification,
    analyticsData,
    isOrderFreeSimFlow,
    xTraceUrl,
    xTraceJourneyId,
    simoPlanDataEntryPoints,
  };
  if (hasSeveralNumbers(purchase) && !isBoughtAgain(plan) && !isOrderFreeSimFlow) {
    chooseNumber(purchase, { xTraceJourneyId, isMultiMsisdnPostpaid });
    return;
  }
  setLoading?.(true);
  await CartActions.addProductToCart(
    plan,
    () => {
      setLoading?.(false);
      onAdded(purchase);
    },
    (message, code, queueAfter) => {
      setLoading?.(false);
      onRefused(purchase, { message, code, queueAfter });
    },
    false,
    screenName,
    false,
    isOrderFreeSimFlow,
    { xTraceJourneyId, xTraceUrl, simoPlanDataEntryPoints },
  );
}

/** The same for who knows little beside the offer. */
export const buyOffer = (
  plan: CartPlan,
  navigation: Navigation | undefined,
  { screenName, ...options }: Options & { screenName?: string },
): Promise<void> => {
  const none = undefined;
  return cartOperation(plan, navigation, none, screenName, none, none, none, false, none, none, options);
};
