import type { Bill } from '@/gateway/graphql/documents/dashboard';
import type { CatalogueOffer } from './catalogue';
import { type Charge, chargesOf, totalOf } from './charges';
import type { Language } from './customers';
import { dayOf, firstOfMonth, monthsAfter } from './dates';
import { EXTRA, type Extra, type Line, lastDayOf } from './lines';
import type { Texts } from './texts';
import { paidCallOf } from './usage';

const MONTHS = 8;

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

/** The plan of a month. The next may bring another one: by a change, or a renewal. */
function planCharges(line: Line, month: Date): Charge[] {
  const { planChange, retention, plans } = line;
  if (planChange && month > new Date()) return chargesOf(planChange.to);
  if (retention && retention.startsOn <= month) {
    const isCut = month < monthsAfter(retention.startsOn, STAYING.months);
    return chargesOf(retention.offer, isCut ? stayingCut(retention.offer)?.percent : undefined);
  }
  return plans[0] ? chargesOf(plans[0].offer, discountOf(line, month)?.percent) : [];
}

/** What was switched on or off since changes no bill of before. */
const isCharged = ({ statusId, endDate, isBilled }: Extra, month: Date) =>
  month > new Date() ? statusId !== EXTRA.ENDED && !(endDate && endDate <= month) : isBilled;

/** They are on the bill of the month after. */
function paidCallsIn(month: Date): Texts {
  const name = (language: Language) => month.toLocaleDateString(language, { month: 'long', timeZone: 'UTC' });
  return [
    `Calls outside your plan in ${name('en')}`,
    `Anrufe außerhalb des Tarifs im ${name('de')}`,
    `Gesprekken buiten je bundel in ${name('nl')}`,
    `Appels hors forfait (${name('fr')})`,
    `Opkald uden for pakken i ${name('da')}`,
  ];
}
const purchases: Texts = [
  'One-off purchases',
  'Einmalige Käufe',
  'Eenmalige aankopen',
  'Achats ponctuels',
  'Engangskøb',
];

/** What comes on top of the monthly price: the calls of the month before, and what was bought on the next bill. */
export function oneOffCharges(line: Line, month: Date): Charge[] {
  const before = monthsAfter(month, -1);
  const calls = paidCallOf(line, before)?.cost ?? 0;
  const bought = month > new Date() ? Math.round(line.onNextBill * 100) : 0;
  return [
    { name: paidCallsIn(before), amount: calls },
    { name: purchases, amount: bought },
  ].filter(({ amount }) => amount);
}

/** What the bill of a month lists. */
export function billLines(line: Line, month: Date): Charge[] {
  const lastDay = line.contract?.isCancelled && lastDayOf(line);
  if (lastDay && lastDay <= month) return oneOffCharges(line, month);
  const extras = line.extras.filter((extra) => isCharged(extra, month));
  return [
    ...planCharges(line, month),
    ...extras.flatMap(({ offer }) => chargesOf(offer)),
    ...oneOffCharges(line, month),
  ];
}

/** In major units. */
export const billAmount = (line: Line, month: Date) => totalOf(billLines(line, month));

export const billNumber = ({ contract }: Line, month: Date) =>
  `${contract?.id}-${dayOf(month).slice(0, 7).replace('-', '')}`;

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
