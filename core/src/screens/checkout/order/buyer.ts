import { NO_NUMBER } from '@/common/constants/markers';
import type { UserDetails } from '@/gateway/store/oldState';
import type { Order } from './order';

const ifNumber = (number?: string) => (number === NO_NUMBER ? undefined : number);

/** The number that the order is for: that of all its lines, else the buyer's. A free SIM has none yet. */
export function numberOf(order: Order): string | undefined {
  const { offers, portIn, guestLogin, user, isLoggedIn } = order;
  const [phone, ...others] = new Set(offers.map((line) => line.phone));
  const ofLines = others.length ? undefined : phone;
  const number = ofLines || ifNumber(portIn?.msisdn) || guestLogin?.msisdn || ifNumber(user.phone);
  return !order.isFreeSimFlow && (isLoggedIn || guestLogin) ? number : undefined;
}

/** Who pays, with the number that the checkout shows: since it came into the basket, another may have been selected. */
export const payerOf = (order: Order): UserDetails =>
  order.hasNumber ? { ...order.user, phone: numberOf(order) ?? order.user.phone } : order.user;
