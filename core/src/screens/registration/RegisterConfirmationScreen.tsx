/*
 * Shows a success card after a registration, with two ways to the dashboard. Going back leads
 * there directly, while the card's button first records the customer as signed in under the email
 * from the route and sets the current flow. That email is declared here as the screen's route
 * parameter.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { isStringNotEmpty } from '@/common/format/values';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Screen } from '@/components/layout/Screen';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, type ScreenProps } from '@/navigation/moveTo';
import { customer } from '@/state/user/customer';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    RegisterConfirmationScreen: { email: string };
  }
}

/** Says that the new account exists, and leads to the dashboard, where a SIM can be attached. */
export function RegisterConfirmationScreen({ navigation, route }: ScreenProps<'RegisterConfirmationScreen'>) {
  const dispatch = useDispatch();
  const emailId = route.params?.email;
  const toDashboard = () => goHome(navigation);
  // Without an email there is nobody to record, so the press does nothing; going back still works.
  // The sign-in and the flow are set before the move, because the dashboard comes after both.
  const attachSim = () => {
    if (!isStringNotEmpty(emailId)) return;
    customer.signedIn({ email: emailId });
    dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    toDashboard();
  };

  return (
    <Screen title={null} header={{ showActionIcons: true }} onBack={toDashboard} ground="tinted">
      <SuccessCard
        title="Account created successfully"
        description="Your email address and password information has been saved."
        showNavigationButton
        navigationButtonTitle="ATTACH YOUR SIM"
        onPressNavigationButton={attachSim}
        style={styles.card}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 16 } });
