import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CircleComp } from './CircleComp';
import { getValidatedMobileNo, type NotificationMessage } from './notificationInboxStore';
import type { InboxBlock } from './useInboxContent';

interface ExpandableItemProps {
  item: NotificationMessage;
  index: number;
  /** The heading of the inbox stays while its messages scroll. */
  stickyHeaderBool?: boolean;
  aemContent: InboxBlock;
  /** Of the button that leads to the message's page. */
  ctaLabel: string;
  maxTitleCharacterLimit: number;
  maxDescriptionLimit: number;
  navigationButtonClickedHandler(message: NotificationMessage): void;
  /** After every press on the message. */
  expandableComplitionHandler(message: NotificationMessage): void;
}

const shorten = (text: string | null | undefined, limit: number) =>
  text && text.length > limit ? `${text.slice(0, limit)}...` : text;

/** A message of the inbox. A press shows all of it, or its page where the content says so. */
export function ExpandableItem({
  item,
  index,
  stickyHeaderBool = false,
  aemContent,
  ctaLabel,
  maxTitleCharacterLimit,
  maxDescriptionLimit,
  navigationButtonClickedHandler,
  expandableComplitionHandler,
}: ExpandableItemProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [isExpanded, setExpanded] = useState(false);
  const opensPage = aemContent.variant === 'secondary';

  const press = () => {
    if (opensPage) navigationButtonClickedHandler(item);
    else setExpanded(!isExpanded);
    expandableComplitionHandler(item);
  };

  return (
    <View style={[styles.card, (index > 0 || !stickyHeaderBool) && styles.apart]}>
      <Touchable
        aria-expanded={opensPage ? undefined : isExpanded}
        testID={TEST_IDS.NOTIFIATION_INBOX_EXPAND_ROW_BUTTON}
        onPress={press}
        style={styles.message}
      >
        <View style={styles.line}>
          <View style={styles.mark}>
            {item.isRead === false && (
              <View role="img" aria-label={t('Unread')}>
                <CircleComp size={10} />
              </View>
            )}
          </View>
          <Heading
            level={3}
            testID={TEST_IDS.NOTIFIATION_INBOX_MESSAGE_HEADER_TITLE_TEXT}
            style={styles.title}
          >
            {shorten(item.title, maxTitleCharacterLimit)}
          </Heading>
          <Body size="small" tone="muted" testID={TEST_IDS.NOTIFIATION_INBOX_MESSAGE_DURATION_TEXT}>
            {item.time}
          </Body>
        </View>
        <View style={styles.belowTitle}>
          <Body
            tone="muted"
            numberOfLines={isExpanded ? undefined : 2}
            testID={TEST_IDS.NOTIFIATION_INBOX_MESSAGE_DETAILS_TEXT}
          >
            {shorten(item.message, maxDescriptionLimit)}
          </Body>
          <Body
            size="small"
            tone="muted"
            testID={TEST_IDS.NOTIFIATION_INBOX_MESSAGE_MISDIN_TEXT}
            style={reskin(ReskinTypes.font, { color: SemanticColors.textDisabled })}
          >
            {getValidatedMobileNo(item.msisdn)}
          </Body>
        </View>
      </Touchable>
      {isExpanded && item.action && (
        <View style={styles.belowTitle}>
          <Button
            accessibilityID={TEST_IDS.NOTIFIATION_INBOX_MESSAGE_CTA_BUTTON}
            onPress={() => navigationButtonClickedHandler(item)}
          >
            {ctaLabel}
          </Button>
        </View>
      )}
    </View>
  );
}

const MARK_WIDTH = 18;

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: Theme.monochromeColors.white },
  apart: { marginTop: 12 },
  message: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: MARK_WIDTH },
  title: { flex: 1, marginRight: 8 },
  belowTitle: { gap: 8, paddingLeft: MARK_WIDTH },
});
