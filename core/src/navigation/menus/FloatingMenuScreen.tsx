import { useFocusEffect } from '@react-navigation/native';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { useMenus } from '@/navigation/userFacts';
import { useCustomer } from '@/state/user/useCustomer';
import { MissingMenu } from './MissingMenu';
import { MoreFloatingMenu } from './MoreFloatingMenu';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    FloatingMenuScreen: { screenName?: string | null };
  }
}

/** The first page of the More tab. */
export function FloatingMenuScreen({ navigation, route }: ScreenProps<'FloatingMenuScreen'>) {
  const isPrepaid = useCustomer(({ isPrepaid }) => isPrepaid);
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
