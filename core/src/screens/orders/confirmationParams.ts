import type { PaymentResult } from '@/common/types/paymentResult';
import type { OfferDetail } from '@/content/offerDetails';
import type { ScreenName } from '@/navigation/routes';
import type { CartData } from '@/state/cart/cartRecords';

export interface PaymentConfirmationParams {
  /** The order's number, or a word of `common/constants/orderResults` that says what else has happened. */
  orderId?: string;
  /** The page with the texts of this result. */
  successCtaLink?: string;
  /** Called once the customer has gone back from it. */
  successCallback?(): void;
  /** The asking screen. */
  screenName?: ScreenName;
  guestLogin?: boolean;
  CountryCode?: string;

  /* What was ordered. */
  /** A number of the account: the customer goes on to its pages. */
  boughtFor?: string;
  cartDetails?: Partial<CartData> | { planName?: string } | null;
  isFreeSimFlow?: boolean;
  isESIMSelected?: boolean;
  queuePlanFlow?: boolean;

  /* How the payment went. */
  /** A `PaymentMethodType`, or "MA" for call credit. */
  paymentMethodIdentifier?: string;
  refused?: boolean;
  bankDeclinedPayment?: boolean;
  /** A `PaymentError`. */
  error?: string;
  result?: PaymentResult;
  /** Opens the payment again, after the customer has gone back. */
  openPaymentMethod?(): void;

  /* A debt was repaid. */
  isDunning?: boolean;
  isDEPostpaidDunning?: boolean;

  /* A contract's plan was changed. */
  msisdn?: string;
  newPostpaidPlanName?: string;
  oldPostpaidPlanName?: string;
  prevOfferDetailsAEM?: OfferDetail;

  /* A French SIM was registered; `url` is the page with the messages. */
  isLegalRegistration?: boolean;
  url?: string;

  portInDataInput?: {
    requestedMsisdn?: string;
    requestedDate?: string;
    pacCode?: string;
    temporaryMsisdn?: string;
  };
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PaymentConfirmationScreen: PaymentConfirmationParams;
  }
}
