import { showFor } from '@test/show';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GET_DASHBOARD_MY_BALANCE_CARD } from '@/common/constants/contentTypes';
import { AutoTopUpModal } from './AutoTopUpModal';

/** Opens the dialog with the stored settings, where these amounts are on sale. */
async function openWith(getTopUps: string[], [amount, cap, isOn]: [number, number, boolean]) {
  const told = { cancel: jest.fn(), save: jest.fn(), pay: jest.fn() };
  const { store } = await showFor('emma', (page) => (
    <AutoTopUpModal
      show
      onPressCancel={told.cancel}
      onPressSaveAutoTopUp={told.save}
      showPayments={told.pay}
      defaultTopUValue={amount}
      defaultCapValue={cap}
      defaultAutoTopUpFlag={isOn}
      aemContent={page[GET_DASHBOARD_MY_BALANCE_CARD]}
    />
  ));
  await act(() => store.dispatch({ type: 'GET_TOPUP_DATA_SUCCESS', payload: { data: { getTopUps } } }));
  return { store, ...told };
}

const save = () => fireEvent.press(screen.getByRole('button', { name: 'SAVE' }));

test.each<[string[], [number, number, boolean], [string | number, number]]>([
  [
    ['5', '10', '20'],
    [0, 0, false],
    ['5', 15],
  ],
  [
    ['0', '5', '10'],
    [0, 0, false],
    ['5', 10],
  ],
  [
    ['5', '10', '20'],
    [10, 20, false],
    ['10', 20],
  ],
  [[], [10, 20, false], [10, 20]],
  [
    ['5', '10', '20'],
    [15, 30, false],
    [15, 30],
  ],
  [
    ['5', '10', '20'],
    [10, 25, false],
    ['10', 25],
  ],
])('of %j, with %j stored, it offers %j', async (amounts, stored, [topUpValue, topUpCapValue]) => {
  const { pay, save: kept } = await openWith(amounts, stored);
  await save();
  expect(pay).toHaveBeenCalledWith({ topUpValue, topUpCapValue, autoTopUpFlag: true });
  expect(kept).not.toHaveBeenCalled();
});

test('nothing can be saved without an amount', async () => {
  await openWith([], [0, 0, false]);
  expect(screen.getByRole('button', { name: 'SAVE' })).toBeDisabled();
});

test('another amount brings limits of its own', async () => {
  const { pay } = await openWith(['5', '10', '20'], [5, 5, false]);
  screen.getByText('Below £5 we add £5, at most £5 a month.');
  await fireEvent.press(screen.getByRole('button', { name: 'Add each time: £5' }));
  await fireEvent.press(screen.getByText('£10'));
  screen.getByText('Below £5 we add £10, at most £30 a month.');
  await save();
  expect(pay).toHaveBeenCalledWith({ topUpValue: '10', topUpCapValue: 30, autoTopUpFlag: true });
});

test('one that runs is switched off without a payment', async () => {
  const { save: kept, pay } = await openWith(['5', '10', '20'], [10, 30, true]);
  await fireEvent.press(screen.getByRole('switch'));
  await save();
  expect(kept).toHaveBeenCalledWith({ topUpValue: '10', topUpCapValue: 0, autoTopUpFlag: false });
  expect(pay).not.toHaveBeenCalled();
});

test('who may buy nothing is told so', async () => {
  const { store, cancel, pay } = await openWith(['5'], [0, 0, false]);
  await act(() =>
    store.dispatch({ type: 'GET_PURCHASE_ELIGIBILITY_SUCCESS', payload: { data: { eligible: false } } }),
  );
  await save();
  expect(cancel).toHaveBeenCalledWith(false);
  expect(pay).not.toHaveBeenCalled();
});
