import { PlanType } from '@/common/enums/plans';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';

/** Of the selected number: its billing type, and until that is known what the customer's record says. */
export const selectBillingType = ({ apiUser, oldReducer }: RootState): string | undefined =>
  apiUser.dashboard.data?.getDashboardData?.userBillingType || oldReducer.userDetails?.planType;

export const selectIsPrepaidCustomer = (state: RootState): boolean => isPrepaidType(selectBillingType(state));

export const selectIsContractCustomer = ({ apiUser, oldReducer }: RootState): boolean =>
  apiUser.dashboard.data?.getDashboardData?.userBillingType?.toLowerCase() === PlanType.POST_PAID ||
  oldReducer.userDetails?.planType === PlanType.POST_PAID;
