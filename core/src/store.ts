import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { bindStore } from '@/common/store/stateAccess';
import { aemMinorReducer } from '@/content/aemMinor';
import type { RequestTask } from '@/state/requestRecords';
import { rootSaga } from '@/state/taskRunner';

/** Every slice of the app's state, in its order. */
const rootReducer = combineReducers({
  aemMinor: aemMinorReducer,
});

/** The tasks of every slice that makes requests. */
const requestTasks: RequestTask[] = [];

/** Makes the store and starts its request tasks. The app has one; tests make one each. */
export function createAppStore() {
  const tasks = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    // Actions carry callbacks and whole content pages: checking them on each dispatch would only cost time.
    middleware: (defaults) =>
      defaults({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(tasks),
    devTools: false,
  });
  tasks.run(rootSaga, requestTasks);
  bindStore(store);
  return store;
}

export const store = createAppStore();
