import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { OutOfBundle } from '@/common/constants/markers';
import type { Dynamic } from '@/common/types/dynamic';
import { iconMapping } from '@/components/icons/iconMapping';
import { UnlimitedIcon } from '@/components/icons/things';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useTheme } from '@/theme/ThemeProvider';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { calculatePercentage, getColorFromAEM } from './usageBarRules';

export interface UsageBarProps {
  /** What is left, or what was spent outside the plan. */
  value?: number | null;
  total?: number | null;
  isUnlimited?: boolean | null;
  /** Unit of the row, or "OutOfBundle". */
  dataType?: string | null;
  /** Block of the content: `BarColors`, and `showUsageAnimation`. */
  aemContent?: Dynamic;
  isPostpaidBundle?: boolean;
  isUsageAnimationShownForMonth?: boolean;
  isRoamingDataDisabled?: boolean;
  accessibilityID?: string;
}

/** How much of an allowance there is, as a bar. A contract's bars grow to their length once a month. */
export function UsageBar({
  value,
  total,
  isUnlimited,
  dataType,
  aemContent,
  isPostpaidBundle,
  isUsageAnimationShownForMonth = true,
  isRoamingDataDisabled = false,
  accessibilityID,
}: UsageBarProps) {
  const reskin = useReskinStyle();
  const defaults = useDefaultColors();
  const isAnimated = Boolean(
    aemContent?.showUsageAnimation &&
      isPostpaidBundle &&
      dataType !== OutOfBundle &&
      !isUsageAnimationShownForMonth,
  );
  const colorAt = (percentage: number) =>
    getColorFromAEM(
      { percentage, isUnlimited, dataType, isRoamingDataDisabled, isAnimated },
      aemContent,
      defaults,
    );
  const percentage = calculatePercentage({ value, total, isUnlimited });
  const color = colorAt(percentage);

  return (
    <View testID={accessibilityID} style={styles.row}>
      <View style={styles.track}>
        {isAnimated ? (
          <GrowingFill percentage={percentage} color={color} emptyColor={colorAt(0)} />
        ) : (
          <View style={[styles.fill, { width: `${percentage}%`, backgroundColor: color }]} />
        )}
      </View>
      {isUnlimited &&
        (isAnimated ? (
          iconMapping.UnlimitedUsage.icon
        ) : (
          <UnlimitedIcon color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })} />
        ))}
    </View>
  );
}

/** The content decides on these apart from the look of the rest. */
function useDefaultColors() {
  const isRefreshed = useConfigJs((config) => config.applicationConfigs?.isReskinEnabled);
  const { success, warning, error } = useTheme().colors.semantic;
  const { secondaryColors, monochromeColors } = Theme;
  return {
    blocked: monochromeColors.grey3,
    success: isRefreshed ? success['bg-success-strong'] : secondaryColors.green,
    warning: isRefreshed ? warning['bg-warning-strong'] : secondaryColors.saffron,
    error: isRefreshed ? error['bg-error-strong'] : secondaryColors.red,
  };
}

interface GrowingFillProps {
  percentage: number;
  color: string;
  emptyColor: string;
}

const GROWTH = { duration: 2000, useNativeDriver: false };

function GrowingFill({ percentage, color, emptyColor }: GrowingFillProps) {
  const [length] = useState(() => new Animated.Value(0));
  const [blend] = useState(() => new Animated.Value(0));
  const [lastColor, setLastColor] = useState(emptyColor);

  useEffect(() => {
    blend.setValue(0);
    const growth = Animated.parallel([
      Animated.timing(length, { ...GROWTH, toValue: percentage }),
      Animated.timing(blend, { ...GROWTH, toValue: 1 }),
    ]);
    growth.start(({ finished }) => finished && setLastColor(color));
    return () => growth.stop();
  }, [percentage, color]);

  const width = length.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  const backgroundColor = blend.interpolate({ inputRange: [0, 1], outputRange: [lastColor, color] });
  return <Animated.View style={[styles.fill, { width, backgroundColor }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  track: {
    flex: 1,
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Theme.monochromeColors.grey4,
  },
  fill: { height: '100%', borderRadius: 4 },
});
