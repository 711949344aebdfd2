import type { Action, AppStore, RootState } from '@/common/store/stateAccess';
import type { RequestRecord } from '@/state/requests/requestRecords';

type Ending<Data, Input> = RequestRecord<Data, Input> & { isDone: boolean };

/** Sends a request and answers its record once that has ended, well (`isDone`) or not. For steps that follow each other. */
export function outcomeOf<Data, Input>(
  store: AppStore,
  select: (state: RootState) => RequestRecord<Data, Input>,
  request: Action,
): Promise<Ending<Data, Input>> {
  store.dispatch(request);
  return new Promise((done) => {
    const look = () => {
      const record = select(store.getState());
      if (record.status === 'loading') return;
      stop();
      done({ ...record, isDone: record.status === 'success' });
    };
    const stop = store.subscribe(look);
  });
}
