import { Config } from '@/common/config/config';
import { DE, NL } from '@/common/constants/countries';
import { UserPlanType } from '@/common/enums/users';
import { getConfigJs } from '@/common/store/configJs';
import { dashboardSnapshot, isNumberAwaited, ofSelectedNumber } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';

/** Where the dashboard asks whether a bill is overdue. Elsewhere the record stays "idle" for good. */
const isCheckDue = () =>
  Config.countryCode === NL || (Config.countryCode === DE && Boolean(getConfigJs().dunning?.enableRepayment));

/**
 * Whether the selected number has an overdue bill, by its data or by the dashboard's check. What a failed check leaves
 * behind may have been paid since, and must not hold anybody.
 */
export function selectOwesBill(state: RootState): boolean {
  const { dunningState } = state.apiMinor;
  const check = dunningState.status === 'failure' ? undefined : ofSelectedNumber(state, dunningState);
  return Boolean(dashboardSnapshot(state)?.dunning || check?.isUserInDunningState?.isDunning);
}

/**
 * Whether a push message or a deep link may lead the customer away from the dashboard. One who owes a bill stays
 * there: "blocked". While it isn't known yet, "wait" and ask again when the data or `apiMinor.dunningState` change.
 */
export function dunningGate(state: RootState): 'free' | 'blocked' | 'wait' {
  if (isNumberAwaited(state)) return 'wait';
  if (dashboardSnapshot(state)?.userBillingType?.toLowerCase() !== UserPlanType.POSTPAID) return 'free';
  if (selectOwesBill(state)) return 'blocked';
  const { status } = state.apiMinor.dunningState;
  if (!isCheckDue() || status === 'success') return 'free';
  return status === 'failure' ? 'blocked' : 'wait';
}
