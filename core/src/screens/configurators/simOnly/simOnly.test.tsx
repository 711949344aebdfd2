import { lineOf } from '@sandbox/core/lines';
import { findScreen, goTo, openScreen } from '@test/openScreen';
import { world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { simOnlyOffers } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';

const offer = (offerId: string, name: string, gigabytes: number) => ({
  offerId,
  name,
  cost: gigabytes * 100 - 1,
  allowances: [{}, {}, { allowanceValue: gigabytes * 1024 }, { allowanceValue: 100 }],
});
const offers = [
  offer('121025', 'Month M', 25),
  offer('121050', 'Month L', 50),
  offer('122025', 'Long M (24M)', 26),
  offer('122050', 'Long L (24M)', 51),
];

async function openWith(offerId: string, held = offers, customer = 'jonas') {
  const store = await openScreen(customer, ScreenMap.DashboardScreen);
  await goTo(ScreenMap.ChangePlanPostpaidScreen, { offerId });
  await screen.findAllByRole('button', { name: /switch/i });
  await act(() => store.dispatch(simOnlyOffers(held)));
  return store;
}
const plans = () => screen.getAllByText(/^\d+GB$/).map(({ props }) => props.children);
const switchButton = () => screen.getAllByRole('button', { name: /^switch$/i })[0]!;

const confirmButton = () => screen.getByRole('button', { name: /^confirm$/i });

async function confirm() {
  await fireEvent.press(switchButton());
  const boxes = await screen.findAllByRole('checkbox');
  for (const box of boxes) await fireEvent.press(box);
  await fireEvent.press(confirmButton());
  return boxes.length;
}

test('a monthly plan can be changed to either length, and is never on offer itself', async () => {
  await openWith('121025');
  expect(plans()).toEqual(['50GB']);
  await fireEvent.press(screen.getByRole('radio', { name: '24 months' }));
  expect(plans()).toEqual(['26GB', '51GB']);
  screen.getByText(/^Total: 25,99\s?€ \/ Month$/);
});

test('offers that name their allowances and their length are read by those', async () => {
  await openScreen('jonas', ScreenMap.DashboardScreen);
  await goTo(ScreenMap.ChangePlanPostpaidScreen, { offerId: '122025' });
  await screen.findByText('24 Months Data Bundle');
  expect(plans()).toEqual(expect.arrayContaining(['10GB', '50GB']));
});

test('two years are changed to two years, and the result names the plan', async () => {
  await openWith('122025');
  expect(screen.queryByText('Monthly rolling contract')).toBeNull();
  expect(await confirm()).toBe(3);
  const result = await findScreen(ScreenMap.PaymentConfirmationScreen);
  expect(result).toMatchObject({ orderId: 'CHANGEPLANPOSTPAID', cartDetails: { planName: 'Long L (24M)' } });
});

test('only Germany has the box for the summary, without which nothing is changed', async () => {
  await openWith('122025', offers, 'emma');
  expect(await confirm()).toBe(2);
  expect(confirmButton()).toBeDisabled();
});

test('a change that isn’t accepted says so', async () => {
  const store = await openWith('122025');
  Object.assign(lineOf(world(), '4915510010001')?.contract ?? {}, { isCancelled: true });
  await confirm();
  await waitFor(() => expect(store.getState().oldReducer.globalModalVisible).toBe(true));
});

test('without offers nothing can be ordered', async () => {
  await openWith('122025', []);
  expect(switchButton()).toBeDisabled();
});
