import { showFor } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import { toast } from '@/platform/screen/toast';
import { Address } from './Address';

test('the address on file gives way to the search, and a find without a house to the manual form', async () => {
  const [onAddress, onStatus, toasts] = [jest.fn(), jest.fn(), jest.spyOn(toast, 'show')];
  await showFor('mia', () => (
    <Address
      savedAddress="1 Old Road"
      onSelectedAddressChanged={onAddress}
      manualAddressFormValidationStatusChange={onStatus}
    />
  ));
  expect(screen.getByText('1 Old Road')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'CHANGE BILLING ADDRESS ?' }));
  expect(screen.queryByText('1 Old Road')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: /^New Address/ }));
  await fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), 'Hohe');
  await fireEvent.press(await screen.findByRole('radio', { name: /^Hohe Straße,/ }));
  const house = await screen.findByLabelText('House number');
  expect(toasts.mock.lastCall?.[0].text1).toMatch('Address is not detailed');
  expect([onAddress.mock.calls, onStatus.mock.lastCall]).toEqual([[], [false]]);

  await fireEvent.changeText(house, '7');
  expect(onAddress.mock.lastCall[0]).toMatchObject({ address1: 'Hohe Straße', address2: '7', country: 'DE' });
});
