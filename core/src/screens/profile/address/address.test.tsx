import { findScreen, goBack, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, passCodeScreen, press } from '@test/profile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { getFullUserDetailsRequest } from '@/state/apiUser';

const SAVED = 'Welcome to your new home';

const street = () => screen.getByTestId(TEST_IDS.USERPROFILE_TEXTINPUT_STREET);
const house = () => screen.getByTestId(TEST_IDS.USERPROFILE_TEXTINPUT_HOUSENO);
const postcode = () => screen.getByTestId(TEST_IDS.USERPROFILE_TEXTINPUT_POSTCODE);
const city = () => screen.getByTestId(TEST_IDS.USERPROFILE_TEXTINPUT_CITY);
const saveButton = () => screen.queryByTestId(TEST_IDS.PROFILE_BUTTON_UPDATEADDRESS_SAVE);
const searchHasGone = () => waitFor(() => expect(screen.queryByText('Change address')).toBeNull());

afterEach(() => jest.restoreAllMocks());

async function open(customer: string, before?: () => unknown) {
  const store = await openProfile(customer, before);
  await press('Your address');
  await press('I’ve moved');
  return store;
}

async function pick(text: string, found: RegExp) {
  await press(/Postcode or street/);
  await fireEvent.changeText(await screen.findByTestId('dropDownSearchTextInputSelectOption'), text);
  await press(found, 'radio');
  await searchHasGone();
}

async function typeByHand() {
  await press('Enter it by hand');
  await searchHasGone();
}

test('nothing can be typed or saved without the code', async () => {
  await open('emma');
  await findScreen(ScreenMap.AddressVerificationScreen);
  await goBack();
  expect(street()).toBeDisabled();
  expect(saveButton()).toBeNull();
});

test('a wrong or missing part keeps Save off and says why; Cancel brings the stored address back', async () => {
  await open('mia');
  await passCodeScreen();
  await pick('Hohe', /^Hohe Straße,/);
  expect(screen.getByText('Please enter your house number.')).toBeOnTheScreen();
  expect(saveButton()).toBeDisabled();
  await fireEvent.changeText(house(), '7');
  await fireEvent.changeText(postcode(), '5066');
  expect(screen.getByText('Please enter a valid postcode.')).toBeOnTheScreen();
  expect(saveButton()).toBeDisabled();
  await fireEvent.changeText(postcode(), '50667');
  await fireEvent.changeText(city(), 'Köln');
  expect(saveButton()).toBeEnabled();

  await press('Cancel');
  await untilAnswered();
  await press('Your address');
  expect(street()).toHaveDisplayValue('Lindenstraße');
  expect(street()).toBeDisabled();
  await press('I’ve moved');
  await findScreen(ScreenMap.AddressVerificationScreen);
});

test('a refusal or a failure keeps what was typed, is no success, and needs no new code', async () => {
  const toasts = jest.spyOn(toast, 'show');
  const saveInVain = async (reason: string) => {
    await press('Save');
    await waitFor(() => expect(toasts.mock.lastCall?.[0].text1).toMatch(reason));
    expect(screen.queryByText(SAVED)).toBeNull();
    expect(street()).toHaveDisplayValue('PO Box 7');
  };
  await open('emma');
  await passCodeScreen();
  await typeByHand();
  await fireEvent.changeText(street(), 'PO Box 7');
  await giveFault({ match: 'updateCustomerAddress', kind: 'error', message: 'Not today', times: 1 });
  await saveInVain('Not today');
  await saveInVain('A post office box can’t be your address.');

  await press('I’ve moved');
  await pick('Baker', /^12 Baker Street/);
  await press('Save');
  expect(await screen.findByText(SAVED)).toBeOnTheScreen();
  await fireEvent.press(screen.getAllByTestId(TEST_IDS.SUCCESSCARD_TEXTBUTTON_CLOSE)[0]!);
  await waitFor(() => expect(street()).toHaveDisplayValue('12 Baker Street'));
  expect(saveButton()).toBeNull();
});

test('several contracts confirm first, and details that another screen loads leave the typing alone', async () => {
  const store = await open('jonas');
  expect(await screen.findByText('For all your numbers')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId(TEST_IDS.CONFIRM_CANCELPP_BUTTON_CONFIRM));
  await passCodeScreen();
  await typeByHand();
  await fireEvent.changeText(street(), 'Torstraße');
  await act(async () => store.dispatch(getFullUserDetailsRequest({ country: 'DE' })));
  await untilAnswered();
  expect(street()).toHaveDisplayValue('Torstraße');
});

test('what was entered stays while other sections load the details, and is what Save sends', async () => {
  await open('mia');
  await passCodeScreen();
  await pick('Hohe', /^Hohe Straße 12/);
  await press('News from us');
  await untilAnswered();
  await press('Your address');
  expect(street()).toHaveDisplayValue('Hohe Straße');
  await press('Save');
  expect(await screen.findByText(SAVED)).toBeOnTheScreen();
  await untilAnswered();
  expect(street()).toHaveDisplayValue('Hohe Straße');
});

test('where the content restricts it, only the house number of a found address can be typed', async () => {
  const restricted = { match: 'profile.model.json', values: { isDisabledAddress: true } };
  await open('mia', () => giveFault({ kind: 'changed', ...restricted }));
  await passCodeScreen();
  await screen.findByText('Change address');
  expect(screen.queryByText('Enter it by hand')).toBeNull();
  await pick('Hohe', /^Hohe Straße,/);
  for (const field of [street(), postcode(), city()]) expect(field).toBeDisabled();
  await fireEvent.changeText(house(), '7');
  expect(saveButton()).toBeEnabled();
});
