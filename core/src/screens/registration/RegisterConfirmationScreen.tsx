import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { NO_NUMBER } from '@/common/constants/markers';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { isStringNotEmpty } from '@/common/format/values';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Screen } from '@/components/layout/Screen';
import { updateCurrentFlow, updateUser } from '@/gateway/store/oldActions';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    RegisterConfirmationScreen: { email: string };
  }
}

/** Says that the new account exists, and leads to the dashboard, where a SIM can be attached. */
export function RegisterConfirmationScreen({ navigation, route }: ScreenProps<'RegisterConfirmationScreen'>) {
  const dispatch = useDispatch();
  const emailId = route.params?.email;
  const toDashboard = () => moveTo(navigation, 'reset', ScreenMap.DashboardScreen);
  const attachSim = () => {
    if (!isStringNotEmpty(emailId)) return;
    dispatch(
      updateUser({ type: UserTypeIdentifier.REGISTERED_USER, emailId, phone: NO_NUMBER, msisdns: [] }),
    );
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
