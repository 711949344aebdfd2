import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { DE, NL } from '@/common/constants/countries';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import type { RootState } from '@/common/store/stateAccess';
import { fetchConfigContentRequest, fetchPostPaidDetailsContentRequest } from '@/content/aemOffers';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import { type ContentPage, useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { fetchCart } from './basket/vouchers';
import type { Checkout } from './checkoutModel';
import type { CheckoutState } from './checkoutState';
import type { Order } from './order/order';

type Needed = Pick<ContentPage, 'status' | 'data' | 'retry'>;

/** Each opening asks for the page anew. The one at hand serves meanwhile. */
const served = ({ status, data, retry }: Needed): Needed => ({
  status: data ? 'success' : status,
  data,
  retry,
});

const pagePath = () =>
  Config.countryCode === NL && Config.aemUrl === Config.aemUrlNL
    ? urlConstants.FETCH_ORDER_DETAILS_CONTENT_URL_NL
    : urlConstants.FETCH_ORDER_DETAILS_CONTENT_URL;

/** The checkout's page, and `needed`: all that the screen can't be drawn without. */
export function useCheckoutPages(checkout: Checkout, order: Order, state: CheckoutState) {
  const isGerman = order.country === DE;
  const always = { always: true };
  const page = useContentPage(
    ({ aemPurchase }) => aemPurchase.orderDetails,
    pagePath(),
    fetchOrderDetailContentRequest,
    always,
  );
  const contractPage = useContentPage(
    ({ aemOffers }) => aemOffers.postpaidDetails,
    isGerman ? urlConstants.FETCH_POSTPAID_DETAILS_CONTENT_URL : undefined,
    fetchPostPaidDetailsContentRequest,
    always,
  );
  const hasCartFailed = useSelector(({ apiPurchase }: RootState) => apiPurchase.cart.status === 'failure');

  useEffect(() => {
    keyValueStore
      .getItem(STORAGE_KEYS.COUNTRY_CODE)
      .catch(() => null)
      .then((stored) =>
        checkout.store.dispatch(fetchConfigContentRequest({ country: stored?.toLowerCase() })),
      );
  }, []);

  const needed = [served(page)];
  const retry = () => void checkout.inTurn(() => fetchCart(checkout));
  const waitFor = (hasFailed = false) =>
    needed.push({ status: hasFailed ? 'failure' : 'loading', data: undefined, retry });
  if (order.isEmpty || order.isUndecided) waitFor(hasCartFailed);
  // The fee of a contract stands on its own page, and who may have one depends on the profile.
  if (order.hasContract && isGerman) needed.push(served(contractPage));
  if (order.hasContract && order.hasNumber && !state.profile) waitFor();
  return { page, needed };
}
