import type { PaymentResult } from '@/common/types/paymentResult';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import type { PortIn, SelectedAddress, UserDetails } from '@/gateway/store/oldState';
import type { ScreenName } from '@/navigation/routes';

/** What is paid for; the back end gets most of it as it is. */
interface Order {
  /** In major units. 0 leaves a payment method without a charge. */
  amount?: number | string;
  userDetails?: UserDetails | null;
  addresses?: SelectedAddress[];
  portIn?: PortIn;
  cartItems?: CartItem[];
  /** A contract, in place of the cart. */
  orderItems?: object[];
  postpaidProductName?: string;
  journeyType?: 'NEW_NUMBER' | 'NUMBER_TO_KEEP' | 'PORTIN' | null;
  /** The prepaid number that moves to a contract. */
  pre2postMsisdn?: string;
  marketingPreferences?: object;
  couponCode?: string;
  /** Of the account that opens with the order. Never log, store or report it. */
  password?: string;
  isOrderFreeSimFlow?: boolean;
  /** The free SIM that is ordered is to be an eSIM. */
  isESimSelected?: boolean;
  /** Of a replacement SIM that is ordered. */
  selectedSimType?: string;
  xTraceJourneyId?: string;
  xTraceUrl?: string;
}

/** What is to be charged again later. */
interface Renewal {
  isRecurring?: boolean;
  saveCardForApp?: boolean;
  topupRenewObject?: { amount?: number | string; topUpCap?: number | string | null };
  addTopUpProduct?: boolean;
  autoRenewProductId?: string;
  renew_msisdn?: string;
}

/** Which methods are offered, and how. */
interface Methods {
  /** A `PaymentType`: no other is offered. */
  method?: string;
  /** A `PaymentType`: it starts at once, without the sheet. */
  initiatePaymentMethod?: string;
  /** The card row of the sheet starts open: for another try after a refusal. */
  opensCardForm?: boolean;
  shouldHideBlik?: boolean;
  showsStorePaymentMethodField?: boolean;
  showPreselectedStoredPaymentMethod?: boolean;
  hideCvcStoredCard?: boolean;
  hideCvc?: boolean;
}

/** Nothing is paid: the bank account of a contract changes. */
interface AccountChange {
  isChangeAccount?: boolean;
  existingIbans?: string[];
  /** What the customer reads when they enter one of those. */
  sameIbanError?: string;
}

/** The failed payment that this one settles. */
interface Repayment {
  isRepayment?: boolean;
  paymentReference?: string;
  eventCode?: string;
  paymentStatus?: string;
}

export interface PaymentsScreenParams extends Order, Renewal, Methods, AccountChange, Repayment {
  /** The asking screen. */
  screenIdentifier?: ScreenName;
  retryPayment?: boolean;
  onSuccess?(result: PaymentResult): void;
  /** Also when the customer gives up. `hasFailed` asks the caller to show a failed payment. */
  onError?(
    message?: string,
    methodType?: string,
    hasFailed?: boolean,
    detail?: PaymentResult | Error | string,
  ): void;
  /** After the answer, and also where whoever paid has signed out and gets none: for a caller who waits. */
  onEnd?(): void;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    PaymentsScreen: PaymentsScreenParams;
  }
}
