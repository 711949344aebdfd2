import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'react-redux';
import { reportPress } from '@/analytics/reportPress';
import { BackendTraceIds, CLICK_EVENTS } from '@/common/enums/analytics';
import { followMessage, storeNotificationMessageIds } from '@/common/push/messageLinks';
import { roboto } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { CrossSVG } from '@/components/icons/signs';
import { CloseControl } from '@/components/popups/CloseControl';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { lastBanner, type NotificationBannerData } from './lastBanner';
import { reportRead } from './reportRead';

export interface NotificationBannerProps {
  notificationBannerData: NotificationBannerData;
  navigation?: Navigation;
  handleNotificationBannerClosed(): void;
}

/** A message of the inbox, on the dashboard. */
export function NotificationBanner({
  notificationBannerData,
  navigation,
  handleNotificationBannerClosed,
}: NotificationBannerProps) {
  const { title, message, action, id } = notificationBannerData;
  const store = useStore<RootState>();
  const reskin = useReskinStyle();

  const markRead = () => {
    lastBanner.update((banner) => banner && { ...banner, isClicked: true });
    if (id !== undefined) void reportRead(store, id, BackendTraceIds.DASHBOARD_NOTIFICATION_BANNER);
  };
  const open = () => {
    storeNotificationMessageIds(action?.messageId);
    followMessage(action, { navigation });
    reportPress({
      text: title,
      element: CLICK_EVENTS.NOTIFICATION_BANNER,
      clickId: TEST_IDS.NOTIFICATION_BANNER_TITLE,
    });
    handleNotificationBannerClosed();
    markRead();
  };
  const close = () => {
    const name = TEST_IDS.NOTIFICATION_BANNER_CLOSE;
    handleNotificationBannerClosed();
    reportPress({ text: name, element: CLICK_EVENTS.NOTIFICATION_BANNER_CLOSE, clickId: name });
    markRead();
  };

  return (
    <View style={[styles.card, reskin(ReskinTypes.bg, looks.card)]}>
      <Touchable onPress={open} style={styles.texts}>
        <Text
          {...testIDForText(TEST_IDS.NOTIFICATION_BANNER_TITLE)}
          numberOfLines={1}
          style={[styles.title, reskin(ReskinTypes.font, looks.title)]}
        >
          {title}
        </Text>
        <Text
          {...testIDForText(TEST_IDS.NOTIFICATION_BANNER_DESC)}
          numberOfLines={3}
          style={[styles.message, reskin(ReskinTypes.font, looks.message)]}
        >
          {message}
        </Text>
      </Touchable>
      <CloseControl onPress={close} testID={TEST_IDS.NOTIFICATION_BANNER_CLOSE} style={styles.close}>
        <CrossSVG width={16} height={16} />
      </CloseControl>
    </View>
  );
}

const { darkChambray, tuvoraChambray } = Theme.primaryColors;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginHorizontal: 20,
    marginTop: 16,
    borderRadius: 12,
    backgroundColor: Theme.monochromeColors.white,
    shadowColor: darkChambray,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 8,
    elevation: 2,
  },
  texts: { flex: 1, rowGap: 4, paddingVertical: 16, paddingLeft: 16 },
  title: { fontSize: 18, lineHeight: 24, color: tuvoraChambray, ...roboto('700') },
  message: { fontSize: 14, lineHeight: 20, color: darkChambray, opacity: 0.8, ...roboto('400') },
  close: { width: 48, height: 56, alignItems: 'center', justifyContent: 'center' },
});

const looks = {
  card: { color: SemanticColors.containerBg },
  title: { text: TextStyles.h3, color: SemanticColors.textHighlight },
  message: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
} as const;
