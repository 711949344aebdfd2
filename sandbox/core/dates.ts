const DAY = 86_400_000;

/** Now plus (or minus) some days. What the sandbox tells is always of late. */
export const daysFromNow = (days: number) => new Date(Date.now() + days * DAY);

export const daysAfter = (date: Date, days: number) => new Date(date.getTime() + days * DAY);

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
