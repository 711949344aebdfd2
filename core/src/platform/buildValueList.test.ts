import { readBuildValues, websitesOf } from './buildValueList';

const sandbox = readBuildValues({});

/** A value of its own for everything, as a deployment gives them. */
const complete = {
  ...Object.fromEntries(
    Object.entries(sandbox).map(([name, value]) => [
      `TUVORA_${name}`,
      value.startsWith('{sandbox}') ? `https://${name.toLowerCase()}.tuvora.example` : 'own',
    ]),
  ),
  TUVORA_ENV: 'PROD',
};

test('a build for customers that has its values goes through', () => {
  const values = readBuildValues({
    ...complete,
    TUVORA_sandboxUrl: undefined,
    TUVORA_msisdnCount: undefined,
  });
  expect(values).toMatchObject({ ENV: 'PROD', epcUrl: 'https://epcurl.tuvora.example', msisdnCount: '5' });
});

test('one that lacks some fails, and names each', () => {
  const lacking = {
    ...complete,
    TUVORA_epcUrl: 'http://gateway.tuvora.example',
    TUVORA_telemetryUrl: undefined,
    TUVORA_client_key: 'sandbox-client-key',
    TUVORA_CF_SITE_KEY: ' ',
  };
  const said = [
    'A "PROD" build needs values of its own:',
    'TUVORA_epcUrl is not https',
    'TUVORA_telemetryUrl is missing',
    'TUVORA_client_key is missing',
    'TUVORA_CF_SITE_KEY is missing',
  ];
  expect(() => readBuildValues(lacking)).toThrow(new Error(said.join('\n  ')));
  expect(() => readBuildValues({ ...lacking, TUVORA_ENV: 'SIT' })).not.toThrow();
});

test('links of the https websites open the app', () => {
  const own = { aemUrlUK: 'https://www.tuvora.example', aemUrlDE: 'https://tuvora.example/de/' };
  expect(websitesOf({ ...sandbox, ...own })).toEqual([
    { host: 'www.tuvora.example', path: '' },
    { host: 'tuvora.example', path: '/de' },
  ]);
});
