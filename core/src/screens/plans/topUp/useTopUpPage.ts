import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { UserPlanType } from '@/common/enums/users';
import { convertHtmlUrlToJson } from '@/common/links/contentAddress';
import type { Action, RootState } from '@/common/store/stateAccess';
import { fetchNLTopupContentRequest } from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import { urlConstants } from '@/gateway/urls';
import { getPayAsGoOffersRequest, getPrepaidNlOffersRequest } from '@/state/apiMinor';
import { getAddOnsRequest } from '@/state/apiUser';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';
import { joinOffers, type TopUpBlock } from './topUpOffers';

/** Asks once for a list of offers, and keeps it: other screens put other lists into its record. None until it has ended. */
function useOffers<Data, Input>(
  select: (state: RootState) => RequestRecord<Data, Input>,
  request: Action,
  read: (data: Data) => ProductOffer[] | null | undefined,
) {
  const [offers, setOffers] = useState<ProductOffer[]>();
  const ask = useRequestOutcome(select, {
    onEnd: () => setOffers([]),
    onSuccess: ({ data }) => setOffers(read(data) ?? []),
  });
  useEffect(() => ask(request), []);
  return offers;
}

function useContent(url: string | undefined) {
  const address = convertHtmlUrlToJson(url || urlConstants.FETCH_NL_TOPUP_CONTENT_URL);
  const page = useContentPage(
    ({ aemMinor }) => aemMinor.nlTopUp,
    address,
    () => fetchNLTopupContentRequest(address),
    { always: true },
  );
  const isFocused = useIsFocused();
  const wasFocused = useRef(true);
  useEffect(() => {
    if (isFocused && !wasFocused.current) page.retry();
    wasFocused.current = isFocused;
  }, [isFocused]);
  // What has come stays in sight while it is asked for again.
  return page.data ? { ...page, status: 'success' as const } : page;
}

/** A Dutch top-up page: its blocks from the content, and their prices from the gateway. */
export function useTopUpPage(url: string | undefined) {
  const page = useContent(url);
  const country = Config.countryCode ?? '';
  const hasContract = useSelector(
    ({ oldReducer }: RootState) => oldReducer.userDetails?.planType === UserPlanType.POSTPAID,
  );
  const credit = useOffers(
    ({ apiMinor }) => apiMinor.getPayAsYouGoOffers,
    getPayAsGoOffersRequest({ country }),
    (data) => data.getPayAsYouGoOffers,
  );
  const bundles = useOffers(
    ({ apiMinor }) => apiMinor.getNlPrepaidOffers,
    getPrepaidNlOffersRequest({ country }),
    (data) => data.getPrepaidOffers,
  );
  const addOns = useOffers(
    ({ apiUser }) => apiUser.addOns,
    getAddOnsRequest({ billingType: hasContract ? 'POSTPAID' : 'PREPAID' }),
    (data) => data.getAddOns,
  );

  const [header, ...blocks]: TopUpBlock[] = Array.isArray(page.data) ? page.data : [];
  return {
    page,
    title: header?.title,
    blocks,
    nlTopupPlan: joinOffers([...(credit ?? []), ...(bundles ?? []), ...(addOns ?? [])], blocks),
    arePricesOnTheirWay: !credit || !bundles,
  };
}
