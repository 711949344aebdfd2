import { Config } from '@/common/config/config';
import { DESimSwapProductName } from '@/common/constants/requestValues';
import { PlanIds, PlanType } from '@/common/enums/plans';
import { getState } from '@/common/store/stateAccess';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import type { OfferDetail } from '@/content/offerDetails';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import type { ESimConfigs, TempAddress } from '@/gateway/store/oldState';

export { generateTopUpPlanObject } from '@/common/purchase/topUpPlan';

/** What was chosen for a line of the cart: the gateway doesn't say so when it is asked. */
export interface LineChoices {
  /** The number that it is for. */
  phone?: string;
  isMultiMsisdnPostpaid?: boolean;
  /** What the gateway calls its product. */
  sku?: string;
  /** Of a replacement SIM. */
  simType?: string;
  /** Of a free SIM: whether it is an eSIM, and to whom it goes. */
  eSim?: ESimConfigs;
  delivery?: TempAddress;
}

/** What a line of the cart is shown as: an offer of the content, or a plan that the app makes itself. */
export interface CartPlan extends OfferDetail {
  id: string;
  sku?: string;
  /** The line of the gateway's cart that it shows, once it is there. */
  itemId?: string;
  recurring?: boolean;
  topUpCap?: number | null;
  /** The number that the line is for. */
  phone?: string;
  /** What an earlier start of the app has kept of the line. */
  kept?: LineChoices;
  /** The page that sold it, where that bears on how it is bought. */
  screenIdentifier?: string;

  // Of credit and SIMs, which the app describes itself
  planId?: string;
  type?: string;
  name?: string;
  amount?: string;
  price?: string | number;
  durationText?: string;
  /** Which card shows Dutch credit. */
  displayType?: string;
}

const orderDetailsTexts = () =>
  getState().aemPurchase.orderDetails.data['tuvora/components/orderdetails'] ?? {};

export const isFreeSim = ({ id }: CartPlan) => id === PlanIds.FREESIM_PLANID;

const SIM_REPLACEMENT = 'simReplacement';

/** A new SIM for a number that the customer keeps. The one that they have stops once it is ordered. */
export const isReplacementSim = ({ offerType }: CartPlan) => offerType === SIM_REPLACEMENT;

export const generateReplacementSimPlanObject = (sku: string, cost: number): CartPlan => ({
  id: sku,
  sku,
  offerType: SIM_REPLACEMENT,
  planName: DESimSwapProductName,
  cost,
});

const kinds: Partial<Record<string, string>> = {
  'BUNDLE PREPAID': PlanType.PRE_PAID,
  'BUNDLE POSTPAID': PlanType.POST_PAID,
  PAY_AS_YOU_GO: PlanType.PAY_AS_YOU_GO,
};

/** What the gateway sells, and the content doesn't describe: a plan of the website alone, or one withdrawn since. */
export const generateUndescribedPlanObject = (
  { sku, name, type, billingType }: CartItem['product'],
  cost: number,
): CartPlan => ({
  id: sku,
  sku,
  offerType: kinds[`${type} ${billingType}`] ?? kinds[`${type}`] ?? PlanType.BOLT_ON,
  planName: name,
  cost,
});

export const generateFreeSimPlanObject = (description: string): CartPlan => ({
  id: PlanIds.FREESIM_PLANID,
  sku: PlanIds.FREESIM_PLANID,
  type: PlanType.FREE_SIM,
  offerType: PlanType.FREE_SIM,
  cost: '0',
  description,
  phone: validateCountryCode(getState().oldReducer.userDetails?.msisdns?.[0] ?? '', Config.countryCode),
  detailsTitle: '',
  durationText: '',
  planName: orderDetailsTexts().freeSimLabel || description,
});

/** The gateway knows this line by its name alone, so it has one before the checkout's texts are there. */
export const freeSimTopUpName = (): string =>
  orderDetailsTexts().topUpCreditLabel || PlanType.FREE_TOPUP_NAME;

export const generateFreeSimTopUpPlanObject = (
  cost: string | number,
  recurring?: boolean | null,
  topUpCap?: number | null,
): CartPlan => ({
  id: PlanIds.FREESIMTOPUP_PLANID,
  planId: PlanIds.FREESIMTOPUP_PLANID,
  sku: PlanIds.FREESIMTOPUP_PLANID,
  amount: String(cost),
  description: `Top-up${cost}`,
  offerType: PlanType.FREE_SIM_TOP_UP,
  name: PlanType.FREE_SIM_TOP_UP,
  planName: freeSimTopUpName(),
  cost,
  price: cost,
  recurring: recurring ?? undefined,
  topUpCap,
});

export const generateFreeSimTopUpPlanObjectNl = (
  cost: string | number,
  name: string,
  id: string,
  displayType: string,
): CartPlan => ({
  id,
  sku: id,
  amount: String(cost),
  offerType: PlanType.PAY_AS_YOU_GO,
  displayType,
  cost,
  price: cost,
  name,
  planName: orderDetailsTexts().topUpCreditLabel,
});
