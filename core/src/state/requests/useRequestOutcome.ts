import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord, WatchedRequest } from './requestRecords';

export interface OutcomeHandlers<Data, Input> {
  onSuccess?(record: RequestRecord<Data, Input>): void;
  onFailure?(record: RequestRecord<Data, Input>): void;
  /** Comes first, however the request ended: also when it has nothing to tell, or the customer signed out. */
  onEnd?(status: RequestRecord['status']): void;
  /** Action that returns the record to idle once its outcome was handled. */
  idle?(): Action;
}

/**
 * Sends a request and acts on its outcome: on no earlier one that the record still holds, and on none that
 * another screen asked for. When another screen's request overtakes it in the store, it still gets its own answer.
 * Of its own requests the latest counts. What buys or changes something takes `useSubmit`.
 *
 *     const check = useRequestOutcome((state) => state.apiUser.emailValidation, { onSuccess, onFailure });
 *     …
 *     check(getEmailValidationRequest({ email }));
 */
export function useRequestOutcome<Data, Input>(
  select: (state: RootState) => RequestRecord<Data, Input>,
  handlers: OutcomeHandlers<Data, Input>,
): (request: Action) => void {
  const store = useStore<RootState>();
  const latest = useRef<Action>(undefined);
  const [end, setEnd] = useState<{ outcome: RequestRecord<Data, Input> | null }>();

  useEffect(() => {
    if (!end) return;
    const { outcome } = end;
    handlers.onEnd?.(outcome?.status ?? 'idle');
    if (outcome?.status === 'success') handlers.onSuccess?.(outcome);
    if (outcome?.status === 'failure') handlers.onFailure?.(outcome);
    // The record may be somebody else's by now.
    if (handlers.idle && select(store.getState()) === outcome) store.dispatch(handlers.idle());
  }, [end]);

  return (request) => {
    const watched: WatchedRequest = {
      ...request,
      onEnd(fate, own) {
        if (latest.current !== watched) return;
        if (!own || fate === 'signedOut') setEnd({ outcome: null });
        else setEnd({ outcome: fate === 'stored' ? select(store.getState()) : own });
      },
    };
    latest.current = watched;
    store.dispatch(watched);
  };
}
