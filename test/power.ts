import { cleanup } from '@testing-library/react-native';
import { NotificationRedirector } from '@/common/push/NotificationRedirector';
import { dispatch } from '@/common/store/stateAccess';
import { sessionSurveys } from '@/common/user/sessionSurveys';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { customerLeaves } from '@/common/user/userState';
import { hideSnackBar } from '@/components/toasts/SnackBar';
import { legacyStore } from '@/gateway/store/legacyStore';
import { clearAllRedux } from '@/gateway/store/oldActions';
import { forgetCartTurns } from '@/state/cart/cartTurns';
import { leaveLines } from '@/state/cart/followLines';

/** Of `jest/environment.js`. */
declare const watchTimers: () => () => void;

let stopTimers: (() => void) | undefined;

/** Before each start of the app: ends the one that runs. */
export async function switchOn() {
  await switchOff();
  stopTimers = watchTimers();
}

/**
 * Ends the app as the system would. Its modules live as long as the test file does, so what they remember outside
 * the store is forgotten here: a module that keeps something of a visit adds its line.
 */
export async function switchOff() {
  if (!stopTimers) return;
  await cleanup();
  stopTimers();
  stopTimers = undefined;
  leaveLines();
  // Drops the answers that are still on their way.
  dispatch(clearAllRedux());
  legacyStore.dispatch(clearAllRedux());
  TemporaryMemory.getInstance().clearAll();
  sessionSurveys.clear();
  NotificationRedirector.getInstance().setData(undefined);
  NotificationRedirector.shouldNavigate = false;
  hideSnackBar();
  forgetCartTurns();
  customerLeaves(false);
}
