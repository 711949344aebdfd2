import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord, WatchedRequest } from './requestRecords';

interface Store {
  getState(): RootState;
  dispatch(action: Action): unknown;
}

/**
 * Sends a request, and ends with that request's own outcome, never with another screen's; with none for a customer
 * who has signed out. Unlike a hook it also ends when its screen has been left: for steps that follow a payment.
 */
export function answerTo<Data, Input>(
  store: Store,
  select: (state: RootState) => RequestRecord<Data, Input>,
  request: Action,
  idle?: () => Action,
): Promise<RequestRecord<Data, Input> | undefined> {
  return new Promise((done) => {
    const watched: WatchedRequest = {
      ...request,
      onEnd(fate, own) {
        const stored = fate === 'stored' ? select(store.getState()) : undefined;
        done(own && fate !== 'signedOut' ? (stored ?? own) : undefined);
        if (stored && idle) store.dispatch(idle());
      },
    };
    store.dispatch(watched);
  });
}
