import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RoamingCountriesJsonURL } from '@/common/constants/contentPaths';
import type { RootState } from '@/common/store/stateAccess';
import { fetchRoamingCountriesContentRequest, fetchRoamingRateFinderContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { setOfferUrlBottomTab } from '@/gateway/store/oldActions';
import { urlConstants } from '@/gateway/urls';

/** Every country has this page. */
const usualPage = () => urlConstants.FETCH_ROAMING_RATE_FINDER_DETAIL.replace('.model.json', '.html');

/** The page that a link or the tab names. A tab says it just before it opens, and only once. */
function usePageAddress(offerUrl?: string): string {
  const dispatch = useDispatch();
  const fromTab = useSelector(({ oldReducer }: RootState) => oldReducer.offerUrlBottomTab);
  const [ofTab, setOfTab] = useState(fromTab);
  useEffect(() => {
    if (!fromTab) return;
    setOfTab(fromTab);
    dispatch(setOfferUrlBottomTab(''));
  }, [fromTab]);
  return offerUrl || ofTab || usualPage();
}

/** The page of the rate finder, and the countries that all its searches look in. */
export function useFinderPage(offerUrl?: string) {
  const address = usePageAddress(offerUrl);
  const page = useContentPage(
    ({ aemUser }) => aemUser.roamingRateFinder,
    address,
    () => fetchRoamingRateFinderContentRequest(address),
    { always: true },
  );
  const countries = useContentPage(
    ({ aemUser }) => aemUser.roamingCounties,
    address + RoamingCountriesJsonURL,
    () => fetchRoamingCountriesContentRequest(address),
    { always: true },
  );
  return { address, page, countries };
}
