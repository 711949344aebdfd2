import { Text, View } from 'react-native';
import { floatingMenuStyles as styles } from '@/screens/shop/floatingMenuStyles';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { MenuCategory, MenuEntry } from './menuEntries';
import { type MenuInfo, RenderMenuItem } from './RenderMenuItem';
import { useHideMoreMenuCategory } from './useHideMoreMenuCategory';

interface ListProps {
  categories: MenuCategory[];
  info: MenuInfo;
  onPressItem(entry: MenuEntry): void;
}

/** The entries of the More menu below their headings. */
export function MoreMenuListWithCategory({ categories, info, onPressItem }: ListProps) {
  const reskin = useReskinStyle();
  const all = { ...info, ...useHideMoreMenuCategory() };
  return categories.map(({ name, menuNavigation }) => (
    <View key={name}>
      <Text role="heading" style={[styles.category, reskin(ReskinTypes.font, styles.reskinCategory)]}>
        {name}
      </Text>
      <View style={styles.group}>
        {menuNavigation?.map((item, index) => (
          <RenderMenuItem
            key={index}
            item={item}
            info={all}
            onPressItem={onPressItem}
            isMenuByCategoryEnabled
          />
        ))}
      </View>
    </View>
  ));
}
