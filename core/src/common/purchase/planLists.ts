import { RemainingUsageLevel } from '@/common/constants/limits';
import { AEM_VARIANTS } from '@/common/enums/content';
import { getConfigJs } from '@/common/store/configJs';

export interface RecommendedProducts {
  /** Offer ids. */
  list?: string[];
  limit?: number;
}

/**
 * The products that the content recommends, or all where there are none. `tell` hears which of the two it is,
 * unless the customer asked for all.
 */
export function filterRecommendedProducts<Product extends { offerId?: string; testID?: string }>(
  given: Product[] | null | undefined,
  recommended: RecommendedProducts | null | undefined,
  showAll: boolean | undefined,
  tell?: (areRecommended: boolean) => void,
): Product[] {
  const products = given ?? [];
  const { list, limit } = recommended ?? {};
  if (showAll || !list?.length) return products;
  const chosen = products
    .filter(({ offerId, testID }) => list.includes(offerId || testID || ''))
    .slice(0, limit ?? undefined);
  tell?.(chosen.length > 0);
  return chosen.length ? chosen : products;
}

type Level = (typeof RemainingUsageLevel)[keyof typeof RemainingUsageLevel];

/** How much data each plan has left, for analytics. */
export const getPlansUsageRemaining = (
  plans: { data_left?: number | null; total_data?: number | null }[] | null | undefined,
): (Level | undefined)[] | undefined =>
  plans?.map((plan) => {
    const percentage = (Number(plan?.data_left ?? Number.NaN) / Number(plan?.total_data ?? Number.NaN)) * 100;
    if (Number.isNaN(percentage)) return undefined;
    if (percentage < 30) return RemainingUsageLevel.LOW;
    return percentage < 70 ? RemainingUsageLevel.MEDIUM : RemainingUsageLevel.HIGH;
  });

/** The plans of the dashboard without those that stand elsewhere. Only who has bought something has such plans. */
export function getFilteredDashboardPlans<Plan extends { offerId: string }>(
  plans: Plan[] | null | undefined,
  hiddenOfferIds: string[] | null | undefined,
  purchasedBundles: unknown[] | null | undefined,
): Plan[] {
  if (!Array.isArray(plans)) return [];
  if (!hiddenOfferIds || !purchasedBundles?.length) return plans;
  return plans.filter(({ offerId }) => !hiddenOfferIds.includes(offerId));
}

/** The free plans that tide a customer over after a plan has expired. */
export const getFreeDashboardPlans = <Plan extends { offerId: string }>(
  plans: Plan[] | null | undefined,
  grace?: { enabled?: boolean; productIds?: string[] } | null,
): Plan[] =>
  Array.isArray(plans) && grace?.enabled
    ? plans.filter(({ offerId }) => grace.productIds?.includes(offerId))
    : [];

/** Whether offers stand on the primary form of the promotion banner. */
export const isVariantPrimaryOnGlobalConfig = (): boolean =>
  getConfigJs().planOfferModalOptions?.promotionBanner?.variant === AEM_VARIANTS.primary;
