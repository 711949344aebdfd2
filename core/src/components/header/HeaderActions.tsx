import { type ReactElement, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import { reportPress } from '@/analytics/reportPress';
import { followLink } from '@/common/slots';
import { Icon } from '@/components/icons/Icon';
import { NotificationSvg } from '@/components/icons/things';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import { HeaderButton } from './HeaderButton';
import { selectHeaderBlock, useCartFacts, useHeaderIcons } from './headerFacts';
import { headerStyles as styles } from './headerStyles';
import { SiteSearch } from './SiteSearch';
import { useBellAnimation } from './useBellAnimation';

export interface HeaderActionsProps {
  /** Of the screen. */
  navigation?: Navigation;
  /** Shows search, help, messages and cart, each where it has a reason. */
  showActionIcons?: boolean;
  /** Leaves a long title less room. */
  showSearch?: boolean;
  showHelpIcon?: boolean;
  /** Shows the bell. */
  showNotification?: boolean;
  /** How many messages are unread. */
  unReadNotification?: number;
  /** Lets the bell ring after a sign-in. */
  playNotificationBellAnimation?: boolean;
  hideCart?: boolean;
  /** The route of the screen. */
  screenType?: string;
}

/** The icons at the end of the bar: search, what the content adds, messages and cart, each where it has a reason. */
export function useHeaderActions({
  navigation = navigationRef,
  showActionIcons = false,
  showHelpIcon = false,
  showNotification = false,
  unReadNotification = 0,
  playNotificationBellAnimation = false,
  hideCart = false,
  screenType,
}: HeaderActionsProps): ReactElement[] {
  const { t } = useTranslation();
  const icons = useHeaderIcons();
  const cart = useCartFacts();
  const isSearchHidden = useSelector(selectHeaderBlock)?.hideSearch;
  if (!showActionIcons) return [];

  const search = <SearchButton key="search" navigation={navigation} />;
  const links = icons.links.map(({ icon, link, appNavigationType, iconAltText }, index) => (
    <HeaderButton
      key={iconAltText ?? index}
      label={iconAltText || t('Help')}
      testID={TEST_IDS.DASHBOARD_BUTTON_HEADER_HELP + (icons.isList ? `-${appNavigationType}-${index}` : '')}
      onPress={() => {
        if (!appNavigationType) return;
        followLink(link, { navigation, appNavigationLink: appNavigationType, isStandaloneEntry: true });
      }}
    >
      <ContentIcon path={icon} />
    </HeaderButton>
  ));
  const bell = (
    <BellButton
      key="bell"
      navigation={navigation}
      icon={icons.bell}
      unread={unReadNotification}
      mayRing={playNotificationBellAnimation}
    />
  );
  const basket = (
    <CartButton
      key="cart"
      navigation={navigation}
      icon={icons.cart?.icon}
      count={cart.count}
      isOnDashboard={screenType === ScreenMap.DashboardScreen}
    />
  );
  return [
    ...(isSearchHidden ? [] : [search]),
    ...(showHelpIcon ? links : []),
    ...(showNotification ? [bell] : []),
    ...(cart.isShown && !hideCart ? [basket] : []),
  ];
}

const ContentIcon = ({
  path,
  size = styles.iconStyle,
}: {
  path?: string;
  size?: typeof styles.iconStyle;
}) => <ImageSvgUri iconUri={path} imageStyle={size} svgStyle={size} />;

function SearchButton({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    reportPress({
      text: TEST_IDS.SEARCH_ICON,
      element: TEST_IDS.SHOWING_SEARCH_MODAL,
      clickId: TEST_IDS.DASHBOARD_BUTTON_HEADER_SEARCH,
    });
  };
  return (
    <>
      <HeaderButton label={t('searchHere')} testID={TEST_IDS.DASHBOARD_BUTTON_HEADER_SEARCH} onPress={open}>
        <Icon name="search" size={24} color={COLORS.tuvoraWhite} />
      </HeaderButton>
      <SiteSearch isOpen={isOpen} onClose={() => setOpen(false)} navigation={navigation} />
    </>
  );
}

interface BellButtonProps {
  navigation: Navigation;
  icon?: { icon?: string; animationIcon?: string };
  unread: number;
  mayRing: boolean;
}

function BellButton({ navigation, icon, unread, mayRing }: BellButtonProps) {
  const { t } = useTranslation();
  const isRinging = useBellAnimation(icon?.animationIcon, unread, mayRing);
  const picture = isRinging ? icon?.animationIcon : icon?.icon;
  return (
    <HeaderButton
      label={t('My Messages')}
      testID={TEST_IDS.DASHBOARD_BUTTON_HEADER_NOTIFICATION}
      count={unread}
      countTestID={TEST_IDS.HEADER_TEXT_NOTIFICATION_COUNT}
      onPress={() =>
        moveTo(navigation, 'navigate', ScreenMap.NotificationInboxScreen, { unReadNotification: unread })
      }
    >
      {picture ? (
        <ContentIcon path={picture} size={isRinging ? styles.iconBellAnimationStyle : undefined} />
      ) : (
        <NotificationSvg />
      )}
    </HeaderButton>
  );
}

interface CartButtonProps {
  navigation: Navigation;
  icon?: string;
  count: number;
  isOnDashboard: boolean;
}

function CartButton({ navigation, icon, count, isOnDashboard }: CartButtonProps) {
  const { t } = useTranslation();
  const open = () => {
    const route = count > 0 ? ScreenMap.OrderDetailScreen : ScreenMap.EmptyBasketScreen;
    const entryPoint = ExcommerceEntryPointsNames.DASHBOARD_BASKET_BUTTON;
    const entry = { simoPlanDataEntryPoints: { firstEntryPoint: entryPoint, entryPoint } };
    moveTo(navigation, 'navigate', route, isOnDashboard ? entry : undefined);
    reportPress({
      text: TEST_IDS.CART_ICON,
      element: route,
      clickId: TEST_IDS.DASHBOARD_BUTTON_HEADER_CART,
    });
  };
  return (
    <HeaderButton
      label={t('basket')}
      testID={TEST_IDS.DASHBOARD_BUTTON_HEADER_CART}
      count={count}
      countTestID={TEST_IDS.HEADER_TEXT_CARTCOUNT}
      onPress={open}
    >
      {icon ? <ContentIcon path={icon} /> : <Icon name="cart" size={24} color={COLORS.tuvoraWhite} />}
    </HeaderButton>
  );
}
