import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { ONE_HUNDRED } from '@/common/constants/limits';
import { HALF_SECOND_DELAY } from '@/common/constants/timings';
import { useLater } from '@/common/hooks/timers';
import type { ResultParams } from './resultParams';

type Section = 'bundles' | 'travelESims';

/**
 * Scrolls to a section of the page. Each hands its `onLayout` to `mark`. Who comes back from comparing travel eSIMs
 * with bundles is shown the bundles, if there are any.
 */
export function useSectionScroll(params: ResultParams, hasBundles: boolean) {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef<Partial<Record<Section, number>>>({});

  /** Leaves some of what is above the section in sight. */
  const scrollTo = (section: Section) => {
    const y = Math.max((tops.current[section] ?? 0) - ONE_HUNDRED, 0);
    scrollRef.current?.scrollTo({ y, animated: true });
  };

  const { later } = useLater();
  const returnToBundles = useEffectEvent(() => {
    if (hasBundles) scrollTo('bundles');
  });
  // Each return brings new parameters. Another country, chosen later, begins at the top.
  useEffect(() => {
    if (params.fromTravelComparisonScreen) later(HALF_SECOND_DELAY, returnToBundles);
  }, [params]);

  return {
    scrollRef,
    mark(section: Section, { nativeEvent }: LayoutChangeEvent) {
      tops.current[section] = nativeEvent.layout.y;
    },
    scrollTo,
  };
}
