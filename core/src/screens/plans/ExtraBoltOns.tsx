import type { StyleProp, ViewStyle } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';
import type { ExtraBolton, GetDashboardData } from '@/gateway/graphql/documents/dashboard';

export interface ExtraBoltOnsProps {
  extraBoltons?: ExtraBolton[] | null;
  dashboardAll?: GetDashboardData | null;
  /** The list is the data cap alone. */
  dataCap?: boolean;
  /** A row of cards in place of a list. */
  horizontal?: boolean;
  /** The plan is too small for extras. */
  hideExtras?: boolean;
  /** Set while a promotion keeps the plan as it is. */
  cantChangePlanMessage?: string | false;
  cantChangePlanActivePromo?: boolean;
  /** Called with the explanation that the content has. */
  infoIconPressCallback?(info: Dynamic): void;
  /** An extra has changed: the dashboard data are out of date. */
  onChangeSwitch?(): void;
  style?: StyleProp<ViewStyle>;
}

/** The extras of a contract, each with its switch. */
export function ExtraBoltOns(_: ExtraBoltOnsProps) {
  return null;
}
