const DAY = 86_400_000;

/** Whole days are those of the calendar, as the app counts them: when summer time changes, one isn't 24 hours long. */
export function daysAfter(date: Date, days: number) {
  const later = new Date(date);
  later.setDate(later.getDate() + Math.trunc(days));
  return new Date(later.getTime() + (days % 1) * DAY);
}

/** Now plus (or minus) some days. What the sandbox tells is always of late. */
export const daysFromNow = (days: number) => daysAfter(new Date(), days);

/** The first day of a month: 0 is this one, -1 the last. */
export function firstOfMonth(months = 0) {
  const now = new Date();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, 1));
}

export function monthsAfter(date: Date, months: number) {
  const later = new Date(date);
  later.setUTCMonth(later.getUTCMonth() + months);
  return later;
}

/** "2026-05-31" */
export const dayOf = (date: Date) => date.toISOString().slice(0, 10);
