import { Config } from '@/common/config/config';
import { BLIK_CURRENCY, GB } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { EJourneyType, returnUrl } from '@/common/constants/payments';
import { PaymentType } from '@/common/enums/payments';
import { SimType } from '@/common/enums/sims';
import {
  buyerData,
  commonPaymentFields,
  issuerFields,
  type PaymentAmount,
  shopperFields,
  toMinorUnits,
  toPaymentAmount,
} from '@/common/purchase/paymentRequest';
import { isAndroid } from '@/common/screen/platform';
import { getConfigJs } from '@/common/store/configJs';
import type { StoredMethod } from '@/common/types/paymentMethods';
import { customerHasNumber, isUserLoggedIn } from '@/common/user/userState';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import type { PaymentBody } from '@/gateway/rest/PaymentAPIClient';
import { ScreenMap } from '@/navigation/routes';
import type { SubmittedData } from '@/platform/vendors/dropIn/types';
import type { PaymentsScreenParams } from '../paymentsScreenParams';

export const isRepaying = ({ screenIdentifier }: PaymentsScreenParams) =>
  screenIdentifier === ScreenMap.OrderHistoryScreen;

/** What a method of one type is charged: BLIK knows only złoty. */
export function amountFor({ amount }: PaymentsScreenParams, type: string): PaymentAmount {
  if (type.toLowerCase() !== PaymentType.BLIK) return toPaymentAmount(amount);
  const rate = getConfigJs().currencyConversions?.euroToPlnRate ?? 0;
  return { value: toMinorUnits(Number(amount) * rate), currency: BLIK_CURRENCY };
}

/** Who orders for a number of ours brings none along. A repayment names the number that it is for. */
function portInOf(params: PaymentsScreenParams) {
  const { portIn, userDetails } = params;
  const hasNumber = customerHasNumber() && userDetails?.phone && userDetails.phone !== NO_NUMBER;
  const bringsNumber = !hasNumber && portIn?.msisdn !== NO_NUMBER;
  return bringsNumber || (isUserLoggedIn() && isRepaying(params)) ? portIn : undefined;
}

/** A contract that comes in place of the cart. A newcomer's needs a SIM as well. */
function contractFields({ orderItems, postpaidProductName }: PaymentsScreenParams) {
  if (!orderItems) return undefined;
  const isNew = !isUserLoggedIn();
  return {
    orderItems: orderItems.map((item, index) => (index === 0 ? { ...item, freeSim: isNew } : item)),
    journeyType: isNew ? EJourneyType.NEW_NUMBER : EJourneyType.PORTIN,
    postpaidProductName,
  };
}

const traceOf = ({ xTraceJourneyId, xTraceUrl }: PaymentsScreenParams) => ({ xTraceJourneyId, xTraceUrl });

const simTypeOf = (isESim: unknown) => (isESim ? SimType.eSIM : SimType.SIM);

function newMethodFields(params: PaymentsScreenParams, entered: SubmittedData) {
  const { screenIdentifier, autoRenewProductId, renew_msisdn } = params;
  const isRetention =
    screenIdentifier === ScreenMap.RetentionPromoScreen && autoRenewProductId && renew_msisdn;
  return {
    paymentMethod: entered.paymentMethod,
    storePaymentMethod: entered.storePaymentMethod,
    billingAddress: Config.countryCode === GB ? entered.billingAddress : undefined,
    returnUrl: isAndroid() ? entered.returnUrl : returnUrl,
    marketingPreferences: params.marketingPreferences ?? {},
    simType: simTypeOf(params.selectedSimType || params.isESimSelected),
    pre2postMsisdn: validateCountryCode(params.pre2postMsisdn, Config.countryCode) || undefined,
    ...(isRetention && { autoRenewProductId, msisdn: renew_msisdn }),
  };
}

const storedMethodFields = (params: PaymentsScreenParams, { type, id, brand }: StoredMethod) => ({
  ...issuerFields,
  paymentMethod: { type, holderName: '', storedPaymentMethodId: id, brand },
  autoRenewProductId: params.autoRenewProductId,
  simType: simTypeOf(params.isESimSelected),
});

export type PaidWith = { entered: SubmittedData } | { stored: StoredMethod };

export const typeOf = (paidWith: PaidWith) =>
  'stored' in paidWith ? paidWith.stored.type : paidWith.entered.paymentMethod.type;

/** The body of a payment or a repayment. */
export function buildPaymentRequest(
  params: PaymentsScreenParams,
  paidWith: PaidWith,
  userAgent: string,
): PaymentBody {
  const { userDetails, addresses, journeyType = null } = params;
  const isStored = 'stored' in paidWith;
  return {
    ...commonPaymentFields(),
    ...shopperFields(userDetails?.emailId),
    ...traceOf(params),
    amount: amountFor(params, typeOf(paidWith)),
    additional_body_data: {
      ...buyerData({ userDetails, addresses, portIn: portInOf(params) }),
      saveCardForApp: !isStored && Boolean(params.saveCardForApp),
      password: params.password || undefined,
      couponCode: params.couponCode ?? '',
      journeyType,
    },
    paymentReference: params.paymentReference,
    eventCode: params.eventCode,
    paymentStatus: params.paymentStatus,
    msisdn: isUserLoggedIn() && !params.isOrderFreeSimFlow ? userDetails?.phone : null,
    journeyType,
    topUpAutoRenewItem: params.topupRenewObject,
    addTopUpProduct: params.addTopUpProduct,
    userAgent,
    ...(isStored ? storedMethodFields(params, paidWith.stored) : newMethodFields(params, paidWith.entered)),
    ...contractFields(params),
  };
}

/** Saving a card or setting up a renewal has nothing to do with what lies in the cart. */
const cartRuleOf = ({ saveCardForApp, autoRenewProductId, topupRenewObject }: PaymentsScreenParams) =>
  saveCardForApp || autoRenewProductId || topupRenewObject ? { cleanUpTheCart: false } : {};

/** Finishes a payment whose step at the bank the drop-in carried out. */
export const dropInDetailsRequest = (params: PaymentsScreenParams, data: object): PaymentBody => ({
  ...data,
  ...traceOf(params),
  ...cartRuleOf(params),
});

/** Finishes the payment of a stored card, whose bank showed its page in the app's browser. */
export const redirectDetailsRequest = (
  params: PaymentsScreenParams,
  redirectResult: string,
): PaymentBody => ({
  details: { redirectResult },
  paymentData: null,
  ...cartRuleOf(params),
});
