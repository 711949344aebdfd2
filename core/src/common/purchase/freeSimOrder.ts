import { buyerData, commonPaymentFields, issuerFields, shopperFields } from './paymentRequest';

interface FreeSimBuyer {
  userDetails: { emailId?: string };
  addresses: object[];
  portIn?: object;
}

/** The order of a free SIM alone, for `fetchPayments`: no amount, and nothing to pay with. */
export const freeSimBody = (buyer: FreeSimBuyer, userAgent: string) => ({
  ...commonPaymentFields(),
  ...shopperFields(buyer.userDetails.emailId),
  ...issuerFields,
  additional_body_data: { ...buyerData(buyer), couponCode: '' },
  paymentType: 'NOAUTH',
  adyenChannel: 'App',
  userAgent,
});
