import { findScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, press, ticks } from '@test/profile';
import { fireEvent, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { ScreenMap } from '@/navigation/routes';
import { consentGroups } from './consentLayout';
import { type Consents, marketingPromotionEnabled, missesBenefits } from './consentRules';

const none = { email: false, sms: false, phone: false };
const general = { email: null, sms: null, phone: null };

test.each<[Consents, boolean]>([
  [general, true],
  [{ ...general, email: true }, true],
  [{ ...general, email: false }, false],
  [none, false],
  [{}, false],
])('the German general consent of %j is %s', (consents, isGiven) => {
  expect(marketingPromotionEnabled(consents)).toBe(isGiven);
});

test.each<[Consents, string | undefined, string | undefined, boolean]>([
  [none, '2024-05-02', '2024-05-01T23:00', true],
  [none, '2024-05-01T23:00', '2024-05-01T01:00', false],
  [none, undefined, '2024-05-01', true],
  [none, '2024-05-02', undefined, false],
  [none, '', '2024-05-01', false],
  [general, '2024-05-02', '2024-05-01', false],
  [{ ...none, contactViaAfflicateSms: true }, '2024-05-02', '2024-05-01', false],
])('%j, content of %s, active since %s: benefits %s', (consents, contentDate, activationDate, isTold) => {
  expect(missesBenefits(consents, contentDate, activationDate)).toBe(isTold);
});

test.each(['GB', 'DE', 'NL'])('missing texts give no boxes in %s', (country) => {
  expect(consentGroups(country, {}, none).flatMap(({ options }) => options)).toEqual([]);
});

async function toggleSection() {
  await press('News from us');
  await untilAnswered();
}
async function save() {
  await press('Save');
  await screen.findByText('Saved');
  await fireEvent.press(screen.getAllByTestId(TEST_IDS.SUCCESSCARD_TEXTBUTTON_CLOSE)[0]!);
}
async function chooseNumber(number: RegExp) {
  await fireEvent.press(screen.getAllByTestId(TEST_IDS.SIMDATA_LABEL_PHONENUMBER).at(-1)!);
  await fireEvent.press(await screen.findByText(number));
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['emma', [true, true, false, false, false]],
  ['sanne', [true, true, false]],
  ['mia', [true, true, true, false, false, false, false]],
])('%s has the boxes %j, and nothing to save yet', async (customer, boxes) => {
  await openProfile(customer);
  await toggleSection();
  expect(ticks()).toEqual(boxes);
  expect(screen.queryByText('Save')).toBeNull();
});

test('an account without a number is not asked', async () => {
  await openProfile('noah');
  expect(screen.getByText('E-mail and password')).toBeOnTheScreen();
  expect(screen.queryByText('News from us')).toBeNull();
});

test('a refused change keeps the ticks, Cancel drops them, Save keeps them', async () => {
  await openProfile('sanne');
  await toggleSection();
  await press('Phone', 'checkbox');
  await giveFault({ match: 'updateMarketingPrefrences', kind: 'error', message: 'Not today.', times: 1 });
  await press('Save');
  await screen.findByText('Not today.');
  expect(ticks()).toEqual([true, true, true]);

  await press('Cancel');
  await toggleSection();
  expect(ticks()).toEqual([true, true, false]);
  await press('E-mail', 'checkbox');
  await save();
  await toggleSection();
  expect(ticks()).toEqual([false, true, false]);
});

test('the German general consent is saved as null in all channels', async () => {
  await openProfile('mia');
  await toggleSection();
  await press('Yes, keep me informed', 'checkbox');
  expect(ticks()).not.toContain(true);
  await press('Yes, keep me informed', 'checkbox');
  const post = jest.spyOn(API, 'post');
  await save();
  expect(post).toHaveBeenCalledWith(expect.anything(), {
    marketingPrefrences: expect.objectContaining({
      contactViaEmail: null,
      contactViaSms: null,
      contactViaPhone: null,
    }),
  });
  await toggleSection();
  expect(ticks()).toEqual([true, false, false, false, false, false, false]);
});

test('each contract has its own consents', async () => {
  await openProfile('bram');
  await toggleSection();
  await press('E-mail', 'checkbox');
  await chooseNumber(/5005/);
  expect(ticks()).toEqual([true, true, false]);
  await press('Phone', 'checkbox');
  await save();
  await toggleSection();
  expect(ticks()).toEqual([true, true, true]);
  await chooseNumber(/5004/);
  expect(ticks()).toEqual([true, true, false]);
});

test('a number with an open bill is led to its orders, and nothing is saved', async () => {
  const store = await openProfile('emil');
  await toggleSection();
  await chooseNumber(/0006/);
  await press('Phone', 'checkbox');
  await press('Save');
  expect(store.getState().apiUser.marketPrederences.status).toBe('idle');
  await screen.findByText('You have an unpaid bill');
  await fireEvent.press(screen.getByTestId(TEST_IDS.CONFIRM_CANCELPP_BUTTON_CONFIRM));
  expect(await findScreen(ScreenMap.OrderHistoryScreen)).toMatchObject({ selectedMsisdn: '4915510010006' });
});
