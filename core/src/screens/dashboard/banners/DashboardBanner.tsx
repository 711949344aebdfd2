import { LogsManager } from '@/analytics/LogsManager';
import { CreativeSlot } from '@/analytics/logTypes';
import type { DynamicPromotionInfo } from '@/common/content/promoBanners';
import { openOutside } from '@/common/links/outside';
import { toContentUrl } from '@/common/links/url';
import { followLink } from '@/common/slots';
import type { Navigation } from '@/navigation/moveTo';
import type { Audience, BannerImage } from './bannerContent';
import { StaticBanner } from './StaticBanner';

interface Picture {
  mobile?: BannerImage;
}

/** A block of the dashboard's page. */
export interface DashboardBannerBlock extends Audience {
  genericBanner?: Picture;
  /** Pictures of single promotions, by their ids. */
  dynamicPromoBanner?: { enable?: boolean; bannerByPromoId?: Partial<Record<string, Picture>> };
}

interface DashboardBannerProps {
  dashboardBanner: DashboardBannerBlock;
  /** Null while it isn't known. */
  isPrepaid?: boolean | null;
  navigation: Navigation;
  /** The customer's contract can't be renewed now. */
  retentionNotEligible: boolean;
  /** The best promotion for a renewal, and the one for a first contract. */
  dynamicRetentionBannerInfo?: DynamicPromotionInfo | null;
  dynamicPrepaidPromotionInfo?: DynamicPromotionInfo | null;
}

type Promotions = Pick<
  DashboardBannerProps,
  'isPrepaid' | 'retentionNotEligible' | 'dynamicRetentionBannerInfo' | 'dynamicPrepaidPromotionInfo'
>;

/** The promotion that the customer can have. */
function promotionFor({ isPrepaid, retentionNotEligible, ...promotions }: Promotions) {
  if (isPrepaid && retentionNotEligible) return promotions.dynamicPrepaidPromotionInfo;
  return isPrepaid || retentionNotEligible ? undefined : promotions.dynamicRetentionBannerInfo;
}

function pictureFor(block: DashboardBannerBlock, promotionId?: string): Picture | undefined {
  const { enable, bannerByPromoId } = block.dynamicPromoBanner ?? {};
  const ofPromotion = enable && promotionId ? bannerByPromoId?.[promotionId] : undefined;
  return ofPromotion ?? (block.genericBanner?.mobile?.valid ? block.genericBanner : undefined);
}

/** A promotion near the top of the dashboard, in the picture made for what the customer can have. */
export function DashboardBanner({ dashboardBanner, navigation, ...promotions }: DashboardBannerProps) {
  const promotionId = promotionFor(promotions)?.promotionId;
  const picture = pictureFor(dashboardBanner, promotionId);
  if (!picture) return null;

  const press = () => {
    const { link, alt, appNavigationLink } = picture.mobile ?? {};
    if (!appNavigationLink) {
      if (link) openOutside(toContentUrl(link));
      return;
    }
    const selectedPromotionLog = {
      promotion_id: appNavigationLink,
      promotion_name: promotionId ?? '',
      creative_slot: CreativeSlot.dashboardBanner,
      creative_name: alt ?? '',
      entry_point: CreativeSlot.dashboardBanner,
    };
    LogsManager.getInstance().logSelectPromotion(selectedPromotionLog);
    followLink(link, { navigation, appNavigationLink, selectedPromotionLog });
  };
  return <StaticBanner banner={picture} onPress={press} />;
}
