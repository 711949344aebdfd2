import { UserPlanType } from '@/common/enums/users';

/** Whether a billing or plan type says prepaid. The gateway writes it in capitals, the app's own records don't. */
export const isPrepaidType = (type: string | null | undefined): boolean =>
  type?.toLowerCase() === UserPlanType.PREPAID;
