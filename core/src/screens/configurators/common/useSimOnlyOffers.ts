import { useEffect, useState } from 'react';
import { Config } from '@/common/config/config';
import { API } from '@/gateway/graphql/API';
import { GET_SIM_ONLY_OFFERS, type ProductOffer } from '@/gateway/graphql/documents/offers';
import { ifList } from '@/state/requests/gatewayCalls';
import type { Answer } from '@/state/requests/useAnswer';

/** All contracts of the country, also those that are no longer sold. */
export function useSimOnlyOffers() {
  const [answer, setAnswer] = useState<Answer<ProductOffer[]>>({ status: 'idle' });
  const retry = () => {
    setAnswer({ status: 'loading' });
    API.get(GET_SIM_ONLY_OFFERS, { channelName: 'All', countryCode: Config.countryCode ?? '' })
      .then(({ getSimOnlyOffers: offers }) => ifList(offers))
      .then(
        (offers) => setAnswer({ status: 'success', data: offers ?? [] }),
        () => setAnswer({ status: 'failure' }),
      );
  };
  useEffect(retry, []);
  return { ...answer, retry };
}
