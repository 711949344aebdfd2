import { Config } from '@/common/config/config';
import { DE, NL } from '@/common/constants/countries';
import { UserPlanType } from '@/common/enums/users';
import { getConfigJs } from '@/common/store/configJs';
import type { RootState } from '@/common/store/stateAccess';

/** Where the dashboard asks whether a bill is overdue. Elsewhere the record stays "idle" for good. */
const isCheckDue = () =>
  Config.countryCode === NL || (Config.countryCode === DE && Boolean(getConfigJs().dunning?.enableRepayment));

/**
 * Whether a push message or a deep link may lead the customer away from the dashboard. One who owes a bill stays
 * there: "blocked". While it isn't known yet, "wait" and ask again when `apiMinor.dunningState` changes.
 */
export function dunningGate({ apiUser, apiMinor }: RootState): 'free' | 'blocked' | 'wait' {
  const dashboard = apiUser.dashboard.data?.getDashboardData;
  if (dashboard?.userBillingType?.toLowerCase() !== UserPlanType.POSTPAID) return 'free';
  const { status, data } = apiMinor.dunningState;
  if (dashboard.dunning || data.isUserInDunningState?.isDunning) return 'blocked';
  if (!isCheckDue() || status === 'success') return 'free';
  return status === 'failure' ? 'blocked' : 'wait';
}
