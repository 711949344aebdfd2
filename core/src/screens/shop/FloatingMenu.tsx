import { ScrollView, View } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { FloatingMenuType } from '@/common/constants/markers';
import { AemNavigationType, shopLabel } from '@/common/constants/navigationLinks';
import { JourneyName, StartJourneyTouchPoint, SurveyFlow } from '@/common/enums/journeys';
import { getBottomTabItem } from '@/common/nav/appNavigation';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { Header } from '@/components/header/Header';
import { AppLoader } from '@/components/modal/AppLoader';
import { FullAccountPopUp } from '@/components/purchase/FullAccountPopUp';
import { useFreeSimOrder } from '@/components/purchase/useFreeSimOrder';
import { IconText } from '@/components/rows/IconText';
import { TEST_IDS } from '@/components/testIds';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { floatingMenuStyles as styles } from './floatingMenuStyles';

/** An entry of the shop menu, as the content has it. */
export interface ShopEntry {
  label?: string;
  icon?: string;
  url?: string;
  appNavigationLink?: string;
  subNavigation?: ShopEntry[] | null;
  targetMboxName?: string[];
}

interface FloatingMenuProps {
  /** The menus that the content has for this customer. */
  aemContent?: Dynamic;
  navigation: Navigation;
  /** Called before another page opens. */
  onItemPress?(): void;
}

const journeys: Partial<Record<string, string>> = {
  [AemNavigationType.ROAMING_ADD_ONS]: JourneyName.shopNowRoaming,
  [AemNavigationType.ORDER_NEW_SIM]: JourneyName.shopNowAddSim,
  [AemNavigationType.SIM_TYPE_SELECTION]: JourneyName.shopNowAddSim,
};

/** The shop menu: everything that is on sale. */
export function FloatingMenu({ aemContent, navigation, onItemPress }: FloatingMenuProps) {
  const reskin = useReskinStyle();
  const { order, isAdding, isFull, closeNotice } = useFreeSimOrder();
  const survey = useSurveyPrompt({ flow: SurveyFlow.AppShopMenu, navigation });
  const entries: ShopEntry[] = aemContent?.shopNavigation ?? [];

  const open = (entry: ShopEntry) => {
    const { label, url, appNavigationLink = '', subNavigation, targetMboxName } = entry;
    onItemPress?.();
    followLink(url, {
      navigation,
      menuList: subNavigation ?? null,
      header: label || 'Tuvora',
      appNavigationLink,
      targetMboxName: targetMboxName ?? [],
      floatingMenuType: FloatingMenuType.Shop,
      startJourneyTouchPoint: StartJourneyTouchPoint.ShopNow,
      relevantJourneyType: journeys[appNavigationLink],
    });
    reportPress({ text: label, element: appNavigationLink, clickId: TEST_IDS.SHOP_FLOATING_MENU_BUTTON });
  };

  return (
    <View style={[styles.page, reskin(ReskinTypes.bg, styles.reskinPage)]}>
      <Header
        showBack
        onBackPress={() => moveTo(navigation, 'back')}
        navigation={navigation}
        showActionIcons
        showSearch
        showHelpIcon
        title={getBottomTabItem(shopLabel, aemContent)?.label}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {entries.map((entry, index) => (
          <IconText
            key={index}
            iconUrl={entry.icon}
            showRightIcon
            accessibilityID={`${TEST_IDS.NAVIGATION_BUTTON}${entry.label}`}
            onPress={() =>
              entry.appNavigationLink === AemNavigationType.ORDER_NEW_SIM
                ? order(() => open(entry))
                : open(entry)
            }
            containerStyle={styles.card}
            textStyle={styles.text}
          >
            {entry.label?.trim()}
          </IconText>
        ))}
      </ScrollView>
      <FullAccountPopUp isFull={isFull} closeNotice={closeNotice} />
      {isAdding && <AppLoader />}
      <SurveyPromptOverlay {...survey} />
    </View>
  );
}
