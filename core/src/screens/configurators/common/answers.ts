import { useEffect, useState } from 'react';
import { Config } from '@/common/config/config';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { usePatience } from '@/common/hooks/usePatience';
import { i18n } from '@/common/locales/i18n';
import type { Action, RootState } from '@/common/store/stateAccess';
import { API } from '@/gateway/graphql/API';
import { GET_SIM_ONLY_OFFERS, type ProductOffer } from '@/gateway/graphql/documents/offers';
import { ifList } from '@/state/requests/gatewayCalls';
import type { RequestRecord, RequestStatus } from '@/state/requests/requestRecords';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';

/* What a configurator asks the back end for, in the shape of a page, so that `Screen` can wait for it. */

interface Answer<Data> {
  status: RequestStatus;
  data?: Data;
}

export const tellOfFailure = ({ message, code }: Pick<RequestRecord, 'message' | 'code'>) =>
  showToast(
    message ? JSON.stringify(message) : i18n.t('somethingWentWrong'),
    undefined,
    ERROR_TYPES.SYSTEM_ERROR,
    code,
  );

/** The answer to this screen's own request, which `retry` sends. After `idle` the record is free for others. */
export function useAnswer<Data, Input>(
  select: (state: RootState) => RequestRecord<Data, Input>,
  request: () => Action,
  idle?: () => Action,
  onFailure?: typeof tellOfFailure,
) {
  const [answer, setAnswer] = useState<Answer<Data>>({ status: 'idle' });
  const send = useRequestOutcome(select, {
    onSuccess: ({ data }) => setAnswer({ status: 'success', data }),
    onFailure(record) {
      setAnswer({ status: 'failure' });
      onFailure?.(record);
    },
    idle,
  });
  const retry = () => {
    setAnswer({ status: 'loading' });
    send(request());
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
