import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { CTAColor } from '@/common/screen/ctaColor';
import { isAndroid } from '@/common/screen/platform';
import type { RootState } from '@/common/store/stateAccess';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { legacyStore } from '@/gateway/store/legacyStore';
import { setOfferUrlBottomTab, updateCurrentFlow, updateSelectedTabIndex } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { type NavigationItem, useUserFacts } from '@/navigation/userFacts';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { selectOwesBill } from '@/state/purchase/dunningGate';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { BottomNavButton } from './BottomNavButton';
import { styles } from './tabBarStyles';
import { faceOf, type TabFace } from './tabLooks';
import { positionOf, type Tab } from './tabRules';

interface TabBarProps extends BottomTabBarProps {
  /** Whether the shop menu is open. */
  shopModal: boolean;
  /** What the content says of the tabs. */
  aemContent?: NavigationItem;
}

const { black } = Theme.monochromeColors;

/** Tabs that are nothing without an account: a guest logs in first. */
const ofAccounts: string[] = [TabMapping.RoVeririScreen, TabMapping.ProfileScreen];

/** An Android keyboard pushes the bar up, over what is being filled in. */
function useIsHiddenByKeyboard() {
  const [isHidden, setHidden] = useState(false);
  useEffect(() => {
    if (!isAndroid()) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setHidden(true)),
      Keyboard.addListener('keyboardDidHide', () => setHidden(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isHidden;
}

/** Whether a bill is overdue. Accounts with several contracts may still use the others. */
function useIsInDunning() {
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const owesBill = useSelector(selectOwesBill);
  return owesBill && !isPostpaidMultiMsisdnEnabled;
}

export function TabBar1({ state, descriptors, navigation, shopModal, aemContent }: TabBarProps) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { country, isLoggedIn } = useUserFacts();
  const isPlain = useSelector(({ oldReducer }: RootState) => oldReducer.disableBottomTabHighlight);
  const isInDunning = useIsInDunning();
  const isHiddenByKeyboard = useIsHiddenByKeyboard();
  const selected = state.routes[state.index];

  useEffect(() => {
    legacyStore.dispatch(updateSelectedTabIndex(positionOf(selected?.name as Tab)));
  }, [selected?.name]);

  const { tabBarVisible } = (descriptors[selected?.key ?? '']?.options ?? {}) as { tabBarVisible?: boolean };
  if (tabBarVisible === false || isHiddenByKeyboard) return null;

  const activeColor = isPlain
    ? black
    : reskin('color', { color: SemanticColors.textHighlight, old: CTAColor(country).mainColor });
  const inactiveIconColor = reskin('color', { ...styles.reskinInactiveIcon, old: black });

  const open = (route: (typeof state.routes)[number]) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (route !== selected && !event.defaultPrevented) {
      // Without what a link or a message told the tab that it opened: its page would open again.
      navigation.navigate(route.name);
    }
    // The shop's button closes the shop, which leads to the first tab.
    if (route === selected && route.name === TabMapping.QuickToolScreen) navigation.goBack();
    // Back to the tab's first page.
    if (route.state?.key && route.state.index) {
      navigation.dispatch({ ...StackActions.popToTop(), target: route.state.key });
    }
  };

  const press = (route: (typeof state.routes)[number], { text, offerUrl }: TabFace) => {
    if (offerUrl) dispatch(setOfferUrlBottomTab(offerUrl));
    if (!isLoggedIn && ofAccounts.includes(route.name)) {
      legacyStore.dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      moveTo(navigation, 'reset', ScreenMap.UserLogin);
    } else {
      open(route);
    }
    LogsManager.getInstance().logLinkClick(text, route.name, `${TEST_IDS.NAVIGATION_BUTTON}${text}`);
  };

  return (
    <View style={styles.container}>
      <View role="tablist" style={styles.safeArea}>
        {state.routes.map((route) => {
          const face = faceOf(route.name as Tab, aemContent, country, t);
          const isCentre = route.name === TabMapping.QuickToolScreen;
          const isSelected = route === selected;
          return (
            <BottomNavButton
              key={route.key}
              text={face.text}
              name={face.name}
              icon={isCentre && shopModal ? iconMapping.iconCloseWhite : face.icon}
              fab={isCentre}
              iconTintColor={isSelected ? activeColor : inactiveIconColor}
              textColor={isSelected ? activeColor : black}
              isSelected={isSelected}
              isDisabled={isInDunning}
              onPress={() => press(route, face)}
            />
          );
        })}
      </View>
    </View>
  );
}
