import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { tellFailure } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import { useConfigJs } from '@/content/configJs';
import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { getOrderHistoryRequest } from '@/state/apiUser';
import { useAsk } from '@/state/requests/useAsk';
import { selectNumber } from '@/state/user/selectedNumber';
import { sectionMonths } from './orderEntries';
import { firstNumber, numberOptions, type OrderQuery, toVariables } from './orderQuery';

/** Orders, with what they are the answer to. */
interface OrderList {
  query: OrderQuery;
  entries: OrderHistoryEntry[];
}

/** The orders of one number or of all, and the ways to ask for others. */
export function useOrderHistory(selectedMsisdn: string | undefined, allLabel: string) {
  const isFocused = useIsFocused();
  const user = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
  const details = useSelector(
    ({ apiUser }: RootState) => apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails?.msisdnDetails,
  );
  const hasSeveralContracts = useConfigJs((config) =>
    Boolean(config.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled),
  );
  const first = firstNumber(user?.phone, selectedMsisdn);

  const [query, setQuery] = useState<OrderQuery>({ msisdn: first });
  const [list, setList] = useState<OrderList>();
  const [isLoading, setLoading] = useState(true);
  /** What is entered in the filter, while that is open. */
  const [draft, setDraft] = useState<OrderQuery>();

  const isOwnList = list !== undefined && list.query.msisdn === query.msisdn;
  /** After a failure: the last orders stay in sight, and the days above them have to match. */
  const keepList = () => isOwnList && setQuery(list.query);

  const send = useAsk(getOrderHistoryRequest, {
    onEnd: () => setLoading(false),
    onSuccess: ({ data }) =>
      data.getOrderHistory ? setList({ query, entries: data.getOrderHistory }) : keepList(),
    onFailure(failure) {
      tellFailure(failure);
      keepList();
    },
  });
  const load = (next: OrderQuery) => {
    setQuery(next);
    setLoading(true);
    send(toVariables(next));
  };

  // A customer who comes back may have ordered or repaid something; one who is sent again, for another number.
  const openedFor = useRef(first);
  useEffect(() => {
    if (!isFocused) return;
    load(openedFor.current === first ? query : { msisdn: first });
    openedFor.current = first;
  }, [isFocused, first]);

  return {
    options: numberOptions(
      { phone: user?.phone, msisdns: user?.msisdns, details },
      allLabel,
      hasSeveralContracts,
    ),
    query,
    isLoading,
    /** None until the orders of the chosen number have come. */
    sections: isOwnList ? sectionMonths(list.entries) : undefined,
    reload: () => load(query),
    clearPeriod: () => load({ msisdn: query.msisdn }),

    /** A number that is chosen here is the selected one in all of the app. */
    chooseNumber(msisdn: string | undefined) {
      load({ msisdn });
      if (msisdn) void selectNumber(msisdn, 'account');
    },

    filter: {
      draft,
      open: () => setDraft(query),
      change(fields: OrderQuery) {
        const next = { ...draft, ...fields };
        setDraft(next);
        // Without days there is nothing to confirm.
        if (!next.startDate && !next.endDate) load(next);
      },
      apply() {
        if (draft) load(draft);
        setDraft(undefined);
      },
      hide: () => setDraft(undefined),
      /** Back to the number and the days of the last orders that came. */
      close() {
        if (list && !isLoading) setQuery(list.query);
        setDraft(undefined);
      },
    },
  };
}

export type OrderHistory = ReturnType<typeof useOrderHistory>;
