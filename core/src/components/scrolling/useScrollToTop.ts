import { type ComponentRef, useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Attach `scrollRef` to the screen's scroll view; `scrollToTop` takes it back to the top, or to a height. */
export function useScrollToTop() {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  // Screens name it as a reason to run an effect again, so it has to stay the same.
  const scrollToTop = useCallback(
    ({ animated = true, y = 0 }: { animated?: boolean; y?: number } = {}) =>
      scrollRef.current?.scrollTo({ y, animated }),
    [],
  );
  return { scrollRef, scrollToTop };
}
