import { NO_NUMBER } from '@/common/constants/markers';
import type { UserDetails } from '@/gateway/store/oldState';
import type { Order } from './order';

const ifNumber = (number?: string) => (number === NO_NUMBER ? undefined : number);

/** The numbers that the lines are for: nothing stands for lines that name none. */
const numbersOfLines = ({ offers, isSimSwap, simSwap }: Order) =>
  new Set([...(isSimSwap ? [simSwap.msisdn] : []), ...offers.map(({ phone }) => phone)]);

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

/** Who pays, with the number that the checkout shows. Nobody's working phone stands for a replaced SIM's number. */
export function payerOf(order: Order): UserDetails {
  const { user, hasNumber, isSimSwap } = order;
  return hasNumber ? { ...user, phone: numberOf(order) ?? (isSimSwap ? undefined : user.phone) } : user;
}

/** The number that orders on a contract have to name: only an account with several has one. */
export function contractNumberOf(order: Order): string | undefined {
  const { config, user, isPrepaid } = order;
  const isAsked = config.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled;
  const hasSeveral = (user.msisdns?.length ?? 0) > 1;
  return isAsked && hasSeveral && !isPrepaid ? payerOf(order).phone : undefined;
}
