import { FETCH_PAYMENT_METHOD_UPDATE_URL } from '@/common/constants/aggregatorPaths';
import { CANCELLED, returnUrls } from '@/common/constants/payments';
import { isUnder, toQuery } from '@/common/links/url';
import { buildValues } from '@/platform/buildValues';
import { sandboxOrigin } from '@/platform/sandboxOrigin';

/** How a page of a bank or a payment provider has sent the customer back. */
export interface PaymentReturn {
  isCancelled: boolean;
  /** Decoded. */
  redirectResult?: string;
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** `URLSearchParams` would turn the "+" of a Base64 text into a blank. */
function parameter(address: string, name: string): string | undefined {
  const value = new RegExp(`[?&/]${name}=([^&#]*)`, 'i').exec(address)?.[1];
  return value ? decoded(value) : undefined;
}

/** Nothing for an address that isn't one of the app's two return addresses, or that only mentions one. */
export function readPaymentReturn(address: string): PaymentReturn | undefined {
  if (!Object.values(returnUrls).some((start) => address.startsWith(start))) return undefined;
  const isCancelled = parameter(address, 'resultCode')?.toLowerCase() === CANCELLED;
  return { isCancelled, redirectResult: isCancelled ? undefined : parameter(address, 'redirectResult') };
}

/** Nobody enters a bank's password on a page that travels in the clear. */
export const isSafePaymentPage = (address: string): boolean =>
  /^https:\/\//i.test(address) || isUnder(address, sandboxOrigin(buildValues.sandboxUrl ?? ''));

/** What `fetchPaymentMethodUpdateRequest` takes, to confirm a change of account. */
export const paymentMethodUpdatePath = (orderRef: string | undefined, redirectResult: string | undefined) =>
  `${FETCH_PAYMENT_METHOD_UPDATE_URL}?${toQuery({ orderRef: orderRef && decoded(orderRef), redirectResult })}`;
