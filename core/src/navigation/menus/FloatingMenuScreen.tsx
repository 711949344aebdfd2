import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { useNavigationItem } from '@/navigation/userFacts';
import { MoreFloatingMenu } from './MoreFloatingMenu';

type Pages = { FloatingMenuScreen: { screenName?: string | null } | undefined };

/** The first page of the More tab. */
export function FloatingMenuScreen({
  navigation,
  route,
}: NativeStackScreenProps<Pages, 'FloatingMenuScreen'>) {
  const isPrepaid = useSelector(
    ({ apiUser }: RootState) =>
      apiUser.dashboard.data?.getDashboardData?.userBillingType?.toLowerCase() === 'prepaid',
  );
  const item = useNavigationItem(isPrepaid);

  // Opened on the way back to the profile: it only passes the customer on.
  const isPassing = route.params?.screenName === 'backToProfile';
  useFocusEffect(() => {
    if (!isPassing) return;
    navigation.setParams({ screenName: null });
    navigation.goBack();
  });
  return <MoreFloatingMenu aemContent={item} navigation={navigation} />;
}
