import { inApp } from '@test/show';
import { createAppStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { updateUser } from '@/gateway/store/oldActions';
import { getUserPostpaidStatusRequest } from '../apiUser';
import { usePostpaidMultiMsisdn } from './usePostpaidMultiMsisdn';

const signIn = async (name: string) => {
  const answer = await fetch('http://localhost:4400/sandbox/sign-in', {
    method: 'POST',
    body: JSON.stringify({ name }),
  });
  const { numbers } = (await answer.json()) as Dynamic;
  return numbers.map(({ msisdn }: Dynamic) => msisdn) as string[];
};

/** The answers for a customer, and a way to change the store. */
async function watchFor(name: string, planType: string) {
  const msisdns = await signIn(name);
  const store = createAppStore();
  const give = (type: string, data: Dynamic) =>
    act(async () => store.dispatch({ type, payload: { data, owner: msisdns[0] } }));
  store.dispatch(updateUser({ type: 'registeredUser', msisdns, planType, phone: msisdns[0] }));
  await give('FETCH_CONFIG_CONTENT_SUCCESS', {
    applicationConfigs: { multiMsisdnsConfigs: { postpaid: { enabled: true } } },
  });
  const { result } = await renderHook(usePostpaidMultiMsisdn, { wrapper: inApp(store) });
  return { store, result, give, msisdns };
}

it('loads the numbers of an account, and says how each contract stands', async () => {
  const { store, result, give, msisdns } = await watchFor('jonas', 'postpaid');
  const [first = '', second = ''] = msisdns;
  expect(result.current.isPostpaidMultiMsisdnEnabled).toBe(true);

  await waitFor(() => expect(result.current.getPostpaidContractStatus(first)).toBe('active'));
  expect(result.current.getPostpaidContractStatus('491')).toBe('inactive');

  await act(async () => store.dispatch(getUserPostpaidStatusRequest()));
  await waitFor(() => expect(result.current.postpaidMultiMsisdnData?.[1]?.isInDunning).toBe(false));

  await give('GET_USER_POSTPAID_STATUS_SUCCESS', {
    contracts: [
      { msisdn: first, isInDunning: false },
      { msisdn: first, isInDunning: true },
      { msisdn: second, isInDunning: true },
    ],
  });
  expect([first, second].map(result.current.getPostpaidContractStatus)).toEqual(['active', 'dunning']);
  expect(result.current.getMsisdnsInDunningState).toEqual([second]);
});

it('asks for the dashboard of the given number, else of the first, and never of none', async () => {
  const { store, result, give, msisdns } = await watchFor('jonas', 'postpaid');
  const askedFor = async (msisdn?: string) => {
    await act(async () => result.current.callGetDashboardData(msisdn));
    return store.getState().apiUser.dashboard.payload.variables?.msisdn;
  };
  await waitFor(() => expect(result.current.postpaidMultiMsisdnData).toHaveLength(2));
  expect([await askedFor(''), await askedFor(msisdns[1])]).toEqual(msisdns);
  await give('GET_MULTI_MSISDN_DETAILS_SUCCESS', { getMultiMsisdnDetails: { msisdnDetails: null } });
  expect(await askedFor()).toBe(msisdns[1]);
});

it('loads the numbers once, however many parts of a page ask', async () => {
  jest.spyOn(global, 'fetch');
  const { result, store } = await watchFor('jonas', 'postpaid');
  await renderHook(usePostpaidMultiMsisdn, { wrapper: inApp(store) });
  await waitFor(() => expect(result.current.postpaidMultiMsisdnData).toHaveLength(2));
  const asked = jest.mocked(fetch).mock.calls.filter(([, init]) => `${init?.body}`.includes('MultiMsisdn'));
  expect(asked).toHaveLength(1);
});

it.each([
  ['emma', 'prepaid', undefined, false],
  ['emma', 'prepaid', 'POSTPAID', true],
  ['jonas', 'postpaid', 'Prepaid', false],
  ['sanne', 'postpaid', undefined, false],
])('%s, %s, with a number that is %s: several contracts is %s', async (name, planType, billing, isOn) => {
  const { result, give } = await watchFor(name, planType);
  await give('GET_DASHBOARD_SUCCESS', { getDashboardData: { userBillingType: billing } });
  expect(result.current.isPostpaidMultiMsisdnEnabled).toBe(isOn);
});
