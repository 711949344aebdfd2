import type { ScreenProps } from '@/navigation/moveTo';
import { TopUpPage, type TopUpParams } from './TopUpPage';
import { shopVariant } from './variants';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    TopUpScreenNl: TopUpParams;
  }
}

/** The Dutch top-up page that the shop and the content's links open. */
export function TopupScreenPlans({ navigation, route }: ScreenProps<'TopUpScreenNl'>) {
  return <TopUpPage variant={shopVariant} navigation={navigation} params={route.params} />;
}
