import { type ComponentRef, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { ONE_HUNDRED } from '@/common/constants/limits';

type Section = 'bundles' | 'travelESims';

/** Scrolls to a section of the page. Each hands its `onLayout` to `mark`. */
export function useSectionScroll() {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef<Partial<Record<Section, number>>>({});
  return {
    scrollRef,
    mark(section: Section, { nativeEvent }: LayoutChangeEvent) {
      tops.current[section] = nativeEvent.layout.y;
    },
    /** Leaves some of what is above the section in sight. */
    scrollTo(section: Section) {
      scrollRef.current?.scrollTo({ y: Math.max((tops.current[section] ?? 0) - ONE_HUNDRED, 0) });
    },
  };
}
