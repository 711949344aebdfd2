import { useTranslation } from 'react-i18next';
import { SIM_SWAP_CUSTOMER_SERVICES } from '@/common/constants/navigationLinks';
import { followLink } from '@/common/slots';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { PaymentFailedCard } from '@/components/order/result/PaymentFailedCard';
import { useConfigJs } from '@/content/configJs';
import type { Navigation } from '@/navigation/moveTo';
import { CardModal, cardInModal } from './CardModal';

interface SimSwapErrorPopupProps {
  showModal?: boolean;
  isEsim?: boolean;
  /** Turn `showModal` off. */
  onModalDismiss(): void;
  navigation: Navigation;
}

/** Tells that a SIM can't be replaced in the app, and leads to somebody who can help. */
export function SimSwapErrorPopup({ showModal, isEsim, onModalDismiss, navigation }: SimSwapErrorPopupProps) {
  const { t } = useTranslation();
  const failures = useConfigJs((config) => config.modals?.genericFailureReasonsFlow);
  const texts = isEsim ? failures?.esimswapFlowError : failures?.simswapFlowError;
  const button = texts?.buttons?.continue;
  const title = texts?.title || t('somethingWentWrong');
  const { afterClosing, onDismiss } = useAfterClosing();

  const goOn = () => {
    const appNavigationLink = button?.appNavigationType || SIM_SWAP_CUSTOMER_SERVICES;
    afterClosing(() => followLink(button?.link, { navigation, appNavigationLink, isStandaloneEntry: true }));
    onModalDismiss();
  };
  return (
    <CardModal name={title} isVisible={showModal} onClose={onModalDismiss} onDismiss={onDismiss}>
      <PaymentFailedCard
        lightMode
        style={cardInModal}
        topIcon={texts?.image?.src}
        title={title}
        description={texts?.description}
        onPressCrossButton={onModalDismiss}
        showNavigationButton
        showButtonSolid
        navigationButtonTitle={button?.label}
        onPressNavigationButton={goOn}
      />
    </CardModal>
  );
}
