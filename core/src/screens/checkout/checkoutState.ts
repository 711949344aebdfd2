import { DE } from '@/common/constants/countries';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import type { CartPlan } from '@/state/cart/cartPlans';
import type { CartData } from '@/state/cart/cartRecords';
import type { Order } from './order/order';
import { isExpiredBundlePromotionCheck } from './order/summary';
import { linesAllowVoucher } from './order/voucherRules';

export interface Voucher {
  code: string;
  /** What the content calls its promotion; else the code. */
  name: string;
  /** The content's name, else the gateway's. */
  promotionName: string;
  /** In major units. */
  discount: number;
}

type PopUp = 'removal' | 'duplicate' | 'callCredit' | 'contractSwitch';

/** What the checkout knows beside the store. */
export interface CheckoutState {
  voucher?: Voucher;
  /** Once hidden, the entry stays so, unless a later line allows it again. */
  allowsVoucher: boolean;
  /** A German contract shows its voucher by name and discount. */
  namesVoucher: boolean;
  /** The line, as it was on opening, whose discount ends after some months. */
  endingPromotion?: CartItem;

  /** While the cart is being changed: how it was. A new amount takes a line out before it puts one in. */
  cartBefore?: CartData;
  /** A card shows a choice at once. After each one that failed it starts anew, from the cart. */
  failedChanges: number;
  hasHadLines: boolean;
  hasRemovedLine: boolean;

  popUp?: PopUp;
  /** What the removal asks about: a line, or without one the replacement SIM. */
  lineToRemove?: CartPlan;

  /** There once the request for the profile has ended, well or not. */
  profile?: { dateOfBirth?: string };
  isPaying: boolean;
  /** The bank declined, and the customer tries again. */
  isRetry: boolean;
}

export type CheckoutEvent =
  | { type: 'cartChanged'; order: Order }
  | { type: 'changeBegan'; cart: CartData }
  | { type: 'changeFailed' }
  | { type: 'changeEnded' }
  | { type: 'voucherChanged'; voucher: Voucher | undefined }
  | { type: 'removalAsked'; line?: CartPlan }
  | { type: 'lineRemoved' }
  | { type: 'popUpOpened'; popUp: PopUp }
  | { type: 'popUpClosed' }
  | { type: 'profileArrived'; dateOfBirth?: string }
  | { type: 'payingBegan' }
  | { type: 'payingEnded' }
  | { type: 'paymentReopened'; isRetry: boolean };

export function checkoutReducer(state: CheckoutState, event: CheckoutEvent): CheckoutState {
  switch (event.type) {
    case 'cartChanged':
      return {
        ...state,
        hasHadLines: state.hasHadLines || !event.order.isEmpty,
        allowsVoucher: linesAllowVoucher(event.order) ?? state.allowsVoucher,
        namesVoucher: state.namesVoucher || (event.order.country === DE && event.order.hasContract),
      };
    case 'changeBegan':
      return { ...state, cartBefore: event.cart };
    case 'changeFailed':
      return { ...state, failedChanges: state.failedChanges + 1 };
    case 'changeEnded':
      return { ...state, cartBefore: undefined };
    case 'voucherChanged':
      return { ...state, voucher: event.voucher };
    case 'removalAsked':
      return { ...state, popUp: 'removal', lineToRemove: event.line };
    case 'lineRemoved':
      return { ...state, hasRemovedLine: true };
    case 'popUpOpened':
      return { ...state, popUp: event.popUp };
    case 'popUpClosed':
      return { ...state, popUp: undefined };
    case 'profileArrived':
      return { ...state, profile: { dateOfBirth: event.dateOfBirth } };
    case 'payingBegan':
      return { ...state, isPaying: true };
    case 'payingEnded':
      return { ...state, isPaying: false };
    case 'paymentReopened':
      return { ...state, isRetry: event.isRetry };
  }
}

export const stateAtOpening = (order: Order): CheckoutState =>
  checkoutReducer(
    {
      allowsVoucher: true,
      namesVoucher: false,
      endingPromotion: isExpiredBundlePromotionCheck(order.items),
      failedChanges: 0,
      hasHadLines: false,
      hasRemovedLine: false,
      isPaying: false,
      isRetry: false,
    },
    { type: 'cartChanged', order },
  );
