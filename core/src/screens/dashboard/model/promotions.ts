import { createSelector } from '@reduxjs/toolkit';
import { GET_DASHBOARD_BANNER } from '@/common/constants/contentTypes';
import { NL } from '@/common/constants/countries';
import {
  type DynamicPromotionInfo,
  getDynamicPostpaidPromoBanners,
  getDynamicRetentionBanners,
  type PromotionBanner,
  replaceRetentionBannerByBundle,
} from '@/common/content/promoBanners';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { RetentionDetails } from '@/gateway/graphql/documents/contracts';
import type { Read } from './account';
import * as account from './account';
import { blocksFor } from './banners';
import type { DashboardState } from './dashboardState';
import * as retention from './retention';

const candidates = blocksFor<PromotionBanner>(GET_DASHBOARD_BANNER);

const firstWith = <Field extends keyof PromotionBanner>(banners: PromotionBanner[], field: Field) =>
  banners.find((banner) => Object.keys(banner[field] ?? {}).length > 0)?.[field];

/** Whether the customer's contract can be renewed now, and the page has an offer for it. */
export function isRenewalOpen(root: RootState, own: DashboardState): boolean {
  return (
    Boolean(retention.retentionSegmentBlock(root)) &&
    !retention.retentionPromotion(root, own).retentionIneligible &&
    !retention.retentionBannerMismatch(root, own)
  );
}

/** What decides which promotion the page's banners show. */
interface Promotions {
  /** Contracts that are offered to prepaid customers. */
  contracts: DynamicPromotionInfo | null;
  renewals: DynamicPromotionInfo | null;
  /** What comes with the customer's own renewal. */
  gift: RetentionDetails['uniquePromo'] | undefined;
  isRenewalOffered: boolean;
  planName: string | undefined;
}

/** The banners of a promotion that the back end has, in place of those that the page has for everybody. */
function withPromotion(banners: PromotionBanner[], promotions: Promotions): PromotionBanner[] {
  const { contracts, renewals, gift, isRenewalOffered, planName } = promotions;
  if (contracts && firstWith(banners, 'dynamicPostpaidPromoBanner')?.enable) {
    return getDynamicPostpaidPromoBanners(banners, contracts);
  }
  if (!isRenewalOffered) return banners;
  const renewal = firstWith(banners, 'dynamicRetentionPromoBanner');
  const hasPicture = renewal?.bgImage?.mobile || (gift && renewal?.giftPromoBgImageList?.[gift.id]);
  return renewal?.defaultTitle && hasPicture
    ? getDynamicRetentionBanners(banners, renewals, gift)
    : replaceRetentionBannerByBundle(banners, planName);
}

const contractPromotion: Read<DynamicPromotionInfo | null> = (root, own) =>
  retention.retentionPromotion(root, own).retentionIneligible
    ? retention.prepaidOfferPromotion(root, own)
    : null;

const isRenewalOffered: Read<boolean> = (root, own) =>
  account.country() === NL && account.prepaidFlag(root) === false && isRenewalOpen(root, own);

/**
 * The promotions that the page shows this customer. None shows until it is known whose brand the number is: those
 * that can be closed are not for numbers of partners.
 */
export const promotionBanners = createSelector(
  [
    (root: RootState) => candidates(root),
    account.fmvnoFlag,
    (_: RootState, own: DashboardState) => own.promoBannerClosed,
    contractPromotion,
    (root: RootState, own: DashboardState) => retention.retentionOfferPromotion(root, own),
    (_: RootState, own: DashboardState) => own.retentionInfo.uniquePromo,
    isRenewalOffered,
    (root: RootState) => dashboardSnapshot(root)?.plans?.[0]?.name,
  ],
  (banners, isPartner, isClosed, contracts, renewals, gift, isRenewalOffered, planName) => {
    if (isPartner === undefined) return [];
    const isHidden = ({ id, showCloseButton }: PromotionBanner) =>
      id && showCloseButton && (isPartner || isClosed);
    const promotions = { contracts, renewals, gift, isRenewalOffered, planName };
    return withPromotion(banners, promotions).filter((banner) => !isHidden(banner));
  },
);
