import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord } from '@/state/requestRecords';
import { shouldReloadContent, updateScreenContentRecord } from './reload';

/**
 * The record of a content page, requested when it is due: when nobody asked for it yet, and once more after the
 * language or the country changed.
 *
 *     const page = useContentPage((state) => state.aemUser.login, urls.FETCH_LOGIN, () => fetchLoginContentRequest());
 *
 * `always` requests it each time the screen opens, and an empty path requests nothing.
 */
export function useContentPage<Data, Input>(
  select: (state: RootState) => RequestRecord<Data, Input>,
  path: string | undefined,
  request: () => Action,
  { always = false } = {},
): RequestRecord<Data, Input> {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const record = useSelector(select);
  const reload = useSelector((state: RootState) => state.aemMinor.reload);

  const shown = useRef<string>(undefined);

  useEffect(() => {
    const opens = shown.current !== path;
    shown.current = path;
    if (!path) return;
    // Read now: a sibling that shows the same page may have requested it a moment ago.
    const state = store.getState();
    const reloadDue = shouldReloadContent(path, state.aemMinor.reload);
    if (reloadDue) dispatch(updateScreenContentRecord({ data: path }));
    const isDue = always ? opens : select(state).status === 'idle';
    if (reloadDue || isDue) dispatch(request());
  }, [path, reload]);

  return record;
}
