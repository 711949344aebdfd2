import { failOnRefusals, giveFault, signInAs } from '@test/phone';
import { API } from '@/gateway/graphql/API';
import { GET_MULTI_MSISDN_DETAILS } from '@/gateway/graphql/documents/numbers';
import { aggregator } from '@/state/requests/gatewayCalls';
import { features } from './features';

const ask = (path: string, init?: RequestInit) => fetch(`http://localhost:4400${path}`, init);
const posting = (body: unknown) => ({
  method: 'POST',
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(body),
});

test.each(['resolvers', 'pages', 'contentData'] as const)(
  'no two features hold the same of their %s',
  (part) => {
    const names = features.flatMap((feature) => Object.keys(feature[part] ?? {}));
    expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  },
);

describe('a value that the app did not have', () => {
  const home = '/gb/en/home.model.json';

  test.each<[said: string, path: string, RequestInit]>([
    ['header locale reads "undefined"', home, { headers: { Locale: 'undefined' } }],
    ['header authorization reads "Bearer null"', home, { headers: { authorization: 'Bearer null' } }],
    ['parameter msisdn reads "null"', `${home}?a=1&msisdn=null`, {}],
    ['parameter from reads "NaN-NaN-NaN"', `${home}?from=NaN-NaN-NaN`, {}],
    ['the name of a parameter reads "[object Object]"', `${home}?[object Object]`, {}],
    ['path reads "/gb/en/c/bolton/p/null.model.json"', '/gb/en/c/bolton/p/null.model.json', {}],
    ['path reads "/gb/[object Object]"', '/gb/[object Object]', {}],
    ['variables.ids.0 reads "undefined"', '/gateway/graphql', posting({ variables: { ids: ['undefined'] } })],
    ['body.amount reads "NaN"', '/gateway/payments/adyen/payments', posting({ amount: 'NaN' })],
  ])('is refused, and fails the test: %s', async (said, path, init) => {
    expect((await ask(path, init)).status).toBe(400);
    expect(failOnRefusals).toThrow(said);
  });

  test.each<[string, path: string, RequestInit]>([
    ['a word', `${home}?search=null Empfang&also=annulleren`, {}],
    ['a framed page', home, { headers: { origin: 'null' } }],
    ['a true null', '/gateway/graphql', posting({ query: '{ sandbox }', variables: { msisdn: null } })],
    ['a crash report', '/services/telemetry', posting([{ message: 'undefined is not a function' }])],
  ])('is not seen in %s', async (_, path, init) => {
    expect((await ask(path, init)).status).toBe(200);
  });
});

describe('the fault "null"', () => {
  const match = 'getMultiMsisdnDetails';
  const numbers = async () => (await API.get(GET_MULTI_MSISDN_DETAILS)).getMultiMsisdnDetails;

  test('empties every field of an answer, as often as it is told', async () => {
    await signInAs('emma');
    await giveFault({ match, kind: 'null', times: 1 });
    expect(await numbers()).toMatchObject({ msisdnDetails: null });
    expect((await numbers()).msisdnDetails).toHaveLength(2);

    await giveFault({ match: 'pp-dunning-status', kind: 'null' });
    expect(new Set(Object.values(await aggregator.get('/user/contracts/pp-dunning-status')))).toEqual(
      new Set([null]),
    );
  });

  test('or the named fields alone, wherever they stand', async () => {
    await signInAs('emma');
    await giveFault({ match, kind: 'null', fields: ['nickname'], times: 1 });
    await giveFault({ match, kind: 'null', fields: [match] });
    expect((await numbers()).msisdnDetails[0]).toMatchObject({ msisdn: '447700900101', nickname: null });
    expect(await numbers()).toBeNull();
  });
});
