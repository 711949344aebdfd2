import { PaymentType } from '@/common/enums/payments';
import type { Dynamic } from '@/common/types/dynamic';

/** How a saved payment method is made the one that renewals are charged to. */
export const toPaymentDetail = (method: Dynamic) => ({
  cpaStatus: true,
  recurringReference: method.id,
  cpaType: 'partial',
  dateOfSignature: new Date().toISOString(),
  paymentMethod: {
    brand: method.brand || PaymentType.PAYPAL,
    identifier: method.lastFour || method.number,
    expiryDate:
      method.expiryMonth && method.expiryYear ? `${method.expiryMonth}/${method.expiryYear}` : undefined,
    cardHolderName: method.ownerName || method.holderName,
    iban: method.iban,
  },
});

interface Payment {
  /** Of the method that was just used. */
  type?: string;
  /** Its id among the saved ones. */
  reference?: string;
}

const isPayPal = ({ type }: Dynamic) => type === PaymentType.PAYPAL;

/** The saved method that belongs to a payment. */
export const pickMethodToDefault = (saved: Dynamic[], { type, reference }: Payment): Dynamic =>
  (type === PaymentType.PAYPAL && saved.find(isPayPal)) ||
  (type && saved.find((method) => !isPayPal(method) && method.id === reference)) ||
  undefined;
