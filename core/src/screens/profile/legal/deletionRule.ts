import type { NumberDetails } from '@/gateway/graphql/documents/numbers';

type Holdings = Partial<Pick<NumberDetails, 'hasPlan' | 'balance'>>;

/** Whether nothing is lost with the account. What isn't known counts as something; only the first balance is credit. */
export const holdsNothing = (numbers: Holdings[] | null | undefined): boolean =>
  numbers?.every(
    ({ hasPlan, balance }) =>
      hasPlan === false && (balance?.length === 0 || balance?.[0]?.currentAmount === 0),
  ) ?? false;
