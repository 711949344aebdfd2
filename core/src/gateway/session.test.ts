import { giveFault } from '@test/phone';
import { waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { signOut } from '@/common/slots';
import { API } from './graphql/API';
import { authenticateUserSPS, GET_USER_SESSION } from './graphql/documents/session';
import { RESTAPI } from './rest/RESTAPI';

const signIn = () =>
  API.get(authenticateUserSPS, {
    email: 'emma@tuvora.example',
    password: 'Sandbox1!',
    captcha: '',
    biometricDeviceId: 'test',
  });

test('a refusal that comes late signs out nobody who has signed in since, be it the same customer', async () => {
  const signedOut = jest.fn(async () => undefined);
  signOut.fill(signedOut);
  await signIn();
  for (const match of ['getSessionStatus', '/answer']) {
    await giveFault({ match, kind: 'error', status: 401 });
  }
  const { fetch } = global;
  let arrive = () => {};
  const late = new Promise<void>((done) => {
    arrive = done;
  });
  const ask = () => [API.get(GET_USER_SESSION), RESTAPI.get('/answer', null, Config.epcUrl)];

  const held = jest.fn<ReturnType<typeof fetch>, Parameters<typeof fetch>>(async (...request) => {
    const answer = await fetch(...request);
    await late;
    return answer;
  });
  global.fetch = held;
  const calls = Promise.allSettled(ask());
  await waitFor(() => expect(held).toHaveBeenCalledTimes(2));
  global.fetch = fetch;
  await signIn();
  arrive();
  await calls;
  expect(signedOut).not.toHaveBeenCalled();

  await Promise.allSettled(ask());
  expect(signedOut).toHaveBeenCalledTimes(2);
});
