import type { StyleProp, ViewStyle } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';

export interface ReferAndEarnCardProps {
  aemData?: Dynamic;
  /** Request record: whether the customer takes part. */
  getCustomerRaf?: Dynamic;
  /** Request record: the customer's own links. */
  getCustomerRafDetails?: Dynamic;
  /** Makes the customer take part. */
  earnNowCTA(): void;
  isModal?: boolean;
  onPressCross?(): void;
  screenType?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ReferAndEarnCard(_props: ReferAndEarnCardProps) {
  return null;
}
