import { giveFault } from '@test/phone';
import { renderHook, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { withConfigJs } from '@/common/config/fixtures';
import { throwXhrError } from '@/common/errors/xhrError';
import { signOut } from '@/common/slots';
import { RESTAPI } from './RESTAPI';
import { APITOKENTYPE, usePublicAuthToken } from './usePublicAuthToken';

const signedOut = jest.fn(async () => {});
const sent = () => {
  const [address, init] = (jest.mocked(fetch).mock.lastCall ?? []) as unknown as [string, RequestInit];
  return { address, headers: Object.fromEntries(init.headers as Headers), body: init.body };
};

beforeEach(() => {
  jest.spyOn(global, 'fetch');
  signedOut.mockClear();
  signOut.fill(signedOut);
});
afterEach(() => jest.useRealTimers());

it('asks the content host of the country, with the app’s version', async () => {
  const page = await RESTAPI.get('/en/home.model.json');
  expect(page[':type']).toContain('page');
  expect(sent().address).toMatch(`${Config.aemUrl}/en/home.model.json?appversion=`);
  expect(Object.keys(sent().headers).sort()).toEqual(['accept', 'appversion', 'channel']);

  await RESTAPI.get('/en/home.model.json?offerId=1,2');
  expect(sent().address).toMatch('/home.model.json?offerId=1,2&appversion=');
  await RESTAPI.get('/en/home.model.json?appversion=9');
  expect(sent().address).toMatch(/home\.model\.json\?appversion=9$/);
});

it('sends a POST with country and locale of its own', async () => {
  const form = new FormData();
  form.append('name', 'Emma');
  await RESTAPI.post('/nowhere', { a: 'x y' }, { b: 1 }, Config.epcUrl, { Country: 'XX' }).catch(() => {});
  expect(sent()).toMatchObject({
    address: `${Config.epcUrl}/nowhere?a=x%20y`,
    headers: { country: 'GB', locale: 'en-GB', 'content-type': 'application/json' },
    body: '{"b":1}',
  });
  withConfigJs({ locale: 'de-DE' });
  await RESTAPI.post(`${Config.epcUrl}/form`, null, form, '').catch(() => {});
  expect(sent().headers.locale).toBe('de-DE');
  expect(sent()).toMatchObject({ address: `${Config.epcUrl}/form`, body: form });
  expect(sent().headers).not.toHaveProperty('content-type');
});

it.each([
  ['a response record', 400, { response: { msg: 'Too young' } }, { code: 400, message: 'Too young' }],
  ['an empty response record', 400, { response: { id: 1 } }, { code: 400, message: 'Error' }],
  ['a message without code', 422, { message: 'No' }, { code: '', message: 'No' }],
  ['details', 409, { code: 'X', message: 'No', error: { left: 2 } }, { code: 'X', message: 'No', left: 2 }],
  ['an error record alone', 500, { error: { code: 'Y' } }, { code: 'Y' }],
  ['a page of HTML', 502, '<html>', { code: 502 }],
  ['nothing', 500, '', { code: 500 }],
])('reads an error answer with %s', (_, status, data, error) => {
  expect(throwXhrError({ status, data })).toEqual(error);
});

it('signs out when the back end or the content host knows no session, not when an outside service does', async () => {
  await giveFault({ match: 'answer', kind: 'error', status: 401 });
  await expect(RESTAPI.get('/answer', null, Config.epcUrl)).rejects.toMatchObject({ code: 401 });
  expect(signedOut).toHaveBeenCalledTimes(1);
  await expect(RESTAPI.get('/services/answer', null, 'http://localhost:4400')).rejects.toMatchObject({
    code: 401,
  });
  expect(signedOut).toHaveBeenCalledTimes(1);
});

it.each([
  ['the back end is down', Config.epcUrl, 502, 'down'],
  ['a proxy refuses in its place', Config.epcUrl, 403, 'noAnswer'],
  ['a page of the content is gone', undefined, 404, 'refused'],
])('tells that %s', async (_, base, status, kind) => {
  jest.mocked(fetch).mockResolvedValueOnce(new Response('<html>', { status }));
  await expect(RESTAPI.get('/answer', null, base)).rejects.toMatchObject({ code: status, kind });
});

it('tells that the connection broke', async () => {
  await giveFault({ match: 'answer', kind: 'lost' });
  await expect(RESTAPI.get('/answer')).rejects.toMatchObject({
    message: 'Network request failed',
    kind: 'noAnswer',
  });
});

it('gives up after 30 seconds', async () => {
  await giveFault({ match: 'home', kind: 'silent' });
  jest.useFakeTimers();
  const call = RESTAPI.get('/en/home.model.json');
  const failed = expect(call).rejects.toEqual(
    new Error('Something went wrong. Please try again later. (499)'),
  );
  await jest.advanceTimersByTimeAsync(30_000);
  await failed;
  expect(signedOut).not.toHaveBeenCalled();
});

describe('the token of a web page', () => {
  const tokenOf = async (type?: typeof APITOKENTYPE.SOGAUTH) =>
    (await renderHook(() => usePublicAuthToken(type))).result;

  it('arrives once the back end gave one', async () => {
    const token = await tokenOf();
    await waitFor(() => expect(token.current).toMatch(/^public\./));
  });

  it.each([
    ['stands for none after a failure', { message: 'x', code: 'y' }, '_'],
    [
      'stays empty when the captcha refused',
      { message: 'x', code: 'invisible_captcha_threshold_not_met' },
      '',
    ],
  ])('%s', async (_, error, expected) => {
    await giveFault({ match: 'auth-token', kind: 'error', ...error });
    const token = await tokenOf(APITOKENTYPE.SOGAUTH);
    await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
    await waitFor(() => expect(token.current).toBe(expected));
  });
});
