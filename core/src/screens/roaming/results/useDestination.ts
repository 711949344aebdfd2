import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { checkAppChannel } from '@/common/config/appChannel';
import { OFFERTYPE_POSTPAID } from '@/common/constants/contentPaths';
import { showToast } from '@/common/errors/toasts';
import { showFeatureForPlatform } from '@/common/remote/contentGates';
import { getConfigJs } from '@/common/store/configJs';
import { fetchProductsDataContentRequest, fetchTravelEsimRoamingProductsRequest } from '@/content/aemOffers';
import { fetchRoamingCountryDataContentRequest } from '@/content/aemUser';
import type { OfferDetail } from '@/content/offerDetails';
import { type ContentPage, useContentPage } from '@/content/useContentPage';
import { toast } from '@/platform/screen/toast';
import { selectIsContractCustomer } from '@/state/purchase/prepaidCustomer';
import type { TravelProduct } from '../travelSim/travelSimContent';
import { bundleIds } from './bundles';
import type { ResultParams } from './resultParams';
import type { ResultsContent, RoamingCountryData } from './resultsContent';

const always = { always: true };

/** What failed to load shows nothing, not even what was known before: prices may have changed. */
const dataOf = <Data>({ status, data }: ContentPage): Data | undefined =>
  status === 'failure' ? undefined : data;

/**
 * The chosen country with its notes and rates, its bundles and its travel eSIMs. Each answer counts only for what it
 * was asked for, so one country's prices never stand under another's name.
 */
export function useDestination(
  { selectedCountry, offerUrl }: ResultParams,
  content: ResultsContent | undefined,
) {
  const [destination, choose] = useState(selectedCountry ?? {});
  const { country = '', country_code: countryCode = '' } = destination;
  const hasContract = useSelector(selectIsContractCustomer);

  const offer = hasContract && content?.showPostpaidBundles ? OFFERTYPE_POSTPAID : '';
  // The page only says which bundles go with a contract: nobody else's prices wait for it.
  const ratesPath = ((content || !hasContract) && country && offerUrl) || '';
  const rates = useContentPage(
    ({ aemUser }) => aemUser.roamingCountryData,
    ratesPath,
    () => fetchRoamingCountryDataContentRequest({ country, offerUrl: ratesPath, offer }),
    always,
  );
  const countryData = dataOf<RoamingCountryData>(rates);

  const ids = countryData ? bundleIds(countryData).join() : '';
  const bundles = useContentPage(
    ({ aemOffers }) => aemOffers.productsData,
    ids,
    () => fetchProductsDataContentRequest(ids),
    always,
  );

  const { apiEndpoint: url = '', showTravelESimFor } = content?.travelEsim ?? {};
  const hasTravelESims = showFeatureForPlatform(showTravelESimFor);
  const travelESims = useContentPage(
    ({ aemOffers }) => aemOffers.travelEsimRoamingProducts,
    hasTravelESims && countryCode ? url : '',
    () => fetchTravelEsimRoamingProductsRequest({ url, countryCode }),
    always,
  );

  const offers = dataOf<OfferDetail[]>(bundles) ?? [];

  const asked = [...(ratesPath ? [rates] : []), ...(ids ? [bundles] : [])];
  const failed = asked.filter(({ status }) => status === 'failure');
  const hasFailed = failed.length > 0;
  useEffect(() => {
    if (!hasFailed) return;
    showToast(getConfigJs().generalErrorMessages?.SOMETHING_WENT_WRONG);
    // It would stay over what a second try has brought.
    return () => toast.hide();
  }, [hasFailed]);

  return {
    destination,
    choose,
    isLoading: asked.some(({ status, data }) => status === 'loading' && !data),
    countryData,
    offers,
    /** Those that the app may sell. */
    offersInApp: checkAppChannel(offers),
    /** They show beside the country's prices, never without. */
    travelProducts: (countryData && dataOf<TravelProduct[]>(travelESims)) ?? [],
    /** Asks once more for what failed. */
    retry: hasFailed
      ? () => {
          for (const page of failed) page.retry();
        }
      : undefined,
  };
}
