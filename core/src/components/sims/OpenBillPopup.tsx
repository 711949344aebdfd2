import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { DunningClosablePopup } from './DunningClosablePopup';

interface OpenBillPopupProps {
  isVisible: boolean;
  /** Turn `isVisible` off. */
  onClose(): void;
  navigation: Navigation;
}

/** Asks to pay a number's open bill before its SIM is replaced, and leads to the payments. */
export function OpenBillPopup({ isVisible, onClose, navigation }: OpenBillPopupProps) {
  const { afterClosing, onDismiss } = useAfterClosing();
  const openOrders = () => {
    afterClosing(() => moveTo(navigation, 'navigate', ScreenMap.OrderHistoryScreen));
    onClose();
  };
  return (
    <DunningClosablePopup
      isVisible={isVisible}
      onConfirm={openOrders}
      onCancel={onClose}
      onClose={onClose}
      onDismiss={onDismiss}
    />
  );
}
