import { add } from '@test/checkout';
import { findScreen, goBack, openScreen, untilAnswered, type Visitor } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { portInDetails } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { portInNumberFault } from './portInNumber';

const { PostPaidPersonalDetailsScreen, PaymentsScreen, PaymentConfirmationScreen } = ScreenMap;
const guest = { guestIn: 'DE' } as const;
const TAKEN = /already registered with us/;

const control = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name })).at(-1)!;
const press = async (name: string | RegExp, role = 'button') => fireEvent.press(await control(name, role));
const expectOff = async () => expect(await control('Continue')).toBeDisabled();
const expectOn = () => waitFor(async () => expect(await control('Continue')).toBeEnabled());

async function enter(label: string, text: string) {
  await fireEvent.changeText(await screen.findByLabelText(label), text);
  await fireEvent(screen.getByLabelText(label), 'endEditing');
}

async function pickAddress(line: RegExp) {
  await press(/^Delivery address/);
  await fireEvent.changeText(await screen.findByTestId('dropDownSearchTextInputSelectOption'), 'Hohe');
  await press(line, 'radio');
}

/** Opens the form for a contract of 14,99€ a month, and fills it in. */
async function openFilled(visitor: Visitor) {
  const store = await openScreen(visitor, PostPaidPersonalDetailsScreen, undefined, {
    before: () => add('121025'),
  });
  await enter('First name', 'Alex');
  await enter('Last name', 'Morgan');
  if (visitor === guest) await enter('E-mail address', 'alex@example.org');
  await press(/^Date of birth/);
  await press('Confirm');
  await expectOff();
  await pickAddress(/^Hohe Straße 12/);
  await expectOn();
  return store;
}

async function toPayment() {
  await expectOn();
  await press('Continue');
  return findScreen(PaymentsScreen);
}

async function applyVoucher(code: string) {
  await fireEvent.changeText(await screen.findByLabelText('Voucher code'), code);
  await press('Use');
}

test.each([
  ['015112345678', true],
  ['0161234567', false],
  ['01612345678', true],
  ['017612345678', true],
  ['0176123456789', false],
  ['01812345678', false],
  ['491234567', false],
])('%s can be ported: %s', (number, isGood) => {
  expect(portInNumberFault(number, { portInNumberInValidMsg: 'No' })).toBe(isGood ? '' : 'No');
});

test('a customer stays signed in, pays the fee, and ports no number of an earlier order', async () => {
  const events = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
  const store = await openFilled('greta');
  await act(async () => store.dispatch(portInDetails({ msisdn: '015112345678' })));
  expect(screen.queryByLabelText('E-mail address')).toBeNull();
  expect(screen.getByTestId(TEST_IDS.ORDERTOTAL_LABEL_AMOUNT)).toHaveTextContent('14,99€');
  const payment = await toPayment();
  expect(payment).toMatchObject({
    amount: 9.99,
    userDetails: { type: 'guest', emailId: 'greta@tuvora.example', lastName: 'Morgan' },
    addresses: [{ address1: 'Hohe Straße', address2: '12' }],
  });
  expect(payment.portIn).toEqual({ dob: expect.stringMatching(/^\d{4}-.*\.000Z$/) });
  expect(store.getState().oldReducer.portIn?.msisdn).toBeUndefined();
  expect(store.getState().oldReducer.userDetails).toMatchObject({
    type: 'registeredUser',
    firstName: 'Alex',
  });
  await waitFor(() =>
    expect(events).toHaveBeenCalledWith('add_payment_info', expect.objectContaining({ value: 14.99 })),
  );

  await goBack();
  await act(async () => payment.onError?.('POSTPAID_CREDIT_CHECK_FAIL', 'sepadirectdebit', true));
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId: 'PAYMENT_UNSUCCESSFUL' });
  await screen.findByText(/couldn’t confirm your bank details/);
  await goBack();
  await expectOn();
});

test('only the number and the provider that show are ported', async () => {
  await openFilled(guest);
  await press('Bring my number', 'radio');
  await enter('Mobile number', '015112345678');
  await screen.findByText('Please select your current provider');
  await press(/^Your network/);
  await press('O2', 'radio');
  await expectOn();
  await enter('Mobile number', '0151');
  await expectOff();
  await enter('Mobile number', '017612345678');
  await expectOn();

  await press('My Tuvora number', 'radio');
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  await press('Bring my number', 'radio');
  expect(screen.getByLabelText('Mobile number')).toHaveDisplayValue('017612345678');
  await expectOff();
  await press(/^Your network/);
  await press('O2', 'radio');
  expect((await toPayment()).portIn).toMatchObject({ msisdn: '017612345678', previousProvider: 'O2' });
});

test('the SIM goes only to the address that shows', async () => {
  await openFilled(guest);
  await giveFault({ match: 'place/details', kind: 'error', times: 1 });
  await pickAddress(/^Hohe Straße 1,/);
  await expectOff();
  await fireEvent.press(screen.getAllByTestId(TEST_IDS.SEARCHADDRESS_TEXTBUTTON_ENTERADDRESS)[0]!);
  // The form starts from what the search found.
  expect(screen.getByLabelText('House number')).toHaveDisplayValue('12');
  await expectOn();
  await fireEvent.press(screen.getAllByTestId(TEST_IDS.BILLINGADDRESS_TEXTBUTTON_SEARCHBYPOST)[0]!);
  await expectOff();
  await pickAddress(/^Hohe Straße,/);
  await screen.findByText(/A part of this address is missing/);
  await enter('House number', '7');
  await expectOn();
  await enter('Postcode', '5');
  await expectOff();
  await enter('Postcode', '50667');
  expect((await toPayment()).addresses).toMatchObject([{ address2: '7', postcode: '50667' }]);
});

test('a taken e-mail address stops the order until it is edited, and its late answer hits no other', async () => {
  await openFilled(guest);
  await enter('E-mail address', 'mia@tuvora.example');
  await screen.findByText(TAKEN);
  await expectOff();
  await fireEvent.changeText(screen.getByLabelText('E-mail address'), 'mia@example.org');
  expect(screen.queryByText(TAKEN)).toBeNull();

  await giveFault({ match: 'validateEmailSPS', kind: 'slow', ms: 300, times: 1 });
  await enter('E-mail address', 'jonas@tuvora.example');
  await fireEvent.changeText(screen.getByLabelText('E-mail address'), 'jonas@example.org');
  await untilAnswered();
  expect(screen.queryByText(TAKEN)).toBeNull();
  await expectOn();
});

test('a voucher lowers the fee that is shown and charged, and shows again when it can’t be removed', async () => {
  const store = await openFilled(guest);
  await fireEvent.press(screen.getByTestId(TEST_IDS.ORDERTOTAL_LABEL_AMOUNT));
  await applyVoucher('NOPE');
  await waitFor(() => expect(screen.getByLabelText('Voucher code')).toHaveDisplayValue(''));
  await applyVoucher('HALF6');
  await screen.findByTestId(TEST_IDS.ADDVOUCHER_TEXT_TITLE);
  expect(screen.getByTestId(TEST_IDS.ORDERTOTAL_LABEL_ONETIMEACTIVATIONFEE)).toHaveTextContent('5€');

  await giveFault({ match: 'removeVoucher', kind: 'error', status: 400, times: 1 });
  await press('Remove voucher');
  await screen.findByText('Something went wrong!');
  expect(screen.getByTestId(TEST_IDS.ADDVOUCHER_TEXT_TITLE)).toBeOnTheScreen();

  const lost = await toPayment();
  await goBack();
  await act(async () => lost.onError?.('Network request failed', 'sepadirectdebit', true, new Error()));
  await findScreen(PaymentConfirmationScreen);
  await goBack();
  const payment = await toPayment();
  expect([lost.amount, payment.amount]).toEqual([5, 5]);
  await goBack();
  await act(async () => payment.onSuccess?.({ resultCode: 'Authorised', pspReference: 'PSP7' }));
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId: 'PSP7' });
  expect(store.getState().oldReducer.cartNew.coupon?.code).toBeFalsy();
});
