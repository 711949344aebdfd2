import type { Dynamic } from '@/common/types/dynamic';

/**
 * The state of the one store. It is empty here: each slice adds its own key where it is defined, so this
 * module needs none of them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging.
export interface RootState {}

export interface Action {
  type: string;
  payload?: Dynamic;
  [extra: string]: unknown;
}

export interface AppStore {
  getState(): RootState;
  dispatch(action: Action): unknown;
  subscribe(listener: () => void): () => void;
}

let bound: AppStore | undefined;

/** Called once, by the module that creates the store. */
export function bindStore(store: AppStore) {
  bound = store;
}

/** The state now. Rules and formats take values instead; screens use `useSelector`. */
export const getState = (): RootState => bound?.getState() ?? ({} as RootState);

export const dispatch = (action: Action) => bound?.dispatch(action);
