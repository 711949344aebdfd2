import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { PortIn } from '@/gateway/store/oldState';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { OrderStep } from '../newSim/OrderStep';
import { SelectedPlanBanner } from '../newSim/SelectedPlanBanner';
import { SimPortEditForm } from './SimPortEditForm';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    SimPortFindAddressByPostScreen: { portInDetails?: PortIn };
  }
}

/** A shorter way from a number to bring to the checkout: by address and e-mail alone. */
export function SimPortFindAddressByPost({
  navigation,
  route,
}: ScreenProps<'SimPortFindAddressByPostScreen'>) {
  const blocks = useSelector(({ aemPurchase }: RootState) => aemPurchase.tuvoraSimChoice.data);
  return (
    <OrderStep title="SIM Port-In" banner={<SelectedPlanBanner blocks={blocks} />}>
      <Heading level={1} testID={TEST_IDS.SIMPORTFINDADDRESS_LABEL_SIMPORTIN}>
        Sim Port-In
      </Heading>
      <SimPortEditForm
        portInDetails={route.params?.portInDetails ?? {}}
        onBackPress={() => moveTo(navigation, 'back')}
        onContinue={() => moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen)}
      />
    </OrderStep>
  );
}
