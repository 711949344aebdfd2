import type { Customer, Language } from '@sandbox/core/customers';
import { type Fault, LOST } from '@sandbox/core/faults';
import { SESSION } from '@sandbox/core/feature';
import { REFUSED } from '@sandbox/core/missingValues';
import { worldOf } from '@sandbox/core/world';
import { createSandbox, WORLD } from '@sandbox/sandbox';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { phone, resetDevice } from './device/_phone';

const answer = createSandbox();
let cookies = new Map<string, string>();
let underWay = new Set<Request>();
const refusals: string[] = [];

const address = (input: RequestInfo | URL) => (input instanceof Request ? input.url : String(input));

/** The phone's network: every request goes to the sandbox, with the cookies that it set. */
const fetchFromSandbox: typeof fetch = async (input, init) => {
  const request = new Request(input instanceof Request ? input : address(input), init);
  request.headers.set('cookie', [...cookies].map(([name, value]) => `${name}=${value}`).join('; '));
  // An answer that comes after its test has ended must not reach the phone of the next one.
  const [jar, requests] = [cookies, underWay];
  requests.add(request);
  const response = await Promise.resolve(answer(request)).finally(() => requests.delete(request));
  // Nothing arrives of a request that was broken off, nor do its cookies.
  request.signal.throwIfAborted();
  if (response.headers.has(LOST)) throw new TypeError('Network request failed');
  const refusal = response.headers.get(REFUSED);
  if (refusal) refusals.push(decodeURIComponent(refusal));
  for (const cookie of response.headers.getSetCookie()) {
    const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
    if (value) jar.set(name, value);
    else jar.delete(name);
  }
  return response;
};

/** A phone fresh from its box: nothing stored, and no cookies, so the sandbox gives it a world of its own. */
export function resetPhone() {
  resetDevice();
  cookies = new Map();
  underWay = new Set();
  global.fetch = fetchFromSandbox;
}

/** The app bears a failed request without a word, so a test that sent "undefined" would pass by itself. */
export function failOnRefusals() {
  if (refusals.length) throw new Error([...new Set(refusals.splice(0))].join('\n'));
}

/** The addresses that the sandbox has yet to answer. */
export const unanswered = () => [...underWay].map(({ url }) => url);

/** Tells the sandbox to fail: `await giveFault({ match: 'getDashboardData', kind: 'error', status: 500 })`. */
export const giveFault = (fault: Fault) =>
  fetch('http://localhost:4400/sandbox/faults', { method: 'POST', body: JSON.stringify(fault) });

/** The phone of somebody who isn't signed in, or no longer; all else that it has stored stays. */
export function forgetSession() {
  cookies.delete(SESSION);
  phone.keyValues.delete('IS_USER_LOGIN');
}

/** What the sandbox holds for this phone. */
export const world = () => worldOf(cookies.get(WORLD));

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
