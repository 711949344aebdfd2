import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import type { Action, RootState } from '@/common/store/stateAccess';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { useContentPage } from './useContentPage';

/** A content page that is asked for whenever the customer comes to it. What they saw stays meanwhile. */
export function useFreshPage<Stored extends RequestRecord>(
  select: (state: RootState) => Stored,
  path: string | undefined,
  request: () => Action,
) {
  const page = useContentPage(select, path, request, { always: true });
  const hasBeenAway = useRef(false);
  const refresh = useEffectEvent(() => {
    if (page.status !== 'loading') page.retry();
  });
  useFocusEffect(
    useCallback(() => {
      if (hasBeenAway.current) refresh();
      return () => {
        hasBeenAway.current = true;
      };
    }, []),
  );
  return page;
}
