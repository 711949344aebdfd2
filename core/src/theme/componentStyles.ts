import type { TextStyle } from 'react-native';
import { type buildConfig, convertTextStyleTokens, convertTypographyTokens } from './convertTokens';
import type { TextStyleName } from './designTokens';
import type { scaleTokens } from './scaleTokens';
import { getAddonsCard, getAddonsItem } from './styles/addons';
import { getAlertStyles } from './styles/alert';
import { getBadge } from './styles/badge';
import { getBannerCarousel, getDashboardBanner, getHeroBanner, getSocialProof } from './styles/banners';
import { getBottomSheetStyles } from './styles/bottomSheet';
import { getButtons } from './styles/buttons';
import { getCard } from './styles/card';
import { getCarouselArrows } from './styles/carouselArrows';
import { getFaqs } from './styles/faqs';
import type { StyleGeneratorInput } from './styles/generator';
import { getGroupButtons } from './styles/groupButton';
import { getGroupDropdown } from './styles/groupDropdown';
import { getProductCardList } from './styles/productCardList';
import {
  getBubblePromoSecondaryCard,
  getPromoBubble,
  getPromoBubblePreTitle,
  getPromoBubbleTitle,
} from './styles/promoBubble';
import { getRatings, getTestimonials, getTrustPilot } from './styles/reviews';
import { getServerConnectivity, getSurveyBottomSheetStyles, getVersionCard } from './styles/statusScreens';
import { getSwitch } from './styles/switch';
import { getTooltip } from './styles/tooltip';
import {
  getUsageDetailChartStyles,
  getUsageDetailsChartInfoStyles,
  getUsageDetailsDownloadHistoryStyles,
  getUsageDetailsTabViewStyles,
  getUsageHistoryChartBarStyles,
  getUsageHistoryChartStyles,
} from './styles/usageCharts';
import { textStyleTokens } from './textStyleTokens';
import { typographyTokens } from './typographyTokens';

const typo = convertTypographyTokens(typographyTokens);

/** Without `textDecoration`: a browser would take it for CSS and lose the underline of links. */
const textStyles = Object.fromEntries(
  Object.entries(convertTextStyleTokens(textStyleTokens, typo)).map(
    ([name, { textDecoration, ...style }]) => [name, style],
  ),
) as Record<TextStyleName, TextStyle>;

interface ThemeBase extends ReturnType<typeof buildConfig> {
  scales: typeof scaleTokens;
}

/** A start needs a few of the sets. */
function madeWhenAsked<Sets extends object>(makers: { [Name in keyof Sets]: () => Sets[Name] }): Sets {
  const sets = {} as Sets;
  for (const name of Object.keys(makers) as (keyof Sets)[]) {
    const get = () => {
      const value = makers[name]();
      Object.defineProperty(sets, name, { value, enumerable: true });
      return value;
    };
    Object.defineProperty(sets, name, { get, enumerable: true, configurable: true });
  }
  return sets;
}

/** The style set of each component; widgets take a style from their set by its name. */
export function generateComponentStyles({ colors, scales }: ThemeBase) {
  const input: StyleGeneratorInput = {
    typo,
    ...scales,
    semanticColors: colors.semantic,
    buttonColors: colors.semantic.button,
    textStyles,
  };
  return madeWhenAsked({
    text: () => ({ ...textStyles }),
    buttons: () => getButtons(input),
    card: () => getCard(input),
    tooltip: () => getTooltip(input),
    groupButton: () => getGroupButtons(input),
    badge: () => getBadge(input),
    carouselArrows: () => getCarouselArrows(input),
    testimonials: () => getTestimonials(input),
    ratings: () => getRatings(),
    groupDropdown: () => getGroupDropdown(input),
    faqs: () => getFaqs(input),
    trustPilot: () => getTrustPilot(input),
    productCardList: () => getProductCardList(input),
    socialProof: () => getSocialProof(input),
    heroBanner: () => getHeroBanner(input),
    promoBubble: () => getPromoBubble(input),
    bannerCarousel: () => getBannerCarousel(input),
    promoBubblePreTitle: () => getPromoBubblePreTitle(input),
    promoBubbleTitle: () => getPromoBubbleTitle(input),
    bubblePromoSecondaryCard: () => getBubblePromoSecondaryCard(input),
    dashboardBanner: () => getDashboardBanner(input),
    switch: () => getSwitch(input),
    addonsCard: () => getAddonsCard(input),
    addonsItem: () => getAddonsItem(input),
    alert: () => getAlertStyles(input),
    usageDetailChart: () => getUsageDetailChartStyles(input),
    usageHistoryChartBar: () => getUsageHistoryChartBarStyles(input),
    usageHistoryChart: () => getUsageHistoryChartStyles(input),
    usageDetailsChartInfo: () => getUsageDetailsChartInfoStyles(input),
    usageDetailsDownloadHistory: () => getUsageDetailsDownloadHistoryStyles(input),
    usageDetailsTabView: () => getUsageDetailsTabViewStyles(input),
    surveyBottomSheet: () => getSurveyBottomSheetStyles(input),
    connectivityScreen: () => getServerConnectivity(input),
    versionCard: () => getVersionCard(input),
    bottomSheet: () => getBottomSheetStyles(input),
  });
}

export type ComponentStyles = ReturnType<typeof generateComponentStyles>;
