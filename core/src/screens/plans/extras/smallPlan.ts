import { getOfferDataValue } from '@/common/content/offers';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';

/** Data of the small contract bundle, which has no room for extras. */
export const SMALL_BUNDLE_MB = 512;

/** Whether the customer changes to the small plan. */
export function isChangingToSmallPlan({ oldReducer }: RootState): boolean {
  const requests: Dynamic[] = oldReducer.changePlanRequested ?? [];
  const pending = requests.find(({ effectiveDate }) => !effectiveDate);
  return getOfferDataValue(pending?.newPlan) === SMALL_BUNDLE_MB;
}
