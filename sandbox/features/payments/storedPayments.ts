import { appLanguage } from '@sandbox/core/appLanguage';
import { type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { findNumber, lineOf, linesOf } from '@sandbox/core/lines';
import { methodName } from '@sandbox/core/orderNames';
import { defaultMethodOf, hasExpired, keepMethod, type PaidWith, walletOf } from '@sandbox/core/wallet';
import type { OrderHistoryEntry, PaymentDetailInput } from '@/gateway/graphql/documents/paying';

const unknownMethod = () =>
  new GatewayError('This payment method is not stored.', { code: 'PAYMENT_METHOD_NOT_FOUND' });

/** Stored payment methods, overdue bills and the history of orders. */
export const paying: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      isUserInDunningState(msisdn: String!): DunningState!
      getOrderHistory(
        channel: String!
        country: String!
        msisdn: String
        startDate: String
        endDate: String
      ): [OrderHistoryEntry!]!
      checkAutoRenewAndCardExpired(msisdn: String!): CardState!
    }
    extend type Mutation {
      setPaymentMethod(
        orderSubmittedUrl: String
        orderFailedUrl: String
        paymentMethod: Card!
        billingAddress: BillingAddress
        riskData: RiskData
        clientStateDataIndicator: Boolean
        browserInfo: BrowserInfo
      ): PaymentMethodResult!
      changeDefaultPayment(paymentDetail: PaymentDetailInput!, channel: String!, country: String!): Boolean!
      removePaymentDetails(
        keepInSaved: Boolean
        paymentDetailId: String!
        channel: String!
        country: String!
      ): Boolean!
    }
    """What the payment provider's form makes of a card and of the device."""
    scalar Card
    scalar BillingAddress
    scalar RiskData
    scalar BrowserInfo
    type PaymentMethodResult {
      resultCode: String!
      action: PaymentAction
    }
    type PaymentAction {
      type: String
      url: String
      method: String
      paymentData: String
      paymentMethodType: String
      data: PaymentActionData
      sdkData: PaymentSdkData
    }
    type PaymentActionData {
      MD: String
      PaReq: String
      TermUrl: String
    }
    type PaymentSdkData {
      token: String
    }
    input PaymentDetailInput {
      cpaStatus: Boolean!
      recurringReference: String!
      cpaType: String!
      dateOfSignature: String!
      paymentMethod: PaymentMethodInput!
    }
    input PaymentMethodInput {
      brand: String
      identifier: String
      expiryDate: String
      cardHolderName: String
      iban: String
    }
    type DunningState {
      isDunning: Boolean!
      isRepayAllowed: Boolean!
    }
    type CardState {
      isExpired: Boolean!
    }
    type OrderHistoryEntry {
      orderId: String
      eventCode: String
      paymentStatus: String
      productName: String
      amount: Float!
      currency: String!
      createdOn: String!
      paymentMethod: String
      paymentReference: String
      success: Boolean!
      isRepayAllowed: Boolean
      downloadableVatReport: Boolean
      merchantReference: String
      invoiceNumber: String
      repaymentAttemptSuccess: Boolean
    }
  `,
  resolvers: {
    isUserInDunningState({ msisdn }: { msisdn: string }, { world }) {
      const isDunning = Boolean(lineOf(world, msisdn)?.contract?.isBillOverdue);
      return { isDunning, isRepayAllowed: isDunning };
    },
    getOrderHistory(
      { msisdn, startDate, endDate }: Record<string, string | undefined>,
      call,
    ): OrderHistoryEntry[] {
      const number = findNumber(call.world, msisdn)?.number.msisdn;
      const from = startDate ? new Date(startDate) : new Date(0);
      const until = endDate ? new Date(endDate) : new Date();
      const language = appLanguage(call.world, call.country);
      return walletOf(call.world, signedIn(call))
        .orders.filter(
          ({ msisdn: owner, createdOn }) =>
            (!msisdn || owner === number) && new Date(createdOn) >= from && new Date(createdOn) <= until,
        )
        .map((order) => ({
          ...order,
          productName: order.nameIn(language),
          paymentMethod: methodName(order.paymentMethod, language),
        }));
    },
    checkAutoRenewAndCardExpired(_, call) {
      return { isExpired: hasExpired(defaultMethodOf(walletOf(call.world, signedIn(call)))) };
    },
    setPaymentMethod({ paymentMethod }: { paymentMethod: PaidWith }, call): { resultCode: string } {
      keepMethod(call.world, signedIn(call), paymentMethod);
      return { resultCode: 'Authorised' };
    },
    changeDefaultPayment({ paymentDetail }: { paymentDetail: PaymentDetailInput }, call) {
      const wallet = walletOf(call.world, signedIn(call));
      if (!wallet.methods.some(({ id }) => id === paymentDetail.recurringReference)) throw unknownMethod();
      const { expiryDate } = paymentDetail.paymentMethod;
      if (expiryDate && !/^(0?[1-9]|1[0-2])\/(20)?\d\d$/.test(expiryDate))
        throw new GatewayError('No card runs out then.', { code: 'BAD_REQUEST' });
      wallet.defaultId = paymentDetail.recurringReference;
      return true;
    },
    removePaymentDetails(
      { paymentDetailId, keepInSaved }: { paymentDetailId: string; keepInSaved?: boolean },
      call,
    ) {
      const customer = signedIn(call);
      const wallet = walletOf(call.world, customer);
      if (!wallet.methods.some(({ id }) => id === paymentDetailId)) throw unknownMethod();
      if (!keepInSaved) wallet.methods = wallet.methods.filter(({ id }) => id !== paymentDetailId);
      if (wallet.defaultId !== paymentDetailId) return true;
      wallet.defaultId = null;
      // Nothing is left to charge by itself.
      for (const line of linesOf(call.world, customer)) {
        if (line.contract) continue;
        line.autoTopUp = undefined;
        for (const plan of line.plans) plan.renews = false;
      }
      return true;
    },
  },
};
