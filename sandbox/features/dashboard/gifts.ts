import { GB } from '@sandbox/core/catalogue';
import { daysFromNow } from '@sandbox/core/dates';
import type { Line } from '@sandbox/core/lines';
import type { Balance, FreeAddon } from '@/gateway/graphql/documents/dashboard';

/** Credit that was given, in major units, and the days until it ends. The Dutch one stands above the plan: one will do. */
const credits = {
  GB: [['Thank you for topping up automatically', 2, 20]],
  NL: [['Verjaardagstegoed', 5, 34]],
} as const;

export function givenCredit({ country, contract, comingContract, autoTopUp, activatedOn }: Line): Balance[] {
  if (contract || comingContract || !activatedOn || (country === 'GB' && !autoTopUp)) return [];
  return (credits[country as 'GB'] ?? []).map(([description, currentAmount, days]) => ({
    currentAmount,
    description,
    expirationDate: daysFromNow(days).toISOString(),
  }));
}

/** Dutch prepaid numbers get a little of everything for free: the offer, what it held, and what is left of it. */
const freebies = [
  ['135001', 'Extra data 1 GB', 'MB', GB, 640],
  ['135100', 'Wereldminuten 100', 'Minutes', 100, 72],
  ['weekend', 'Weekendtegoed', 'Money', 3, 1.75],
] as const;

export const givenAddOns = ({ country, contract, activatedOn }: Line): FreeAddon[] =>
  country !== 'NL' || contract || !activatedOn
    ? []
    : freebies.map(([accountId, name, unit, allowanceValue, currentAmount]) => ({
        accountId,
        name,
        allowanceValue,
        currentAmount,
        expirationDate: daysFromNow(12).toISOString(),
        effectiveDate: daysFromNow(-18).toISOString(),
        unit,
        unitType: unit,
      }));
