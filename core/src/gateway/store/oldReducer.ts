import type { Action } from '@/common/store/stateAccess';
import * as actions from './oldActions';
import { type OldReducerState, oldStateAtStart } from './oldState';

export type * from './oldState';

declare module '@/common/store/stateAccess' {
  interface RootState {
    oldReducer: OldReducerState;
  }
}

const changes = new Map(Object.values(actions).map(({ type, reduce }) => [type, reduce]));

export function oldReducer(state: OldReducerState = oldStateAtStart, action: Action): OldReducerState {
  return changes.get(action.type)?.(state, action.payload) ?? state;
}
