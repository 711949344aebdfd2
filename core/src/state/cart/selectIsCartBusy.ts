import type { RootState } from '@/common/store/stateAccess';

/** Whether the cart is about to change. A page that sells shows its loader meanwhile. */
export const selectIsCartBusy = ({ apiPurchase }: RootState): boolean =>
  apiPurchase.cart.status === 'loading';
