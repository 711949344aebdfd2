import { personForm } from '@sandbox/features/checkout/personForm';
import { giveFault } from '@test/phone';
import { navigation, opened, show, showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { updateAddress, updateTempAddressOrderNewSim, updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { canContinue, type FormStanding } from './canContinue';
import { PersonalDetailsForm, type PersonalDetailsFormProps } from './PersonalDetailsForm';

const { PERSONAL_DETAILS_FORM, UK_FMVNO_FLOW, ORDER_DETAILS, SIM_SWAPE_FORM } = ScreenIdentifierEnum;
const labelData = personForm({ say: ([english]: string[]) => english } as never) as object;
const home = { address1: 'Stonegate', address2: '3', postcode: 'YO1 8AS', city: 'York' };
const onContinue = jest.fn();
const onAddress = jest.fn();
const toasts = jest.spyOn(toast, 'show');
beforeEach(() => jest.clearAllMocks());

const form = (props: Partial<PersonalDetailsFormProps>) => (
  <PersonalDetailsForm
    screenIdentifier={PERSONAL_DETAILS_FORM}
    labelData={labelData}
    navigation={navigation}
    onContinuePress={onContinue}
    onSelectedAddressChanged={onAddress}
    {...props}
  />
);

/** In Britain, with its rules for passwords. A guest is a customer whose record was taken away. */
async function open(props: Partial<PersonalDetailsFormProps>, { isGuest = true } = {}) {
  const { store } = await showFor('emma', () => <></>);
  if (isGuest) await act(async () => store.dispatch(updateUser()));
  await show(form(props), store);
  return store;
}

const field = (label: string) => screen.getByLabelText(label);
const button = () => screen.getByRole('button', { name: 'Continue' });
async function enter(label: string, text: string) {
  await fireEvent.changeText(field(label), text);
  await fireEvent(field(label), 'endEditing');
}
async function search(text: string, line: RegExp) {
  await fireEvent.press(screen.getByRole('button', { name: /^Delivery address/ }));
  await fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), text);
  await fireEvent.press(await screen.findByRole('radio', { name: line }));
}
async function fillIn() {
  await enter('First name', 'Alex  Sam ');
  await enter('Last name', 'Morgan');
  await enter('E-mail address', 'alex@example.org');
  await enter('Password', 'Sandbox1!');
  await enter('Confirm Password', 'Sandbox1!');
  await search('Baker', /^12 Baker Street/);
  await waitFor(() => expect(button()).toBeEnabled());
}

test.each<[Partial<FormStanding>, boolean]>([
  [{}, true],
  [{ fields: [{ value: '  ' }] }, false],
  [{ fields: [{ value: 'Al3x', errorText: 'Wrong' }] }, false],
  [{ hasAddress: false }, false],
  [{ breaksPasswordRules: true }, false],
  [{ isExistingCustomer: true }, false],
])('a form with %j can continue: %s', (change, expected) => {
  const whole = {
    fields: [{ value: 'Alex' }],
    hasAddress: true,
    breaksPasswordRules: false,
    isExistingCustomer: false,
  };
  expect(canContinue({ ...whole, ...change })).toBe(expected);
});

test('each bad field says why and keeps the button off, and a whole form is handed over', async () => {
  await open({ showPasswordFields: true });
  await fillIn();
  for (const [label, bad, good, message] of [
    ['Last name', 'M0rg@n', 'Morgan', 'A name can have only letters.'],
    ['Last name', '', 'Morgan', 'Please enter the last name.'],
    ['E-mail address', 'alex@', 'alex@example.org', /e-mail address/],
    ['Password', 'Sandbox2!', 'Sandbox1!', /match|different|same/],
  ] as const) {
    await enter(label, bad);
    expect(screen.getByTestId('inputLabelError')).toHaveTextContent(message);
    expect(button()).toBeDisabled();
    await enter(label, good);
  }
  await fireEvent.press(button());
  expect(onAddress).toHaveBeenLastCalledWith(expect.objectContaining({ postcode: 'NW1 6XE' }));
  expect(onContinue).toHaveBeenCalledWith({
    txtFirstName: 'Alex Sam',
    txtLastName: 'Morgan',
    txtEmailAddress: 'alex@example.org',
    txtPassword: 'Sandbox1!',
    txtConfirmPassword: 'Sandbox1!',
    updateDeliveryAddress: false,
  });

  await enter('Password', 'weak');
  await enter('Confirm Password', 'weak');
  expect(button()).toBeDisabled();
});

test('the e-mail of a customer locks the form until another one was checked, and offers the login', async () => {
  const store = await open({ showPasswordFields: true });
  await fillIn();
  await enter('E-mail address', 'emma@tuvora.example');
  await fireEvent.press(await screen.findByRole('link', { name: 'Login' }));
  expect(opened).toEqual([{ name: ScreenMap.LoginScreen }]);
  expect(button()).toBeDisabled();
  expect(field('First name')).toBeDisabled();
  // The login has made it the order of a free SIM.
  expect(screen.queryByText('Login')).toBeNull();

  await giveFault({ match: 'validateEmailSPS', kind: 'error', times: 1 });
  await enter('E-mail address', 'alex@example.org');
  await waitFor(() => expect(store.getState().apiUser.emailValidation.status).toBe('idle'));
  expect(screen.getByText(/already have an account/)).toBeOnTheScreen();
  await enter('E-mail address', 'alex@example.org');
  await waitFor(() => expect(button()).toBeEnabled());
});

test('a street without a house opens the manual form, which has to be completed', async () => {
  const { store } = await showFor('mia', () => form({}));
  await act(async () =>
    store.dispatch(updateUser({ firstName: 'Mia', lastName: 'Weber', emailId: 'a@b.org' })),
  );
  await search('Hohe', /^Hohe Straße,/);
  expect(await screen.findByLabelText('Street')).toHaveDisplayValue('Hohe Straße');
  expect(toasts.mock.lastCall?.[0].text1).toMatch('Address is not detailed');
  expect(onAddress).not.toHaveBeenCalled();
  await enter('House number', '7');
  expect(button()).toBeEnabled();
  await enter('Postcode', '5');
  expect(button()).toBeDisabled();
});

test('a buyer who comes back finds their name and address, and is not asked for the e-mail again', async () => {
  const store = await open({});
  await act(async () => {
    store.dispatch(
      updateUser({ type: 'newUser', firstName: 'Alex', lastName: 'Morgan', emailId: 'a@b.org' }),
    );
    store.dispatch(updateAddress(home));
  });
  expect(field('Street')).toHaveDisplayValue('Stonegate');
  expect(screen.queryByLabelText('E-mail address')).toBeNull();
  await fireEvent.press(button());
  expect(onContinue.mock.lastCall[0]).toMatchObject({ txtFirstName: 'Alex', txtEmailAddress: 'a@b.org' });

  // What they search now goes before the earlier address, also by hand.
  await fireEvent.press(screen.getByRole('button', { name: /search/i }));
  await search('Baker', /^12 Baker Street/);
  await waitFor(() => expect(onAddress.mock.lastCall[0]).toMatchObject({ postcode: 'NW1 6XE' }));
  await fireEvent.press(screen.getByRole('button', { name: /by hand/i }));
  expect(field('Street')).toHaveDisplayValue('Baker Street');
  expect(onAddress.mock.lastCall[0]).toMatchObject({ address2: '12', postcode: 'NW1 6XE' });

  // A look at the search doesn't bring back what they have mended.
  await enter('Street', 'Albion Street');
  await fireEvent.press(screen.getByRole('button', { name: /search/i }));
  await fireEvent.press(screen.getByRole('button', { name: /by hand/i }));
  expect(field('Street')).toHaveDisplayValue('Albion Street');

  // Nor does the half of an address go out with the rest of an older one.
  await enter('Postcode', '');
  await fireEvent.press(screen.getByRole('button', { name: /search/i }));
  expect(button()).toBeDisabled();
});

test.each([
  ['emma', 'splitAddress', 'Baker', /^12 Baker/, /^1 Baker/],
  ['mia', 'place/details', 'Hohe', /^Hohe Straße 12/, /^Hohe Straße 1,/],
] as const)('%s can’t go on until the picked address is there', async (name, match, text, one, other) => {
  const { store } = await showFor(name, () => <></>);
  await act(async () =>
    store.dispatch(updateUser({ firstName: 'Alex', lastName: 'Morgan', emailId: 'a@b.org' })),
  );
  await show(form({}), store);
  await search(text, one);
  await waitFor(() => expect(button()).toBeEnabled());
  await giveFault({ match, kind: 'slow', ms: 300, times: 1 });
  await search(text, other);
  expect(button()).toBeDisabled();
  await waitFor(() => expect(button()).toBeEnabled());
  expect(onAddress).toHaveBeenCalledTimes(2);
  await giveFault({ match, kind: 'error' });
  await search(text, one);
  await waitFor(() => expect(toasts).toHaveBeenCalled());
  expect(button()).toBeDisabled();
});

describe('for a customer', () => {
  const keepsAddress = async () => {
    await fireEvent.press(button());
    return onContinue.mock.lastCall[0].updateDeliveryAddress;
  };

  test('a SIM replacement starts from the profile, and saves the address only once that is switched on', async () => {
    const msisdn = { name: '07700900101', nickname: 'Work' };
    const props = {
      screenIdentifier: SIM_SWAPE_FORM,
      orderReplacementData: { msisdn },
      showPasswordFields: true,
    };
    const { store } = await showFor('emma', () => <></>);
    await act(async () => store.dispatch(getFullUserDetailsRequest({ country: 'GB' })));
    await waitFor(() => expect(store.getState().apiUser.fullUserDetails.status).toBe('success'));
    await show(form(props), store);
    expect(screen.getByText('07700900101 Work')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Password')).toBeNull();
    expect(await keepsAddress()).toBe(false);
    await fireEvent.press(screen.getByRole('switch'));
    expect(await keepsAddress()).toBe(true);
  });

  test('a profile that comes late doesn’t end the search for another address', async () => {
    const { store } = await showFor('emma', () => <></>);
    await show(form({ screenIdentifier: SIM_SWAPE_FORM }), store);
    await fireEvent.press(screen.getByRole('button', { name: /^Delivery address/ }));
    await fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), 'Baker');
    await act(async () => store.dispatch(getFullUserDetailsRequest({ country: 'GB' })));
    await waitFor(() => expect(store.getState().apiUser.fullUserDetails.status).toBe('success'));
    await fireEvent.press(await screen.findByRole('radio', { name: /^12 Baker Street/ }));
    await waitFor(() => expect(onAddress.mock.lastCall?.[0]).toMatchObject({ postcode: 'NW1 6XE' }));
  });

  test('a migration shows the e-mail locked, has a found address checked, and keeps it unless unticked', async () => {
    await open({ screenIdentifier: UK_FMVNO_FLOW }, { isGuest: false });
    expect(field('E-mail address')).toBeDisabled();
    await enter('First name', 'Emma');
    await enter('Last name', 'Clarke');
    await search('Baker', /^12 Baker Street/);
    expect(await screen.findByLabelText('Postcode')).toHaveDisplayValue('NW1 6XE');
    expect(await keepsAddress()).toBe(true);
    await fireEvent.press(screen.getByRole('checkbox'));
    expect(await keepsAddress()).toBe(false);
  });

  test('a further SIM starts from the details that wait for it', async () => {
    const { store } = await showFor('emma', () => <></>);
    const name = { txtFirstName: 'Tom', txtLastName: 'Clarke' };
    await act(async () => store.dispatch(updateTempAddressOrderNewSim(home, name)));
    await show(form({ screenIdentifier: ORDER_DETAILS, searchedSelectedAddress: home }), store);
    expect(await keepsAddress()).toBe(true);
    expect(onContinue.mock.lastCall[0]).toMatchObject(name);
    expect(screen.queryByRole('checkbox')).toBeNull();
  });
});
