import { findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { API } from '@/gateway/graphql/API';
import { SET_MSISDN_AS_DEFAULT } from '@/gateway/graphql/documents/numbers';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { selectNumber } from '@/state/user/selectedNumber';
import { formatContractDate } from './contractContent';

const [FIRST, SECOND] = ['4915510010001', '4915510010002'];
const OFFER = 'See my offer';
const NOT_YET = /^From \d\d[-.]\d\d[-.]\d{4} you can renew/;
const PROMOTION = /^Stay with us, and save/;

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const open = (name: string, before?: () => unknown) =>
  openScreen(name, ScreenMap.ContractsInformation, undefined, { before });

async function choose(from: string, to: string) {
  await press(new RegExp(from.slice(2)));
  await fireEvent.press(await screen.findByText(`0${to.slice(2)}`));
}

test.each([
  ['bram', OFFER, 1],
  ['sanne', NOT_YET, 1],
  ['emil', 'Renewed contract', 2],
])('%s reads how the contract goes on', async (name, text, cards) => {
  await open(name);
  await screen.findByText(text);
  expect(screen.getAllByText('First day')).toHaveLength(cards);
  expect(screen.queryAllByText(/^After that you can leave/)).toHaveLength(cards === 1 ? 1 : 0);
  expect(screen.getAllByRole('button', { name: 'Download' })).toHaveLength(1);
});

test('a monthly contract without an offer goes on by itself', async () => {
  await open('finn', () => giveFault({ match: 'ui-info', kind: 'null', fields: ['isRenewable'] }));
  await screen.findByText('Continues automatically');
});

test('the renewal opens the country’s configurator, and tells it of the promotion', async () => {
  await open('bram');
  await screen.findByText(OFFER);
  await untilAnswered();
  await press(OFFER);
  expect(await findScreen(ScreenMap.PostPaidScreenNL)).toMatchObject({
    isRetentionConfigurator: true,
    selectedPromotionLog: { promotion_id: 'retention', creative_slot: 'contract_info', creative_name: OFFER },
  });
});

test('a chosen number becomes the app’s, and never stands over the contract of the one before', async () => {
  const store = await open('jonas');
  await screen.findByText(NOT_YET);
  await choose(FIRST, SECOND);
  await screen.findByText(PROMOTION);
  expect(store.getState().oldReducer.userDetails?.phone).toBe(SECOND);

  await giveFault({ match: 'ui-info', kind: 'silent' });
  await choose(SECOND, FIRST);
  expect(screen.queryByText('Current contract')).toBeNull();
});

test('a prepaid number doesn’t get the contract of the account’s first, and another can be picked', async () => {
  const [prepaid, contract] = ['4915510010081', '4915510010083'];
  await open('clara', async () => {
    await API.post(SET_MSISDN_AS_DEFAULT, { msisdn: contract, isDefault: true });
    await act(() => selectNumber(prepaid));
  });
  await untilAnswered();
  expect(screen.queryByText('Current contract')).toBeNull();
  await choose(prepaid, contract);
  await screen.findByText('First day');
  await choose(contract, prepaid);
  await untilAnswered();
  expect(screen.queryByText('Current contract')).toBeNull();
});

test('it follows a number that is chosen elsewhere', async () => {
  const store = await open('jonas');
  await screen.findByText(NOT_YET);
  const user = store.getState().oldReducer.userDetails;
  await act(async () => store.dispatch(updateUser({ ...user, phone: SECOND })));
  await screen.findByText(OFFER);
});

test.each([
  ['ui-info', 'error'],
  ['ui-info', 'null'],
  ['contract-information.model', 'error'],
] as const)('%s that ends as %s can be tried again', async (match, kind) => {
  await open('sanne', () => giveFault({ match, kind, status: 500, times: 1 }));
  await press(/try again/i);
  await screen.findByText(NOT_YET);
});

test('a contract’s day is read as UTC, and a missing one stays empty', () => {
  expect(formatContractDate('2027-03-01T00:30:00+02:00', { dateFormat: 'DD.MM.' })).toBe('28.02.');
  expect(formatContractDate(null, {})).toBe('');
});
