import type { Bill } from '@/gateway/graphql/documents/dashboard';
import { dayOf, firstOfMonth, monthsAfter } from './dates';
import { type Line, monthlyCost } from './lines';

const MONTHS = 8;
/** Hundredths for calls outside the allowance, in turns. */
const EXTRA_CHARGES = [0, 125, 0, 0, 345, 0];

/** The price cut that a contract, or a plan that renews by itself, starts with; while it lasts. */
export function discountOf({ contract, plans: [plan] }: Line, at = new Date()) {
  const promotion = plan?.offer.promotion;
  if (!promotion || !plan.renews) return undefined;
  const startsOn = contract?.from ?? plan.from;
  const endsOn = monthsAfter(startsOn, promotion.months);
  return endsOn > at ? { ...promotion, startsOn, endsOn } : undefined;
}

/** What a month of the contract costs, in major units: with its discount and what was used or bought beyond it. */
export function billAmount(line: Line, month: Date): number {
  const discount = discountOf(line, month);
  const charges =
    month > new Date()
      ? line.onNextBill * 100
      : (EXTRA_CHARGES[month.getUTCMonth() % EXTRA_CHARGES.length] ?? 0);
  const plan = line.plans[0]?.offer.cost ?? 0;
  return Math.round(monthlyCost(line, month) - (plan * (discount?.percent ?? 0)) / 100 + charges) / 100;
}

/** The bills of a contract, newest first. The newest is open when it is overdue. */
export function billsOf(line: Line, origin: string): Bill[] {
  const { contract, number } = line;
  if (!contract) return [];
  return Array.from({ length: MONTHS }, (_, index) => firstOfMonth(-index))
    .filter((month) => month >= contract.from)
    .map((month, index) => {
      const isOpen = index === 0 && contract.isBillOverdue;
      return {
        status: isOpen ? 'OPEN' : 'PAID',
        period: month.toISOString(),
        totalBillAmount: billAmount(line, month),
        pdfUrl: `${origin}/gateway/documents/bill/${number.msisdn}/${dayOf(month)}.pdf`,
        paymentLink: isOpen ? `${origin}/gateway/documents/pay/${number.msisdn}` : null,
      };
    });
}
