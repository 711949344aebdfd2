import type { Action } from '@/common/store/stateAccess';
import { type ReloadRecord, reloadAtStart, reloadReducer } from './reload';

interface AemMinorState {
  reload: ReloadRecord;
}

declare module '@/common/store/stateAccess' {
  interface RootState {
    aemMinor: AemMinorState;
  }
}

export function aemMinorReducer(
  state: AemMinorState = { reload: reloadAtStart },
  action: Action,
): AemMinorState {
  const reload = reloadReducer(state.reload, action);
  return reload === state.reload ? state : { ...state, reload };
}
