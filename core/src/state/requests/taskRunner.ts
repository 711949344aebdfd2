import { call, put, spawn, take, takeEvery } from 'redux-saga/effects';
import type { Action } from '@/common/store/stateAccess';
import { CLEAR_ALL } from '@/gateway/store/oldActionTypes';
import { afterPress } from '@/platform/screen/afterPress';
import type { Fate, RequestTask, WatchedRequest } from './requestRecords';

/**
 * Runs the tasks of all request types, for the life of the app: of each type the latest request wins, and a
 * sign-out drops the answers that were on their way to the customer who left.
 */
export function* rootSaga(tasks: RequestTask[]) {
  const byType = new Map(tasks.map((task) => [task.type, task]));
  const latest = new Map<string, symbol>();
  let session = 0;
  yield takeEvery(CLEAR_ALL, () => {
    session += 1;
  });

  function* runTask(task: RequestTask, action: WatchedRequest) {
    const [run, startedIn] = [Symbol(), session];
    latest.set(task.type, run);
    const fate = (): Fate => {
      if (task.perCustomer && startedIn !== session) return 'signedOut';
      return latest.get(task.type) === run ? 'stored' : 'overtaken';
    };
    // Sending is work too: the page that a press opens comes first.
    yield afterPress();
    const { action: ending, after } = yield call(task.run, action, {
      isCurrent: () => fate() === 'stored',
      isSignedOut: () => fate() === 'signedOut',
    });
    const became = fate();
    if (ending && became === 'stored') yield put(ending);
    action.onEnd?.(became, ending && task.recordOf(action, ending));
    after?.(became);
  }

  while (true) {
    const action: Action = yield take(({ type }: { type: string }) => byType.has(type));
    // A run of its own, so that an error in one leaves the others running.
    yield spawn(runTask, byType.get(action.type)!, action);
  }
}
