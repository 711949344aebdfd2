import { lineOf } from '@sandbox/core/lines';
import { goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { goHome } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { selectNumber } from '@/state/user/selectedNumber';

const { DashboardScreen, OrderHistoryScreen } = ScreenMap;

const setOverdue = (msisdn: string, isBillOverdue: boolean) =>
  Object.assign(lineOf(world(), msisdn)?.contract ?? {}, { isBillOverdue });
const select = async (msisdn: string) => {
  await act(() => selectNumber(msisdn));
  await untilAnswered();
};
const tab = (name: string | RegExp) => screen.queryByRole('tab', { name });

test('an overdue contract holds nobody who has picked another number', async () => {
  await openScreen('clara', DashboardScreen, undefined, { before: () => setOverdue('4915510010083', true) });
  await select('4915510010083');
  await goTo(OrderHistoryScreen);
  await select('4915510010082');
  expect(tab('More')).toBeEnabled();
  screen.getByRole('button', { name: 'Back' });
});

test.each([
  ['paid', false],
  ['still open', true],
])('the check of a bill that is %s fails: its pop-up shows, and the tabs are off: %s', async (_, isOpen) => {
  await openScreen('daan', DashboardScreen);
  await fireEvent.press(await screen.findByTestId(TEST_IDS.DASHBOARD_BUTTON_PAYNOW));
  await untilAnswered();
  setOverdue('31612345002', isOpen);
  await giveFault({ match: 'isUserInDunningState', kind: 'error' });
  await act(async () => goHome(navigationRef));
  await untilAnswered();
  await waitFor(() =>
    expect(screen.queryAllByTestId(TEST_IDS.DASHBOARD_BUTTON_PAYNOW)).toHaveLength(Number(isOpen)),
  );
  expect(tab('More')?.props.accessibilityState?.disabled).toBe(isOpen);
});

test('the tabs are those of the selected number, also while its data can’t be had', async () => {
  await openScreen('clara', DashboardScreen);
  expect(tab(/bills/i)).toBeNull();
  await giveFault({ match: 'getDashboardData', kind: 'error' });
  await select('4915510010083');
  expect(tab(/bills/i)).not.toBeNull();
});

test('whether a French SIM is registered is known of another number, too, before the dashboard shows', async () => {
  const store = await openScreen('camille', OrderHistoryScreen, undefined, {
    before: () => Object.assign(lineOf(world(), '33639980042') ?? {}, { isRegistered: false }),
  });
  const isRegistered = () => store.getState().oldReducer.isLegalRegistered?.isLegalRegistered;
  expect(isRegistered()).toBe(true);
  await select('33639980042');
  expect(isRegistered()).toBe(false);
});
