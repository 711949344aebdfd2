import { Config } from '@/common/config/config';
import { FR, GB } from '@/common/constants/countries';
import { RENEWABLE_ADDONS_PURCHASE_FLOW } from '@/common/constants/orderResults';
import { ERROR_TYPES } from '@/common/enums/errors';
import { PlanType } from '@/common/enums/plans';
import { failureText } from '@/common/errors/failureText';
import { quoteFailure, showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import {
  customerNotEligible,
  updateGlobalModal,
  updateQueuePlanErrorModal,
  updateQueuePlanModal,
} from '@/gateway/store/oldActions';
import { cartErrorMessage } from '@/state/cart/cartErrorMessage';
import type { CartPlan } from '@/state/cart/cartPlans';
import type { Refusal } from '@/state/cart/refusal';

/* What customers are told when an offer didn't get into the basket. */

export type Reaction = (refusal: Refusal, plan: CartPlan) => void;
/** An offer that was in the basket already is no failure, so there is nothing to explain. */
type Unwelcome = Exclude<Refusal['kind'], 'inBasket'>;
export type Reactions = Partial<Record<Unwelcome, Reaction>>;

/** Shorter than the usual half minute, so that the message has gone when the customer tries again. */
const UNTIL_READ = 5000;

const tell = (text: string) =>
  showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, ERROR_TYPES.CART_ERROR, UNTIL_READ);

/** The gateway's own words, for pages that show them. */
export const quote = ({ message }: Refusal, errorCode?: string) =>
  quoteFailure({ message, code: errorCode || ERROR_TYPES.CART_ERROR });

/** The general pop-up: the plan isn't for this customer. */
const sayNotAvailable = () => dispatch(updateGlobalModal(true));

/** Britain sells its add-ons as it does its plans. */
export const isSoldAsPlan = ({ offerType }: CartPlan) =>
  offerType === PlanType.PRE_PAID || (Config.countryCode === GB && offerType === PlanType.BOLT_ON);

export const isForNewCustomersOnly = (plan: Partial<CartPlan> | undefined): boolean =>
  Boolean(plan?.isAllowedForNewCustomers && !plan.isAllowedForExistingCustomers);

/** Offers to start the plan once that of the selected number has ended, or says why it can't wait. */
export function explainQueue({ code, queueAfter }: Refusal, plan: CartPlan): void {
  if (code === 'QUEUEABLE') dispatch(updateQueuePlanModal({ queueProduct: plan, queueAfter }));
  else dispatch(updateQueuePlanErrorModal({ visible: true, code }));
}

/** Some refusals of an add-on have a pop-up of their own. Answers whether this is one of them. */
export function explainAddOn({ kind, message, code }: Refusal, plan: CartPlan): boolean {
  const { addProductFailureReasons, enableRenewableBoltonPurchase } = getConfigJs().applicationConfigs ?? {};
  const flow = RENEWABLE_ADDONS_PURCHASE_FLOW;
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
  } else if (kind === 'inBasket' && renews) {
    dispatch(updateGlobalModal(true, { message, code: 'ALREADY_EXISTS', flow }));
  } else {
    return false;
  }
  return true;
}

/** An add-on may have a pop-up of its own, whatever the reason. */
const sayWhyNot: Reaction = (refusal, plan) => {
  if (isSoldAsPlan(plan) || !explainAddOn(refusal, plan)) sayNotAvailable();
};

const usual: Record<Unwelcome, Reaction> = {
  // The pop-up that explains it is on its way already.
  blocked: () => {},
  signedOut: () => {},
  noAnswer: ({ failure: kind }) => tell(failureText({ kind }, i18n.t('somethingWentWrongPleaseTryAgain'))),
  notEligible(refusal, plan) {
    // The pop-up leads to the plans for those who are customers already.
    if (Config.countryCode === FR && isSoldAsPlan(plan) && isForNewCustomersOnly(plan))
      dispatch(customerNotEligible(true));
    else sayWhyNot(refusal, plan);
  },
  incompatible: ({ message }) => tell(message),
  accountFull: ({ code }) => dispatch(updateGlobalModal(true, { code })),
  queue: (refusal, plan) => (isSoldAsPlan(plan) ? explainQueue : sayWhyNot)(refusal, plan),
  other: sayWhyNot,
};

/** Says why an offer isn't in the basket. A page names only what it does otherwise than the rest. */
export function explainRefusal(refusal: Refusal, plan: CartPlan, own: Reactions = {}): void {
  const { kind } = refusal;
  if (kind !== 'inBasket') (own[kind] ?? usual[kind])(refusal, plan);
}
