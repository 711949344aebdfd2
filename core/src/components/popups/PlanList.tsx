import { FlatList, StyleSheet, Text, View } from 'react-native';
import { type Amount, formatAmount } from '@/common/format/prices';
import { roboto } from '@/common/screen/fonts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { TextBlocks, type TextBlocksProps } from '@/components/html/TextBlocks';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CloseControl } from './CloseControl';

/** A plan or an add-on to choose. */
export interface PlanEntry {
  id: string;
  /** What it is known by, such as "20 GB". */
  dataText?: string;
  amount?: Amount;
  /** How long it lasts. */
  days?: string | number;
  list?: TextBlocksProps['list'];
}

export interface PlanListProps<Plan extends PlanEntry> {
  plans?: Plan[];
  /** Add-ons otherwise. */
  isPlan?: boolean;
  onClose?(): void;
  onPlanSelected?(plan: Plan): void;
  onPressViewDetails?(plan: Plan): void;
}

export const headingOf = (isPlan = true) => (isPlan ? 'Plans' : 'Addons');

/** Plans with their prices, each with a button that takes it. */
export function PlanList<Plan extends PlanEntry>({
  plans = [],
  isPlan,
  onClose,
  onPlanSelected,
  onPressViewDetails,
}: PlanListProps<Plan>) {
  const reskin = useReskinStyle();
  return (
    <View style={styles.panel}>
      <View style={styles.heading}>
        <Text
          {...testIDForText(TEST_IDS.POPUPMODAL_LABEL_HEADING)}
          role="heading"
          style={[styles.title, reskin(ReskinTypes.font, looks.title)]}
        >
          {headingOf(isPlan)}
        </Text>
        <View
          {...testIDForContainer(`${TEST_IDS.POPUPMODAL_LABEL_HEADING}-${TEST_IDS.ICON_CLOSE_BLACK}`)}
          importantForAccessibility="no"
        >
          <CloseControl onPress={onClose}>{iconMapping.iconCloseBlack}</CloseControl>
        </View>
      </View>
      <FlatList
        data={plans}
        keyExtractor={({ id }) => id}
        style={styles.list}
        contentContainerStyle={styles.listContent}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <PlanRow
            plan={item}
            onSelect={() => onPlanSelected?.(item)}
            onDetails={() => onPressViewDetails?.(item)}
          />
        )}
      />
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

function PlanRow({ plan, onSelect, onDetails }: { plan: PlanEntry; onSelect(): void; onDetails(): void }) {
  const { dataText, amount, days, list } = plan;
  const reskin = useReskinStyle();
  return (
    <View>
      <View style={[styles.row, { alignItems: 'baseline' }]}>
        <Text
          {...testIDForText(TEST_IDS.POPUPMODAL_LABEL_DATATEXT)}
          numberOfLines={1}
          style={[styles.data, reskin(ReskinTypes.font, looks.data)]}
        >
          {dataText}
        </Text>
        <Text style={styles.price}>
          {amount ? (
            <Text
              testID={TEST_IDS.POPUPMODAL_LABEL_AMOUNT}
              style={[styles.amount, reskin(ReskinTypes.font, looks.amount)]}
            >
              {formatAmount(amount)}
            </Text>
          ) : null}
          {days ? (
            <Text
              testID={TEST_IDS.POPUPMODAL_LABEL_DAYS}
              style={[styles.days, reskin(ReskinTypes.font, looks.days)]}
            >{` ${days}`}</Text>
          ) : null}
        </Text>
      </View>
      <TextBlocks
        list={list}
        color={COLORS.tuvoraChambray}
        sectionStyle={styles.bullets}
        listItemRowStyle={{ marginBottom: 12 }}
        listTitleTextStyle={styles.bulletText}
      />
      <View style={[styles.row, { alignItems: 'center' }]}>
        <Touchable role="link" onPress={onDetails}>
          <Text
            testID={TEST_IDS.POPUPMODAL_LABEL_VIEWDETAILS}
            style={[styles.details, reskin(ReskinTypes.font, looks.details)]}
          >
            VIEW DETAILS
          </Text>
        </Touchable>
        <Button
          outline
          capitalize
          outlineColor={COLORS.tuvoraFuschia}
          accessibilityID={TEST_IDS.PLANPOPUP_BUTTON_SELECT}
          onPress={onSelect}
          style={styles.select}
          textStyle={{ color: COLORS.tuvoraFuschia }}
        >
          Select
        </Button>
      </View>
    </View>
  );
}

const looks = {
  title: { text: TextStyles.h4, color: SemanticColors.textStrong },
  data: { text: TextStyles.h3, color: SemanticColors.textHighlight },
  amount: { text: TextStyles.largeBody, color: SemanticColors.textStrong },
  days: { text: TextStyles.smallBody, color: SemanticColors.textBody },
  details: { text: TextStyles.buttonBase, color: SemanticColors.textLink },
} as const;

const styles = StyleSheet.create({
  panel: {
    maxHeight: '80%',
    marginHorizontal: 25,
    marginVertical: '20%',
    paddingTop: 20,
    borderRadius: 8,
    backgroundColor: COLORS.tuvoraWhite,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 25,
  },
  title: { ...roboto('500'), fontSize: 24, color: COLORS.tuvoraNavy },
  list: { flexGrow: 0, flexShrink: 1 },
  listContent: { paddingVertical: 20 },
  separator: { height: 1, marginHorizontal: 15, marginVertical: 20, backgroundColor: COLORS.tuvoraGrey3 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingHorizontal: 25 },
  data: { ...roboto('700'), flexShrink: 1, fontSize: 30, color: COLORS.tuvoraNavy },
  price: { flexShrink: 0 },
  amount: { ...roboto('500'), fontSize: 24, color: COLORS.tuvoraNavy },
  days: { ...roboto('400'), fontSize: 14, color: COLORS.tuvoraNavy },
  bullets: { marginHorizontal: 25, marginTop: 0 },
  bulletText: { ...roboto('400'), fontSize: 14, color: COLORS.tuvoraChambray },
  details: { ...roboto('500'), fontSize: 16, color: COLORS.tuvoraBlue },
  select: { width: '40%' },
});
