import { configureStore } from '@reduxjs/toolkit';
import { oldReducer } from './oldReducer';

/**
 * A second store with the legacy record alone. The tab bar notes in it what must not reach the screens: where an
 * account tab pressed without a session leads, and which tab is open.
 */
export const legacyStore = configureStore({
  reducer: oldReducer,
  middleware: (defaults) => defaults({ thunk: false, serializableCheck: false, immutableCheck: false }),
  devTools: false,
});
