import { LogsManager } from '@/analytics/LogsManager';
import { CommunityTouchPointType } from '@/analytics/logTypes';
import { AemNavigationType } from '@/common/constants/navigationLinks';
import { JourneyName, StartJourneyTouchPoint } from '@/common/enums/journeys';
import { openURL } from '@/common/links/outside';
import { followLink } from '@/common/slots';
import type { Navigation } from '@/navigation/moveTo';
import { bannerName } from '../bannerContent';
import type { DynamicBannerItem } from './dynamicBanners';

const { ORDER_NEW_SIM, SIM_TYPE_SELECTION, ROAMING_ADD_ONS, community } = AemNavigationType;

/** Journeys whose reports tell where they began. */
const journeys: Partial<Record<string, string>> = {
  [ROAMING_ADD_ONS]: JourneyName.dashboardRoamingBanner,
  [ORDER_NEW_SIM]: JourneyName.dashboardAddSimBanner,
  [SIM_TYPE_SELECTION]: JourneyName.dashboardAddSimBanner,
};

export interface BannerHost {
  navigation: Navigation;
  claim(rewardType: string | number): void;
  /** Puts a free SIM into the cart, and then opens the page. */
  orderSim(openPage: () => void): void;
}

/** The button of a text banner. */
export function followButton(item: DynamicBannerItem, index: number, { navigation, claim }: BannerHost) {
  const { rewardType, ctaLink, appNavigationLink, appSequence } = item;
  if (rewardType) claim(rewardType);
  if (appNavigationLink) followLink(ctaLink, { navigation, appNavigationLink, isStandaloneEntry: true });
  else openURL(ctaLink);
  LogsManager.getInstance().logDynamicBanner(bannerName(appSequence, index), ctaLink);
}

/** A picture that is a link itself. `crmId` is given after an order, for the reports on it. */
export function followPicture(
  item: DynamicBannerItem,
  index: number,
  { navigation, claim, orderSim }: BannerHost,
  order?: { crmId?: string },
) {
  const { rewardType, appNavigationLink, bannerImageLink } = item;
  const link = item.appBannerImageLink || bannerImageLink;
  const logs = LogsManager.getInstance();
  logs.logDynamicBanner(bannerName(item.appSequence, index), link);
  if (rewardType) claim(rewardType);
  if (order) logs.logOrderConfirmationBannerClick(order.crmId, appNavigationLink || item.bannerType);
  else if (appNavigationLink === community) {
    logs.logJoinCommunityClick(CommunityTouchPointType.bannerCaursol);
  }
  if (!appNavigationLink) {
    openURL(link);
    return;
  }
  const relevantJourneyType = journeys[appNavigationLink];
  const openPage = () =>
    followLink(link, {
      navigation,
      appNavigationLink,
      phonesLink: bannerImageLink,
      isStandaloneEntry: true,
      ...(relevantJourneyType && {
        startJourneyTouchPoint: StartJourneyTouchPoint.Dashboard,
        relevantJourneyType,
      }),
    });
  if (appNavigationLink === ORDER_NEW_SIM) orderSim(openPage);
  else openPage();
}
