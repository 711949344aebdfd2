import type { ReactNode, RefObject } from 'react';
import type { ScrollView } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';

export interface UsageDetailChartProps {
  aemContent?: Dynamic;
  /** The customer pulled the page to refresh it. */
  refreshing?: boolean;
  /** The page that holds the card. */
  scrollRef?: RefObject<Pick<ScrollView, 'scrollToEnd'> | null>;
  /** "listChartToggle" offers the list of single calls, texts and data beside the chart. */
  designFlow?: string;
  onPressFeedback?(): void;
  /* For the list. */
  onPressViewMoreNavigation?(tab: number): void;
  screenIdentifier?: string;
  settingsIcon?: ReactNode;
  onPressSettingsIcon?(): void;
  enableUsageSetting?: boolean;
  aemRewardsContent?: Dynamic;
}

export function UsageDetailChart(_props: UsageDetailChartProps) {
  return null;
}
