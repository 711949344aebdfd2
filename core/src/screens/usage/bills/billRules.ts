import { type Dayjs, dayjs } from '@/common/dates/dayjs';
import { capitalizeFirstLetter } from '@/common/format/texts';
import type { Bill } from '@/gateway/graphql/documents/dashboard';
import { downloadAddress } from '../details/usageQuery';

type Dated = Pick<Bill, 'period'>;

/** A bar of the chart, or with `showYearSeparator` the mark where an older year begins. */
export interface ChartEntry {
  id: string;
  month?: string;
  amount?: number | null;
  showYearSeparator?: string;
}

/** Undefined where the bill's period is no date. */
export function dayOfBill({ period }: Dated): Dayjs | undefined {
  const day = dayjs(period || null);
  return day.isValid() ? day : undefined;
}

/** A bill without a date stands last. */
export function newestFirst<Each extends Dated>(bills: readonly Each[] | null | undefined): Each[] {
  const timeOf = (bill: Each) => dayOfBill(bill)?.valueOf() ?? Number.MIN_SAFE_INTEGER;
  return [...(bills ?? [])].sort((one, other) => timeOf(other) - timeOf(one));
}

/** The chart of the bills that have a date, with the months in a language. */
export function processServerData(
  bills: readonly Pick<Bill, 'period' | 'totalBillAmount'>[] | null | undefined,
  language: string,
): ChartEntry[] {
  const entries: ChartEntry[] = [];
  let currentYear: string | undefined;
  for (const [position, bill] of newestFirst(bills).entries()) {
    const day = dayOfBill(bill)?.locale(language);
    if (!day) continue;
    const year = day.format('YYYY');
    if (currentYear && year !== currentYear)
      entries.push({ id: `year-${year}`, amount: 0, showYearSeparator: year });
    currentYear = year;
    const month = capitalizeFirstLetter(day.format('MMMM')).slice(0, 3);
    entries.push({ id: String(position), month, amount: bill.totalBillAmount });
  }
  return entries;
}

/** How much of the chart's height a bar takes. A credit, or a bill of nothing, has no share. */
export const shareOf = (amount: number, scale: number): number | undefined =>
  amount > 0 && scale > 0 ? amount / scale : undefined;

/** Where the usage of the month that begins with a bill can be downloaded. */
export function monthAddress(bill: Dated, msisdn: string | undefined): string | undefined {
  const day = dayOfBill(bill);
  return day && downloadAddress({ msisdn, fromDate: day.toDate(), toDate: day.add(1, 'month').toDate() });
}

/** Tells the invoices apart on the phone, so that none replaces another. */
export const invoiceFileName = (bill: Dated): string =>
  `Invoice_${dayOfBill(bill)?.format('YYYY-MM-DD') ?? Date.now()}.pdf`;
