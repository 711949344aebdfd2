import { RetentionStatus } from '@/common/enums/users';
import type { NumberDetails } from '@/gateway/graphql/documents/numbers';
import type { ContractStanding, RenewalStanding } from '@/state/apiUser/contracts';

/** A number in the chooser. */
export interface NumberChoice {
  msisdn: string;
  nickname?: string | null;
  /** Its credit, in major units. */
  balance?: number | null;
  /** It has an unpaid bill, and nothing can be bought for it. */
  isInDunning?: boolean;
}

/** The numbers that something can be bought for. Of two contracts for one number, the later one counts. */
export function mergeWithDunning(
  numbers: NumberDetails[],
  contracts: ContractStanding[] | null | undefined,
): NumberChoice[] {
  const inDunning = new Map(contracts?.map(({ msisdn, isInDunning }) => [msisdn, Boolean(isInDunning)]));
  return numbers.map(({ msisdn, nickname, balance }) => ({
    msisdn,
    nickname,
    balance: balance?.[0]?.currentAmount,
    isInDunning: inDunning.get(msisdn) ?? false,
  }));
}

export const areAllInDunningTrue = (contracts: ContractStanding[] | null | undefined): boolean =>
  Boolean(contracts?.length && contracts.every(({ isInDunning }) => isInDunning));

/** The numbers whose contract can be renewed. */
export const renewableNumbers = (standings: RenewalStanding[]): NumberChoice[] =>
  standings.flatMap(({ msisdn, nickname, status }) =>
    msisdn && status === RetentionStatus.eligible ? [{ msisdn, nickname }] : [],
  );

/** The number that is marked, and that Continue acts on. */
export function selectedOf(numbers: NumberChoice[], tapped?: string, current?: string) {
  const listed = (wanted?: string) => numbers.find(({ msisdn }) => msisdn === wanted);
  return listed(tapped) ?? listed(current) ?? numbers.find(({ isInDunning }) => !isInDunning);
}
