import { giveFault } from '@test/phone';
import { showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { ExtraBoltOns, type ExtraBoltOnsProps } from './ExtraBoltOns';

/** The extras of a Dutch contract. */
async function showExtras(more: (data: Dynamic) => Partial<ExtraBoltOnsProps> = () => ({})) {
  const changed = jest.fn();
  await showFor('sanne', (_, data) => (
    <ExtraBoltOns
      extraBoltons={data.extraBoltons}
      dashboardAll={data}
      onChangeSwitch={changed}
      {...more(data)}
    />
  ));
  return changed;
}

const calls = () => screen.getByRole('switch', { name: 'Unlimited calls and texts' });

test('an extra ends after a question, and is kept after another', async () => {
  const changed = await showExtras();
  await fireEvent.press(calls());
  await screen.findByText('Switch it off?');
  await fireEvent.press(screen.getByText('Yes'));
  await screen.findByText(/^Days left: \d+$/);
  expect(calls()).toBeDisabled();
  await screen.findByText('It ends this month.', {}, { timeout: 5000 });
  expect(changed).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('modalBackdrop'));
  await waitFor(() => expect(changed).toHaveBeenCalledTimes(1));

  await fireEvent.press(screen.getByRole('button', { name: 'Keep it' }));
  await fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(calls()).toBeEnabled());
  expect(screen.queryByText(/^Days left/)).toBeNull();
});

test('a change that fails says so beside its extra, until one succeeds', async () => {
  await showExtras();
  await giveFault({ match: 'changeExtraBoltonsStatus', kind: 'error', status: 500, times: 1 });
  await fireEvent.press(calls());
  await fireEvent.press(await screen.findByText('Yes'));
  await screen.findByText(/try again/);
  expect(calls()).toBeChecked();
  await fireEvent.press(calls());
  await fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(screen.queryByText(/try again/)).toBeNull());
});

test('an answer that says nothing stands for what was asked', async () => {
  await showExtras();
  await giveFault({ match: 'changeExtraBoltonsStatus', kind: 'null' });
  await fireEvent.press(calls());
  await fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(calls()).toBeDisabled());
  expect(screen.queryByText(/try again/)).toBeNull();
});

test('a discount lowers prices, a promotion locks the switches, and old plans have no extras', async () => {
  const discount = { isDiscountExist: true, calculationType: 1, amount: 10 };
  await showExtras((data) => ({
    extraBoltons: [{ ...data.extraBoltons[0], cost: 1000, statusId: 1 }],
    dashboardAll: { ...data, contractDiscountAmount: discount },
    cantChangePlanMessage: 'Your discount runs.',
    cantChangePlanActivePromo: true,
  }));
  screen.getByText('€10');
  screen.getByText('€9');
  expect(screen.getByRole('switch')).toBeDisabled();
  screen.getByText('While your discount runs, extras stay as they are.');
});

test('plans of the first two versions have no extras, but may have a data cap', async () => {
  await showExtras((data) => ({ dashboardAll: { ...data, planVersion: 2 } }));
  expect(screen.queryByRole('switch')).toBeNull();
  await showExtras((data) => ({
    dashboardAll: { ...data, planVersion: 2 },
    extraBoltons: data.dataCapBoltons,
    dataCap: true,
  }));
  screen.getByRole('switch', { name: 'Stop when my data is used up' });
});
