import type { ScreenProps } from '@/navigation/moveTo';
import { TopUpPage, type TopUpParams } from './TopUpPage';
import { dashboardVariant } from './variants';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    TopupScreenDashBoard: TopUpParams;
  }
}

/** The plain Dutch top-up page: offers, texts and buttons that lead on to the shop's. */
export function TopupScreenDashBoard({ navigation, route }: ScreenProps<'TopupScreenDashBoard'>) {
  return <TopUpPage variant={dashboardVariant} navigation={navigation} params={route.params} />;
}
