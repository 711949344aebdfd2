import { useEffect, useState } from 'react';
import { Animated, Easing, Text, View } from 'react-native';
import { CHART_CONFIG } from '@/common/constants/measures';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { useTheme } from '@/theme/ThemeProvider';
import type { ChartPoint } from './chartPoints';

const EMPTY_HEIGHT = 40;

/** Rises out of its foot once; on phones without work for the app's logic. */
function useRise(height: number, delay: number) {
  const [below] = useState(() => new Animated.Value(height));
  useEffect(() => {
    below.setValue(height);
    const rise = Animated.timing(below, {
      toValue: 0,
      delay,
      duration: CHART_CONFIG.barDurationMsInitial,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    rise.start();
    return () => rise.stop();
  }, [height, delay]);
  return below;
}

interface UsageHistoryChartBarProps {
  dataItem: ChartPoint;
  /** The usage block of the page. */
  aemContent?: Dynamic;
}

/** One month of usage. */
export function UsageHistoryChartBar({ dataItem, aemContent }: UsageHistoryChartBarProps) {
  const { usageHistoryChartBar: looks } = useTheme().components;
  const { month, year, value, displayValue, displayMeasure, barHeight, barDelay, isActive } = dataItem;
  const height = value ? barHeight : EMPTY_HEIGHT;
  const below = useRise(height, barDelay);
  const amount = value
    ? [displayValue, displayMeasure].filter(Boolean).join(' ')
    : aemContent?.noUsageForMonth;

  return (
    <View
      accessible
      role="img"
      aria-label={`${month} ${year}: ${amount ?? 0}`}
      testID={TEST_IDS.USAGE_HISTORY_BAR + month}
      style={looks.container}
    >
      <View style={[looks.bar, { height }]}>
        {value ? (
          <Animated.View
            style={[
              looks.bar,
              looks.chartBgColor,
              { position: 'absolute', bottom: 0, height, transform: [{ translateY: below }] },
            ]}
          />
        ) : null}
        <View style={looks.chip}>
          {value ? (
            <>
              <Text style={looks.value}>{displayValue}</Text>
              {displayMeasure ? <Text style={looks.measure}>{displayMeasure}</Text> : null}
            </>
          ) : (
            <Text numberOfLines={1} style={looks.noUsage}>
              {aemContent?.noUsageForMonth}
            </Text>
          )}
        </View>
      </View>
      <View style={looks.labelContainer}>
        <Text style={[looks.label, isActive && looks.activeLabel]}>{month}</Text>
        <Text style={[looks.labelYear, isActive && looks.activeLabelYear]}>{year}</Text>
      </View>
    </View>
  );
}
