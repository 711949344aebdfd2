import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import * as types from '@/common/constants/contentTypes';
import { APP_USER } from '@/common/constants/contentValues';
import { DE, NL } from '@/common/constants/countries';
import { FontFamily } from '@/common/enums/display';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { openURL } from '@/common/links/outside';
import { FontsManager } from '@/common/screen/fonts';
import { getScreenWidth } from '@/common/screen/scale';
import type { ConfigJs } from '@/common/types/configJs';
import type { Dynamic } from '@/common/types/dynamic';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageComponent } from '@/components/images/ImageComponent';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { AwardList } from './AwardList';
import type { BlockPage, OfferContext } from './blockPage';
import { drawFeature } from './featureBlocks';
import { HomeScreenBanner } from './HomeScreenBanner';
import { IconList } from './IconList';
import { addTopUp } from './purchase/addTopUp';
import { buyFromHero, onBuyPressCall } from './purchase/buyOffer';
import { exploreMore, onPressDetailsCall, orderFreeSim } from './purchase/offerPages';
import { StickyCircleButton } from './StickyCircleButton';
import { TextBlock } from './TextBlock';
import { ReasonsBox, TextBox } from './TextBox';
import { tableTags } from './textStyles';

/** An entry of a content page, on its way to the screen. */
export interface Entry {
  entry: Dynamic;
  /** The same, or nothing when the customer is not among those whom it is for. */
  plansObject?: Dynamic;
  page: BlockPage;
  /** The entries that share one carousel. */
  slides: Dynamic[];
  configJs: ConfigJs;
}

interface Row {
  type: string;
  /** Where the block shows; everywhere without it. */
  when?(entry: Entry): boolean;
  draw(entry: Entry): ReactNode;
}

const isIn = (country: string) => Config.countryCode === country;
const isOn =
  (...screens: string[]) =>
  ({ page }: Entry) =>
    screens.includes(page.identifier);

const isOnDashboard = isOn(ScreenMap.DashboardScreen);
const isForCustomer = ({ plansObject }: Entry) => Boolean(plansObject);
const isForApp = ({ entry }: Entry) => !entry.hideUserType?.includes(APP_USER);
/** Editors leave texts empty, and an empty one would be a bare box. */
const isFilled = ({ entry }: Entry) => Boolean(entry.text);

const hasTexts = isOn(
  ScreenMap.changeOwnerScreen,
  ScreenIdentifierEnum.TUVDETAILS,
  ScreenMap.ProductsScreen,
  ScreenMap.termcondition,
  ScreenMap.AddOnScreen,
  ScreenMap.RoamingRateFinderScreen,
  ScreenMap.NewsLetterScreen,
);

const contextOf = ({ page, plansObject }: Entry): OfferContext => ({ ...page, plansObject });

const sellingActions = (entry: Entry) => {
  const context = contextOf(entry);
  const { onBuyPress, planDetailDataObject } = entry.page;
  return {
    onBuyPress: onBuyPressCall({ ...context, onBuyPress }),
    onShowPress: onPressDetailsCall({ ...context, planDetailDataObject }),
  };
};

/** The blocks that content pages are made of. An entry shows as what the rows of its type draw. */
export const blockTable: Row[] = [
  {
    type: types.GET_TABS,
    when: ({ page }) => page.isTabsPage,
    draw: ({ entry, page }) => {
      const { navigation, identifier, params, aemContent, userSessionResponse, onBuyPress } = page;
      const shared = { navigation, identifier, params, aemContent, userSessionResponse, onBuyPress };
      return drawFeature('TabsOfferPlansList', { dataObject: entry, ...shared });
    },
  },
  {
    type: types.GET_IT_NOW,
    when: ({ entry, slides }) => entry === slides[0],
    draw: ({ slides, page }) => (
      <HomeScreenBanner
        data={slides}
        autoplay
        inactiveSlideOpacity={1}
        sliderWidth={getScreenWidth()}
        isButtonNeeded
        buttonPress={orderFreeSim(page.navigation)}
      />
    ),
  },
  {
    type: types.GET_PLANS,
    when: (entry) => !isOnDashboard(entry),
    draw: (entry) => {
      const { navigation, identifier, params } = entry.page;
      return drawFeature('OfferPlanListComponent', {
        dataObject: entry.plansObject,
        navigation,
        identifier,
        params,
        headerTextStyle: styles.offersTitle,
        onExplorePress: exploreMore(contextOf(entry)),
        ...sellingActions(entry),
      });
    },
  },
  {
    type: types.GET_TOP_UP,
    draw: ({ entry, page: { navigation, params, setLoading } }) =>
      drawFeature('TopUpCardComponent', {
        aemContent: entry,
        navigation,
        params,
        onBuy: (amount) => addTopUp(amount, entry, false, navigation, setLoading),
        onAddToCart: (amount) => addTopUp(amount, entry, true, navigation, setLoading),
      }),
  },
  {
    type: types.GET_EMPTY_CART,
    when: (entry) => isForCustomer(entry) && !(isIn(NL) && isOnDashboard(entry)),
    draw: ({ entry, page: { navigation, identifier } }) =>
      drawFeature('ShopBuyUpsellingCard', {
        aemData: entry,
        navigation,
        isEmptyCartScreen: identifier === ScreenMap.EmptyBasketScreen,
      }),
  },
  {
    type: types.STICKYCIRCLE,
    when: isForCustomer,
    draw: ({ entry, page }) => <StickyCircleButton aemContent={entry} navigation={page.navigation} />,
  },
  {
    type: types.HERO_PRODUCT_BANNER,
    draw: (entry) =>
      drawFeature('HeroProductBanner', {
        aemContent: entry.entry,
        plansObject: entry.plansObject,
        identifier: entry.page.identifier,
        navigation: entry.page.navigation,
        onBuyPress: buyFromHero(contextOf(entry)),
      }),
  },
  { type: types.GET_CONTACT_US, draw: ({ entry }) => drawFeature('ContactUs', { data: entry }) },
  { type: types.GET_USP, draw: ({ entry }) => <IconList usp={entry} /> },
  {
    type: types.ROAMINGRATESFINDER,
    draw: ({ entry, page: { navigation, params } }) => (
      <>
        {entry.rlhDescription ? (
          <OutlineInfo
            hideIcon
            htmlDescription={entry.rlhDescription}
            borderColor={SemanticColors.borderSuccess}
            style={styles.roamingNote}
          />
        ) : null}
        {drawFeature('RoamingRateFinderComp', { roamingRateFinderContent: entry, navigation, params })}
      </>
    ),
  },
  {
    type: types.GET_REVIEWS,
    draw: ({ entry }) => drawFeature('TrustPilotCustomerReviews', { aemReviews: entry }),
  },
  {
    type: types.GET_TRUSTPILOT_RATINGS,
    when: ({ configJs }) =>
      Boolean(configJs.trustPilotRatingsEnabledCountries?.includes(Config.countryCode ?? '')),
    draw: ({ entry, page: { navigation } }) =>
      drawFeature('trustPilotRatings', { aemContent: entry, navigation }),
  },
  {
    type: types.GET_PROMO_SUMMARY,
    draw: ({ entry }) => drawFeature('PromoSummary', { promoSummaryData: entry }),
  },
  {
    type: types.GET_PLAN_BENEFITS,
    draw: ({ entry, page: { navigation } }) =>
      drawFeature('PlanBenefits', { planBenefitsData: entry, navigation }),
  },
  {
    type: types.GET_FAQ,
    draw: ({ entry, page: { navigation, identifier, params } }) =>
      drawFeature('FAQs', {
        faqData: entry,
        navigation,
        offerUrl: params.offerUrl,
        mainContainerStyle:
          identifier === ScreenMap.EsimMigrationLandingPage ? styles.transparent : undefined,
      }),
  },
  { type: types.GET_AWARDS, draw: ({ entry }) => <AwardList data={entry} /> },
  {
    type: types.GET_TEXT_DATA,
    when: (entry) => !isIn(DE) && hasTexts(entry) && isFilled(entry),
    draw: ({ entry, page }) => <TextBlock entry={entry} page={page} />,
  },
  {
    type: types.GET_TEXT_DATA,
    when: (entry) => isIn(DE) && isFilled(entry),
    draw: ({ entry, page }) => <TextBox entry={entry} page={page} />,
  },
  {
    type: types.GET_BEST_SIM_ONLY_DEALS_DETAIL_USPLIST,
    when: ({ entry }) => isIn(DE) && Boolean(entry.uspList?.length),
    draw: ({ entry, page }) => <ReasonsBox entry={entry} page={page} />,
  },
  {
    type: types.GET_DASHBOARD_ABOUT_TUVORA,
    when: (entry) => isForCustomer(entry) && !(isIn(DE) && isOnDashboard(entry)),
    draw: ({ entry, page: { navigation, isPrepaid } }) =>
      drawFeature('DashboardFreeSimBanner', { aemContent: entry, isPrepaid, navigation }),
  },
  {
    type: types.GET_WHERE_TO_CALL,
    draw: ({ entry, page: { navigation } }) => drawFeature('SelectCountry', { data: entry, navigation }),
  },
  {
    type: types.GET_INFORMATIVETABLE,
    when: (entry) => isForApp(entry) && isFilled(entry),
    draw: ({ entry, page: { navigation, identifier } }) => (
      <View style={styles.card}>
        <HTMLTextComponent
          isFlush
          text={entry.text}
          tagsStyles={tableTags}
          currentFlow={identifier}
          navigation={navigation}
        />
      </View>
    ),
  },
  {
    type: types.GET_IMAGE_TYPE,
    when: (entry) => isForCustomer(entry) && isOn(ScreenMap.NewsLetterScreen)(entry),
    draw: ({ entry }) => (
      <ImageComponent
        aemContent={entry}
        activeOpacity={1}
        onPress={entry.link ? () => openURL(entry.link) : undefined}
      />
    ),
  },
  {
    type: types.NEWS_LETTER_CARD,
    draw: ({ entry, page: { navigation, params } }) =>
      drawFeature('NewsLetterCard', { aemData: entry, navigation, params }),
  },
  {
    type: types.APP_ACCOUNT_DELETION,
    draw: ({ entry, page: { navigation } }) =>
      drawFeature('DeleteAccountComponent', { aemData: entry, navigation }),
  },
  { type: types.TEXT_IMAGE_BANNER, draw: ({ entry }) => drawFeature('HeroBanner', { data: entry }) },
  {
    type: types.PRODUCT_LANDING_CARDS,
    draw: (entry) =>
      drawFeature('ProductCardList', { data: entry.entry, showBorder: true, ...sellingActions(entry) }),
  },
  {
    type: types.PRODUCT_LANDING_PRODUCT_CARDS,
    draw: (entry) =>
      drawFeature('ProductCardList', {
        data: entry.entry,
        showBorder: false,
        isPrimary: false,
        isCollapsible: false,
        ...sellingActions(entry),
      }),
  },
  { type: types.FAQS, draw: ({ entry }) => drawFeature('Faqs', { data: entry }) },
];

const styles = StyleSheet.create({
  offersTitle: {
    fontSize: 28,
    lineHeight: 34,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    color: COLORS.tuvoraChambray,
  },
  roamingNote: {
    marginHorizontal: 20,
    marginVertical: 16,
    borderColor: Theme.secondaryColors.green,
    backgroundColor: Theme.secondaryColors.newLightGreen,
  },
  transparent: { backgroundColor: 'transparent' },
  card: {
    marginHorizontal: 20,
    marginVertical: 12,
    padding: 20,
    borderRadius: 16,
    backgroundColor: Theme.monochromeColors.white,
  },
});
