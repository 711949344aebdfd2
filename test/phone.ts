import type { Customer, Language } from '@sandbox/core/customers';
import type { Fault } from '@sandbox/core/faults';
import { createSandbox } from '@sandbox/sandbox';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { phone, resetDevice } from './device/_phone';

const answer = createSandbox();
const cookies = new Map<string, string>();

const address = (input: RequestInfo | URL) => (input instanceof Request ? input.url : String(input));

/** The phone's network: every request goes to the sandbox, with the cookies that it set. */
const fetchFromSandbox: typeof fetch = async (input, init) => {
  const request = new Request(input instanceof Request ? input : address(input), init);
  request.headers.set('cookie', [...cookies].map(([name, value]) => `${name}=${value}`).join('; '));
  const response = await answer(request);
  for (const cookie of response.headers.getSetCookie()) {
    const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
    if (value) cookies.set(name, value);
    else cookies.delete(name);
  }
  return response;
};

/** A phone fresh from its box: nothing stored, and no cookies, so the sandbox gives it a world of its own. */
export function resetPhone() {
  resetDevice();
  cookies.clear();
  global.fetch = fetchFromSandbox;
}

/** Tells the sandbox to fail: `await giveFault({ match: 'getDashboardData', kind: 'error', status: 500 })`. */
export const giveFault = (fault: Fault) =>
  fetch('http://localhost:4400/sandbox/faults', { method: 'POST', body: JSON.stringify(fault) });

/** The phone of a customer who signed in at an earlier start: `await signInAs('emma')`, then render the app. */
export async function signInAs(name: string) {
  const answer = await fetch('http://localhost:4400/sandbox/sign-in', {
    method: 'POST',
    body: JSON.stringify({ name }),
  });
  const customer: Customer & { language: Language } = await answer.json();
  phone.keyValues.set('COUNTRY_CODE', customer.country);
  phone.keyValues.set('IS_USER_LOGIN', 'true');
  phone.keyValues.set('IsExistingUser', '1');
  phone.keyValues.set('USER_EMAIL', customer.email);
  phone.keyValues.set(STORAGE_KEYS.LANGUAGE_CODE, customer.language);
  // The question for push messages was put off today.
  phone.keyValues.set('IS_NOTIFICATION_POPUP_SHOWN', 'true');
  phone.keyValues.set('LATER_NOW_DATE', new Date().toLocaleDateString('en-GB').replaceAll('/', '-'));
  return customer;
}
