import { NO_NUMBER } from '@/common/constants/markers';
import { FMVNO_FREE_SIM, PlanIds, PlanType } from '@/common/enums/plans';
import { UserPlanType, UserTypeIdentifier } from '@/common/enums/users';
import { activationFee, reducedActivationFee } from '@/common/purchase/activationFee';
import { isPrepaidType, planTypeOf } from '@/common/user/planType';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import { type CartPlan, isFreeSim, isReplacementSim } from '@/state/cart/cartPlans';
import { isOf } from '@/state/cart/cartRules';
import type { CheckoutRoute } from '../orderDetailsParams';
import type { OrderFacts } from './orderFacts';
import { calculateTotal } from './totals';

const { PRE_PAID, POST_PAID, BOLT_ON, ADD_ON, TOP_UP, FREE_SIM_TOP_UP, PAY_AS_YOU_GO } = PlanType;
const creditTypes: unknown[] = [TOP_UP, FREE_SIM_TOP_UP, PAY_AS_YOU_GO];

const isFree = ({ cost }: CartPlan) => String(cost) === '0';
/** Told by its kind. Its name may date from before the content had loaded. */
export const isCredit = ({ offerType }: CartPlan) => creditTypes.includes(offerType);

/** The SIM of somebody who moves over from another network has an order page of its own. */
const isOrderedFreeSim = ({ product }: CartItem) =>
  product.sku === PlanIds.FREESIM_PLANID && product.flow !== FMVNO_FREE_SIM.FMVNO_FLOW;

const freeSimLast = (one: CartPlan, other: CartPlan) =>
  Number(isFreeSim(one)) - Number(isFreeSim(other)) || Number(one.id) - Number(other.id);

/** The SIM's own name may date from before the content had loaded, or be in another language. */
function withSimNamed(offer: CartPlan, { texts, isESIMSelected }: OrderFacts): CartPlan {
  const name = isESIMSelected ? texts.freeESIMLabel : texts.overriddenPlanNameForFreeSim;
  return isFreeSim(offer) && name ? { ...offer, planName: name, orderConfirmationPlanName: name } : offer;
}

function readLines(facts: OrderFacts) {
  const { cart, simSwap } = facts;
  const replacement = simSwap.addSimSwapProduct;
  // A replacement SIM has its price before the cart has been fetched anew.
  const items: CartItem[] = cart.items?.length ? cart.items : (replacement?.items ?? []);
  const plans = (cart.offerDetails ?? []).filter((plan) => !isReplacementSim(plan));
  const offers = plans.map((offer) => withSimNamed(offer, facts));
  const has = (...types: string[]) => offers.some(({ offerType = '' }) => types.includes(offerType));
  const isFreeSimFlow = items.some(isOrderedFreeSim);
  const isFreeSimAvailableWithPlan =
    isFreeSimFlow && offers.some((offer) => offer.offerType === PRE_PAID && !isFreeSim(offer));
  return {
    items,
    /** In the order in which they show. */
    offers: isFreeSimFlow ? [...offers].sort(freeSimLast) : offers,
    has,
    isEmpty: !offers.length && !replacement,
    isSimSwap: Boolean(replacement),
    hasContract: has(POST_PAID),
    hasTopUp: has(TOP_UP, FREE_SIM_TOP_UP),
    isFreeSimFlow,
    isFreeSimAvailableWithPlan,
    /** Nothing beside it has to be paid. */
    isFreeSimAlone: isFreeSimFlow && !isFreeSimAvailableWithPlan && offers.every(isFree),
    isFreeBoltonOrder: offers.some((offer) => offer.offerType === BOLT_ON && isFree(offer)),
  };
}

/**
 * The customer with the number that is bought for, and its data: price, fee and ways to pay go by them. It is the
 * selected number if a line is for that, else the first line's that the account has.
 */
function readNumber(facts: OrderFacts, { offers, isFreeSimFlow }: ReturnType<typeof readLines>) {
  const { user, contracts, simSwap, dataOfOrder, dataOfSelected } = facts;
  const named = isFreeSimFlow ? [] : [simSwap.msisdn, ...offers.map((line) => line.phone)];
  const numbers = named.filter((number) => user.msisdns?.includes(number ?? ''));
  const phone = numbers.includes(user.phone) ? user.phone : (numbers[0] ?? user.phone);
  const [known] = [dataOfOrder, dataOfSelected]
    .filter(({ owner }) => owner === phone)
    .sort((one, other) => other.arrivedAt - one.arrivedAt);
  const dashboard = known?.data.getDashboardData ?? undefined;
  const planType = dashboard?.userBillingType?.toLowerCase() || planTypeOf(phone, contracts) || user.planType;
  return { user: { ...user, phone, planType }, dashboard };
}

type Buyer = ReturnType<typeof readNumber>;

function readBuyer({ user }: Buyer, { guestLogin, userDetail }: CheckoutRoute) {
  const isLoggedIn = user.type === UserTypeIdentifier.REGISTERED_USER;
  return {
    guestLogin,
    userDetail,
    isLoggedIn,
    /** Signed in, with a number attached. */
    hasNumber: isLoggedIn && user.phone !== NO_NUMBER,
    isPrepaid: isPrepaidType(user.planType),
    isPostpaid: user.planType?.toLowerCase() === UserPlanType.POSTPAID,
  };
}

/** A contract takes neither prepaid plans nor credit, and another contract would end it. */
const isForPrepaid = (line: CartPlan) => isCredit(line) || isOf(line, PRE_PAID, POST_PAID);

/** All that follows from the facts. The screen draws it, and a press reads it afresh. */
export function readOrder(facts: OrderFacts, route: CheckoutRoute) {
  const { cart, config, texts, contractTexts } = facts;
  const lines = readLines(facts);
  const number = readNumber(facts, lines);
  const buyer = readBuyer(number, route);
  const { items, offers, has, hasContract } = lines;

  // Who has a contract with a plan already pays no fee for another.
  const paysFee = hasContract && (!buyer.isLoggedIn || buyer.isPrepaid || !number.dashboard?.plans?.length);
  const usualFee =
    contractTexts?.yourOrderOneTimeActivationFeeValue || texts.yourOrderOneTimeActivationFeeValue;
  const fee = activationFee(items, paysFee ? usualFee : undefined);

  const isRenewableBoltonEnabled =
    buyer.isPostpaid && Boolean(config.applicationConfigs?.enableRenewableBoltonPurchase);
  const isRenewableBoltonOrder =
    isRenewableBoltonEnabled &&
    items.length > 0 &&
    items.every(({ boltonSetting }) => boltonSetting?.renewablePurchaseAllowed);
  const isBoltonOrder = lines.isFreeBoltonOrder || isRenewableBoltonOrder;
  const isForNumber = ({ phone }: CartPlan) => !phone || phone === number.user.phone;
  // What names another number was judged when it came into the cart.
  const isUnfit =
    buyer.hasNumber &&
    buyer.isPostpaid &&
    !lines.isFreeSimFlow &&
    offers.some((line) => isForNumber(line) && isForPrepaid(line));
  const isInvoiceEnabled = buyer.isPostpaid && Boolean(texts.payWithNextInvoice?.enabled);
  const isBolton = ({ type, offerType }: CartPlan) => String(type ?? offerType).toLowerCase() === BOLT_ON;
  // The bill is that of one contract, and takes what is added to it.
  const fitsBill = offers.every((line) => isForNumber(line) && (isBolton(line) || isOf(line, ADD_ON)));
  const isUndecided = isRenewableBoltonEnabled && buyer.hasNumber && has(BOLT_ON, ADD_ON) && !cart.cartData;

  return {
    ...facts,
    ...lines,
    ...number,
    ...buyer,
    // Who has a number buys for it: one to port is left over from an order that was given up.
    portIn: buyer.hasNumber ? undefined : facts.portIn,
    ...calculateTotal(items, fee),
    fee,
    showsFee: fee > 0 || (paysFee && Boolean(usualFee)),
    isFeeReduced: reducedActivationFee(items) > 0,
    isRenewableBoltonEnabled,
    isRenewableBoltonOrder,
    /** Only a fetched cart tells which add-ons renew. Until then nobody knows how this one is paid. */
    isUndecided,
    /** The gateway has to be asked before this order is placed. */
    isUnsure: isUndecided || Boolean(cart.isUnsure),
    /** Free or renewing add-ons, which are ordered without a payment. */
    isBoltonOrder,
    isInvoiceEnabled,
    /** Whether a line would do nothing for its number, or harm. */
    isUnfit,
    offersInvoice: isInvoiceEnabled && offers.some(isBolton) && fitsBill && !isBoltonOrder,
  };
}

export type Order = ReturnType<typeof readOrder>;

/** The line that has to leave before this order may be placed, if any. */
export function lineToDrop(order: Order) {
  const { offers, guestLogin, isLoggedIn, hasNumber, isFreeBoltonOrder, isFreeSimFlow } = order;
  if (isFreeBoltonOrder) {
    // A free add-on is ordered alone.
    return offers.find((offer) => !isFree(offer)) ?? offers[1];
  }
  // Beside a new SIM, credit is left of a top-up whose number a guest hasn't named.
  const isForNewSim = isFreeSimFlow && !guestLogin && (!isLoggedIn || hasNumber);
  return offers.find(
    ({ offerType }) =>
      (offerType === PlanType.FREE_SIM && guestLogin) ||
      (offerType === FREE_SIM_TOP_UP && isLoggedIn) ||
      (offerType === PlanType.TOP_UP && isForNewSim),
  );
}
