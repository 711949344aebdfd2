import { giveFault } from '@test/phone';
import { navigation, opened, showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { TEST_IDS } from '@/components/testIds';
import { getNlDunningRequest } from '@/state/apiMinor';
import { DashboardProvider } from '../model/DashboardModel';
import { useOverdueBill } from '../steps/useOverdueBill';
import { OverdueBill } from './OverdueBill';

function Steps() {
  useOverdueBill();
  return null;
}

async function open(name: string) {
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
    opened.push(address);
  });
  const { store, msisdn } = await showFor(name, () => (
    <DashboardProvider navigation={navigation}>
      <Steps />
      <OverdueBill />
    </DashboardProvider>
  ));
  const askFor = async (number: string) => {
    await act(() => store.dispatch(getNlDunningRequest({ msisdn: number })));
    await waitFor(() => expect(store.getState().apiMinor.dunningState.status).toMatch(/success|failure/));
  };
  return { askFor, msisdn };
}

const popUp = () => screen.queryByTestId(TEST_IDS.DASHBOARD_LABEL_HEADING);

test.each(['lukas', 'daan'])('an overdue bill leads %s to its payment', async (name) => {
  const { askFor, msisdn } = await open(name);
  // Until the number's own answer is here, nobody knows what the button should do.
  await askFor('4915510010001');
  expect(popUp()).toBeNull();
  await askFor(msisdn);
  await waitFor(() => expect(popUp()).toBeOnTheScreen());
  await fireEvent.press(screen.getByRole('button', { name: /Pay/ }));
  expect(opened).toEqual([expect.objectContaining({ name: 'ORDERHISTORYSCREEN' })]);
  await waitFor(() => expect(popUp()).toBeNull());
});

test('where nobody knows whether it may be paid, the button leads to help, and the pop-up stays', async () => {
  const { askFor, msisdn } = await open('lukas');
  await giveFault({ match: 'isUserInDunningState', kind: 'error', message: 'Later' });
  await askFor(msisdn);
  await waitFor(() => expect(popUp()).toBeOnTheScreen());
  await fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(opened).toEqual([expect.stringContaining(`${Config.aemUrl}/en/`)]));
  expect(popUp()).toBeOnTheScreen();
});
