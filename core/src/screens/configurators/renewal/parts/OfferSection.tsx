/*
 * Lists the offers for the renewal as a group of choice cards, or a notice if none is listed. The
 * model supplies the visible offers, the chosen one and the promotion for each offer id, and a
 * press hands the offer's id back to it. Each card works out its own prices, but looks at the
 * whole list to decide how much room to leave at its side. The button for more or fewer plans
 * changes the model too, which then decides what is listed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getTitleForBundle } from '@/common/format/dataAmounts';
import { OutlineInfoLinkAIcon } from '@/components/cards/OutlineInfoLinkAIcon';
import { TEST_IDS } from '@/components/testIds';
import { CustomTooltip } from '@/components/tooltips/CustomTooltip';
import { ChoiceCard } from '@/screens/configurators/german/parts/ChoiceCard';
import { MonthlyPrice } from '@/screens/configurators/german/parts/MonthlyPrice';
import { ShowMoreButton } from '@/screens/configurators/german/parts/ShowMoreButton';
import { RadioGroup, Section } from '@/screens/configurators/widgets/Section';
import { ExtraDataBadges } from '@/screens/plans/planCard/ExtraDataBadges';
import { getFormattedAmount } from '@/screens/shop/prices/offerPriceUtils';
import { getBundlePriceDiscount, getExtraDataRewardLabels } from '@/screens/shop/prices/offerRewardUtils';
import { getDescription, type RenewalOffer } from '../renewalOffers';
import { renewalID } from '../renewalRows';
import type { Renewal } from '../useRenewalConfigurator';
import { RenderRetetntionDetailBundle } from './RenderRetetntionDetailBundle';

/** The plans that the contract can go on with. */
export function OfferSection({ model }: { model: Renewal }) {
  const { t } = useTranslation();
  const { texts, listed } = model;
  // Also names the radio group, so screen readers hear the same title that is shown.
  const title = texts.planHeading || 'Your sim only plan';
  return (
    <Section title={title} subText={texts.planSubheading || 'All plans comes with umlimited text & calls'}>
      {listed.length === 0 ? (
        <OutlineInfoLinkAIcon text={t('noBundleToChoose')} />
      ) : (
        <RadioGroup label={title}>
          {listed.map((offer) => (
            <OfferCard key={offer.offerId} model={model} offer={offer} />
          ))}
        </RadioGroup>
      )}
      {model.canExpand && (
        <ShowMoreButton
          {...texts.expandButton}
          isOpen={model.isListExpanded}
          onShowMoreStatusChange={model.setListExpanded}
        />
      )}
    </Section>
  );
}

function OfferCard({ model, offer }: { model: Renewal; offer: RenewalOffer }) {
  const { offerId, rewardsList } = offer;
  // An offer without a promotion gives an empty object, so both texts are undefined and the card
  // gets neither band nor tooltip.
  const { promotionLabel, infoIconText } = model.promotionOf(offerId) ?? {};
  const badgeLabel = model.orderTexts.recurringRewardPromotion?.badgeLabel;
  const reward = getBundlePriceDiscount(rewardsList);
  const regular = getFormattedAmount(offer.cost);
  // The reward's amount is itself the price to pay and is not subtracted. A cost of 30 with a
  // reward amount of 20 shows 30 as the old price and 20 as the new one. The month label is passed
  // only when there is no reward.
  const prices = reward
    ? { oldPrice: regular, price: getFormattedAmount(reward.amount) }
    : { price: regular, label: model.texts.monthLabel };
  // The prices of a list stand below each other, whichever of its cards have more to tell.
  const leavesRoom = model.listed.some((listed) => model.promotionOf(listed.offerId)?.infoIconText);

  // The chosen card is found by identity, so model.offer has to be the very object from the list;
  // an equal copy would leave each card unchosen.
  const card = (
    <View style={styles.card}>
      <ChoiceCard
        isOn={offer === model.offer}
        onPress={() => model.handleOfferPress(offerId)}
        testID={renewalID(offerId, TEST_IDS.CONTRACT_RADIOBUTTON_DATAPACK)}
        title={getTitleForBundle(offer) ?? offer.name}
        badges={<ExtraDataBadges labels={getExtraDataRewardLabels({ rewardsList, badgeLabel })} />}
        description={getDescription(offer)}
        price={<MonthlyPrice {...prices} testID={renewalID(offerId)} />}
        style={[leavesRoom && styles.besideInfo, Boolean(promotionLabel) && styles.underBand]}
      />
      {infoIconText ? (
        <CustomTooltip
          showDefaultInfoIcon
          showCrossIcon
          tooltipText={infoIconText}
          infoButtonStyle={styles.info}
        />
      ) : null}
    </View>
  );
  // The band is wrapped around the finished card, whose upper corners are square in that case so
  // that the two join.
  if (!promotionLabel) return card;
  return <RenderRetetntionDetailBundle promotionLabel={promotionLabel}>{card}</RenderRetetntionDetailBundle>;
}

/**
 * The padding of 40 keeps the price clear of the info button, which lies over the card 14 from its
 * right edge. Change the two together.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'center' },
  besideInfo: { paddingRight: 40 },
  underBand: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  // Over the card and not in it: a screen reader finds no button within a choice.
  info: { position: 'absolute', right: 14 },
});
