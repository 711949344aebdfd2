import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { NOTIFICATION_FILTERS } from '@/common/constants/analyticsValues';
import { Button } from '@/components/buttons/Button';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { goHome, moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from '@/state/user/useCustomer';
import { ExpandableItem } from './ExpandableItem';
import { InboxHead } from './InboxHead';
import { NotificationMobileFilter } from './NotificationMobileFilter';
import { useInbox } from './useInbox';
import { useInboxContent } from './useInboxContent';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    NotificationInboxScreen: {
      /** As the bell shows it. */
      unReadNotification?: number;
      /** Opened from a page that a push message led to: from here it goes home. */
      isNotification?: boolean;
    };
  }
}

/** What we have written to the customer. */
export function NotificationInboxScreen({ navigation, route }: ScreenProps<'NotificationInboxScreen'>) {
  const { page, block, texts } = useInboxContent();
  const inbox = useInbox(navigation, route.params);
  const numbers = useCustomer(({ numbers }) => numbers);
  const [isChoosingNumbers, setChoosingNumbers] = useState(false);
  const isHeadSticky = block.enableStickyHeader === true;

  const leave = () => {
    if (route.params?.isNotification) goHome(navigation);
    else moveTo(navigation, 'back');
    LogsManager.getInstance().logBackButtonPress(ScreenMap.DashboardScreen);
  };
  const chooseNumbers = () => {
    setChoosingNumbers(true);
    LogsManager.getInstance().logInboxFilter(NOTIFICATION_FILTERS.FilterMobileNo);
  };

  const head = (
    <InboxHead
      inbox={inbox}
      texts={texts}
      isSecondary={block.variant === 'secondary'}
      onChooseNumbers={chooseNumbers}
    />
  );
  return (
    <Screen
      title={texts.heading}
      header={{ showActionIcons: true, showSearch: true }}
      onBack={leave}
      page={[page, inbox.page]}
      ground="tinted"
      banner={isHeadSticky && <View style={styles.stickyHead}>{head}</View>}
      contentStyle={styles.list}
    >
      {!isHeadSticky && head}
      {inbox.shown.map((message, index) => (
        <ExpandableItem
          key={message.id}
          item={message}
          index={index}
          stickyHeaderBool={isHeadSticky}
          aemContent={block}
          ctaLabel={texts.openMessage}
          maxTitleCharacterLimit={block.maxCharacterAllowedForTitle ?? 37}
          maxDescriptionLimit={block.maxCharacterAllowedForMessages ?? 165}
          navigationButtonClickedHandler={inbox.open}
          expandableComplitionHandler={inbox.markRead}
        />
      ))}
      {!inbox.shown.length && (
        <Body testID={TEST_IDS.NOTIFIATION_INBOX_NO_MESSAGE_FOUND_TEXT} style={styles.empty}>
          {texts.empty}
        </Body>
      )}
      {!(inbox.isWhole && (block.showHideLoadMoreCta || !inbox.shown.length)) && (
        <Button
          outline
          transparent
          disabled={inbox.isWhole}
          accessibilityID={TEST_IDS.NOTIFIATION_INBOX_LOAD_MESSAGE_FOUND_BUTTON}
          clickEvent={ScreenMap.DashboardScreen}
          onPress={inbox.loadMore}
          style={styles.more}
        >
          {texts.loadMore}
        </Button>
      )}
      <NotificationMobileFilter
        isVisible={isChoosingNumbers}
        headerMessage={texts.numbersTitle}
        descMessage={texts.numbersDescription}
        filterCTA={texts.showNumbers}
        misdinDetails={numbers}
        onPressClose={() => setChoosingNumbers(false)}
        filterButtonClickedCompletionHandler={(chosen) => {
          setChoosingNumbers(false);
          inbox.showNumbers(chosen);
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  stickyHead: { paddingHorizontal: 20, paddingVertical: 12 },
  list: { gap: 0, paddingTop: 8 },
  empty: { marginVertical: 32, textAlign: 'center' },
  more: { marginTop: 24 },
});
