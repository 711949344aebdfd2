import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { bindStore } from '@/common/store/stateAccess';
import { aemMinorReducer, aemMinorTasks } from '@/content/aemMinor';
import { aemOffersReducer, aemOffersRequestTasks } from '@/content/aemOffers';
import { aemPurchaseReducer, aemPurchaseTasks } from '@/content/aemPurchase';
import { aemUserReducer, aemUserTasks } from '@/content/aemUser';
import { oldReducer } from '@/gateway/store/oldReducer';
import { apiMinorReducer, apiMinorTasks } from '@/state/apiMinor';
import { apiOffersReducer, apiOffersTasks } from '@/state/apiOffers';
import { apiPurchaseReducer, apiPurchaseTasks } from '@/state/apiPurchase';
import { apiUserReducer, apiUserTasks } from '@/state/apiUser';
import { followLines } from '@/state/cart/followLines';
import { minorReducer } from '@/state/minor';
import type { RequestTask } from '@/state/requests/requestRecords';
import { rootSaga } from '@/state/requests/taskRunner';

/** Every slice of the app's state, in its order. */
const rootReducer = combineReducers({
  oldReducer,
  aemMinor: aemMinorReducer,
  aemPurchase: aemPurchaseReducer,
  aemUser: aemUserReducer,
  aemOffers: aemOffersReducer,
  apiMinor: apiMinorReducer,
  apiPurchase: apiPurchaseReducer,
  apiUser: apiUserReducer,
  apiOffers: apiOffersReducer,
  Minor: minorReducer,
});

/** The tasks of every slice that makes requests. */
const requestTasks: RequestTask[] = [
  ...apiMinorTasks,
  ...aemOffersRequestTasks(),
  ...aemMinorTasks,
  ...aemPurchaseTasks,
  ...aemUserTasks,
  ...apiPurchaseTasks,
  ...apiUserTasks,
  ...apiOffersTasks,
];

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
  followLines(store);
  return store;
}

export const store = createAppStore();
