import { useEffect, useState } from 'react';
import { CONTRACT_INFORMATION_CONTENT_COMPONENT } from '@/common/constants/contentTypes';
import { type DynamicPromotionInfo, getDynamicOffersPromotionInfo } from '@/common/content/promoBanners';
import { useLater } from '@/common/hooks/timers';
import { fetchContractInformationContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { fetchContractInformationRequest, getRententionDetailsRequest } from '@/state/apiUser';
import type { ContractInformation } from '@/state/apiUser/contracts';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { useAsk } from '@/state/requests/useAsk';
import { useCustomer } from '@/state/user/useCustomer';
import type { ContractContent } from './contractContent';

/** How long a pull counts as under way, in milliseconds. */
const PULL_TIME = 2000;

/** An answer, and the number that it is about. */
interface OfNumber<Data> {
  msisdn?: string;
  data: Data;
}

/** The page's texts, and the contract and promotion of the selected number: never those of the number before. */
export function useContractInformation() {
  const msisdn = useCustomer(({ number }) => number);
  const hasSeveralNumbers = useCustomer(({ numbers }) => numbers.length > 1);
  const page = useContentPage(fetchContractInformationContentRequest, { always: true });
  const [status, setStatus] = useState<RequestStatus>('loading');
  const [contract, setContract] = useState<OfNumber<ContractInformation>>();
  const [promotion, setPromotion] = useState<OfNumber<DynamicPromotionInfo | null>>();
  const [refreshing, setRefreshing] = useState(false);
  const { later } = useLater();

  const askForContract = useAsk(fetchContractInformationRequest, {
    onEnd: (end) => setStatus(end === 'success' ? end : 'failure'),
    onSuccess: ({ data, payload }) => setContract({ msisdn: payload?.msisdn ?? msisdn, data }),
    onFailure: () => setContract(undefined),
  });
  const askForPromotion = useAsk(getRententionDetailsRequest, {
    onSuccess: ({ data, payload }) =>
      setPromotion({
        msisdn: payload?.msisdn,
        data: getDynamicOffersPromotionInfo(data.getRetentionDetails?.bestOffers),
      }),
  });

  function load() {
    setStatus('loading');
    // Asked without one, the back end tells of the account's first number.
    askForContract(hasSeveralNumbers ? { msisdn } : undefined);
    if (msisdn) askForPromotion({ msisdn });
  }
  // The number is the whole app's: the dashboard may switch it too, while this page waits in its tab.
  useEffect(load, [msisdn]);

  const content: ContractContent | undefined = page.data?.[CONTRACT_INFORMATION_CONTENT_COMPONENT];
  const ofThisNumber = <Data>(answer?: OfNumber<Data>) =>
    answer?.msisdn === msisdn ? answer?.data : undefined;
  return {
    msisdn,
    content: content ?? {},
    contract: ofThisNumber(contract),
    promotion: ofThisNumber(promotion),
    /** For `Screen`. The number picker stays while the next number's contract is on its way. */
    needed: [
      { ...page, data: page.status === 'failure' ? undefined : content },
      { status, data: contract, retry: load },
    ],
    refreshing,
    refresh() {
      setRefreshing(true);
      page.retry();
      load();
      later(PULL_TIME, () => setRefreshing(false));
    },
  };
}
