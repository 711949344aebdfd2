import { Text, View } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { testIDForTouchables } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { Touchable } from '@/components/buttons/Touchable';
import { FilterAndSortIconSvg } from '@/components/icons/controls';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { filterStyles as styles } from './filterStyles';
import { looks } from './usageStyles';

interface UsageFilterBarProps {
  /** The usage block: its texts, and the colours that the button may have. */
  aemContent?: Dynamic;
  hasFilter: boolean;
  onPress(): void;
}

/** The way to the filter, with a dot while one is on. */
export function UsageFilterBar({ aemContent, hasFilter, onPress }: UsageFilterBarProps) {
  const reskin = useReskinStyle();
  const label = aemContent?.filterAndSortButtonText || 'Filter & Sort';
  const {
    filterAndSortButtonBackgroundColor: backgroundColor,
    filterAndSortButtonBorderColor: borderColor,
    filterAndSortButtonTextColor: color,
    filterAndSortButtonIconColor: iconColor,
  } = aemContent ?? {};
  const press = () => {
    onPress();
    reportPress({ text: label, clickId: TEST_IDS.DASHBOARD_USAGEDETAIL_BUTTON_FILTERANDSORT });
  };
  return (
    <View style={styles.bar}>
      <Text role="heading" style={[styles.barTitle, reskin(ReskinTypes.font, looks.strong)]}>
        {aemContent?.usageFilterHeading || 'Usage filter'}
      </Text>
      <Touchable
        {...testIDForTouchables(TEST_IDS.DASHBOARD_USAGEDETAIL_BUTTON_FILTERANDSORT)}
        aria-label={label}
        onPress={press}
        style={[styles.barButton, backgroundColor && { backgroundColor }, borderColor && { borderColor }]}
      >
        <Text style={[styles.barButtonText, reskin(ReskinTypes.font, looks.body), color && { color }]}>
          {label}
        </Text>
        <FilterAndSortIconSvg stroke={iconColor} />
        {hasFilter && <View style={styles.dot} />}
      </Touchable>
    </View>
  );
}
