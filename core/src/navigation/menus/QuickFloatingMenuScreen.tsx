import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { showShopModal } from '@/gateway/store/oldActions';
import type { Navigation } from '@/navigation/moveTo';
import { useMenus, useUserFacts } from '@/navigation/userFacts';
import { FloatingMenu } from '@/screens/shop/FloatingMenu';
import { MissingMenu } from './MissingMenu';

interface ScreenProps {
  navigation: Navigation;
}

/** The first page of the shop tab. While it shows, the tab's button closes it. */
export function QuickFloatingMenuScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const { isPrepaid } = useUserFacts();
  const item = useMenus(isPrepaid);
  useFocusEffect(() => {
    dispatch(showShopModal(true));
    return () => {
      dispatch(showShopModal(false));
    };
  });
  if (!item) return <MissingMenu title="shop" />;
  return <FloatingMenu aemContent={item} navigation={navigation} />;
}
