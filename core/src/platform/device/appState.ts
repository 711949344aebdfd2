import { AppState, type AppStateStatus } from 'react-native';

/** "active", "background" and, on iOS while the user switches apps or answers the system, "inactive". */
export type { AppStateStatus };

export const appState = (): AppStateStatus => (AppState.currentState ?? 'active') as AppStateStatus;

/** Tells each change; answers how to stop. */
export function onAppStateChange(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription?.remove();
}
