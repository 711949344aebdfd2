import type { Bill } from '@/gateway/graphql/documents/dashboard';
import type { CatalogueOffer } from './catalogue';
import { dayOf, firstOfMonth, monthsAfter } from './dates';
import { EXTRA, type Extra, type Line, lastDayOf } from './lines';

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

/** Who stays gets a long contract cheaper for the first months. */
export const STAYING = { months: 6, percent: 50 };

export const stayingCut = ({ country, months }: CatalogueOffer) =>
  months === 24 ? { id: `${country.toLowerCase()}-stay-${STAYING.months}`, ...STAYING } : undefined;

const reducedCost = ({ cost }: CatalogueOffer, { percent = 0 } = {}) => cost - (cost * percent) / 100;

/** The plan of a month, in hundredths. The next may bring another one: by a change, or a renewal. */
function planCost(line: Line, month: Date): number {
  const { planChange, retention, plans } = line;
  if (planChange && month > new Date()) return planChange.to.cost;
  if (retention && retention.startsOn <= month) {
    const isCut = month < monthsAfter(retention.startsOn, STAYING.months);
    return reducedCost(retention.offer, isCut ? stayingCut(retention.offer) : undefined);
  }
  return plans[0] ? reducedCost(plans[0].offer, discountOf(line, month)) : 0;
}

/** What was switched on or off since changes no bill of before. */
const isCharged = ({ statusId, endDate, isBilled }: Extra, month: Date) =>
  month > new Date() ? statusId !== EXTRA.ENDED && !(endDate && endDate <= month) : isBilled;

/** What a month of the contract costs, in major units: with its discount and what was used or bought beyond it. */
export function billAmount(line: Line, month: Date): number {
  const charges =
    month > new Date()
      ? line.onNextBill * 100
      : (EXTRA_CHARGES[month.getUTCMonth() % EXTRA_CHARGES.length] ?? 0);
  const lastDay = line.contract?.isCancelled && lastDayOf(line);
  if (lastDay && lastDay <= month) return charges / 100;
  const extras = line.extras.filter((extra) => isCharged(extra, month));
  const cost = extras.reduce((sum, { offer }) => sum + offer.cost, planCost(line, month));
  return Math.round(cost + charges) / 100;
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
