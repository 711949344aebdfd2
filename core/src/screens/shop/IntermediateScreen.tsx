import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { Config } from '@/common/config/config';
import { Screen } from '@/components/layout/Screen';
import { IconText } from '@/components/rows/IconText';
import { TEST_IDS } from '@/components/testIds';
import { moveTo, type RouteName, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { ShopEntry } from './FloatingMenu';
import { floatingMenuStyles as styles } from './floatingMenuStyles';
import { submenuTarget } from './menu/submenuTarget';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    IntermediateScreen: {
      /** The label of the shop's entry. */
      header?: string;
      menuList?: ShopEntry[] | null;
    };
  }
}

/** The second level of the shop menu. */
export function IntermediateScreen({ navigation, route }: ScreenProps<'IntermediateScreen'>) {
  const { i18n } = useTranslation();
  const reskin = useReskinStyle();
  const { header, menuList } = route.params ?? {};

  const open = (entry: ShopEntry) => {
    const target = submenuTarget(entry, { header, country: Config.countryCode, language: i18n.language });
    if (!target) return;
    moveTo<RouteName>(navigation, 'navigate', target.screen, target.params);
    if (target.screen === ScreenMap.TopUpScreenNl) return;
    const clickId = TEST_IDS.SHOP_FLOATING_INTERMEDIATE_MENU_BUTTON;
    reportPress({ text: entry.label, element: target.screen, clickId });
  };

  return (
    <Screen
      title={header || 'Submenue'}
      header={{ showActionIcons: true, showSearch: true, showHelpIcon: true }}
      scrolls={false}
    >
      <View style={[styles.page, reskin(ReskinTypes.bg, styles.reskinPage)]}>
        <ScrollView contentContainerStyle={styles.content}>
          {menuList?.map((entry, index) => (
            <IconText
              key={index}
              iconUrl={entry.icon}
              showRightIcon
              onPress={() => open(entry)}
              containerStyle={styles.card}
              textStyle={styles.text}
            >
              {entry.label?.trim()}
            </IconText>
          ))}
        </ScrollView>
      </View>
    </Screen>
  );
}
