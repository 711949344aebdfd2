import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getExcomEntryPoint, logSelectItemGenerateTopUpPlan } from '@/analytics/productLists';
import { reportPress } from '@/analytics/reportPress';
import { JourneyName } from '@/common/enums/journeys';
import { formatAmount } from '@/common/format/prices';
import { Button } from '@/components/buttons/Button';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { useCtaColors } from '@/components/buttons/useCtaColors';
import { TopupIconSvg } from '@/components/icons/things';
import { DayBackground } from '@/components/illustrations/backgrounds';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { FeatureBlocks } from '@/content/blocks/featureBlocks';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks } from '../offers/offerStyles';
import { useOfferGates } from '../offers/useOfferGates';
import { type TopUpTile, useTopUpTiles } from './useTopUpTiles';

interface TopUpTexts {
  heading?: string;
  subheading?: string;
  rightTitle?: string;
  rightSubTitle?: string;
  buyTopUpLabel?: string;
}

/** Amounts of credit to choose from, and the button that buys the chosen one. */
export function TopUpCardComponent({
  aemContent,
  navigation,
  params,
  onBuy,
}: FeatureBlocks['TopUpCardComponent']) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { tiles, selected, choose, retry } = useTopUpTiles();
  const { ifRegistered, popups } = useOfferGates({ navigation });
  const texts: TopUpTexts = aemContent ?? {};
  const amountLabel = selected ? `BUY ${formatAmount(selected.amount)} TOP UP` : t('buyTopUp');

  const pick = ({ amount }: TopUpTile) => {
    choose(amount);
    const entryPoint = getExcomEntryPoint(params.startJourneyTouchPoint, JourneyName.topup);
    logSelectItemGenerateTopUpPlan(amount, entryPoint, entryPoint);
  };

  return (
    <View style={styles.block}>
      {!reskin(ReskinTypes.isEnabled) && (
        <View style={StyleSheet.absoluteFill}>
          <DayBackground />
        </View>
      )}
      <View style={styles.head}>
        <Heading level={1} testID={TEST_IDS.TOPUPCREDIT_LABEL_HEADING}>
          {texts.heading || t('topUpCredits')}
        </Heading>
        <Body testID={TEST_IDS.TOPUPCREDIT_LABEL_DESCRIPTION}>
          {texts.subheading || t('topUpCreditsDescription')}
        </Body>
      </View>
      <View
        style={[
          styles.card,
          reskin(ReskinTypes.bg, offerLooks.card),
          reskin(ReskinTypes.border, offerLooks.frame),
        ]}
      >
        <CardHead {...texts} />
        {retry ? (
          <View style={styles.failure}>
            <Body role="alert" tone="error">
              {t('somethingWentWrong')}
            </Body>
            <Button outline onPress={retry}>
              {t('tryAgain')}
            </Button>
          </View>
        ) : (
          <ScrollView
            horizontal
            role="radiogroup"
            aria-label={texts.rightTitle || t('topUpCredits')}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.tiles}
          >
            {tiles.map((tile) => (
              <Tile key={tile.id} tile={tile} isSelected={tile === selected} onPress={() => pick(tile)} />
            ))}
          </ScrollView>
        )}
        <Button
          capitalize
          disabled={!selected}
          accessibilityID={TEST_IDS.TOPUPCREDIT_BUTTON_BUYNOW}
          clickEvent={ScreenMap.PaymentsScreen}
          onPress={() => selected && ifRegistered(() => onBuy(selected))}
          style={styles.inset}
        >
          {texts.buyTopUpLabel || amountLabel}
        </Button>
      </View>
      {popups}
    </View>
  );
}

function CardHead({ rightTitle, rightSubTitle }: TopUpTexts) {
  const reskin = useReskinStyle();
  const size = reskin(ReskinTypes.isGBReskinEnabled) ? 24 : 37;
  const stroke = reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight, old: COLORS.tuvoraBlue });
  return (
    <View style={[styles.cardHead, styles.inset]}>
      <View style={styles.cardTexts}>
        {rightTitle ? (
          <Heading level={3} testID={TEST_IDS.TOPUPCREDIT_LABEL_TITLE}>
            {rightTitle}
          </Heading>
        ) : null}
        {rightSubTitle ? (
          <Body size="small" tone="muted" testID={TEST_IDS.TOPUPCREDIT_LABEL_DESCRIPTION}>
            {rightSubTitle}
          </Body>
        ) : null}
      </View>
      <View style={[styles.badge, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}>
        <TopupIconSvg width={size} height={size} stroke={stroke} />
      </View>
    </View>
  );
}

/** A radio, not a `Button`: a screen reader has to say which amount is the chosen one. */
function Tile({ tile, isSelected, onPress }: { tile: TopUpTile; isSelected: boolean; onPress(): void }) {
  const reskin = useReskinStyle();
  const { buttonColor } = useCtaColors();
  const color = reskin(ReskinTypes.color, { color: SemanticColors.bgBrandStrong, old: buttonColor });
  const label = formatAmount(tile.amount);
  const clickId = TEST_IDS.TOPUPCREDIT_BUTTON_ITEM;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      testID={clickId}
      onPress={() => {
        onPress();
        reportPress({ text: label, element: ScreenMap.PaymentsScreen, clickId });
      }}
      style={[styles.tile, { borderColor: color }, isSelected && { backgroundColor: color }]}
    >
      <Body bold tone={isSelected ? 'onDark' : 'brand'}>
        {label}
      </Body>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 20, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 32 },
  head: { gap: 6 },
  card: {
    gap: 20,
    paddingVertical: 20,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 16,
    backgroundColor: COLORS.tuvoraWhite,
  },
  inset: { marginHorizontal: 20 },
  cardHead: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  cardTexts: { flex: 1, gap: 4 },
  badge: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: COLORS.tuvoraLightBlue,
  },
  // Keeps its room while the amounts are on their way.
  tiles: { flexGrow: 1, minHeight: TOUCH_SIZE + 4, gap: 4, paddingHorizontal: 20 },
  // So narrow that the sixth shows on the narrowest phone that there are more.
  tile: {
    flexGrow: 1,
    minWidth: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 2,
    borderRadius: 12,
  },
  failure: { gap: 12, marginHorizontal: 20 },
});
