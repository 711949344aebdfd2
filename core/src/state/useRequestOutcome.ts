import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord } from './requestRecords';

interface Handlers<Data, Input> {
  onSuccess?(record: RequestRecord<Data, Input>): void;
  onFailure?(record: RequestRecord<Data, Input>): void;
  /** Action that returns the record to idle once its outcome was handled. */
  idle?(): Action;
}

/**
 * Sends a request and acts on its outcome: on no earlier one that the record still holds, and on none that
 * another screen asked for.
 *
 *     const signIn = useRequestOutcome((state) => state.apiUser.login, { onSuccess, onFailure, idle: loginIdle });
 *     …
 *     signIn(loginRequest({ email, password }));
 */
export function useRequestOutcome<Data, Input>(
  select: (state: RootState) => RequestRecord<Data, Input>,
  handlers: Handlers<Data, Input>,
): (request: Action) => void {
  const store = useStore<RootState>();
  const sent = useRef<RequestRecord<Data, Input> | null>(null);
  const [outcome, setOutcome] = useState<RequestRecord<Data, Input> | null>(null);

  useEffect(
    () =>
      store.subscribe(() => {
        const record = select(store.getState());
        if (!sent.current || record === sent.current) return;
        // A record that changes while it loads was requested anew by someone else.
        sent.current = null;
        if (record.status === 'success' || record.status === 'failure') setOutcome(record);
      }),
    [store],
  );

  useEffect(() => {
    if (!outcome) return;
    if (outcome.status === 'success') handlers.onSuccess?.(outcome);
    else handlers.onFailure?.(outcome);
    if (handlers.idle) store.dispatch(handlers.idle());
  }, [outcome]);

  return (request) => {
    sent.current = null;
    store.dispatch(request);
    sent.current = select(store.getState());
  };
}
