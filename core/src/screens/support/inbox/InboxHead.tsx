import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { RowMenu } from '@/components/dropdowns/RowMenu';
import { FilterIcon } from '@/components/icons/controls';
import { CrossCircleSvg, TickSvgIcon } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { tones } from '@/components/text/tones';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CircleComp } from './CircleComp';
import type { useInbox } from './useInbox';
import type { InboxTexts } from './useInboxContent';

interface InboxHeadProps {
  inbox: Pick<ReturnType<typeof useInbox>, 'unread' | 'isFiltered' | 'showRead' | 'showUnread' | 'showAll'>;
  texts: InboxTexts;
  /** The count stands in the heading's place. */
  isSecondary: boolean;
  onChooseNumbers(): void;
}

/** Says how many messages are unread, and which ones show. */
export function InboxHead({ inbox, texts, isSecondary, onChooseNumbers }: InboxHeadProps) {
  const count = (
    <View style={styles.count}>
      <Body testID={TEST_IDS.NOTIFIATION_INBOX_UNREAD_COUNT_TEXT}>{texts.description}</Body>
      <CircleComp size={26} circleValue={inbox.unread} />
    </View>
  );
  return (
    <View>
      <View style={styles.row}>
        {isSecondary ? (
          count
        ) : (
          <Heading level={1} tone="highlight" testID={TEST_IDS.NOTIFIATION_INBOX_MYMESSAGE_TITLE_TEXT}>
            {texts.heading}
          </Heading>
        )}
        {inbox.isFiltered ? (
          <ClearFilter label={texts.clearFilter} onPress={inbox.showAll} />
        ) : (
          <FilterMenu inbox={inbox} texts={texts} onChooseNumbers={onChooseNumbers} />
        )}
      </View>
      {!isSecondary && count}
    </View>
  );
}

function FilterMenu({ inbox, texts, onChooseNumbers }: Omit<InboxHeadProps, 'isSecondary'>) {
  const tickColor = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.iconHighlight });
  const option = (label: string, onPress: () => void) => ({
    label,
    onPress,
    testID: TEST_IDS.NOTIFIATION_INBOX_FILTER_POPUP_TEXT + label,
  });
  return (
    <RowMenu
      subject={texts.filter}
      icon={
        <View style={styles.control}>
          <Body testID={TEST_IDS.NOTIFIATION_INBOX_FILTER_OPTION_TEXT}>{texts.filter}</Body>
          <FilterIcon width={16} height={16} />
        </View>
      }
      entries={[
        { ...option(texts.byNumber, onChooseNumbers), icon: <TickSvgIcon color={tickColor} /> },
        option(texts.read, inbox.showRead),
        option(texts.unread, inbox.showUnread),
      ]}
    />
  );
}

const ClearFilter = ({ label, onPress }: { label: string; onPress(): void }) => (
  <Touchable testID={TEST_IDS.NOTIFIATION_INBOX_CLEAR_FILTER_BUTTON} onPress={onPress} style={styles.control}>
    <Body testID={TEST_IDS.NOTIFIATION_INBOX_CLEAR_FILTER_TEXT}>{label}</Body>
    <CrossCircleSvg width={16} height={16} stroke={tones.plain.classic} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  control: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
