import { goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { act, waitFor } from '@testing-library/react-native';
import type { AppStore } from '@/common/store/stateAccess';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { updateUser } from '@/gateway/store/oldActions';
import type { UserDetails } from '@/gateway/store/oldState';
import { ScreenMap } from '@/navigation/routes';
import { getUserSessionRequest } from '@/state/apiUser';

const names = { firstName: 'Kim', lastName: 'Baker' };

/** The user record, once it held `entered` and some screen has asked for the session. */
async function afterSession(store: AppStore, entered: UserDetails) {
  await untilAnswered();
  const user = () => store.getState().oldReducer.userDetails;
  await act(async () => {
    store.dispatch(updateUser({ ...user(), ...entered }));
    store.dispatch(getUserSessionRequest());
  });
  await untilAnswered();
  return user();
}

test('a session answer leaves the names, the selected number and its segments, and no company', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const kept = { ...names, phone: '447700900102', showfor: ['second'] };
  const user = await afterSession(store, { ...kept, companyDetails: { companyName: 'Baker BV' } });
  expect(user).toMatchObject(kept);
  expect(user?.companyDetails).toBeUndefined();
});

test('a selected number that the account has lost gives way to its first', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const user = await afterSession(store, { phone: '447700900999', showfor: ['lost'] });
  expect(user?.phone).toBe('447700900101');
  expect(user?.showfor).not.toContain('lost');
});

test('without a number, the names of an order last until the customer is back on the dashboard', async () => {
  TemporaryMemory.getInstance().isNumberCheckPutOff = true;
  const store = await openScreen('noah', ScreenMap.DashboardScreen);
  await goTo(ScreenMap.termcondition);
  expect(await afterSession(store, names)).toMatchObject(names);
  await goBack();
  await waitFor(() => expect(store.getState().oldReducer.userDetails?.firstName).toBeUndefined());
});
