import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GET_POSTPAID_MY_BILLS } from '@/common/constants/contentTypes';
import { getArrayMax } from '@/common/format/numbers';
import { formatAmount } from '@/common/format/prices';
import { BillOverviewBarsSvgIcon } from '@/components/icons/things';
import { NoHistoryPicture } from '@/components/illustrations/pictures';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { BillsContent } from './billContent';
import { type ChartEntry, shareOf } from './billRules';

interface BillsOverviewCardProps {
  data?: ChartEntry[];
  aemContentPostPaidBill?: BillsContent;
  style?: StyleProp<ViewStyle>;
}

/** The bills month by month, a bar for each. */
export function BillsOverviewCard({ data = [], aemContentPostPaidBill, style }: BillsOverviewCardProps) {
  const reskin = useReskinStyle();
  const texts = aemContentPostPaidBill?.data?.[GET_POSTPAID_MY_BILLS];
  const title = texts?.title || 'Invoice overview';
  const scale = getArrayMax(data.map(({ amount }) => amount ?? 0));

  const draw = ({ id, month, amount, showYearSeparator }: ChartEntry) => {
    if (showYearSeparator) return <YearSeparator key={id} year={showYearSeparator} />;
    const flex = shareOf(amount ?? 0, scale);
    return (
      <BillsOverviewMolecule
        key={id}
        styleBarHeight={flex ? { flex } : undefined}
        amountText={formatAmount(amount ?? 0)}
        monthText={month}
      />
    );
  };

  return (
    <View style={[styles.card, style]}>
      <View style={styles.titleRow}>
        <View testID={TEST_IDS.BILL_OVERVIEW_BARS_SVG_ICON}>
          <BillOverviewBarsSvgIcon
            color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })}
          />
        </View>
        <Heading level={3} tone="strong" testID={TEST_IDS.BILLSOVERVIEW_LABEL_TITLE} style={styles.title}>
          {title}
        </Heading>
      </View>
      {data.length ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          role="group"
          aria-label={title}
          tabIndex={0}
          contentContainerStyle={styles.bars}
        >
          {data.map(draw)}
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <NoHistoryPicture width={110} height={107} />
          <Body size="small" style={styles.centred}>
            {texts?.emptyBillsLabel || 'No bills yet'}
          </Body>
        </View>
      )}
    </View>
  );
}

interface BillsOverviewMoleculeProps {
  /** Its `flex` is the bar's share of the height; a tenth without it. */
  styleBarHeight?: StyleProp<ViewStyle>;
  amountText?: string;
  monthText?: string;
}

export function BillsOverviewMolecule({
  styleBarHeight,
  amountText = '£0',
  monthText = 'N/A',
}: BillsOverviewMoleculeProps) {
  const reskin = useReskinStyle();
  return (
    <View accessible role="img" aria-label={`${monthText}: ${amountText}`} style={styles.column}>
      <View style={styles.barPlace}>
        <View
          style={[styles.bar, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand }), styleBarHeight]}
        />
      </View>
      <View style={styles.texts}>
        <Body
          bold
          size="tiny"
          tone="strong"
          testID={TEST_IDS.BILLSOVERVIEW_LABEL_AMOUNT}
          style={styles.small}
        >
          {amountText}
        </Body>
        <Body size="tiny" tone="muted" testID={TEST_IDS.BILLSOVERVIEW_LABEL_MONTH} style={styles.small}>
          {monthText}
        </Body>
      </View>
    </View>
  );
}

const YearSeparator = ({ year }: { year: string }) => (
  <View style={styles.separator}>
    <Body
      size="tiny"
      tone="muted"
      testID={TEST_IDS.BILLSOVERVIEW_LABEL_SEPERATOR}
      style={[styles.small, styles.year]}
    >
      {year}
    </Body>
    <View style={styles.yearLine} />
  </View>
);

const TEXTS_HEIGHT = 45;

const styles = StyleSheet.create({
  card: {
    height: 220,
    gap: 12,
    paddingTop: 16,
    paddingBottom: 8,
    borderRadius: 12,
    backgroundColor: COLORS.tuvoraWhite,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flex: 1 },
  bars: { gap: 28, paddingHorizontal: 16 },
  column: { alignItems: 'center' },
  barPlace: { flex: 1, justifyContent: 'flex-end' },
  bar: { flex: 0.1, width: 20, borderRadius: 10, backgroundColor: Theme.primaryColors.tuvoraChambray },
  texts: { height: TEXTS_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  small: { fontSize: 12, lineHeight: 16 },
  separator: {
    width: 16,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
    paddingBottom: TEXTS_HEIGHT,
  },
  year: { minWidth: 40, textAlign: 'center', transform: [{ rotate: '-90deg' }] },
  yearLine: { width: 1, height: 30, backgroundColor: Theme.monochromeColors.grey1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
});
