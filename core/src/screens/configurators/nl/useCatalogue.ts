import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import {
  fetchPostPaidDetailsContentNLRequest,
  fetchRetentionConfiguratorDetailsContentNLRequest,
} from '@/content/aemOffers';
import { useConfigJs } from '@/content/configJs';
import { pagePath } from '@/content/contentAddress';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import {
  getAddOnsPostPaidIdle,
  getAddOnsPostPaidRequest,
  getAllPostpayProductsWithPromotionsIdle,
  getAllPostpayProductsWithPromotionsRequest,
  getRententionDetailsIdle,
  getRententionDetailsRequest,
} from '@/state/apiUser';
import { dashboardSnapshot } from '@/state/user/selectedNumber';
import { ifItComes, tellOfFailure, useAnswer } from '../common/answers';
import type { Catalogue } from './contract';
import { readContractContent } from './contractContent';

/** The bundle of the selected number's contract. */
export const selectCurrentOffer = (state: RootState) =>
  dashboardSnapshot(state)?.userOffers?.find((offer) => offer.contractDurationInMonths);

/** Loads what a new contract or a renewal is put together from. `needed` is for `Screen`. */
export function useCatalogue(isRenewal: boolean, url = '') {
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const currentOffer = useSelector(selectCurrentOffer);
  const smallBundleId = useConfigJs((config) => config.fiveHundredMbBundle?.fiveHundredMbBundleId);
  const page = useContentPage(
    ({ aemOffers }) => (isRenewal ? aemOffers.retentionConfigurator : aemOffers.postpaidDetailsNL),
    isRenewal ? url && pagePath(url) : urlConstants.FETCH_POSTPAID_DETAILS_CONTENT_URL_NL,
    () =>
      isRenewal
        ? fetchRetentionConfiguratorDetailsContentNLRequest(url)
        : fetchPostPaidDetailsContentNLRequest(),
    { always: true },
  );
  const products = useAnswer(
    ({ apiUser }) => apiUser.allPostpayProductsWithPromotions,
    getAllPostpayProductsWithPromotionsRequest,
    getAllPostpayProductsWithPromotionsIdle,
    tellOfFailure,
  );
  const retention = useAnswer(
    ({ apiUser }) => apiUser.getRententionDetails,
    () => getRententionDetailsRequest({ msisdn }),
    getRententionDetailsIdle,
    tellOfFailure,
  );
  const addOns = useAnswer(
    ({ apiUser }) => apiUser.addOnsPostPaid,
    () => getAddOnsPostPaidRequest({ billingType: 'POSTPAID' }),
    getAddOnsPostPaidIdle,
  );

  const offers = isRenewal ? retention : products;
  useEffect(() => offers.retry(), []);
  const isFocused = useIsFocused();
  useEffect(() => {
    const isDue = isFocused || addOns.status === 'idle';
    if (isDue && !addOns.data?.getAddOns?.length) addOns.retry();
  }, [isFocused]);

  const details = retention.data?.getRetentionDetails ?? undefined;
  const onSale = isRenewal ? details : products.data;
  const currentMonths = currentOffer?.contractDurationInMonths ?? details?.current?.durationInMonths;
  const catalogue: Catalogue = {
    content: readContractContent(page.data),
    offers: onSale?.offers ?? [],
    addOns: addOns.data?.getAddOns ?? [],
    smallBundleId,
    renewal: isRenewal ? { details, currentMonths } : undefined,
  };
  // Whoever can't renew has a status, but no list.
  const hasSaidAnything = Boolean(onSale?.offers ?? details?.status);
  // A contract can do without add-ons, but its price must not jump when they come.
  const needed = [page, { ...offers, data: hasSaidAnything ? onSale : undefined }, ifItComes(addOns)];
  return { catalogue, page, bestOffers: onSale?.bestOffers ?? [], needed };
}
