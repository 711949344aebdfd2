import type { StyleProp, ViewStyle } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';

export interface ContractInfoCardProps {
  /** The selected number. */
  msisdn?: string;
  navigation: Dynamic;
  /** The contract block of the page. */
  aemContent?: Dynamic;
  /** Whether the card is open. Its screen remembers that, to close it with a change of number. */
  showTab: boolean;
  setShowTab(isOpen: boolean): void;
  /** A one-time code of this card's journey was verified: the card asks for the end date again. */
  contractInfoOTPVerified?: boolean;
  /** Months that the contract was taken for. */
  contractDurationInfo?: number | null;
  /** The card waits for an answer, or no longer. */
  showLoading(isLoading: boolean): void;
  showCancelButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Tells when a contract can end. */
export function ContractInfoCard(_: ContractInfoCardProps) {
  return null;
}
