import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { useTheme } from '@/theme/ThemeProvider';
import { chartPoints, type MonthlyValue, type UsageHistoryTab } from './chartPoints';
import { UsageHistoryChartBar } from './UsageHistoryChartBar';

interface UsageHistoryChartProps {
  data: MonthlyValue[];
  dataType: UsageHistoryTab;
  /** The place of the month that stands out; the last one without it. */
  currentIndex?: number;
  isLogarithmicScale?: boolean;
  /** The usage block of the page. */
  aemContent?: Dynamic;
}

/** One kind of usage, a bar a month. It opens at its end, where the current month is. */
export function UsageHistoryChart({
  data,
  dataType,
  currentIndex,
  isLogarithmicScale,
  aemContent,
}: UsageHistoryChartProps) {
  const { usageHistoryChart: looks } = useTheme().components;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    const frame = requestAnimationFrame(() => scroll.current?.scrollToEnd({ animated: false }));
    return () => cancelAnimationFrame(frame);
  }, [data.length, dataType]);

  if (!data.length) {
    const { image, title } = aemContent?.noRecords ?? {};
    return (
      <View style={looks.chartEmptyContainer}>
        {image ? (
          <ImageSvgUri iconUri={image} imageStyle={looks.imageStyle} svgStyle={looks.imageStyle} />
        ) : null}
        {title ? <Text style={looks.textNothingToShow}>{title}</Text> : null}
      </View>
    );
  }
  return (
    <ScrollView
      ref={scroll}
      horizontal
      tabIndex={0}
      testID={TEST_IDS.USAGE_HISTORY_CHART}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={looks.contentContainer}
    >
      <View style={looks.chartContainer}>
        {chartPoints(data, dataType, isLogarithmicScale, currentIndex).map((point) => (
          <UsageHistoryChartBar
            key={`${dataType} ${point.year} ${point.month}`}
            dataItem={point}
            aemContent={aemContent}
          />
        ))}
      </View>
    </ScrollView>
  );
}
