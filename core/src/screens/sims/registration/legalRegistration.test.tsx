import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  type Store,
  untilAnswered,
} from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { NO_NUMBER } from '@/common/constants/markers';
import { API } from '@/gateway/graphql/API';
import { LEGAL_REGISTRATION } from '@/gateway/graphql/documents/numbers';
import { updateAddress, updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';

const PAGE = ScreenMap.legalRegistrationPersonalDetails;
const REGISTERED = 'This SIM is registered';
const ofOrder = { address1: 'Rue Victor Hugo', address2: '3', postcode: '75016', city: 'Paris' };

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));
const field = (label: string) => screen.getByLabelText(label);
const button = () => screen.getByRole('button', { name: 'Register' });
const tick = () => fireEvent.press(screen.getByRole('checkbox'));
const select = (store: Store, phone: string) =>
  store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone }));

async function type(entries: Record<string, string>) {
  for (const [label, text] of Object.entries(entries)) await fireEvent.changeText(field(label), text);
}

async function open(before?: (store: Store) => unknown) {
  const store = await openScreen('chloe', PAGE, undefined, { before });
  await screen.findByLabelText('First name');
  return store;
}

async function giveHolder() {
  await press(/^Title:/);
  await choose('Ms');
  await type({ 'First name': 'Chloé  Anne ', 'Last name': 'Moreau', 'Document number': '12AB34567' });
  await press(/^Date of birth/);
  await press('Confirm');
  await press(/^Type of document:/);
  await choose('Passport');
  await tick();
}

async function fillIn() {
  await giveHolder();
  await press('Enter it by hand');
  await type({ 'House number': '24', Street: 'Rue Mercière', Postcode: '69002', 'Town or city': 'Lyon' });
}

async function pickAddress(found: RegExp) {
  await press(/^Your address/);
  await fireEvent.changeText((await screen.findAllByPlaceholderText('Postcode or street')).at(-1)!, 'Merci');
  await choose(found);
  await screen.findByLabelText('Street');
}

function watchRegistrations() {
  const get = jest.spyOn(API, 'get').mockClear();
  return () => get.mock.calls.filter(([document]) => document === LEGAL_REGISTRATION).map(([, sent]) => sent);
}

test('a registration is sent once, and its document stays in no record', async () => {
  const sent = watchRegistrations();
  const log = jest.spyOn(LogsManager.getInstance(), 'logLegalRegistrationComplete').mockClear();
  const store = await open();
  await fillIn();
  const stored: string[] = [];
  store.subscribe(() => stored.push(JSON.stringify(store.getState().apiUser.legalRegDetails)));
  const register = button();
  await pressTwice(() => fireEvent.press(register));

  await screen.findByText('Your SIM is registered');
  expect(sent()).toEqual([
    {
      msisdn: '33639980001',
      legalRegistrationInput: {
        addresses: [
          {
            address2: '24',
            address1: 'Rue Mercière',
            city: 'Lyon',
            addition: 'Lyon',
            postCode: '69002',
            country: 'FR',
          },
        ],
        customer: {
          title: 'Ms',
          firstName: 'Chloé Anne',
          lastName: 'Moreau',
          dateOfBirth: expect.stringMatching(/T00:00:00.000Z$/),
          email: 'chloe@tuvora.example',
          idType: 'Passport',
          idNumber: '12AB34567',
        },
        preferences: {
          contactViaAfflicateMail: false,
          contactViaAfflicateSms: false,
          contactViaEmail: true,
          contactViaPhone: false,
          contactViaSms: true,
        },
      },
    },
  ]);
  expect(log.mock.calls).toEqual([[true]]);
  expect(stored.join()).not.toContain('12AB34567');
});

test.each([{ kind: 'error' }, { kind: 'changed', values: { activateProfileV1: false } }] as const)(
  'after the answer %j the form is still there',
  async (fault) => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logLegalRegistrationComplete').mockClear();
    await open(() => giveFault({ match: 'activateProfileV1', ...fault }));
    await fillIn();
    await press('Register');
    await screen.findByText('That didn’t work');
    expect(log.mock.calls).toEqual([[false]]);
    expect(screen.queryByText('Payment')).toBeNull();

    await press(/back/i);
    await findScreen(PAGE);
    expect(field('Document number')).toHaveDisplayValue('12AB34567');
    expect(button()).toBeEnabled();
  },
);

test('a registration whose reply was lost is found out about, at the latest by the next try', async () => {
  await open(async () => {
    await giveFault({ match: 'activateProfileV1', kind: 'lost', isDone: true, times: 1 });
    await giveFault({ match: 'isSimAllowedToRegister', kind: 'lost' });
  });
  await fillIn();
  await press('Register');
  await screen.findByText('That didn’t work');
  await fetch('http://localhost:4400/sandbox/faults', { method: 'DELETE' });
  await press(/back/i);
  await findScreen(PAGE);
  await press('Register');
  await screen.findByText('Your SIM is registered');
});

test('messages stand at their fields, but only what is missing holds the button back', async () => {
  await open();
  await fillIn();
  await type({ 'First name': 'Chl@', 'Document number': '12-AB', Postcode: '6900' });
  for (const message of [/only letters/, /Up to 15 letters/, /like a postcode/])
    expect(screen.getByText(message)).toBeOnTheScreen();
  expect(button()).toBeEnabled();

  for (const label of ['Last name', 'Document number', 'Street']) {
    await type({ [label]: ' ' });
    expect(button()).toBeDisabled();
    await type({ [label]: 'A' });
  }
  await tick();
  expect(button()).toBeDisabled();
});

test('guests log in first, or go back to where they came from', async () => {
  await openScreen({ guestIn: 'FR' }, ScreenMap.HelpScreen);
  await goTo(PAGE);
  await findScreen(ScreenMap.UserLogin);
  await goBack();
  await findScreen(ScreenMap.HelpScreen);
  expect(history()).not.toContain(PAGE);
});

test('an account without a number is asked for one, and nothing is sent', async () => {
  const sent = watchRegistrations();
  const store = await open();
  await act(async () => select(store, NO_NUMBER));
  // The dashboard beneath asks first.
  await findScreen(ScreenMap.VerifyPhone);
  await goBack();
  await fillIn();
  await press('Register');
  expect(await findScreen(ScreenMap.VerifyPhone)).toEqual({
    email: 'chloe@tuvora.example',
    hideCountryLogout: false,
    currentCountry: 'FR',
    defaultCountry: 'FR',
  });
  expect(sent()).toEqual([]);
});

describe('the address', () => {
  test('that the search found holds over that of an order, and is dropped while it is incomplete', async () => {
    await open((store) => store.dispatch(updateAddress(ofOrder)));
    await giveHolder();
    await pickAddress(/^Rue Mercière/);
    expect(field('Street')).toHaveDisplayValue('Rue Mercière');
    expect(field('House number')).toHaveDisplayValue('');
    expect(button()).toBeDisabled();

    await type({ 'House number': '7' });
    await press('Search for the address');
    expect(screen.getByText(/7, Rue Mercière/)).toBeOnTheScreen();
    expect(button()).toBeEnabled();

    await press('Enter it by hand');
    await press('Search for the address');
    expect(button()).toBeDisabled();
  });

  test('that was typed doesn’t stand in for one that is picked later', async () => {
    await open();
    await fillIn();
    await press('Search for the address');
    expect(button()).toBeEnabled();
    await giveFault({ match: 'place/details', kind: 'silent' });
    await press(/^Your address/);
    await fireEvent.changeText(
      (await screen.findAllByPlaceholderText('Postcode or street')).at(-1)!,
      'Merci',
    );
    await choose(/^Rue Mercière/);
    expect(button()).toBeDisabled();
  });

  test('of an order fills only what is empty', async () => {
    const store = await open((started) => started.dispatch(updateAddress(ofOrder)));
    await press('Enter it by hand');
    expect(field('Postcode')).toHaveDisplayValue('75016');
    await type({ Street: 'Rue Neuve', 'House number': '' });
    await act(async () => store.dispatch(updateAddress({ ...ofOrder, address2: '9' })));
    expect(field('Street')).toHaveDisplayValue('Rue Neuve');
    expect(field('House number')).toHaveDisplayValue('9');
  });
});

describe('the check of the SIM', () => {
  test('tells who is registered, and leads to the dashboard', async () => {
    await openScreen('louis', PAGE);
    await screen.findByText(REGISTERED);
    expect(screen.queryByText('Register your SIM')).toBeNull();
    await press('Go to My Tuvora');
    await waitFor(() => expect(currentScreen().name).not.toBe(PAGE));
  });

  test.each(['error', 'null'] as const)(
    'lets the customer try after an answer of the kind "%s"',
    async (kind) => {
      await open(() =>
        giveFault({ match: 'isSimAllowedToRegister', kind, fields: ['isSimAllowedToRegister'] }),
      );
      expect(screen.queryByText(REGISTERED)).toBeNull();
    },
  );

  test('counts for nothing once another number is selected', async () => {
    const store = await open();
    await giveFault({ match: 'isSimAllowedToRegister', kind: 'slow', ms: 300, times: 1 });
    await act(async () => select(store, '33639980002'));
    await act(async () => select(store, '33639980001'));
    await untilAnswered();
    expect(field('First name')).toBeOnTheScreen();
  });
});

test('a form that didn’t load can be asked for again', async () => {
  const before = () => giveFault({ match: 'legal-registration-personal-details', kind: 'error', times: 1 });
  await openScreen('chloe', PAGE, undefined, { before });
  await press(/try again/i);
  expect(await screen.findByLabelText('First name')).toBeOnTheScreen();
});
