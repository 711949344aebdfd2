import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import { logViewItemListExpiredBundleFromAEM } from '@/analytics/productLists';
import { useScreenWidth } from '@/common/screen/scale';
import { followLink } from '@/common/slots';
import { Button } from '@/components/buttons/Button';
import { CustomCarousel } from '@/components/images/CustomCarousel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { Navigation } from '@/navigation/moveTo';
import { TabRow } from '../TabRow';
import type { UpsellLayoutProps } from './layout';
import { type BottomCta, badgesOf, getOffersAndEntryPoint } from './upsellTabs';

/** The upsell block as a list: a tab's cards one below the other, and the content's buttons under them. */
export function ShopBuyUpsellingCardNew({
  content,
  tabs,
  selected,
  offers,
  drawCard,
  handleTabChange,
  navigation,
}: UpsellLayoutProps & { navigation: Navigation }) {
  const screenWidth = useScreenWidth();
  const column = { width: Math.round(screenWidth * 0.92) };
  const badges = badgesOf(content);
  const tab = tabs[selected];

  useEffect(() => {
    if (!tab) return;
    const { offerArray, entryPoint } = getOffersAndEntryPoint(tab.key, content);
    logViewItemListExpiredBundleFromAEM(
      offerArray,
      tab.title,
      ExcommerceEntryPointsNames.DASHBOARD_SIMO_30DAY_TILE,
      entryPoint,
    );
  }, [tab?.key]);

  const navigateToViewAllPlans = ({ link, appNavigationType }: BottomCta) => {
    if (!appNavigationType) return;
    LogsManager.getInstance().logDashboardPlanViewAll();
    followLink(link, { navigation, appNavigationLink: appNavigationType, isStandaloneEntry: true });
  };

  return (
    <View style={[styles.panel, { backgroundColor: content.backgroundColor }]}>
      <View style={[column, styles.head]}>
        <Heading level={2} testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_SHOPBUY} style={styles.title}>
          {content.shopBuyLabel}
        </Heading>
        {content.cartDescription ? (
          <Body size="small" testID={TEST_IDS.SHOPBUYUPSELLING_LABEL_CARTDESC} style={styles.centred}>
            {content.cartDescription}
          </Body>
        ) : null}
        <TabRow
          testID={TEST_IDS.DASHBOARD_SHOPUPSELL_TAB}
          tabs={tabs.map(({ title = '' }, index) => ({
            title,
            badge: badges[index],
            testID: TEST_IDS.DASHBOARD_SHOPUPSELL_TAB + title,
          }))}
          selected={selected}
          onSelect={handleTabChange}
          badgeColors={{ ground: content.badgeBgColor, text: content.badgeTextColor }}
          style={styles.tabs}
        />
      </View>
      {tab?.key === 'four_plans' ? (
        <CustomCarousel
          data={offers}
          sliderWidth={screenWidth}
          itemWidth={column.width}
          renderItem={({ item }) => drawCard(item)}
          container={styles.carousel}
        />
      ) : (
        <View style={column}>
          {offers.map((offer, index) => (
            <Fragment key={`${offer.id}${index}`}>{drawCard(offer)}</Fragment>
          ))}
        </View>
      )}
      {content.bottomCtas?.map((cta, index) => (
        <View key={index} style={[column, styles.button]}>
          <Button
            outline={cta.style === 'outline'}
            accessibilityID={TEST_IDS.BTN_JUST_ADD_FREE_SIM_ONLY}
            onPress={() => navigateToViewAllPlans(cta)}
          >
            {cta.text}
          </Button>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingVertical: 20, borderRadius: 12 },
  head: { gap: 6, paddingHorizontal: 5 },
  title: { textAlign: 'center', fontSize: 26, lineHeight: 32 },
  centred: { textAlign: 'center' },
  tabs: { marginTop: 10 },
  carousel: { flex: 0, flexBasis: 'auto' },
  button: { marginTop: 20, paddingHorizontal: 5 },
});
