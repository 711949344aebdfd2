import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { capitalizeFirstLetter } from '@/common/format/texts';
import { testIDForTouchables } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { Touchable } from '@/components/buttons/Touchable';
import { FilterAndSortIconSvg } from '@/components/icons/controls';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks } from '../usageStyles';
import { filterStyles as styles } from './filterStyles';

interface UsageFilterBarProps {
  /** The usage block: its texts, and the colours that the button may have. */
  aemContent?: Dynamic;
  /* In place of the block's own texts for the bar. */
  title?: string;
  label?: string;
  hasFilter: boolean;
  onPress(): void;
  /** Beside the button. */
  children?: ReactNode;
}

/** The way to the filter, with a dot while one is on. */
export function UsageFilterBar({ aemContent, hasFilter, onPress, children, ...own }: UsageFilterBarProps) {
  const reskin = useReskinStyle();
  const title = own.title ?? (aemContent?.usageFilterHeading || 'Usage filter');
  const label = capitalizeFirstLetter(own.label || aemContent?.filterAndSortButtonText || 'Filter & Sort');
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
      <Text
        role={title ? 'heading' : undefined}
        style={[styles.barTitle, reskin(ReskinTypes.font, looks.strong)]}
      >
        {title}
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
      {children}
    </View>
  );
}
