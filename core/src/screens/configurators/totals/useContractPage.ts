import { Config } from '@/common/config/config';
import { DE } from '@/common/constants/countries';
import {
  fetchPersonalFilledDataContentRequest,
  fetchPostPaidDetailsContentRequest,
} from '@/content/aemOffers';
import { fetchOrderDetailContentRequest } from '@/content/aemPurchase';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';

/** The German contract's fee and voucher texts. Other countries have no such page. */
export const useContractPage = () =>
  useContentPage(
    ({ aemOffers }) => aemOffers.postpaidDetails,
    Config.countryCode === DE ? urlConstants.FETCH_POSTPAID_DETAILS_CONTENT_URL : undefined,
    fetchPostPaidDetailsContentRequest,
  );

/** The checkout's page has the words for a wrong voucher and a lowered fee. */
export const useCheckoutPage = () =>
  useContentPage(
    ({ aemPurchase }) => aemPurchase.orderDetails,
    Config.countryCode === DE ? urlConstants.FETCH_ORDER_DETAILS_CONTENT_URL : undefined,
    fetchOrderDetailContentRequest,
  );

/** The texts of the prefilled order. The price table of every contract tells its promotion's row by them. */
export const usePrefilledPage = () =>
  useContentPage(
    ({ aemOffers }) => aemOffers.filledDataK,
    urlConstants.FETCH_PERSONAL_DATA_CONTENT_URL,
    fetchPersonalFilledDataContentRequest,
  );
