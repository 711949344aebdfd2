/*
 * Checks how build values are read from environment variables and which website links follow from
 * them. Reading an empty environment gives the sandbox's values, and from their names the tests
 * derive a complete set for a customer build. Single entries are then overridden to see what
 * passes and what is refused. One test runs the real build script in a process of its own.
 */
import { spawnSync } from 'node:child_process';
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
  TUVORA_ENVIRONMENT: 'live',
  TUVORA_buildNumber: '7',
};

test('a build for customers that has its values goes through, and knows no sandbox', () => {
  const values = readBuildValues({
    ...complete,
    TUVORA_sandboxUrl: undefined,
    TUVORA_msisdnCount: undefined,
    TUVORA_aemUrlDK: 'none',
  });
  expect(values).toMatchObject({
    ENV: 'PROD',
    epcUrl: 'https://epcurl.tuvora.example',
    msisdnCount: '5',
    aemUrlDK: '',
    sandboxUrl: '',
  });
  expect(sandbox.sandboxUrl).toBe('http://localhost:4400');
});

test('one that lacks some fails, and names each with what it is', () => {
  // Each entry is lacking in another way: http instead of https, "none" where that is not
  // accepted, missing, a sandbox key, or blank.
  const lacking = {
    ...complete,
    TUVORA_epcUrl: 'http://gateway.tuvora.example',
    TUVORA_aemUrl: 'none',
    TUVORA_telemetryUrl: undefined,
    TUVORA_client_key: 'sandbox-client-key',
    TUVORA_CF_SITE_KEY: ' ',
    TUVORA_referralPartnerName: undefined,
  };
  const build = () => readBuildValues(lacking);
  for (const line of [
    /^TUVORA_epcUrl= {2}# https only\. the back end: .+, such as https:/m,
    /^TUVORA_telemetryUrl= {2}# the back end: /m,
    /^TUVORA_aemUrl= {2}# not "none"\. /m,
    /^TUVORA_client_key= {2}# the payment provider: /m,
    /^TUVORA_CF_SITE_KEY= /m,
    /^TUVORA_referralPartnerName= {2}# the referral partner: /m,
  ]) {
    expect(build).toThrow(line);
  }
  expect(build).not.toThrow('TUVORA_aemUrlUK');
  // The same gaps are accepted once the environment is SIT instead of PROD.
  expect(() => readBuildValues({ ...lacking, TUVORA_ENV: 'SIT' })).not.toThrow();
});

test('the build says so once, before it begins', () => {
  const env = { ...process.env, TUVORA_ENV: 'PROD' };
  const { stderr } = spawnSync(process.execPath, ['scripts/build.mjs', 'web'], { env, encoding: 'utf8' });
  expect(stderr.match(/^TUVORA_epcUrl=/gm)).toHaveLength(1);
  // Lines beginning with "at" would be a stack trace, which would bury the list of names.
  expect(stderr).not.toMatch(/^ +at /m);
});

test.each([
  ['ENVIRONMENT', 'production'],
  ['buildNumber', '1.2'],
])('no build has the %s "%s"', (name, value) => {
  expect(() => readBuildValues({ [`TUVORA_${name}`]: value })).toThrow(`TUVORA_${name}`);
});

test('links of the https websites open the app', () => {
  // The sandbox's own sites yield no entry, and the closing slash of "/de/" is dropped.
  const own = { aemUrlUK: 'https://www.tuvora.example', aemUrlDE: 'https://tuvora.example/de/' };
  expect(websitesOf({ ...sandbox, ...own })).toEqual([
    { host: 'www.tuvora.example', path: '' },
    { host: 'tuvora.example', path: '/de' },
  ]);
});
