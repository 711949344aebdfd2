import { useEffect, useState } from 'react';
import { Config } from '@/common/config/config';
import type { Failure } from '@/common/errors/failureText';
import { usePatience } from '@/common/hooks/usePatience';
import { inTime } from '@/common/inTime';
import { API } from '@/gateway/graphql/API';
import { GET_SIM_ONLY_OFFERS, type ProductOffer } from '@/gateway/graphql/documents/offers';
import { ifList } from '@/state/requests/gatewayCalls';
import type { AnyRequest, RequestStatus, StoredBy } from '@/state/requests/requestRecords';
import { useAsk } from '@/state/requests/useAsk';

/* What a configurator asks the back end for, in the shape of a page, so that `Screen` can wait for it. */

interface Answer<Data> {
  status: RequestStatus;
  data?: Data;
}

/** The answer to this screen's own request, which `retry` sends. */
export function useAnswer<Request extends AnyRequest>(
  request: Request,
  input?: Parameters<Request>[0],
  onFailure?: (failure: Failure) => void,
) {
  const [answer, setAnswer] = useState<Answer<StoredBy<Request>['data']>>({ status: 'idle' });
  const send = useAsk(request, {
    onSuccess: ({ data }) => setAnswer({ status: 'success', data }),
    onFailure(record) {
      setAnswer({ status: 'failure' });
      onFailure?.(record);
    },
  });
  const retry = () => {
    setAnswer({ status: 'loading' });
    send(...([input] as Parameters<Request>));
  };
  return { ...answer, retry };
}

export const isOnItsWay = ({ status }: Answer<unknown>) => status === 'idle' || status === 'loading';

/** What the screen can do without, but waits for, so that nothing jumps when it comes. */
export const ifItComes = <Awaited extends Answer<unknown>>(answer: Awaited) => ({
  ...answer,
  data: answer.data ?? (answer.status === 'failure' ? {} : undefined),
});

/** The same for requests that may take too long: after a moment the page shows, and they come when they come. */
export const useIfSoon = <Awaited extends Answer<unknown>>(answers: Awaited[]) =>
  usePatience(true) ? answers.map(ifItComes) : [];

/** Waits a moment, and no longer, for what the next page can do without. */
export const ifSoon = <Data>(answer: Promise<Data>) => inTime(answer, 3000, () => undefined);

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
