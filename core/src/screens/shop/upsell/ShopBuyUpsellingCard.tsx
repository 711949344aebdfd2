import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { DE, GB } from '@/common/constants/countries';
import { dashboardSnapshot, isNumberAwaited } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { WindowLoader } from '@/components/modal/WindowLoader';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { OfferDetail } from '@/content/offerDetails';
import type { Navigation } from '@/navigation/moveTo';
import { useOfferGates } from '../offers/useOfferGates';
import type { UpsellLayoutProps } from './layout';
import { ShopBuyUpsellingCardNew } from './ShopBuyUpsellingCardNew';
import { UpsellCard } from './UpsellCard';
import { UpsellCarousel } from './UpsellCarousel';
import { UpsellPlanPopup } from './UpsellPlanPopup';
import { buyFromCard, buyFromPopup, openDetailsPage, prefetchAddOns } from './upsellActions';
import { firstTabOf, isListLayout, offersOfTab, tabsOf, type UpsellContent } from './upsellTabs';

interface ShopBuyUpsellingCardProps {
  aemData: UpsellContent;
  navigation: Navigation;
  /** Says above the offers that the basket is empty. */
  isEmptyCartScreen?: boolean;
}

/** In Britain it is only for those who have no plan, as far as is known. */
const selectIsHidden = (state: RootState) =>
  Config.countryCode === GB && (isNumberAwaited(state) || Boolean(dashboardSnapshot(state)?.plans?.length));

/** Sells add-ons and plans in tabs, on the dashboard and in the empty basket. */
export function ShopBuyUpsellingCard({
  aemData: content,
  navigation,
  isEmptyCartScreen = false,
}: ShopBuyUpsellingCardProps) {
  const isHidden = useSelector(selectIsHidden);
  const { ifRegistered, popups } = useOfferGates({ navigation });
  const [chosenTab, handleTabChange] = useState<number>();
  const [inPopup, setInPopup] = useState<OfferDetail>();
  const [isLoading, setLoading] = useState(false);
  useEffect(() => {
    if (Config.countryCode === DE) prefetchAddOns();
  }, []);

  const tabs = tabsOf(content);
  const selected = chosenTab !== undefined && chosenTab < tabs.length ? chosenTab : firstTabOf(content);
  const tab = tabs[selected];
  if (isHidden || !tab) return null;

  const showDetails = (offer: OfferDetail) => {
    if (!openDetailsPage(offer, tab, content, navigation)) setInPopup(offer);
  };
  const buy = (offer: OfferDetail) => ifRegistered(() => buyFromCard(offer, content, navigation, setLoading));
  const layout: UpsellLayoutProps = {
    content,
    tabs,
    selected,
    handleTabChange,
    offers: offersOfTab(tab.key, content),
    drawCard: (offer) => (
      <UpsellCard offer={offer} content={content} onShowDetails={showDetails} onBuy={buy} />
    ),
  };

  return (
    <View>
      {isEmptyCartScreen && content.emptyBasketText ? (
        <View style={styles.emptyBasket}>
          <Heading level={1} testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_EMPTYTITLE} style={styles.centred}>
            {content.emptyBasketText}
          </Heading>
          <Body testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_EMPTYDESC} style={styles.centred}>
            {content.goBackText}
          </Body>
        </View>
      ) : null}
      {isListLayout(content) ? (
        <ShopBuyUpsellingCardNew {...layout} navigation={navigation} />
      ) : (
        <UpsellCarousel {...layout} />
      )}
      {inPopup && (
        <UpsellPlanPopup
          offer={inPopup}
          buyLabel={content.addToCartLabel}
          onClose={() => setInPopup(undefined)}
          onBuy={(offer) => ifRegistered(() => buyFromPopup(offer, navigation, setLoading))}
        />
      )}
      {popups}
      <WindowLoader isVisible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  emptyBasket: { gap: 6, marginHorizontal: 20, paddingTop: 24, paddingBottom: 8 },
  centred: { textAlign: 'center' },
});
