import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { removeHtmlTags } from '@/common/html/clean';
import { roboto } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { CardText } from '@/components/cards/CardText';
import { cardStyles, textLooks } from '@/components/cards/cardStyles';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { tidyDutchText } from '@/components/html/dutchText';
import { TEST_IDS } from '@/components/testIds';
import { COLORS } from '@/theme/palette';
import { displayTypeOf, getDataWithId, type JoinedOffer, type OfferBlock } from './topUpOffers';

interface PackageListProps {
  data: OfferBlock;
  nlTopupPlan: JoinedOffer[];
  onPressState(row: OfferBlock, offer: JoinedOffer | undefined, displayType: string): void;
}

/** A row with a badge may name its own prices; every other costs what the gateway says. */
export function pricesOf({ badgeText, cost, oldCost }: OfferBlock, offer: JoinedOffer | undefined) {
  if (!badgeText || !cost) return { price: offer && formatAmount(offer.cost / 100) };
  const asNumber = (text: string) => Number(String(text).replace(',', '.'));
  const isLowered = oldCost && asNumber(oldCost) !== asNumber(cost);
  return { price: formatAmount(cost), oldPrice: isLowered ? formatAmount(oldCost) : undefined };
}

/** The price stands beside the title, which needs no sign of its own. */
export const titleOf = ({ title = '' }: OfferBlock) => title.replaceAll('€', '');

/** One offer of a Dutch top-up page. */
export function PackageList({ data, nlTopupPlan, onPressState }: PackageListProps) {
  const { offerId, badgeText, buttonLabel, description } = data;
  const offer = getDataWithId(nlTopupPlan, offerId);
  const { price, oldPrice } = pricesOf(data, offer);
  return (
    <View role="group" aria-label={removeHtmlTags(titleOf(data))} style={[cardStyles.card, styles.card]}>
      {badgeText ? (
        <View style={styles.badge}>
          <AppHtmlRenderer source={{ html: `<b>${badgeText}</b>` }} {...badgeLook} />
        </View>
      ) : null}
      <View style={styles.row}>
        <View style={styles.title}>
          <AppHtmlRenderer source={{ html: tidyDutchText(titleOf(data)) }} {...titleLook} />
        </View>
        <View style={styles.prices}>
          {oldPrice ? (
            <CardText look="quiet" style={styles.struck}>
              {oldPrice}
            </CardText>
          ) : null}
          {price ? <CardText look="title">{price}</CardText> : null}
        </View>
        <Button
          accessibilityID={TEST_IDS.NL_TOPUP_BUTTON + offerId}
          onPress={() => onPressState(data, offer, displayTypeOf(offerId))}
          style={styles.buy}
          reskinViewStyle={styles.buy}
        >
          {buttonLabel}
        </Button>
      </View>
      {description ? <AppHtmlRenderer source={{ html: description }} {...descriptionLook} /> : null}
    </View>
  );
}

/** The same in both looks: a text without margins, whatever its tags. */
function flush<Style extends object>(baseStyle: Style) {
  const tag = { ...baseStyle, marginVertical: 0, paddingHorizontal: 0 };
  const tags = { h2: tag, h3: tag, h4: tag, p: tag };
  return { baseStyle, tagsStyles: tags, reskinTags: tags };
}

const { fontFamily: _, ...quiet } = textLooks.quiet.classic;
const descriptionLook = flush(quiet);
const titleLook = flush({ fontSize: 16, lineHeight: 22, color: textLooks.strong.classic.color });
const badgeLook = flush({
  ...roboto('700'),
  fontSize: 11,
  lineHeight: 16,
  textAlign: 'center',
  color: COLORS.tuvoraWhite,
} as const);

const styles = StyleSheet.create({
  card: { gap: 4, marginBottom: 0, paddingVertical: 12 },
  badge: {
    alignSelf: 'flex-start',
    minWidth: '20%',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: COLORS.tuvoraChambray,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  prices: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
  buy: { width: 'auto', minWidth: 88, paddingHorizontal: 12 },
});
