import { SimType } from '@/common/enums/sims';
import {
  buyerData,
  commonPaymentFields,
  shopperFields,
  toPaymentAmount,
} from '@/common/purchase/paymentRequest';
import type { PaymentBody } from '@/gateway/rest/PaymentAPIClient';
import { payerOf } from '../order/buyer';
import type { Order } from '../order/order';
import { freeSimBuyer } from './paymentParams';

/* Payments that the checkout sends by itself, since no payment provider has a part in them. */

/** The back end's name for the credit on a number. */
export const CALL_CREDIT = 'MA';

/** A payment from call credit, or the order of a replacement SIM. */
export function callCreditBody(order: Order): PaymentBody {
  const { grandTotal, isLoggedIn, isFreeSimFlow, isESIMSelected, isSimSwap, simSwap } = order;
  const user = payerOf(order);
  const simType = isSimSwap ? simSwap.selectedSimType : undefined;
  const buyer = isFreeSimFlow ? freeSimBuyer(order) : { userDetails: user, addresses: order.addresses };
  return {
    ...commonPaymentFields(),
    amount: toPaymentAmount(grandTotal),
    additional_body_data: buyerData(buyer),
    msisdn: isLoggedIn ? user.phone : null,
    ...(simType
      ? { ...shopperFields(user.emailId), simType, journeyType: null }
      : {
          paymentMethod: { type: CALL_CREDIT },
          ...(isFreeSimFlow && isESIMSelected && { simType: SimType.eSIM }),
        }),
  };
}
