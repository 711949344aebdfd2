import { call, put, spawn, takeEvery, takeLatest } from 'redux-saga/effects';
import type { Action } from '@/common/store/stateAccess';
import { CLEAR_ALL, type RequestTask } from './requestRecords';

/**
 * Runs the tasks of all request types, for the life of the app: one task a type, the latest wins, and a
 * sign-out drops the answers that were on their way to the customer who left.
 */
export function* rootSaga(tasks: RequestTask[]) {
  let session = 0;
  yield takeEvery(CLEAR_ALL, () => {
    session += 1;
  });
  for (const task of tasks) {
    let latest = 0;
    yield spawn(function* () {
      yield takeLatest(task.type, function* (action: Action) {
        latest += 1;
        const [run, startedIn] = [latest, session];
        const isCurrent = () => run === latest && (!task.perCustomer || startedIn === session);
        const ending: Action | null = yield call(task.run, action, isCurrent);
        if (ending && isCurrent()) yield put(ending);
      });
    });
  }
}
