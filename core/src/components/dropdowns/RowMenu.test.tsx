import { show } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RowMenu } from './RowMenu';

it('runs the chosen entry once the menu has gone', async () => {
  const isMenuThere = jest.fn(() => screen.queryByText('Remove') !== null);
  await show(<RowMenu subject="Visa" entries={[false, { label: 'Remove', onPress: isMenuThere }]} />);
  await fireEvent.press(screen.getByRole('button', { name: /Visa/ }));
  await fireEvent.press(await screen.findByText('Remove'));
  await waitFor(() => expect(isMenuThere).toHaveBeenCalledTimes(1));
  expect(isMenuThere).toHaveReturnedWith(false);
});

it('opens by itself for the first row that asks', async () => {
  await show(
    <>
      <RowMenu opensAfter={20} entries={[{ label: 'Of the card' }]} />
      <RowMenu opensAfter={20} entries={[{ label: 'Of PayPal' }]} />
    </>,
  );
  await screen.findByText('Of the card');
  expect(screen.queryByText('Of PayPal')).toBeNull();
});
