import type { StyleProp, ViewStyle } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';
import type { TextStyleName } from '@/theme/designTokens';

export interface NextBillChargeCardProps {
  /** `currentBill` of the dashboard data. */
  billData?: Dynamic;
  /** `latestBill` of the dashboard data. */
  latestBill?: Dynamic;
  aemContent?: Dynamic;
  showMoreDetails?: boolean;
  showMonthlyCharges?: boolean;
  showAdditionalCharges?: boolean;
  textStrong?: boolean;
  fontFamily?: TextStyleName;
  style?: StyleProp<ViewStyle>;
  onPressMoreDetails?(link?: string): void;
}

export function NextBillChargeCard(_props: NextBillChargeCardProps) {
  return null;
}
