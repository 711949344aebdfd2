import { goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { act, screen, waitFor } from '@testing-library/react-native';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { API } from '@/gateway/graphql/API';
import { sendSMSOTP, VerifyOTPandLinkMsisdn } from '@/gateway/graphql/documents/codes';
import { delinkMSISDN } from '@/gateway/graphql/documents/numbers';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { selectNumber } from '@/state/user/selectedNumber';

const names = { firstName: 'Kim', lastName: 'Baker' };

/** What happens on the website while the app shows another page. */
async function meanwhile(happens: () => Promise<unknown>) {
  await untilAnswered();
  await goTo(ScreenMap.HelpScreen);
  await happens();
  await goTo(ScreenMap.DashboardScreen);
}

test('another number comes with its own segments; the names stay, and no company', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const user = () => store.getState().oldReducer.userDetails;
  const entered = {
    ...names,
    phone: '447700900102',
    showfor: ['first'],
    companyDetails: { companyName: 'KB' },
  };
  await act(async () => store.dispatch(updateUser({ ...user(), ...entered })));
  await waitFor(() => expect(user()).toMatchObject({ ...names, phone: entered.phone, showfor: ['prepaid'] }));
  expect(user()?.companyDetails).toBeUndefined();
});

test('a number that is selected on another page gets its own segments there, and is never without any', async () => {
  const store = await openScreen('clara', ScreenMap.HelpScreen);
  const segments = () => store.getState().oldReducer.userDetails?.showfor;
  expect(segments()).toContain('prepaid');
  const isKnown = act(() => selectNumber('4915510010083', 'account'));
  expect(segments()).toContain('prepaid');
  await isKnown;
  expect(segments()).toContain('postpaid');
});

test('where the selected number has left the account, the page shows what another one holds', async () => {
  await openScreen('emma', ScreenMap.DashboardScreen);
  await screen.findByText('Monthly 30GB');
  await meanwhile(() => API.post(delinkMSISDN, { msisdn: '447700900101', country: 'GB' }));
  await screen.findByText('Buy again');
});

test('the first number of an account is shown as soon as the app hears of it', async () => {
  await openScreen('noah', ScreenMap.DashboardScreen);
  await screen.findByText('Add a number');
  await meanwhile(async () => {
    const msisdn = '447700900199';
    await API.post(sendSMSOTP, { msisdn });
    await API.post(VerifyOTPandLinkMsisdn, { otpCode: '12345', msisdn });
  });
  await screen.findByText('Your credit');
  expect(screen.queryByText('Add a number')).toBeNull();
});

test('without a number, the names of an order last until the customer is back on the dashboard', async () => {
  TemporaryMemory.getInstance().isNumberCheckPutOff = true;
  const store = await openScreen('noah', ScreenMap.DashboardScreen);
  const user = () => store.getState().oldReducer.userDetails;
  await goTo(ScreenMap.termcondition);
  await act(async () => store.dispatch(updateUser({ ...user(), ...names })));
  await untilAnswered();
  expect(user()).toMatchObject(names);
  await goBack();
  await waitFor(() => expect(user()?.firstName).toBeUndefined());
});
