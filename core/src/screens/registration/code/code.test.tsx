import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { DATE_FORMAT } from '@/common/constants/dateFormats';
import { CHANGE_EMAIL_OTP_VERIFIED, CONTRACT_INFO_OTP_VERIFIED } from '@/common/constants/sheetsAndEvents';
import { dayjs } from '@/common/dates/dayjs';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { SEND_OTP_TO_EMAIL_REQUEST } from '@/gateway/graphql/documents/codes';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { onAppEvent } from '@/platform/appEvents';
import { smsCodes } from '@/platform/device/smsCodes';
import { sendSMSOTPReq } from '@/state/user/sendSMSOTPReq';
import type { AddressVerificationRouteParams as Params } from '../addressVerificationParams';
import { getOtacMsisdn } from './codeFlows';

const { AddressVerificationScreen: CodeScreen } = ScreenMap;
const [FIRST, SECOND] = ['447700900101', '447700900102'];
const WRONG = 'This code isn’t right.';
const LIMIT = /a few tries too many/;

const flows = {
  contract: { fromDashboardScreen: true },
  address: { isAddressChangeFlow: true },
  usageHistory: { flowType: 'usage_history_settings', msisdn: '07700900102' },
  email: { isEmailChangeFlow: true, msisdn: FIRST },
  puk: { fromManageScreen: true, msisdn: SECOND },
  simSwap: { fromSimSwapScreen: true, msisdn: FIRST },
} satisfies Record<string, Params>;
type Flow = keyof typeof flows;

const goOn = () => screen.getAllByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_BUTTON_CONTINUE)[0]!;
const codeField = () => screen.findByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP);
const type = async (code: string) => fireEvent.changeText(await codeField(), code);
const fail = (match: string, message: string, code?: string) =>
  giveFault({ match, kind: 'error', status: 200, message, code });

async function press(control = goOn()) {
  await fireEvent.press(control);
  await untilAnswered();
}

async function enter(code: string) {
  await type(code);
  await press();
}

async function open(params: Params, options?: { before(): unknown }) {
  const store = await openScreen('emma', CodeScreen, params, options);
  await untilAnswered();
  return store;
}

/** Opens a flow with its first code sent, by whoever has to. */
async function withCodeSent(flow: Flow, more?: Params, before: () => unknown = () => undefined) {
  const store = await open({ ...flows[flow], ...more }, { before });
  if (flow === 'address' || flow === 'usageHistory') await press();
  else if (flow === 'contract') await sendSMSOTPReq(FIRST, 'GB');
  else await API.post(SEND_OTP_TO_EMAIL_REQUEST, {});
  return store;
}

/** Without the country's configuration there is no waiting time. */
async function withoutCountdown(flow: Flow, more?: Params) {
  await giveFault({ match: 'globalConfigs', kind: 'error', status: 404 });
  return withCodeSent(flow, more);
}
const resend = () => press(screen.getByText(/^Resend verification code/));

afterEach(() => jest.restoreAllMocks());

describe('a right code', () => {
  test.each([
    [
      'contract',
      '12345',
      { msisdn: FIRST, flow: 'postpaidContractEndingDate' },
      [CONTRACT_INFO_OTP_VERIFIED],
    ],
    ['address', '12345', { msisdn: FIRST }, ['after closing']],
    ['usageHistory', '12345', { msisdn: '07700900102', flow: 'usage_history_settings' }, ['after closing']],
    ['email', '12345', { msisdn: FIRST, captcha: '' }, [CHANGE_EMAIL_OTP_VERIFIED]],
    ['simSwap', '123456', { captcha: '' }, ['before closing']],
  ] as const)('of the flow %s is handed back to its caller alone', async (flow, code, sent, told) => {
    const heard: string[] = [];
    const stops = [CONTRACT_INFO_OTP_VERIFIED, CHANGE_EMAIL_OTP_VERIFIED].map((event) =>
      onAppEvent(event, () => heard.push(event)),
    );
    const callBack = () =>
      heard.push(currentScreen().name === CodeScreen ? 'before closing' : 'after closing');
    await withCodeSent(flow, { callBackAddressOptVerified: callBack, callBackOTPVerified: callBack });
    const post = jest.spyOn(API, 'post');
    await enter(code);
    await waitFor(() => expect(currentScreen().name).not.toBe(CodeScreen));
    for (const stop of stops) stop();
    expect(heard).toEqual(told);
    expect(post.mock.calls[0]?.[1]).toEqual({ otpCode: code, ...sent });
  });

  test('takes the PUK to SIM management, and an answer without one stays', async () => {
    await withCodeSent('puk');
    screen.getByDisplayValue('em*******@tuvora.example');
    await type('1234');
    expect(goOn()).toBeDisabled();
    await giveFault({ match: 'verifyEmailOtpAndGetPuk', kind: 'null', times: 1 });
    await enter('12345');
    await screen.findByText('Something went wrong!');

    await API.post(SEND_OTP_TO_EMAIL_REQUEST, {});
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
    await press();
    expect(await findScreen(ScreenMap.ManageYourSimScreen)).toEqual({
      pukMsisdn: SECOND,
      pukCode: '20100900',
    });
  });
});

test.each([
  ['address', false, SECOND],
  ['address', true, FIRST],
  ['contract', true, SECOND],
  ['usageHistory', true, 'named'],
  ['puk', false, 'named'],
] as const)('the number of the flow %s, with several contracts: %s', (flow, hasSeveralContracts, number) => {
  const user = { phone: SECOND, msisdns: [FIRST, SECOND] };
  expect(getOtacMsisdn(flow, { msisdn: 'named', user, hasSeveralContracts })).toBe(number);
});

test('an account without a number sends no code', async () => {
  await openScreen('noah', CodeScreen, flows.address);
  await untilAnswered();
  expect(screen.queryByDisplayValue('NO NUMBER')).toBeNull();
  expect(goOn()).toBeDisabled();
});

test('the fresh session leaves the selected number as it is', async () => {
  const { getState } = await openScreen('emma', CodeScreen, flows.address, {
    before: (store) =>
      store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone: SECOND })),
  });
  await untilAnswered();
  screen.getByDisplayValue('07700900102');
  expect(getState().oldReducer.userDetails).toMatchObject({ phone: SECOND, crmId: expect.any(String) });
});

test('the field says what is missing, and a refusal outlasts leaving it', async () => {
  const verifyMobileNumberModal = { validationMessages: { verifyCodeRequiredMsg: 'Code, please' } };
  await withCodeSent('contract', { aemContractContent: { verifyMobileNumberModal } });
  screen.getByText('We’ve sent a code to 07700900101');
  await press();
  screen.getByText('Code, please');
  await type('123');
  screen.getByText('Please enter all digits of the code.');
  await enter('11111');
  await fireEvent(await codeField(), 'blur');
  screen.getByText(WRONG);
});

test.each([
  ['contract', 'OTP Expired', 'This code has expired. Ask for a new one.'],
  ['contract', 'Too Many Requests', LIMIT],
  ['contract', 'Out of order', 'Out of order'],
  ['address', 'Out of order', 'Something went wrong!'],
  ['email', 'OTP Expired', 'Not this one'],
  ['email', 'too many requests', LIMIT],
] as const)('in the flow %s, "%s" has its text', async (flow, message, text) => {
  const form = { validationMessages: { verifyCodeInvalidMsg: 'Not this one' } };
  await withCodeSent(flow, { aemProfileVerifyContent: { changeEmailOTPVerificationFormFields: form } });
  await fail('verify', message);
  await enter('12345');
  await screen.findByText(text);
  expect(currentScreen().name).toBe(CodeScreen);
});

describe('sending', () => {
  test('another code is offered once the time is up, and a message fills it in', async () => {
    const listen = jest.spyOn(smsCodes, 'listen');
    await withCodeSent('address');
    expect(goOn()).toBeDisabled();
    expect(screen.queryByText('Send it again')).toBeNull();
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
    await press(await screen.findByText('Send it again'));
    screen.getByText('Send it again in 00:30');

    await act(async () => listen.mock.lastCall?.[0]('12345'));
    await press();
    expect(currentScreen().name).not.toBe(CodeScreen);
  });

  test('a refused first sending says so, and asks for no code', async () => {
    await open(flows.address);
    await giveFault({ match: 'sendSMSOTP', kind: 'error', status: 429 });
    await press();
    // The card, and the toast.
    await waitFor(() => expect(screen.getAllByText(LIMIT)).toHaveLength(2));
    expect(screen.queryByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP)).toBeNull();
  });

  test('for a replacement SIM it is told in the words of its page', async () => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logSimSwapReplacementOtpSend');
    const aemSimSwapScreenContent = {
      enterCodeLabel: 'See {0}',
      otpSentSuccessMessage: 'On its way',
      activationErrorMessages: { NO_MAIL: 'Your mailbox is full' },
    };
    await withoutCountdown('simSwap', { aemSimSwapScreenContent });
    screen.getByText('See em*******@tuvora.example');
    await giveFault({
      match: 'sendOTPToEmail',
      kind: 'error',
      status: 200,
      message: 'No',
      code: 'no_mail',
      times: 1,
    });
    await resend();
    await screen.findByText('Your mailbox is full');
    await resend();
    await screen.findByText('On its way');
    expect(log.mock.calls).toEqual([[false], [true]]);
  });
});

test('without its page the screen has texts of its own', async () => {
  await withCodeSent('address', {}, () =>
    giveFault({ match: 'address-verifcation', kind: 'error', status: 404 }),
  );
  screen.getByText('Enter the code sent to 07700900101');
  await enter('11111');
  screen.getByText('Invalid OTP');
});

describe('the block', () => {
  const isBlocked = () => screen.queryByText(/^(Too many attempts|Exceeded the limit)$/) !== null;

  /** The number of the refusal that blocks, if one of the first six does. */
  async function tryUntilBlocked() {
    for (let attempt = 1; attempt <= 6; attempt += 1) {
      await enter('00000');
      if (isBlocked()) return attempt;
    }
    return undefined;
  }

  test.each([
    ['address', 'Invalid OTP', 5],
    ['address', 'Too Many Requests', 5],
    ['address', 'Invalid code', undefined],
    ['contract', 'Too Many Requests', 3],
    ['puk', 'Too Many Requests', 3],
    ['email', 'Invalid OTP', undefined],
    ['email', 'Too Many Requests', 5],
  ] as const)('of the flow %s comes with "%s" number %s', async (flow, message, attempt) => {
    await withCodeSent(flow);
    await fail('verify', message);
    expect(await tryUntilBlocked()).toBe(attempt);
  });

  test('counts a wrong code of the last visit, and holds for the other flows too', async () => {
    await withCodeSent('contract');
    await enter('00000');
    await goBack();
    await goTo(CodeScreen, flows.contract);
    expect(await tryUntilBlocked()).toBe(4);
    await goBack();
    await goTo(CodeScreen, flows.puk);
    await screen.findByText('Please try again in 30 min.');
  });

  const ago = (minutes: number) => dayjs().subtract(minutes, 'minute').format(DATE_FORMAT);
  test.each([
    ['12 minutes old', 'emma', () => ago(12), 'Please try again in 18 min.', true],
    ['30 minutes old', 'emma', () => ago(30), 'Is that you?', false],
    ['of another customer', 'noah', () => ago(12), 'Is that you?', true],
    ['that can’t be read', 'emma', () => 'soon', 'Is that you?', false],
  ])('a stored one %s', async (_, name, time, text, staysStored) => {
    phone.keyValues.set('user', JSON.stringify(`${name}@tuvora.example`));
    phone.keyValues.set('AddressOTPExpiryTime', JSON.stringify(time()));
    await open(flows.address);
    await screen.findByText(text);
    expect(phone.keyValues.get('AddressOTPExpiryTime') !== '').toBe(staysStored);
  });
});
