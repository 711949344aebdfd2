/**
 * The secrets of the phone that the browser plays. Here the browser's cryptography is that of Node.js, and what it
 * stores lies in memory.
 */
function openPage(search: string) {
  // The query has to be in place before the modules load, for those that read it while loading.
  Object.assign(globalThis, { location: { search } });
  // Without this, a second page would get the modules cached for the first one, with the first
  // one's query.
  jest.resetModules();
  return {
    keychain: (require('../storage/keychain.web') as typeof import('../storage/keychain.web')).keychain,
    enclave: (require('../storage/deviceKeys.web') as typeof import('../storage/deviceKeys.web'))
      .SecureEnclaveModule,
    vault: (require('../browser/vault') as typeof import('../browser/vault')).vault,
  };
}

test('a secret is stored sealed, with a key that nobody can read', async () => {
  const { keychain, vault } = openPage('');
  // The spy calls through, so the item is really stored and can be read again below.
  const written = jest.spyOn(vault, 'write');
  expect(await keychain.set('token', 'emma', 'bearer-secret')).toBe(true);
  // Takes the second argument of the first `write`. A key stored through `write` before the item
  // would land here instead.
  const [[, item]] = written.mock.calls as [[string, { sealed: ArrayBuffer }]];
  // Latin-1 turns each byte into one character, so plain text would show among any other bytes.
  // The account has to be sealed as well as the secret.
  expect(Buffer.from(item.sealed).toString('latin1')).not.toMatch(/emma|bearer/);
  await expect(
    vault.read<CryptoKey>('keychain-key').then((key) => crypto.subtle.exportKey('raw', key as CryptoKey)),
  ).rejects.toThrow('not extractable');
  expect(await keychain.get('token')).toEqual({ account: 'emma', secret: 'bearer-secret' });
  await keychain.reset('token');
  expect(await keychain.get('token')).toBeNull();
});

/**
 * Needs the sandbox running at this address. The HTTP status is not looked at: a refusal comes
 * back as its JSON body.
 */
const post = async (path: string, body: object, token = '') => {
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
  const answer = await fetch(`http://localhost:4400/gateway${path}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  return answer.json();
};

/**
 * Gives the result of the first field alone, so `{ data: { biometricLogin: { email } } }` becomes
 * `{ email }`. An error is returned, not thrown, so that a test can match its `code`.
 */
const ask = async (query: string, token?: string) => {
  const { data, errors } = await post('/graphql', { query }, token);
  return errors ? errors[0].extensions : Object.values(data)[0];
};

test.each(['', '?os=android'])('the gateway knows the phone again by its key (%s)', async (search) => {
  const { enclave } = openPage(search);
  const keyId = (await enclave?.generateKeyIos()) ?? '';
  await enclave?.prepareIntegrityTokenAndroid('0');
  // The empty query is falsy and takes the iPhone's way, with the key id; "?os=android" takes
  // Android's token, which needs the preparation above.
  const prove = (text: string) =>
    search ? enclave?.requestIntegrityTokenAndroid(text) : enclave?.attestKeyIos(keyId, text);

  const { crmId, jwtToken } = await ask(`{ authenticateUserSPS(email: "emma@tuvora.example",
    password: "Sandbox1!", biometricDeviceId: "D", captcha: "", channel: "App") { crmId jwtToken } }`);
  const { nonce } = await post('/auth/register-device', { userId: crmId, deviceId: 'D' }, jwtToken);
  const device = { userId: crmId, deviceId: 'D', nonce };
  const verify = (integrityToken?: string) =>
    post('/auth/device-attestation/verify', { ...device, integrityToken }, jwtToken);
  // Both checks use the same nonce, so a proof of the wrong text must not use it up. The wrong one
  // goes first to show that.
  expect(await verify(await prove('something else'))).toMatchObject({ verified: false });
  expect(await verify(await prove(nonce))).toEqual({ success: true, verified: true });

  const challenge = () =>
    ask(
      `mutation { createBiometricChallenge(crmId: "${crmId}", deviceId: "D", channel: "App") {
        challengeId challengeValue } }`,
      jwtToken,
    );
  // Fetches a new challenge for each operation and proves its value, unless the caller brings a
  // proof of its own.
  const answer = async (operation: string, fields: string, proof?: string) => {
    const { challengeId, challengeValue } = await challenge();
    const token = proof ?? (await prove(challengeValue));
    return ask(
      `mutation { ${operation}(crmId: "${crmId}", deviceId: "D", challengeId: "${challengeId}",
        challenge: "${challengeValue}", integrityToken: "${token}", platform: "x", channel: "App") { ${fields} } }`,
      jwtToken,
    );
  };
  // The order counts: the device enrols first, then logs in with the same key.
  expect(await answer('completeBiometricEnrollment', 'success')).toEqual({ success: true });
  expect(await answer('biometricLogin', 'email')).toEqual({ email: 'emma@tuvora.example' });
  // The challenge is fresh and genuine here, so only the forged token can be the reason for the
  // refusal.
  expect(await answer('biometricLogin', 'email', 'forged')).toMatchObject({ code: 'invalid_identity' });
});
