import type { Action } from '@/common/store/stateAccess';

/**
 * Which pages were fetched again since the language or the country last changed. Until a page is on the list,
 * its stored content is in the wrong language or from the wrong country.
 */
export interface ReloadRecord {
  data: string[];
  status: boolean;
}

export const FETCH_ALL_CONTENT_AGAIN = 'FETCH_ALL_CONTENT_AGAIN';
export const UPDATE_FETCHED_CONTENT_RECORD = 'UPDATE_FETCHED_CONTENT_RECORD';

/** `renewContent` sends it, whenever the language or the content host has changed. */
export const fetchAllContentAgain = (): Action => ({ type: FETCH_ALL_CONTENT_AGAIN });

/** Dispatch it just before a page is requested, with the page's path. */
export const updateScreenContentRecord = (payload: { data: string }): Action => ({
  type: UPDATE_FETCHED_CONTENT_RECORD,
  payload,
});

export const reloadAtStart: ReloadRecord = { data: [], status: false };

export function reloadReducer(state: ReloadRecord, action: Action): ReloadRecord {
  switch (action.type) {
    case FETCH_ALL_CONTENT_AGAIN:
      return { data: [], status: true };
    case UPDATE_FETCHED_CONTENT_RECORD:
      return { data: [...state.data, action.payload.data], status: true };
    default:
      return state;
  }
}

/** Whether a page has to be fetched again although its record holds it. */
export const shouldReloadContent = (path: string, reload: ReloadRecord | undefined): boolean =>
  !!reload?.status && !reload.data.includes(path);
