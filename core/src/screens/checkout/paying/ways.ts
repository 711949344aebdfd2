import { INCOMPLETE_USER_DETAILS, POSTPAID_AGE_VALIDATION } from '@/common/constants/orderResults';
import { PlanType } from '@/common/enums/plans';
import { isUserEligibleByAge } from '@/common/validate/birthDates';
import { hasAnyPart } from '@/components/address/incompleteAddress';
import type { Order } from '../order/order';

/* The rules of the pay button. Of each list the first that holds wins. */

const { PRE_PAID, POST_PAID, ADD_ON, BOLT_ON, TOP_UP, FREE_SIM } = PlanType;

export type Way =
  | 'refusal'
  | 'contractSwitch'
  | 'buyerDetails'
  | 'deliveryDetails'
  | 'freeSim'
  | 'freeBolton'
  | 'renewableBolton'
  | 'duplicateCheck'
  | 'payment';

interface Known {
  lacksDelivery: boolean;
  /** The buyer has agreed to switch from prepaid to a contract. */
  hasAgreed?: boolean;
}

/** What begins an account, such as a plan that renews, needs a password: the form of another order didn't ask for one. */
export const lacksPassword = ({ isLoggedIn, guestLogin, user, items, isFreeSimAvailableWithPlan }: Order) =>
  !isLoggedIn &&
  !guestLogin &&
  !user.password &&
  (isFreeSimAvailableWithPlan || items.some(({ recurring }) => recurring));

export function wayToOrder(order: Order, { lacksDelivery, hasAgreed = false }: Known): Way {
  if (order.isUnfit) return 'refusal';
  // Whoever has no number yet switches from nothing.
  const switches = order.hasNumber && order.hasContract && order.contractSwitch?.enablePopup;
  if (switches && !hasAgreed) return 'contractSwitch';
  // A first SIM has its own steps, which also ask for an e-mail and a number to keep.
  const isBuyerOpen = !order.user.firstName || lacksPassword(order);
  if (order.isFreeSimFlow && !order.hasNumber && isBuyerOpen) return 'buyerDetails';
  if (order.isFreeSimFlow && lacksDelivery) return 'deliveryDetails';
  if (order.isFreeSimAlone) return 'freeSim';
  if (hasAgreed) return 'payment';
  if (order.isFreeBoltonOrder) return 'freeBolton';
  if (order.isRenewableBoltonOrder) return 'renewableBolton';
  return order.texts.duplicatePurchaseWarningModel?.enabled ? 'duplicateCheck' : 'payment';
}

/** The payment, or the page that has to learn more of the buyer first. */
export type Stop = 'payment' | 'numberChoice' | 'keepNumber' | 'home' | 'signIn';

/** Whether what is bought reaches a number: one that there is, or that of the SIM or the contract in the cart. */
export const reachesNumber = ({ hasNumber, guestLogin, isFreeSimFlow, hasContract, isUnfit }: Order) =>
  !isUnfit && (hasNumber || Boolean(guestLogin) || isFreeSimFlow || hasContract);

export function stopForBuyer(order: Order): Stop {
  const { user, guestLogin, addresses, isLoggedIn, hasNumber, has } = order;
  const isUnknown = !user.type && !addresses.length;
  const lacksNumber = isLoggedIn && !hasNumber;
  // A contract has a form of its own, with birth date and address, which also takes the payment.
  if (order.hasContract && !hasNumber) return 'numberChoice';
  const isAsked = guestLogin || (user.firstName !== undefined && !lacksPassword(order));
  if (reachesNumber(order) && isAsked) return 'payment';
  if (hasNumber && has(PRE_PAID, POST_PAID, ADD_ON, BOLT_ON, TOP_UP)) return 'payment';
  if (has(PRE_PAID, POST_PAID)) return 'numberChoice';
  if (has(FREE_SIM) && (isUnknown || lacksNumber || lacksPassword(order))) return 'keepNumber';
  if (lacksNumber) return 'home';
  return isLoggedIn ? 'payment' : 'signIn';
}

/** An address without a name is enough, where the buyer came through the steps that asked for it. */
export function stopBeforePayment(order: Order, canGoBack: boolean): Stop {
  const { cart, user, addresses, hasNumber, hasContract } = order;
  const isSimAdded = cart.offerDetails.slice(1).some(({ offerType }) => offerType === FREE_SIM);
  const isKnownByAddress = !user.firstName && addresses.length === 1;
  const needsForm = (hasContract && !hasNumber) || lacksPassword(order);
  if (!reachesNumber(order) || isSimAdded || !isKnownByAddress || needsForm) return stopForBuyer(order);
  if (canGoBack) return 'payment';
  return hasNumber || order.has(PRE_PAID) ? stopForBuyer(order) : 'keepNumber';
}

const hasMissingDetailsForPostPaid = ({ addresses: [address] }: Order, dateOfBirth?: string) =>
  !dateOfBirth || !hasAnyPart(address);

/** Why a customer can't have a contract, as the result screen knows it. */
export function contractRefusal(order: Order, dateOfBirth?: string) {
  if (hasMissingDetailsForPostPaid(order, dateOfBirth)) return INCOMPLETE_USER_DETAILS;
  const ageLimit = order.config.validationConstants?.postpaidUserAgeLimit;
  return isUserEligibleByAge(dateOfBirth, ageLimit) ? undefined : POSTPAID_AGE_VALIDATION;
}
