import { NO_NUMBER } from '@/common/constants/markers';
import type { UserDetails } from '@/gateway/store/oldState';
import type { Order } from './order';

const ifNumber = (number?: string) => (number === NO_NUMBER ? undefined : number);

/** The numbers that the lines are for: nothing stands for lines that name none. */
const numbersOfLines = ({ offers, isSimSwap, simSwap }: Order) =>
  new Set([...(isSimSwap ? [simSwap.msisdn] : []), ...offers.map(({ phone }) => phone)]);

/** The number that has to be selected: price, fee and ways to pay go by it. Nothing where it is, or nobody knows. */
export function numberToSelect(order: Order): string | undefined {
  const { user, hasNumber, isFreeSimFlow } = order;
  if (!hasNumber || isFreeSimFlow) return undefined;
  const numbers = [...numbersOfLines(order)].filter((number) => number && user.msisdns?.includes(number));
  return numbers.includes(user.phone) ? undefined : numbers[0];
}

/** The number that the order is for: that of all its lines, else the buyer's. A free SIM has none yet. */
export function numberOf(order: Order): string | undefined {
  const { portIn, guestLogin, user, isLoggedIn } = order;
  const [phone, ...others] = numbersOfLines(order);
  const ofLines = others.length ? undefined : phone;
  // That of a replacement SIM isn't known where another phone has ordered it.
  if (order.isSimSwap && !phone) return undefined;
  const number = ofLines || ifNumber(portIn?.msisdn) || guestLogin?.msisdn || ifNumber(user.phone);
  return !order.isFreeSimFlow && (isLoggedIn || guestLogin) ? number : undefined;
}

/** Who pays, with the number that the checkout shows: since it came into the basket, another may have been selected. */
export const payerOf = (order: Order): UserDetails =>
  order.hasNumber ? { ...order.user, phone: numberOf(order) ?? order.user.phone } : order.user;
