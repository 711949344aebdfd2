import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';

export interface UsageDetailTabViewProps {
  aemContent?: Dynamic;
  style?: StyleProp<ViewStyle>;
  screenIdentifier?: string;
  /** The tab at first: 0 calls, 1 texts, 2 data. */
  loadData?: number;
  /** Rows at first, and rows that each press on "load more" adds. */
  initialLoad?: number;
  /** Adds rows in place; else the button hands the tab to `onPressViewMoreNavigation`. */
  showLoadMore?: boolean;
  onPressViewMoreNavigation?(tab: number): void;
  /** Whether customers may switch their usage history off. */
  enableUsageSetting?: boolean;
  settingsIcon?: ReactNode;
  onPressSettingsIcon?(): void;
  /** The list beside the monthly chart, which has the tabs. */
  designFlowWithChartListing?: boolean;
  /** The tab that is chosen there. */
  newUsageChartIndex?: number;
  isEmptyTabsData?: boolean;
  onPressFeedback?(): void;
}

export function UsageDetailTabView(_props: UsageDetailTabViewProps) {
  return null;
}
