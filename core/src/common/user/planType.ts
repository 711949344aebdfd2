import { UserPlanType } from '@/common/enums/users';

/** Whether a billing or plan type says prepaid. The gateway writes it in capitals, the app's own records don't. */
export const isPrepaidType = (type: string | null | undefined): boolean =>
  type?.toLowerCase() === UserPlanType.PREPAID;

/** How a number is billed, as the account's contracts tell; nothing until they do. */
export function planTypeOf(
  number: string | undefined,
  contracts: { msisdn: string | null }[] | null | undefined,
): string | undefined {
  if (!contracts) return undefined;
  return contracts.some(({ msisdn }) => msisdn === number) ? UserPlanType.POSTPAID : UserPlanType.PREPAID;
}
