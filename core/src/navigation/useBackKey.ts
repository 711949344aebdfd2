import type { NavigationState } from '@react-navigation/native';
import { showStepsBack } from '@/platform/pageHistory';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { allowSecondPress } from '@/platform/screen/SecondPress';
import { navigationRef } from './navigationRef';

/** How often the customer can go back from the page that is open. */
function stepsBack(state: NavigationState | undefined): number {
  if (!state) return 0;
  const own = state.type === 'tab' ? (state.history?.length ?? 1) - 1 : state.index;
  return own + stepsBack(state.routes[state.index]?.state as NavigationState | undefined);
}

/** Lets the phone's back key, and a browser's button, go back through the app. Call the answer at every move. */
export function useBackKey() {
  useHardwareBack(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    allowSecondPress();
    navigationRef.goBack();
    return true;
  });
  return () => showStepsBack(stepsBack(navigationRef.getRootState()));
}
