import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { customer } from '@/state/user/customer';

const CONFIRMED = 'We’ve got your request';
const AT_THE_END = 'When the contract ends';

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.press(await button(name));
const choose = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
const open = (name: string, before?: () => unknown) =>
  openScreen(name, ScreenMap.CancelContractScreen, undefined, { before });

async function acceptWithdrawal() {
  await choose(/^Withdraw/);
  expect(await button('Continue')).toBeDisabled();
  await fireEvent.press(screen.getByRole('checkbox'));
}

afterEach(() => jest.restoreAllMocks());

test('a contract is ended once, and a second request is told so', async () => {
  const logged = jest.spyOn(LogsManager.getInstance(), 'logCancellationConfirmed');
  await open('jonas');
  await choose(AT_THE_END);
  expect(screen.getByTestId(TEST_IDS.CANCELLATION_MSISDN_FIELD)).toHaveTextContent('15510010001');
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Continue');
  await press('End my contract');
  await screen.findByText(CONFIRMED);
  expect(screen.getByTestId(TEST_IDS.CANCELLATION_CONFIRMATION_DETAIL)).toHaveTextContent(
    /\+4915510010001\. We noted it on \d+ \w+ \d{4} at \d\d:\d\d\./,
  );
  expect(logged.mock.calls).toEqual([
    [{ journeyType: 'scheduled_end', portOutSelected: false, retentionCallRequested: true }],
  ]);

  await press('Back');
  await gone(CONFIRMED);
  await goTo(ScreenMap.CancelContractScreen);
  await choose(AT_THE_END);
  await press('Continue');
  await screen.findByText('We’re on it');
});

test('a later day has to be chosen, and one within the contract is refused', async () => {
  await open('jonas');
  await choose(AT_THE_END);
  await press('Continue');
  await choose('On a later day');
  expect(await button('End my contract')).toBeDisabled();
  expect(screen.queryByTestId(TEST_IDS.CANCELLATION_DATE_ERROR)).toBeNull();

  await press('Last day');
  await fireEvent.press(await screen.findByTestId(TEST_IDS.DATEPICKER_TEXT_CONFIRM));
  await screen.findByText(/^Your contract runs beyond this day/);
  expect(await button('End my contract')).toBeDisabled();
});

test('"Try again" repeats the step that failed', async () => {
  await open('jonas');
  await giveFault({ match: 'verify-contract', kind: 'error', status: 500, times: 1 });
  await giveFault({ match: 'schedule-contract', kind: 'broken', times: 1 });
  await choose(AT_THE_END);
  await press('Continue');
  await press('Try again');
  await press('End my contract');
  await press('Try again');
  await screen.findByText(CONFIRMED);
});

test('an early end sends its reason, and the documents that were kept', async () => {
  await open('jonas');
  phone.files.set('file:///lease', Buffer.from('%PDF'));
  phone.user.picks = ['lease.pdf', 'old.pdf'].map((name) => ({
    uri: 'file:///lease',
    name,
    mimeType: 'application/pdf',
    size: 4,
  }));
  await choose(/^Early/);
  await press(/^Reason:/);
  await fireEvent.press(await screen.findByText('Something else'));
  await press('Add files');
  await press('Remove old.pdf');
  expect(screen.queryByText('old.pdf')).toBeNull();
  // A phone's form takes a file by its address, which Node's doesn't: here the form is only read.
  const append = jest.spyOn(FormData.prototype, 'append');
  await press('Continue');
  expect(append.mock.calls).toEqual([
    ['type', 'IMMEDIATE_CANCELLATION'],
    ['msisdn', '4915510010001'],
    ['reason', 'OTHER'],
    ['attachments', expect.objectContaining({ name: 'lease.pdf', type: 'application/pdf' })],
  ]);
  const file = append.mock.lastCall?.[1] as Blob;
  expect(Buffer.from(await file.bytes()).toString()).toBe('%PDF');
});

test('two quick presses withdraw once', async () => {
  await open('finn');
  await acceptWithdrawal();
  const sent = jest.spyOn(global, 'fetch');
  const onwards = await button('Continue');
  await pressTwice(() => fireEvent.press(onwards));
  await screen.findByText(CONFIRMED);
  expect(sent.mock.calls.filter(([address]) => String(address).includes('withdrawal'))).toHaveLength(1);
});

test('a withdrawal that comes too late leads to Contact us, over the filled form', async () => {
  await open('jonas');
  await acceptWithdrawal();
  await press('Continue');
  await press('Contact us');
  await findScreen(ScreenMap.ContactUsScreen);
  await goBack();
  expect(await screen.findByRole('checkbox')).toBeChecked();
});

test('the answer to an earlier visit confirms nothing', async () => {
  await open('finn');
  await giveFault({ match: 'contract-withdrawal', kind: 'slow', ms: 1500 });
  await acceptWithdrawal();
  await press('Continue');
  await goBack();
  await goTo(ScreenMap.CancelContractScreen);
  await choose(/^Withdraw/);
  await untilAnswered();
  expect(screen.queryByText(CONFIRMED)).toBeNull();
});

test('going back from a begun form asks first', async () => {
  await open('finn');
  await acceptWithdrawal();
  await press('Back');
  await press('Stay here');
  await gone('Leave this page?');
  expect(screen.getByRole('checkbox')).toBeChecked();
  await press('Back');
  await press('Leave');
  await waitFor(() => expect(currentScreen().name).not.toBe(ScreenMap.CancelContractScreen));
});

test('pages that failed are asked for again', async () => {
  await open('finn', async () => {
    await giveFault({ match: 'vertrag-widerrufen.model', kind: 'error', status: 500, times: 1 });
    await giveFault({ match: '/widerruf.model', kind: 'error', status: 500, times: 1 });
  });
  await press(/try again/i);
  await acceptWithdrawal();
  await press('Continue');
  await screen.findByText(CONFIRMED);
});

test('the contract that ends is that of the number which the page names, whichever another tab selects', async () => {
  const [first, second] = ['4915510010001', '4915510010002'];
  const select = (number: string) => act(async () => customer.numberSelected(number, 'account'));
  await openScreen('jonas', ScreenMap.ActivePlansScreen, undefined, { before: () => select(second) });
  await press('End my contract');
  await findScreen(ScreenMap.CancelContractScreen);
  const field = () => screen.findByTestId(TEST_IDS.CANCELLATION_MSISDN_FIELD);
  expect(await field()).toHaveTextContent('15510010002');
  await select(first);
  expect(await field()).toHaveTextContent('15510010002');
  await choose(AT_THE_END);
  await press('Continue');
  await press('End my contract');
  await screen.findByText(/\+4915510010002/);

  await goTo(ScreenMap.CancelContractScreen, { msisdn: first });
  expect(await field()).toHaveTextContent('15510010001');
});

test('nothing can be sent while cancellations are switched off', async () => {
  await giveFault({ match: 'globalConfigs', kind: 'changed', values: { enablePostpaidCancellation: false } });
  await open('finn');
  await acceptWithdrawal();
  expect(await button('Continue')).toBeDisabled();
});
