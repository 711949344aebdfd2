import { add, offers } from '@test/checkout';
import { findScreen, openScreen } from '@test/openScreen';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/common/dates/dayjs';
import { ScreenMap } from '@/navigation/routes';
import { birthDateFault, numberFault } from './portInRules';

const INVALID = 'Please enter a valid mobile number';
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

test.each([
  ['4915123456789', '', ''],
  ['004915123456789', '', ''],
  ['49151234567890', '', INVALID],
  ['491512345678', '', INVALID],
  ['4916123456789', '', INVALID],
  ['015123456789', '', INVALID],
  ['4915', INVALID, INVALID],
])('of %s is said "%s" while it is typed, and "%s" after', (number, ...said) => {
  expect([true, false].map((isTyping) => numberFault(number, isTyping, {}))).toEqual(said);
});

test.each([
  ['15/06/2010', ''],
  ['16/06/2010', 'Too young'],
  ['15/06/1828', 'Too young'],
  ['', 'Please enter date of birth'],
])('on 15 June 2028 the date of birth "%s" gives "%s"', (text, said) => {
  jest.useFakeTimers({ now: dayjs('2028-06-15 12:00').toDate() });
  expect(birthDateFault(text, { yearFieldErrorMessage: 'Too young' })).toBe(said);
});

test.each([
  [{ guestIn: 'GB' } as const, 'newUser'],
  ['emma', 'registeredUser'],
])('%j gives an address and then an e-mail, and is a %s in the checkout', async (visitor, type) => {
  const portInDetails = { msisdn: '4915123456789' };
  const before = () => add(offers.britishPlan);
  const store = await openScreen(
    visitor,
    ScreenMap.SimPortFindAddressByPostScreen,
    { portInDetails },
    { before },
  );
  expect(await screen.findByText('Number: 4915123456789')).toBeOnTheScreen();
  const next = screen.getByRole('button', { name: 'Continue' });
  expect(next).toBeDisabled();
  await press('Search for postal code');
  await fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), 'Baker');
  await press(/^12 Baker Street/, 'radio');
  await waitFor(() => expect(next).toBeEnabled());
  await fireEvent.press(next);

  const email = screen.getByLabelText('What is your email address?');
  await fireEvent.changeText(email, 'alex@');
  expect(next).toBeDisabled();
  await fireEvent.changeText(email, 'alex@example.org');
  await fireEvent.press(next);
  await findScreen(ScreenMap.OrderDetailScreen);
  expect(store.getState().oldReducer).toMatchObject({
    userDetails: { type, emailId: 'alex@example.org' },
    tempAddressOrderNewSim: { address: { postcode: 'NW1 6XE' } },
  });
});

test('the overview takes a voucher off its total, and leads to the payment methods', async () => {
  await openScreen('emma', ScreenMap.SimPortSelectedProductOverViewScreen);
  await press(/voucher|code/i);
  await fireEvent.changeText(screen.getByLabelText(/code/i), 'ANY');
  await fireEvent.press(screen.getByTestId('addVoucherButtonApplyVoucher'));
  expect(screen.getByText('£3')).toBeOnTheScreen();
  await press('PROCEED TO PAYMENT');
  await findScreen(ScreenMap.PaymentMethodScreen);
});
