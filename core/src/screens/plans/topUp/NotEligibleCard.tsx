import { isUserLoggedIn } from '@/common/user/userState';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Modal } from '@/components/modal/Modal';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { goHome, type Navigation } from '@/navigation/moveTo';
import type { OfferBlock } from './topUpOffers';

interface NotEligibleCardProps {
  isVisible: boolean;
  /** The row that was pressed brings the texts. */
  row: OfferBlock;
  navigation: Navigation;
  onClose(): void;
}

const NO_PLAN = "You can't purchase this add - on because you don't have an active plan";

/** Says why the number can't have an offer. */
export function NotEligibleCard({ isVisible, row, navigation, onClose }: NotEligibleCardProps) {
  const { afterClosing, onDismiss } = useAfterClosing();
  const description = row.noPlanErrorMessage || NO_PLAN;
  const toDashboard = () => {
    afterClosing(() => goHome(navigation));
    onClose();
  };
  return (
    <Modal
      name={row.eligibilityPopupHeader || description}
      isVisible={isVisible}
      onClose={onClose}
      onDismiss={onDismiss}
    >
      <SuccessCard
        hideIcon
        failureIcon
        title={row.eligibilityPopupHeader}
        description={description}
        showNavigationButton={isUserLoggedIn()}
        navigationButtonTitle={row.popUpButtonLabel}
        onPressNavigationButton={toDashboard}
        onPressClose={onClose}
      />
    </Modal>
  );
}
