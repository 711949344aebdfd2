/*
 * Lists the products of an order with their prices, badges, notes and dividers. Each row goes to
 * one of two layouts, depending on whether it has a discount: one can strike an old price through,
 * the other can put a monthly label under the price. Both take their title, badge and test ids
 * from the same helper and ask the same function about the divider below. Country and screen
 * change the details, so the summary travels along with each row.
 */
import { StyleSheet, Text } from 'react-native';
import { Config } from '@/common/config/config';
import { PURCHASE_SUMMARY_NL } from '@/common/constants/contentTypes';
import { DE } from '@/common/constants/countries';
import { PostPaidNLKey } from '@/common/constants/labelKeys';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Divider, Struck, SummaryRow } from './SummaryRow';
import { pricesOf } from './summaryPrices';
import type { PurchaseSummaryProps, PurchaseSummaryRow } from './summaryTypes';

interface RowProps {
  summary: PurchaseSummaryProps;
  row: PurchaseSummaryRow;
}

const isContractSummary = ({ screenIdentifier }: PurchaseSummaryProps) =>
  screenIdentifier === ScreenMap.PostPaidScreen ||
  screenIdentifier === ScreenMap.RetentionContractSummaryScreen;

/**
 * Reads the country at each call, and decides both the badge's fallback and the monthly price.
 */
const isGermanContractSummary = (summary: PurchaseSummaryProps) =>
  Config.countryCode === DE && isContractSummary(summary);

/**
 * The row's promoText only switches the badge on; the words come from the summary or the page's
 * content.
 */
function badgeOf({ summary, row }: RowProps): string | undefined {
  const { discountLabel, promoDiscountLabel, postPaidPageDetails } = summary;
  const ofPage = postPaidPageDetails?.data?.[PURCHASE_SUMMARY_NL]?.discountLabel;
  if (!row.promoText) return undefined;
  if (!row.discount) return promoDiscountLabel || ofPage;
  // This header has no fallback: without a promoDiscountLabel it gets no badge.
  if (row.key === PostPaidNLKey.initialDiscountHeaderLabel) return promoDiscountLabel;
  // In a German contract summary the page's label isn't used, so a missing discountLabel means no
  // badge.
  return discountLabel || (isGermanContractSummary(summary) ? undefined : ofPage);
}

function hasDividerBelow({ summary, row }: RowProps): boolean {
  const { hideSeparator, lastItemSeparator, productList } = summary;
  // With separators hidden, only a contract summary can still draw one, for a row that asks for
  // it.
  if (hideSeparator) return isContractSummary(summary) && Boolean(row.showRetentionDivider);
  // Otherwise only discounted rows get one. lastItemSeparator takes it from the last row, which is
  // known by its title, so an earlier row of the same title loses it too.
  return Boolean(row.discount) && !(lastItemSeparator && row.title === productList?.at(-1)?.title);
}

/** What the order is made of, each with its price. */
export function ProductRows({ summary }: { summary: PurchaseSummaryProps }) {
  // A missing list draws nothing.
  return summary.productList?.map((row, index) => {
    const Row = row.discount ? DiscountedRow : UndiscountedRow;
    return <Row key={index} summary={summary} row={row} />;
  });
}

/**
 * The badge's test id joins two ids, either of which may be missing: "summary" and "fee" give
 * "summaryfee".
 */
const titleOf = ({ summary, row }: RowProps) => ({
  summary,
  id: row.testID,
  leftText: row.title,
  boldLabel: row.itemBold,
  promoText: badgeOf({ summary, row }),
  promoTextTestID: (summary.accessibilityID ?? '') + (row.testID ?? ''),
});

/**
 * The dividers are decided separately: one above, one by the common rule, and one more on the
 * Dutch contract screen, so two can follow the same row.
 */
function DiscountedRow({ summary, row }: RowProps) {
  const reskin = useReskinStyle();
  const { old, price } = pricesOf(row);
  const color = reskin(ReskinTypes.isGBReskinEnabled)
    ? reskin(ReskinTypes.color, { color: SemanticColors.textWeak })
    : // The accent itself is too pale for letters this small.
      COLORS.tuvoraFuschiaDark;
  // Kept in a variable because the struck price builds its test id on the badge's.
  const title = titleOf({ summary, row });
  return (
    <>
      {row.showDividerAbove && <Divider />}
      <SummaryRow
        {...title}
        container={styles.row}
        rightText={
          <>
            {old ? (
              <Struck
                testID={title.promoTextTestID + TEST_IDS.PURCHASESUMMARY_LABEL_HEADING}
                style={[{ color }, summary.discountStyle]}
              >
                {old}
              </Struck>
            ) : null}
            {price}
          </>
        }
      />
      <Note text={row.subTitle} />
      {hasDividerBelow({ summary, row }) && <Divider />}
      {row.showDividerBelow && summary.screenIdentifier === ScreenMap.PostPaidScreenNL && <Divider />}
    </>
  );
}

/**
 * Ignores any old price. The extra description shows only with the flag for international minutes,
 * the national text whenever it is there.
 */
function UndiscountedRow({ summary, row }: RowProps) {
  const { price } = pricesOf(row);
  // Needs the label as well as a German contract summary; otherwise the price stands alone.
  const isMonthly = Boolean(summary.perMonthLabel) && isGermanContractSummary(summary);
  return (
    <>
      <SummaryRow
        {...titleOf({ summary, row })}
        boldAmount={row.amountBold}
        container={[styles.row, row.marginTop && styles.apart]}
        rightText={isMonthly ? <MonthlyPrice summary={summary} price={price} /> : price}
      />
      <Note isIndented text={row.onlyInternationalMinutes ? row.extraDesc : undefined} />
      <Note isIndented text={row.unlimitedNationalMinutesText} />
      {hasDividerBelow({ summary, row }) && <Divider />}
    </>
  );
}

/**
 * Price and label are nested in one text, so the line break puts the label under the price within
 * the same cell.
 */
function MonthlyPrice({ summary, price }: { summary: PurchaseSummaryProps; price?: string }) {
  const { accessibilityID = '', perMonthLabel, screenIdentifier } = summary;
  return (
    <Text>
      <Text testID={accessibilityID + TEST_IDS.TEXT_NEW_PLAN_PRICE}>{price}</Text>
      {'\n'}
      <Body
        testID={accessibilityID + TEST_IDS.TEXT_NEW_PLAN_DURATION}
        size="tiny"
        tone="muted"
        bold={screenIdentifier === ScreenMap.PostPaidScreen}
      >
        {perMonthLabel}
      </Body>
    </Text>
  );
}

/**
 * Draws nothing for a missing or empty text, so callers can pass optional fields as they are.
 */
function Note({ text, isIndented }: { text?: string; isIndented?: boolean }) {
  return text ? (
    <Body size="tiny" tone="strong" style={[styles.note, isIndented && styles.indented]}>
      {text}
    </Body>
  ) : null;
}

/**
 * The note's margin of -6 more than takes up the row's bottom padding of 5, which keeps the note
 * close to the row it belongs to.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 5 },
  apart: { marginTop: 10 },
  note: { marginTop: -6, marginBottom: 10 },
  indented: { marginLeft: 10 },
});
