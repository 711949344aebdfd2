import { UserPlanType } from '@/common/enums/users';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';

/** Of the selected number: its billing type, and until that is known what the customer's record says. */
export const selectBillingType = (state: RootState): string | undefined =>
  dashboardSnapshot(state)?.userBillingType || state.oldReducer.userDetails?.planType;

export const selectIsPrepaidCustomer = (state: RootState): boolean => isPrepaidType(selectBillingType(state));

export const selectIsContractCustomer = (state: RootState): boolean =>
  selectBillingType(state)?.toLowerCase() === UserPlanType.POSTPAID;
