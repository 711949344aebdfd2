import type { EntryPoints } from '@/analytics/cartData';
import { Config } from '@/common/config/config';
import { FMVNO_FREE_SIM, PlanType } from '@/common/enums/plans';
import { formatAmount } from '@/common/format/prices';
import { getConfigJs } from '@/common/store/configJs';
import { getDashboard } from '@/common/store/dashboard';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { customerHasNumber, isUserHasMultipleSims, isUserLoggedIn } from '@/common/user/userState';
import { isUserEligibleByAge } from '@/common/validate/birthDates';
import { LENGTH_LONG, SnackBar } from '@/components/toasts/SnackBar';
import { getDynamicValues } from '@/content/contentTexts';
import { couponAdded } from '@/gateway/store/oldActions';
import { moveTo, type Navigation, type ParamsOf } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, type ScreenName } from '@/navigation/routes';
import { type CartPlan, generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import { checkPersonalDetailsNotAvailable, getAllOfferData } from '@/state/cart/cartRules';
import { selectIsContractCustomer } from '@/state/purchase/prepaidCustomer';
import { COLORS } from '@/theme/palette';
import { changePlanInstead } from './changePlanInstead';
import { putInBasket } from './putInBasket';

/** One purchase: what is bought, and how the customer came to it. */
export interface Purchase {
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
  simoPlanDataEntryPoints?: EntryPoints;
  isMultiMsisdnPostpaid?: boolean;
  /** For a page that doesn't watch the cart: told while the offer is on its way there. */
  setLoading?(isLoading: boolean): void;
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

const hasSeveralNumbers = ({ screenName }: Purchase) =>
  Config.msisdnCount > 1 && isUserHasMultipleSims() && screenName !== ScreenMap.ChangePlanPrepaidScreen;

/** An expired plan that its number takes again. */
function isBoughtAgain({ id, screenIdentifier }: CartPlan): boolean {
  const bundles = getDashboard().purchaseHistory?.bundles;
  return (
    screenIdentifier === ScreenMap.DashboardScreen &&
    Boolean(bundles?.some(({ productId }) => productId === id))
  );
}

const chooseNumber = (purchase: Purchase) => {
  const { plan, promoCodeFromLink, isNotification, analyticsData, isOrderFreeSimFlow } = purchase;
  const { simoPlanDataEntryPoints, xTraceJourneyId, isMultiMsisdnPostpaid } = purchase;
  open(purchase, ScreenMap.SimListScreen, {
    plan,
    promoCodeFromLink,
    isNotification,
    analyticsData,
    isOrderFreeSimFlow,
    simoPlanDataEntryPoints,
    xTraceJourneyId,
    isMultiMsisdnPostpaid,
  });
};

/** Contracts are for customers of age, whose details are known. */
function continueWithContract(purchase: Purchase): void {
  if (!customerHasNumber()) {
    open(purchase, ScreenMap.PostPaidPersonalDetailsScreen, { screenIdentifier: 'personal_details_screen' });
    return;
  }
  if (selectIsContractCustomer(getState())) {
    changePlanInstead(purchase.navigation ?? navigationRef, purchase.plan);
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
  if (!customerHasNumber()) {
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
  void buyOffer({ plan: generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM), navigation, labels });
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
  if (isOrderFreeSimFlow && !customerHasNumber() && plan.offerType === PlanType.PRE_PAID) {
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

/** For an offer that was in the basket already. A guest is first asked for which number the plan is. */
function openBasket(purchase: Purchase): void {
  if (purchase.plan.offerType === PlanType.PRE_PAID && !isUserLoggedIn()) {
    open(purchase, ScreenMap.SimPortChoiceScreen);
    return;
  }
  addPromoCodeWithUrl(purchase.promoCodeFromLink);
  openCheckout(purchase);
}

/**
 * Buys an offer, wherever it is sold: asks for which number where there are several, puts it into the cart, and goes
 * on by what it is; or says why it can't be bought.
 */
export async function buyOffer(purchase: Purchase): Promise<void> {
  const { plan, isOrderFreeSimFlow, xTraceUrl, xTraceJourneyId, simoPlanDataEntryPoints } = purchase;
  if (hasSeveralNumbers(purchase) && !isBoughtAgain(plan) && !isOrderFreeSimFlow) {
    chooseNumber(purchase);
    return;
  }
  await putInBasket(plan, {
    navigation: purchase.navigation,
    goOn: (wasThere) => (wasThere ? openBasket(purchase) : onAdded(purchase)),
    setLoading: purchase.setLoading,
    isFreeSimOrder: isOrderFreeSimFlow,
    xTraceUrl,
    xTraceJourneyId,
    simoPlanDataEntryPoints,
  });
}

/** `buyOffer` for callers that name everything by its place. */
export const cartOperation = (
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
  options: Pick<Purchase, 'simoPlanDataEntryPoints' | 'isMultiMsisdnPostpaid'> = {},
): Promise<void> =>
  buyOffer({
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
    ...options,
  });
