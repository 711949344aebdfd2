import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import type { AnyRequest } from '@/state/requests/requestRecords';
import { type PageOptions, useContentPage } from './useContentPage';

/**
 * A content page that is asked for whenever the customer comes to it. What they saw stays meanwhile. With `stays` no
 * loader comes over that: whoever opens the page waits for today's prices, and whoever returns goes on at once.
 */
export function useFreshPage<Request extends AnyRequest>(
  request: Request,
  ...[options]: PageOptions<Request>
) {
  const page = useContentPage(request, ...([{ ...options, always: true }] as PageOptions<Request>));
  const hasBeenAway = useRef(false);
  const [isBack, setBack] = useState(false);
  const refresh = useEffectEvent(() => {
    setBack(true);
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
  return { ...page, needsNoLoader: page.needsNoLoader && isBack };
}
