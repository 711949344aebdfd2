import { StyleSheet, View } from 'react-native';
import { removeHtmlTags } from '@/common/html/clean';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { useConfigJs } from '@/content/configJs';
import { useCustomer } from '@/state/user/useCustomer';
import { PlanPopup } from './PlanPopup';

interface LegalRegistrationPopupProps {
  isVisible?: boolean;
  /** The dashboard page's alert about the registration of a SIM. */
  aemDashboardSIMRegisterAlert?: { overlaySuccessLabel?: string } | null;
  onPressClose?(): void;
  onPressNavigationButton?(): void;
  onDismiss?(): void;
}

/** Tells that something can't be had before the SIM is registered. Only its own controls lead out. */
export function LegalRegistrationPopup({
  isVisible,
  aemDashboardSIMRegisterAlert,
  onPressClose,
  onPressNavigationButton,
  onDismiss,
}: LegalRegistrationPopupProps) {
  const texts = useConfigJs((config) => config.legalRegistration);
  const isLoggedIn = useCustomer(({ isSignedIn }) => isSignedIn);
  return (
    <PlanPopup
      content
      name={texts?.legalRegistrationPopupHeading}
      isVisible={isVisible}
      isHeld
      onClose={onPressClose}
      onDismiss={onDismiss}
      modalStyle={styles.sheet}
    >
      <View>
        <SuccessCard
          style={styles.card}
          hideIcon
          failureIcon
          title={texts?.legalRegistrationPopupHeading}
          description={removeHtmlTags(texts?.legalRegistrationPopupDescription)}
          onPressClose={onPressClose}
          showNavigationButton={isLoggedIn}
          navigationButtonTitle={aemDashboardSIMRegisterAlert?.overlaySuccessLabel}
          onPressNavigationButton={onPressNavigationButton}
        />
      </View>
    </PlanPopup>
  );
}

const styles = StyleSheet.create({
  sheet: { justifyContent: 'center', paddingHorizontal: 20 },
  card: { marginVertical: 30, paddingVertical: 30 },
});
