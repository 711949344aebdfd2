import { phone } from '@test/device/_phone';
import { giveFault, signInAs } from '@test/phone';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { inCountry } from '@/common/config/fixtures';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import * as toasts from '@/common/errors/toasts';
import { signOut } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { fetchLoginModuleContentRequest } from '@/content/aemUser';
import { API } from '@/gateway/graphql/API';
import { GET_USER_SESSION } from '@/gateway/graphql/documents/session';
import { updateUser } from '@/gateway/store/oldActions';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { crashReports } from '@/platform/vendors/crashReports';
import { getUserSessionRequest } from '@/state/apiUser';
import { LogoutManager } from './LogoutManager';

const secrets = () => Object.fromEntries([...phone.keychain].map(([key, { password }]) => [key, password]));
const keep = (key: string, password = 'x') =>
  phone.keychain.set(key, { username: key, password, guarded: false });

/** Where the app was sent. */
let opened: Dynamic[];

/** The phone and the store of a customer in the middle of things. */
async function useApp() {
  const { email, crmId, numbers } = await signInAs('emma');
  const msisdn = numbers[0]?.msisdn;
  const store = createAppStore();
  store.dispatch(updateUser({ type: 'registeredUser', emailId: email, crmId, phone: msisdn }));
  store.dispatch(getUserSessionRequest());
  store.dispatch(fetchLoginModuleContentRequest());
  await waitFor(() => expect(store.getState().aemUser.loginModule.status).toBe('success'));
  await waitFor(() => expect(store.getState().apiUser.userSession.status).toBe('success'));
  TemporaryMemory.getInstance().setRenewalType('bundle' as Dynamic, 'their plan');
  return store;
}

beforeEach(() => {
  inCountry('GB');
  opened = [];
  jest
    .spyOn(navigationRef, 'dispatch')
    .mockImplementation(({ payload }: Dynamic) => void opened.push(payload));
  signOut.fill(LogoutManager.getInstance().logout);
});
afterEach(() => jest.restoreAllMocks());

/** Every record that holds an answer. */
const answered = (state: Dynamic): string[] =>
  Object.keys(state).flatMap((slice) =>
    Object.keys(state[slice] ?? {}).filter((name) => state[slice][name]?.status === 'success'),
  );

test('a session that has run out leaves what belongs to the phone, and nothing of its customer', async () => {
  const store = await useApp();
  const language = STORAGE_KEYS.LANGUAGE_CODE;
  const survivors = {
    [language]: 'en',
    [STORAGE_KEYS.Performance]: 'true',
    [STORAGE_KEYS.STORED_VERSION_COUNT]: '{"version":"1.1.0","count":2}',
    TRANSACTION_BANNER_447700900101: 'order-7',
    'SURVEY_COMPLETED_FLOWS_crm-101': '["topup"]',
  };
  const traces = {
    [STORAGE_KEYS.CART_PRODUCTS]: '[{}]',
    [STORAGE_KEYS.SAVED_LOCATION]: '{}',
    [STORAGE_KEYS.IS_LOCATION_SERVICE_ALLOWED]: 'true',
    [STORAGE_KEYS.FCM_TOKEN]: 'older',
    [STORAGE_KEYS.LOCAL_AUTHENTICATION]: 'moved',
  };
  for (const [key, value] of Object.entries({ ...survivors, ...traces })) phone.keyValues.set(key, value);
  phone.files.set('file:///cache/bill.pdf', Buffer.from('%PDF'));
  keep(STORAGE_KEYS.FCM_TOKEN, 'newer');
  for (const key of [
    'CART_ID',
    'ADOBE_TARGET_USER_SESSION_ID',
    'USER_CRM_ID',
    'BIOMETRIC_ENROLLED_FLAG',
  ] as const)
    keep(STORAGE_KEYS[key]);

  // Two calls are refused at the same moment.
  await giveFault({ match: 'getSessionStatus', kind: 'error', status: 401 });
  await Promise.allSettled([API.get(GET_USER_SESSION), API.get(GET_USER_SESSION)]);
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened).toEqual([{ index: 0, routes: [expect.objectContaining({ name: ScreenMap.UserLogin })] }]);
  await waitFor(() => expect(phone.keyValues.get('IS_LOCATION_SERVICE_ALLOWED')).toBe('false'));
  expect(Object.fromEntries(phone.keyValues)).toEqual({
    ...survivors,
    IS_USER_LOGIN: 'false',
    ISLMVNOBANNERCLOSED: 'false',
    IsExistingUser: '1',
    ADD_PAYMENT_OVERLAY_SHOWN: 'false',
    IS_LOCATION_POPUP_ONCE_CLOSED: 'false',
    IS_LOCATION_SERVICE_ALLOWED: 'false',
    IS_LOCATION_SERVICE_DISTANCE_CHECK_ALLOWED: 'false',
    IS_NOTIFICATION_POPUP_SHOWN: 'true',
    ADVERT_OVERLAY_POPUP_SHOWN: 'false',
    Targeting: 'false',
  });
  expect(secrets()).toEqual({
    FCM_TOKEN: 'newer',
    LOCAL_AUTHENTICATION: 'moved',
    // Signing in with biometrics stays possible.
    USER_CRM_ID: 'x',
    BIOMETRIC_ENROLLED_FLAG: 'x',
    BIO_AUTO_MODE: 'false',
    NEW_BIOMETRIC_REGISTRATION: 'false',
    NEW_BIOMETRIC_REGISTRATION_PROFILE: 'false',
  });
  expect(phone.files.has('file:///cache/bill.pdf')).toBe(false);
  expect(store.getState().oldReducer.userDetails).toBeFalsy();
  expect(answered(store.getState())).toEqual([]);
  expect(TemporaryMemory.getInstance().getRenewalType()).toEqual({});

  // Nobody is signed in any more.
  await signOut();
  expect(opened).toHaveLength(1);
});

// Accounts without a number have no such note.
test.each(['leave', 'logout'] as const)('%s takes off whose coming the phone has not noted', async (way) => {
  const store = await useApp();
  phone.keyValues.delete('IS_USER_LOGIN');
  await LogoutManager.getInstance()[way]();
  expect(store.getState().oldReducer.userDetails).toBeFalsy();
  expect(opened).toEqual([{ index: 0, routes: [expect.objectContaining({ name: ScreenMap.UserLogin })] }]);
});

test('a step that fails is told, and the customer is signed out all the same', async () => {
  const store = await useApp();
  const told = jest.spyOn(toasts, 'showToast').mockReturnValue();
  jest.spyOn(keyValueStore, 'clear').mockRejectedValue(new Error('The disk is full.'));
  await signOut();
  expect(told.mock.calls).toEqual([['Something went wrong!', undefined, 'System Error']]);
  expect(store.getState().oldReducer.userDetails).toBeFalsy();
  expect(phone.keyValues.get('IS_USER_LOGIN')).toBe('false');
  expect(opened).toHaveLength(1);
});

test('reports of what comes next don’t name the customer who left', async () => {
  await useApp();
  const emma = { crmId: 'C-1', emailId: 'emma@tuvora.example', phone: '447700900101' };
  await LogsManager.getInstance().logUserProperties(emma);
  const told = [jest.spyOn(crashReports, 'setUserId'), jest.spyOn(crashReports, 'setAttributes')];
  await signOut();
  expect(told.map(({ mock }) => mock.lastCall)).toEqual([[''], [{ email: '', crmId: '', phone: '' }]]);
});
