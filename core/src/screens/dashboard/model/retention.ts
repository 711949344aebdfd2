import { createSelector } from '@reduxjs/toolkit';
import { getDynamicOffersPromotionInfo } from '@/common/content/promoBanners';
import { RetentionStatus, UserConnectionType } from '@/common/enums/users';
import {
  getIsRetentionPromoBillOnlyActive,
  getRetentionShowForValue,
} from '@/common/purchase/retentionPromo';
import type { RootState } from '@/common/store/stateAccess';
import type { Texts } from '@/common/types/texts';
import type { RenewalBannerBlock } from '@/screens/contracts/RetentionRenewBanner';
import { planLockOf } from '@/screens/plans/planCard/planLock';
import type { FreeSimBannerBlock } from '../banners/DashboardFreeSimBanner';
import { type Read, segments } from './account';
import { retentionBannerDE1M } from './banners';
import { blocksOf, pageList, pageMap } from './contentBlocks';
import type { DashboardState } from './dashboardState';

const time = (date: string | undefined) => Date.parse(date ?? '');

/** Where the renewal of the contract stands, and what its promotion does to the plan. */
export function retentionPromotion(root: RootState, { retentionInfo }: DashboardState) {
  const promotion = retentionInfo.retentionPromo;
  const plans = blocksOf(pageMap(root)).plans;
  const [start, end, now] = [time(promotion?.startsOn), time(promotion?.endsOn), Date.now()];
  const retentionActive = retentionInfo.status === RetentionStatus.active;
  const lock = planLockOf(retentionInfo, plans);
  return {
    ...lock,
    retentionActive,
    retentionIneligible: retentionInfo.status !== RetentionStatus.eligible,
    retentionPromoPending: now < start,
    billOnlyPromoActive: getIsRetentionPromoBillOnlyActive(retentionActive, start, end, now, promotion),
    euroCreditPromoActive: Boolean(
      lock.retentionPromoActive &&
        plans?.pendingRetentionWithEuroCreditBonusLabel &&
        promotion?.oneTimeOfferCreditBonus,
    ),
  };
}

type SegmentBlock = FreeSimBannerBlock & Texts<'userType' | 'onClickRedirectUrl'>;

/** The block of the page that is for customers whose contract can be renewed. */
export const retentionSegmentBlock = createSelector(
  [pageList, segments],
  (list, showfor): SegmentBlock | undefined =>
    showfor.includes('postpaid_retention')
      ? list.find(({ showUserType }) => showUserType?.some((segment: string) => showfor.includes(segment)))
      : undefined,
);

const contractLength: Read<number | undefined> = (_, { retentionInfo }) =>
  retentionInfo.current?.durationInMonths;

/** The banner that offers a renewal, by the length of the contract. */
export const retentionRenewBanner: Read<RenewalBannerBlock | undefined> = (root, own) => {
  const months = contractLength(root, own);
  if (months === 1) return retentionBannerDE1M(root);
  return months === 24 ? blocksOf(pageMap(root)).retentionBanner : undefined;
};

export const retentionRenewAllowed: Read<boolean> = (root, own) => {
  const segment = getRetentionShowForValue(contractLength(root, own));
  return Boolean(segment && retentionRenewBanner(root, own) && segments(root).includes(segment));
};

const monthsOfUserType: Partial<Record<string, number>> = {
  [UserConnectionType.twentyfourMonths]: 24,
  [UserConnectionType.oneMonth]: 1,
};

/** Whether the renewal block is for contracts of another length than the customer's. */
export const retentionBannerMismatch: Read<boolean> = (root, own) => {
  const userType = retentionSegmentBlock(root)?.userType;
  return Boolean(userType && monthsOfUserType[userType] !== contractLength(root, own));
};

export const retentionOfferPromotion = createSelector(
  [(_: RootState, own: DashboardState) => own.retentionInfo.bestOffers],
  (offers) => getDynamicOffersPromotionInfo(offers),
);

export const prepaidOfferPromotion = createSelector(
  [(_: RootState, own: DashboardState) => own.postpaidBestOffers],
  (offers) => getDynamicOffersPromotionInfo(offers),
);
