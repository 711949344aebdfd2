import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { DE, NL } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import { fetchnlTopDetailRequest, fetchPostPaidDetailsContentRequest } from '@/content/aemOffers';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import { type ContentPage, useContentPage } from '@/content/useContentPage';
import { refreshSettings } from '@/state/user/place';
import { syncCart } from './basket/syncCart';
import type { Checkout } from './checkoutModel';
import type { CheckoutState } from './checkoutState';
import type { Order } from './order/order';

/** The checkout's page, and `needed`: all that the screen can't be drawn without. */
export function useCheckoutPages(checkout: Checkout, order: Order, state: CheckoutState) {
  const isGerman = order.country === DE;
  const page = useContentPage(fetchOrderDetailContentRequest, { always: true, stays: true });
  const contractPage = useContentPage(fetchPostPaidDetailsContentRequest, {
    when: isGerman,
    always: true,
    stays: true,
  });
  // The amounts of credit, which the lines read.
  useContentPage(fetchnlTopDetailRequest, { when: order.country === NL, always: true });
  const hasCartFailed = useSelector(({ apiPurchase }: RootState) => apiPurchase.cart.status === 'failure');

  useEffect(refreshSettings, []);

  const needed: ContentPage[] = [page];
  const retry = () => void checkout.inTurn(() => syncCart(checkout));
  const waitFor = (hasFailed = false) =>
    needed.push({ status: hasFailed ? 'failure' : 'loading', data: undefined, retry });
  if (order.isEmpty || order.isUndecided) waitFor(hasCartFailed);
  // The fee of a contract stands on its own page, and who may have one depends on the profile.
  if (order.hasContract && isGerman) needed.push(contractPage);
  if (order.hasContract && order.hasNumber && !state.profile) waitFor();
  return { page, needed };
}
