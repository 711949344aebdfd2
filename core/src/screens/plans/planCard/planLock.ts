/*
 * Works out from a contract's renewal whether its plan is locked, and with which words. The status
 * and the promotion's dates go through two checks against one and the same moment, and their
 * results choose the text.
 */
import { Config } from '@/common/config/config';
import { DE, NL } from '@/common/constants/countries';
import { RetentionStatus } from '@/common/enums/users';
import {
  getIsLastMonthBeforeRetentionPromo,
  getIsRetentionPromoActive,
} from '@/common/purchase/retentionPromo';
import type { Texts } from '@/common/types/texts';
import type { RetentionDetails } from '@/gateway/graphql/documents/contracts';

const PROMO_RUNS = 'You can’t change for the current plan because retention promo is now active';

type LockTexts = Texts<'cantChangePlanLastMonthMessage' | 'cantChangePlanActivePromoMessage'>;

/**
 * A missing date becomes `NaN`, not 1970, as a null taken for a number would.
 */
const time = (date: string | null | undefined) => Date.parse(date ?? '');

/** A renewed contract keeps its plan while its promotion runs, and in the last month before. */
export function planLockOf(
  { status, retentionPromo }: Partial<RetentionDetails>,
  texts: LockTexts | undefined,
) {
  const isRenewed = status === RetentionStatus.active;
  const [start, end, now] = [time(retentionPromo?.startsOn), time(retentionPromo?.endsOn), Date.now()];
  const retentionPromoActive = getIsRetentionPromoActive(isRenewed, start, end, now);
  const lastMonthBeforePromo =
    [NL, DE].includes(Config.countryCode ?? '') && getIsLastMonthBeforeRetentionPromo(isRenewed, start, now);
  // The last month is asked first, so its text wins if both checks hold. Without either, the
  // message is undefined.
  return {
    retentionPromoActive,
    lastMonthBeforePromo,
    /** Why the plan can't be changed now. */
    planChangeBlockMessage: lastMonthBeforePromo
      ? texts?.cantChangePlanLastMonthMessage || PROMO_RUNS
      : retentionPromoActive
        ? texts?.cantChangePlanActivePromoMessage
        : undefined,
  };
}
