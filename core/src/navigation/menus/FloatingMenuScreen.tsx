import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { useMenus } from '@/navigation/userFacts';
import { MissingMenu } from './MissingMenu';
import { MoreFloatingMenu } from './MoreFloatingMenu';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    FloatingMenuScreen: { screenName?: string | null };
  }
}

/** The first page of the More tab. */
export function FloatingMenuScreen({ navigation, route }: ScreenProps<'FloatingMenuScreen'>) {
  const isPrepaid = useSelector(({ apiUser }: RootState) =>
    isPrepaidType(apiUser.dashboard.data?.getDashboardData?.userBillingType),
  );
  const item = useMenus(isPrepaid);

  // Opened on the way back to the profile: it only passes the customer on.
  const isPassing = route.params?.screenName === 'backToProfile';
  useFocusEffect(() => {
    if (!isPassing) return;
    navigation.setParams({ screenName: null });
    moveTo(navigation, 'back');
  });
  if (!item) return <MissingMenu title="more" />;
  return <MoreFloatingMenu aemContent={item} navigation={navigation} />;
}
