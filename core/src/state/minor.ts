import type { Action } from '@/common/store/stateAccess';

/** Two things that unrelated screens tell one another. */
interface MinorState {
  /** Something was just paid for, so the dashboard may ask for a review. */
  isPaymentSuccess: { isPaymentSuccess?: boolean };
  /** The deal that the header repeats while its banner is scrolled away. */
  showDealStickyBanner: { show: boolean; text: string };
}

declare module '@/common/store/stateAccess' {
  interface RootState {
    Minor: MinorState;
  }
}

const IS_PAYMENT_SUCCESS = 'IS_PAYMENT_SUCCESS';
const SHOW_STICKY_BANNER = 'SHOW_STICKY_BANNER';

export const updatePaymentSuccess = (payload: boolean): Action => ({ type: IS_PAYMENT_SUCCESS, payload });
export const updateStickyBannerState = (payload: MinorState['showDealStickyBanner']): Action => ({
  type: SHOW_STICKY_BANNER,
  payload,
});

const start: MinorState = { isPaymentSuccess: {}, showDealStickyBanner: { show: false, text: '' } };

export function minorReducer(state = start, { type, payload }: Action): MinorState {
  if (type === IS_PAYMENT_SUCCESS && state.isPaymentSuccess.isPaymentSuccess !== payload)
    return { ...state, isPaymentSuccess: { isPaymentSuccess: payload } };
  if (type === SHOW_STICKY_BANNER) return { ...state, showDealStickyBanner: payload };
  return state;
}
