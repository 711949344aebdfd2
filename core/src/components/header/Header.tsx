import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { StatusBar, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { isIOS } from '@/common/screen/platform';
import { testIDForContainer } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import { iconMapping } from '@/components/icons/iconMapping';
import { CloseSvg } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { allowSecondPress } from '@/platform/screen/SecondPress';
import { selectUnreadCount } from '@/state/user/unreadMessages';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type HeaderActionsProps, useHeaderActions } from './HeaderActions';
import { HeaderBar } from './HeaderBar';
import { HeaderButton } from './HeaderButton';
import { endRoom, headerStyles as styles } from './headerStyles';

export interface HeaderProps extends HeaderActionsProps {
  /** What is no text gives way to the brand's name. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  showBack?: boolean;
  /** Takes the back button away again. */
  hideMenuBack?: boolean;
  onBackPress?(): void;
  /** The screen was opened from a message: back leads to the messages. */
  isInboxNotification?: boolean;
  /** Shows a download button; on iPhones it looks like sharing. */
  onPressDownLoad?(): void;
  /** Shows a cross, for a step that may be left out. */
  close?: { onPress(): void; testID?: string };
  containerStyle?: StyleProp<ViewStyle>;
}

/** The bar at the top of a screen, behind the phone's status bar too. */
export function Header({
  title,
  titleStyle,
  showBack = false,
  hideMenuBack = false,
  onBackPress,
  isInboxNotification = false,
  onPressDownLoad,
  close,
  containerStyle,
  ...actions
}: HeaderProps) {
  const { navigation = navigationRef, showSearch } = actions;
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const routeName = useContext(NavigationRouteContext)?.name ?? '';
  const unread = useSelector(selectUnreadCount);
  const hasInbox = useConfigJs((config) => config.enablePushNotificationForNonLoggedIn === true);
  const buttons = useHeaderActions(actions);
  const hasBack = showBack && !hideMenuBack;

  const titleMargin = typeof title === 'string' && title.length > 3 ? 20 : 0;

  const goBack = () => {
    allowSecondPress();
    if (!isInboxNotification || !hasInbox) return onBackPress?.();
    const inbox = { unReadNotification: unread, isNotification: true };
    moveTo(navigation, 'navigate', ScreenMap.NotificationInboxScreen, inbox);
  };

  return (
    <>
      <StatusBar animated barStyle="light-content" />
      <HeaderBar style={containerStyle}>
        <View style={[styles.start, hasBack && styles.startWithBack]}>
          {hasBack && (
            <HeaderButton
              label={t('back')}
              testID={TEST_IDS.HEADER_BUTTON_BACK}
              onPress={goBack}
              style={styles.backButton}
            >
              {iconMapping.backButtonIconWhite}
            </HeaderButton>
          )}
          {typeof title !== 'string' && (
            <View
              {...testIDForContainer(TEST_IDS.ICON_WHITE_TUVORA_SMALL)}
              style={[styles.Tuvoratitle, hasBack && styles.besideBack]}
            >
              {reskin(ReskinTypes.isEnabled)
                ? iconMapping.iconWhiteTuvoraSmallNew
                : iconMapping.iconWhiteTuvoraSmall}
            </View>
          )}
        </View>
        {typeof title === 'string' && (
          <Text
            role="heading"
            testID={TEST_IDS.HEADER_TEXT_TITLE + routeName}
            numberOfLines={1}
            style={[
              styles.title,
              titleStyle,
              { maxWidth: showSearch && title.length > 20 ? '90%' : '95%', marginLeft: titleMargin },
              reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textOnDark }),
            ]}
          >
            {title}
          </Text>
        )}
        <View
          style={[
            styles.end,
            endRoom(buttons.length + [onPressDownLoad, close].filter(Boolean).length, titleMargin),
          ]}
        >
          {buttons}
          {onPressDownLoad && (
            <HeaderButton
              label={t('Download')}
              testID={TEST_IDS.HEADER_BUTTON_DOWNLOAD}
              onPress={onPressDownLoad}
            >
              {isIOS() ? iconMapping.IconShare : iconMapping.IconDownload}
            </HeaderButton>
          )}
          {close && (
            <HeaderButton label={t('close')} {...close}>
              <CloseSvg width={18} height={18} color={COLORS.tuvoraWhite} />
            </HeaderButton>
          )}
        </View>
      </HeaderBar>
      <DealBanner />
    </>
  );
}

/** Repeats a deal while its own banner is scrolled away. */
function DealBanner() {
  const reskin = useReskinStyle();
  const { show, text } = useSelector((state: RootState) => state.Minor.showDealStickyBanner);
  if (!show) return null;
  return (
    <View style={styles.overPage}>
      <View style={styles.stickyBanner}>
        <Text style={[styles.stickyBannerText, reskin(ReskinTypes.font, { text: TextStyles.largeBody })]}>
          {text}
        </Text>
      </View>
    </View>
  );
}
