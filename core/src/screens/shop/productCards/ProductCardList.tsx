/*
 * Draws the offers of one group as cards, with a control above them to change the group. Groups
 * and options are worked out from the content on each render; the state holds just the customer's
 * choice and the offer shown in the pop-up. Choosing a group opens its first card, and toggling a
 * card keeps the group. Purchases from the cards and the pop-up both pass through the offer gates,
 * which may put pop-ups of their own in between.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { filterProductCardCtas, mapButtonVariant } from '@/common/content/ctas';
import { followLink } from '@/common/slots';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { GroupButton } from '@/components/kit/GroupButton';
import { Text } from '@/components/kit/Text';
import type { OfferDetail } from '@/content/offerDetails';
import { TextStyles } from '@/theme/designTokens';
import { useTheme } from '@/theme/ThemeProvider';
import { useOfferGates } from '../offers/useOfferGates';
import { OfferDetailsPopup } from '../popups/OfferDetailsPopup';
import { GroupDropdown } from './GroupDropdown';
import {
  type ContentButton,
  type GroupOption,
  groupsOf,
  optionsOf,
  type ProductListContent,
  shownOffers,
} from './productGroups';

interface ProductCardListProps {
  data?: ProductListContent;
  /** A drop-down over the cards; else a heading and group buttons on the brand's colour. */
  isPrimary?: boolean;
  /** One card is open at a time; else all are. */
  isCollapsible?: boolean;
  /** A press on the open card closes it. */
  allowExpandedCardCollapse?: boolean;
  /** Marks the open card. */
  showBorder?: boolean;
  /**
   * Applies to the box around the cards, not to the whole component.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Gets the offer that leaves the gates, which can be the paired alternative and not the one on
   * the pressed card.
   */
  onBuyPress?(offer: OfferDetail): void;
  /** Called for offers that have a page of their own, with the offer's place among the cards. */
  onShowPress?(offer: OfferDetail, index: number): void;
}

/** What the customer has chosen. It holds for the content that it was chosen in. */
interface Choice {
  /**
   * Compared by reference. A caller that passes a new object with equal content resets the group
   * and the open card, so the object has to stay the same between renders.
   */
  data: ProductListContent;
  key?: string;
  /**
   * The place among the shown offers; undefined when the customer has closed the open card.
   */
  openCard?: number;
}

/**
 * Kept outside the component so that the default is the same object on each render. A fresh one
 * would not match the remembered choice and would discard it.
 */
const noContent: ProductListContent = {};

/** Offers as cards of the refreshed look, in groups between which the customer switches. */
export function ProductCardList({
  data = noContent,
  isPrimary = true,
  isCollapsible = true,
  allowExpandedCardCollapse = false,
  showBorder = false,
  containerStyle,
  onBuyPress,
  onShowPress,
}: ProductCardListProps) {
  const looks = useTheme().components.productCardList;
  const gates = useOfferGates({ onBuy: onBuyPress, altPlanConfigs: data.altPlanConfigs });
  const [choice, setChoice] = useState<Choice>();
  // Setting an offer shows its details, and undefined takes them away.
  const [inPopup, setInPopup] = useState<OfferDetail>();

  const groups = groupsOf(data);
  const options = optionsOf(groups);
  // Settled while rendering and not in an effect, so new content starts at its first group and
  // first card at once, without a render that applies the old choice to it.
  const { key, openCard } = choice?.data === data ? choice : { key: options[0]?.key, openCard: 0 };
  // Relies on the options standing in the same order as the groups, one for each. A key that
  // matches none gives the index -1 and so no group.
  const group = groups[options.findIndex((option) => option.key === key)];
  const offers = shownOffers(group, data.generalLabels);
  // Without tabs the customer can't leave the first group, so offers in the others must not keep
  // the list on screen.
  const withinReach = data.hideTabs ? groups.slice(0, 1) : groups;
  // Asks about all reachable groups, not just the chosen one: an empty group keeps its selector so
  // that the customer can move on. The return has to stay below the hooks, which must run in the
  // same order on each render.
  if (!withinReach.some((one) => shownOffers(one).length > 0)) return null;

  return (
    <View style={isPrimary ? looks.container : looks.secondaryContainer}>
      {!data.hideTabs && (
        <Selector
          {...{ data, isPrimary, options }}
          value={key ?? ''}
          onChange={(chosen) => setChoice({ data, key: chosen, openCard: 0 })}
        />
      )}
      <View style={[looks.cardList, containerStyle, !isPrimary && looks.secondaryContainerBG]}>
        {offers.map((offer, index) => {
          // With card 0 open, cards 1 and 2 are collapsed. If openCard is undefined no index
          // equals it, so they all are; a list that isn't collapsible shows each one open.
          const isCollapsed = isCollapsible && index !== openCard;
          return (
            <Card
              key={offer.id ?? index}
              offer={offer}
              isPrimary={isPrimary}
              ctas={filterProductCardCtas(group?.productCardCtas)}
              isCollapsed={isCollapsed}
              isToggleEnabled={isCollapsible && (isCollapsed || allowExpandedCardCollapse)}
              onToggle={() => setChoice({ data, key, openCard: isCollapsed ? index : undefined })}
              containerStyle={showBorder && !isCollapsed && looks.expandedCard}
              onBuyPress={() => gates.buy(offer)}
              onShowDetailsPress={() => (offer.detailsLink ? onShowPress?.(offer, index) : setInPopup(offer))}
            />
          );
        })}
        {!isPrimary &&
          group?.ctas?.map((button, index) => button?.label && <EndButton key={index} {...button} />)}
      </View>
      <OfferDetailsPopup
        offer={inPopup}
        buyLabel={data.buttonLabel}
        hideValidity={data.hideValidity}
        onClose={() => setInPopup(undefined)}
        onBuy={gates.buyWithoutUpsell}
      />
      {gates.popups}
    </View>
  );
}

interface SelectorProps {
  data: ProductListContent;
  isPrimary: boolean;
  options: GroupOption[];
  value: string;
  onChange(key: string): void;
}

/**
 * The rest holds the options, the value and the callback, so both kinds of control are driven by
 * the same three props.
 */
function Selector({ data: { tabs, title }, isPrimary, ...choosing }: SelectorProps) {
  const looks = useTheme().components.productCardList;
  if (isPrimary) {
    // Tabs come either as a plain list or as an object around it, and just the object can carry a
    // label.
    const listTitle = Array.isArray(tabs) ? undefined : tabs?.dropdownLabel;
    return <GroupDropdown {...choosing} listTitle={listTitle} containerStyle={looks.groupButton} />;
  }
  return (
    <View style={[looks.secondaryHeader, styles.header]}>
      {title?.text ? (
        <Text role="heading" aria-level={2} variant={TextStyles.h2} style={looks.secondaryTitle}>
          {title.text}
        </Text>
      ) : null}
      <GroupButton {...choosing} isDarkBg />
    </View>
  );
}

function EndButton({ label, variant, styleVariant, icon, app }: ContentButton) {
  const looks = useTheme().components.productCardList;
  // The fallback lets a button without app data still be drawn. Pressing it does nothing, as a
  // link is followed only if there is a navigation link with it.
  const { link, appNavigationLink } = app ?? {};
  return (
    <Button
      variant={mapButtonVariant(variant, styleVariant)}
      variantSize="medium"
      icon={icon}
      containerStyle={looks.secondaryEndCta}
      onPress={() => appNavigationLink && followLink(link, { appNavigationLink })}
    >
      {label}
    </Button>
  );
}

const styles = StyleSheet.create({ header: { paddingTop: 16, paddingHorizontal: 20 } });
