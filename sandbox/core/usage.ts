import type { UsageEntry } from '@/gateway/graphql/documents/engagement';
import { GB } from './catalogue';
import { type Country, type Language, languageOf } from './customers';
import { daysAfter, daysFromNow, firstOfMonth, monthsAfter } from './dates';
import { type Use, usesOn } from './habits';
import { has, type Line } from './lines';
import { reducedBy } from './money';

/** For how long single calls, texts and days of data are kept. */
const DAYS = 90;

const spain = {
  en: 'Spain',
  de: 'Spanien',
  nl: 'Spanje',
  fr: 'Espagne',
  da: 'Spanien',
} as const satisfies Record<Language, string>;

/** Hundredths that a minute or a text costs without a plan. */
export const unitPrice = { GB: 5, DE: 9, NL: 12, FR: 5, DK: 40 } as const satisfies Record<Country, number>;

/** A number that no plan includes, and hundredths that a minute costs there. */
export const hotline = {
  GB: { target: '449098790123', minute: 25 },
  DE: { target: '499009000123', minute: 25 },
  NL: { target: '319009000123', minute: 25 },
  FR: { target: '33899000123', minute: 25 },
  DK: { target: '4590000123', minute: 200 },
} as const satisfies Record<Country, { target: string; minute: number }>;

/** Hundredths that the call to the hotline costs, from January on, in turns. */
const PAID_CALLS = [125, 0, 0, 345, 0, 0];

/**
 * The one call of a month that no plan holds; the next bill of a contract charges it. `month` is its first day, `cost`
 * is in hundredths.
 */
export function paidCallOf({ number, contract, activatedOn }: Line, month: Date) {
  const cost = PAID_CALLS[month.getUTCMonth() % PAID_CALLS.length];
  const since = contract?.from ?? activatedOn;
  const turn = Number(number.msisdn.slice(-2)) + month.getUTCMonth() * 7;
  const date = new Date(month);
  date.setUTCDate(4 + (turn % 20));
  date.setUTCHours(9 + (turn % 7), (turn * 13) % 60, (turn * 29) % 60);
  return cost && since && date >= since && date <= new Date() ? { date, cost } : undefined;
}

interface PaidUse extends Use {
  /** Hundredths. */
  cost?: number;
}

/** Without a plan, each call and text is paid for. */
function withCost(use: Use, { number, plans, country }: Line): PaidUse {
  const isPaid = has(number, 'no-plan') && !plans.some(({ from }) => from <= use.date);
  if (!isPaid || use.type === 'DATA' || use.flow === 'IN') return use;
  return { ...use, cost: reducedBy(0, unitPrice[country] * Math.ceil((use.seconds ?? 1) / 60)) };
}

/** What a number was used for since a day, newest first. */
function usesSince(since: Date, line: Line): PaidUse[] {
  const { number, activatedOn, country, dailyData } = line;
  if (!activatedOn || has(number, 'unused')) return [];
  const uses: PaidUse[] = [];
  for (let day = new Date(); day >= since && daysAfter(day, 1) > activatedOn; day = daysAfter(day, -1))
    uses.push(...usesOn(number.msisdn, day, activatedOn).map((use) => withCost(use, line)));
  const { target, minute } = hotline[country];
  for (let month = firstOfMonth(); monthsAfter(month, 1) > since; month = monthsAfter(month, -1)) {
    const call = paidCallOf(line, month);
    const seconds = Math.round(((call?.cost ?? 0) / minute) * 60);
    if (call) uses.push({ ...call, type: 'VOICE', target, seconds, flow: 'OUT' });
  }
  return uses
    .filter(({ date, type }) => date >= since && (type !== 'DATA' || dailyData))
    .sort((one, other) => other.date.getTime() - one.date.getTime());
}

/** "1.20 GB", "1,20 GB" or "1,20 Go". */
export function formatData(megabytes: number, language: Language): string {
  const text = megabytes >= GB ? `${(megabytes / GB).toFixed(2)} GB` : `${megabytes.toFixed(1)} MB`;
  if (language === 'en') return text;
  const withComma = text.replace('.', ',');
  return language === 'fr' ? withComma.replace('B', 'o') : withComma;
}

/** Middle of last month: a short holiday, so that use abroad shows too. */
function isAbroad(date: Date) {
  const monthsAgo = (new Date().getMonth() - date.getMonth() + 12) % 12;
  return monthsAgo === 1 && date.getDate() >= 12 && date.getDate() <= 16;
}

export interface KeptUse extends PaidUse {
  /** Of data alone. */
  megabytes?: number;
}

/** Every call, text and day of data of a number in the last three months, newest first: as much as is kept of them. */
export function keptUsesOf(line: Line): KeptUse[] {
  if (line.usageHistory === 'OFF') return [];
  return usesSince(daysFromNow(-DAYS), line).map((use) => ({
    ...use,
    target: line.usageHistory === 'SHORTEN' ? use.target?.replace(/...$/, 'xxx') : use.target,
    megabytes: use.data && line.dailyData * use.data,
  }));
}

/** The same as the gateway tells it. */
export const usageOf = (line: Line, language: Language): UsageEntry[] =>
  keptUsesOf(line).map(({ date, type, target, flow, seconds, megabytes, cost = 0 }) => {
    const roaming = isAbroad(date);
    return {
      type,
      date: date.toISOString(),
      target: target ?? null,
      flow: flow ?? null,
      seconds: seconds ?? null,
      usedData: megabytes === undefined ? null : formatData(megabytes, language),
      cost: cost / 100,
      roaming,
      roamingCountry: roaming ? { name: spain[language] } : null,
    };
  });

/** MB, minutes and texts of the last twelve months, the running one last, as bars show them. */
export function monthlyUsage(line: Line) {
  const language = languageOf[line.country];
  const months = Array.from({ length: 12 }, (_, index) => firstOfMonth(index - 11));
  const uses = usesSince(firstOfMonth(-11), line);
  const kept = daysFromNow(-DAYS);
  const series = (amountOf: (use: Use) => number) =>
    months.map((month) => {
      const end = monthsAfter(month, 1);
      const amount = uses
        .filter(({ date }) => date >= month && date < end)
        .reduce((sum, use) => sum + amountOf(use), 0);
      return {
        month: month.toLocaleString(language, { month: 'short', timeZone: 'UTC' }),
        year: String(month.getUTCFullYear()),
        value: Math.round(amount),
      };
    });
  return {
    // No month is like another, where single days don't say otherwise.
    data: series(({ data = 0, date }) => {
      const share = date > kept ? 1 : 0.6 + ((date.getUTCMonth() * 7) % 10) / 25;
      return line.dailyData * data * share;
    }),
    voice: series(({ flow, seconds = 0 }) => (flow === 'OUT' ? seconds / 60 : 0)),
    sms: series(({ type }) => (type === 'SMS' ? 1 : 0)),
  };
}
