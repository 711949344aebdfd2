import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import { GB } from './catalogue';
import { type Country, languageOf } from './customers';
import { daysFromNow, firstOfMonth, monthsAfter } from './dates';
import { has, type Line } from './lines';
import { cents } from './money';

const DAYS = 90;
/** A short holiday, so that use abroad shows too. */
const ABROAD = { from: 38, to: 34 };

const spain = {
  GB: 'Spain',
  DE: 'Spanien',
  NL: 'Spanje',
  FR: 'Espagne',
  DK: 'Spanien',
} as const satisfies Record<Country, string>;

/** What a minute or a text outside the allowance costs, in major units. */
const unitPrice = { GB: 0.05, DE: 0.09, NL: 0.12, FR: 0.05, DK: 0.4 } as const satisfies Record<
  Country,
  number
>;

/** "1.20 GB", "1,20 GB" or "1,20 Go". */
function formatData(megabytes: number, country: Country): string {
  const text = megabytes >= GB ? `${(megabytes / GB).toFixed(2)} GB` : `${megabytes.toFixed(1)} MB`;
  if (country === 'GB') return text;
  const withComma = text.replace('.', ',');
  return country === 'FR' ? withComma.replace('B', 'o') : withComma;
}

/** Every call, text and day of data of a number in the last three months, newest first: as much as is kept of them. */
export function usageOf(line: Line): UsageEntry[] {
  if (!line.activatedOn || has(line.number, 'unused') || line.usageHistory === 'OFF') return [];
  const { msisdn } = line.number;
  const contact = (index: number) =>
    line.usageHistory === 'SHORTEN'
      ? `${msisdn.slice(0, -3)}xxx`
      : `${msisdn.slice(0, -2)}${11 + ((index * 7) % 88)}`;
  const entries: UsageEntry[] = [];
  for (let day = 0; day < DAYS; day += 1) {
    const date = daysFromNow(-day - 0.04);
    if (date < line.activatedOn) break;
    const roaming = day <= ABROAD.from && day >= ABROAD.to;
    const shared = {
      date: date.toISOString(),
      roaming,
      roamingCountry: roaming ? { name: spain[line.country] } : null,
      target: null,
      flow: null,
      seconds: null,
      usedData: null,
      cost: 0,
    };
    // Quiet and busy days take turns, so that they come out even.
    entries.push({
      ...shared,
      type: 'DATA',
      usedData: formatData(line.dailyData * (day % 2 ? 0.6 : 1.4), line.country),
    });
    if (day % 2 === 0)
      entries.push({
        ...shared,
        type: 'VOICE',
        target: contact(day),
        flow: day % 4 ? 'IN' : 'OUT',
        seconds: 45 + ((day * 97) % 900),
        cost: day % 24 === 12 ? cents(unitPrice[line.country] * 7) : 0,
      });
    if (day % 3 === 1)
      entries.push({
        ...shared,
        type: 'SMS',
        target: contact(day + 3),
        cost: day % 21 === 10 ? unitPrice[line.country] : 0,
      });
  }
  return entries;
}

/** Whether a number did anything before a day. */
const isUsedBefore = ({ activatedOn, number }: Line, day: Date) =>
  Boolean(activatedOn && activatedOn < day) && !has(number, 'unused');

/** MB, minutes and texts of the last twelve months, the running one last, as bars show them. */
export function monthlyUsage(line: Line) {
  const language = languageOf[line.country];
  const months = Array.from({ length: 12 }, (_, index) => firstOfMonth(index - 11));
  const series = (usual: number) =>
    months.map((month) => {
      const isRunning = month.getTime() === firstOfMonth().getTime();
      // No month is like another, and the running one has only begun.
      const share = isRunning ? new Date().getUTCDate() / 31 : 0.6 + ((month.getUTCMonth() * 7) % 10) / 20;
      return {
        month: month.toLocaleString(language, { month: 'short', timeZone: 'UTC' }),
        year: String(month.getUTCFullYear()),
        value: isUsedBefore(line, monthsAfter(month, 1)) ? Math.round(usual * share) : 0,
      };
    });
  return { data: series(line.dailyData * 30), voice: series(140), sms: series(24) };
}
