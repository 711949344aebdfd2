import { dayjs } from './dayjs';

/** Month and year of a payment card, such as "3/2027", if it has them. */
function readExpiry(text: unknown) {
  if (typeof text !== 'string') return undefined;
  const [month, year] = text.trim().split('/');
  const number = Number(month);
  return month && year && number >= 1 && number <= 12 ? { month: number, year } : undefined;
}

/** Whether a card was good until a month before this one: "01/20" or "01/2020". */
export function isDateExpired(expiry: unknown): boolean {
  const { month, year } = readExpiry(expiry) ?? {};
  if (!month || !year) return false;
  const century = Math.trunc(dayjs().year() / 100) * 100;
  const fullYear = Number(year) + (year.length === 2 ? century : 0);
  const firstDay = dayjs(new Date(fullYear, month - 1, 1));
  return firstDay.isValid() && firstDay.isBefore(dayjs(), 'month');
}

/** "3/2027" → "03/2027". What is no such expiry stays as it is. */
export function formatMonthYear<Text>(expiry: Text): Text | string {
  const { month, year } = readExpiry(expiry) ?? {};
  return month && /^\d{4}$/.test(year ?? '') ? `${String(month).padStart(2, '0')}/${year}` : expiry;
}
