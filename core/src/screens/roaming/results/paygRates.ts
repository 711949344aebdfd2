import { convertPoundToPenceAndAddSymbol, formatAmount } from '@/common/format/prices';
import { yesNoToBoolean } from '@/common/format/values';
import type { BlockedServices, PaygRate } from './resultsContent';

/** Which rates are for a service that a country may bar. Nobody bars incoming texts. */
const barrable: { type: string; word: string; flag: keyof BlockedServices }[] = [
  { type: 'DATA', word: 'data', flag: 'Data_Blocked_Countries' },
  { type: 'CALLS', word: 'outgoing', flag: 'OG_Voice_Blocked_Countries' },
  { type: 'CALLS', word: 'incoming', flag: 'IC_Voice_Blocked_Countries' },
  { type: 'TEXT', word: 'outgoing', flag: 'OG_SMS_Blocked_Countries' },
];

const isBlocked = (services: BlockedServices, flag: keyof BlockedServices) =>
  yesNoToBoolean(services[flag]) === true;

export const hasBlockedService = (services: BlockedServices) =>
  barrable.some(({ flag }) => isBlocked(services, flag));

/** What stands in place of a price because the country bars the service; nothing where it doesn't. */
export function returnBlockedText(rate: PaygRate, services: BlockedServices, label: string | undefined) {
  const code = rate.sku?.toLowerCase();
  const isBarred = barrable.some(
    ({ type, word, flag }) => rate.PAYG_type === type && code?.includes(word) && isBlocked(services, flag),
  );
  return isBarred ? label : undefined;
}

export const isFree = ({ price }: PaygRate) => String(price).toLowerCase() === 'free';

/** "25p/min", "£1.50/min". */
export function priceOf({ price, price_unit = '' }: PaygRate): string {
  if (isFree({ price })) return String(price);
  return `${Number(price) < 1 ? convertPoundToPenceAndAddSymbol(price) : formatAmount(price)}${price_unit}`;
}

const types = ['DATA', 'CALLS', 'TEXT'] as const;

/** The rates in the sections and the order in which they show. */
export function rateSections(rates: PaygRate[] | undefined) {
  const ranked = [...(rates ?? [])].sort((one, other) => (one.rank ?? 0) - (other.rank ?? 0));
  return types
    .map((type) => ({ type, rates: ranked.filter(({ PAYG_type }) => PAYG_type === type) }))
    .filter((section) => section.rates.length);
}
