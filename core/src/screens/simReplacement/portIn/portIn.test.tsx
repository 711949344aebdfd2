import { currentScreen, findScreen, history, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { press } from '@test/replacement';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { API } from '@/gateway/graphql/API';
import { verifyOTP } from '@/gateway/graphql/documents/codes';
import { ScreenMap } from '@/navigation/routes';
import { sendSMSOTPReq } from '@/state/user/sendSMSOTPReq';

const pageOf = (step: string) => `/en/roveriri/port-in/${step}.html`;
const [EMMAS, ESIM, OLD] = ['07700900102', '07700900107', '07911123456'];
const WRONG_PAC = 'This PAC doesn’t match the number.';
const LOST = /^Unable to connect/;
const WRONG_NUMBER = 'Please check the number. It begins with 07 and has 11 digits.';

afterEach(() => jest.restoreAllMocks());

describe('the temporary number', () => {
  const UNKNOWN = /^We can’t find this number/;
  const isSent = jest.fn();
  async function enter(number: string) {
    jest.spyOn(LogsManager.getInstance(), 'logPortInTemporaryNumber').mockImplementation(isSent);
    await openScreen('emma', ScreenMap.PortInTemporaryNumberScreen, { offerUrl: pageOf('temporary-number') });
    await fireEvent.changeText(await screen.findByLabelText('Mobile number'), number);
  }
  beforeEach(() => isSent.mockClear());

  it('gets a code, which the next page asks for', async () => {
    await enter(EMMAS);
    await press('Send it a code');
    expect(await findScreen(ScreenMap.PortInVerifyNumberScreen)).toEqual({
      offerUrl: pageOf('code'),
      portInVerifyTemporaryNumber: EMMAS,
    });
    expect(isSent.mock.calls).toEqual([[true]]);
  });

  it('is refused until it is changed', async () => {
    await enter(OLD);
    await press('Send it a code');
    expect(screen.getByText(UNKNOWN)).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Send it a code' })).toBeDisabled();
    await fireEvent.changeText(screen.getByLabelText('Mobile number'), EMMAS);
    expect(screen.queryByText(UNKNOWN)).toBeNull();
    await giveFault({ match: 'validatePortIn', kind: 'lost', times: 1 });
    await press('Send it a code');
    await screen.findByText(LOST);
    expect(screen.queryByText(UNKNOWN)).toBeNull();
    await giveFault({ match: 'sendSMSOTP', kind: 'error', status: 400 });
    await press('Send it a code');
    expect(screen.getByText(UNKNOWN)).toBeOnTheScreen();
    expect(isSent.mock.calls).toEqual([[false], [false], [true]]);
  });
});

describe('the number to bring', () => {
  const isOrdered = jest.fn();
  async function prove(msisdn: string) {
    await sendSMSOTPReq(msisdn, 'GB');
    await API.post(verifyOTP, { msisdn, otpCode: '12345' });
  }

  async function fill({ number = OLD, pac = 'ABC123456', temporary = EMMAS } = {}) {
    jest.spyOn(LogsManager.getInstance(), 'logPortInTransferExistingNumber').mockImplementation(isOrdered);
    await openScreen(
      temporary === ESIM ? 'amelia' : 'emma',
      ScreenMap.PortInVerifyPacScreen,
      { offerUrl: pageOf('pac'), portInVerifyTemporaryNumber: temporary },
      { before: () => prove(temporary) },
    );
    await fireEvent.changeText(await screen.findByLabelText('Your old number'), number);
    await fireEvent.changeText(screen.getByLabelText('Its PAC'), pac);
    expect(screen.getByRole('button', { name: 'Bring it over' })).toBeDisabled();
    await press(/^The day it moves/);
    await fireEvent.press(screen.getAllByRole('radio', { disabled: false })[0]!);
    await press('Continue');
  }
  beforeEach(() => isOrdered.mockClear());

  it.each([
    { temporary: EMMAS, next: 'ordered', typed: { number: '07911 123-456', pac: 'ABC 123456' } },
    { temporary: ESIM, next: 'ordered-esim' },
  ])('is ordered once, for $temporary', async ({ temporary, next, typed }) => {
    await fill({ temporary, ...typed });
    const sent = jest.spyOn(API, 'post');
    const button = screen.getByRole('button', { name: 'Bring it over' });
    await pressTwice(() => fireEvent.press(button));
    expect(await findScreen(ScreenMap.PaymentConfirmationScreen)).toEqual({
      orderId: ScreenMap.PortInVerifyPacScreen,
      successCtaLink: pageOf(next),
      portInDataInput: {
        requestedMsisdn: OLD,
        requestedDate: expect.stringMatching(/^\d{4}-\d\d-\d\dT00:00:00\.000Z$/),
        pacCode: 'ABC123456',
        temporaryMsisdn: temporary,
      },
    });
    // The check of the PAC, and the order.
    expect(sent).toHaveBeenCalledTimes(2);
    expect(isOrdered.mock.calls).toEqual([[true]]);
    expect(history()).not.toContain(ScreenMap.PortInVerifyPacScreen);
  });

  it.each([
    ['is on its way', '07911129999', 'arriving'],
    ['is here', EMMAS, 'here-already'],
  ])('isn’t ordered when it %s', async (_, number, page) => {
    await fill({ number });
    const sent = jest.spyOn(API, 'post');
    await press('Bring it over');
    expect(await findScreen(ScreenMap.EsimMigrationOrderFailed)).toEqual({
      offerUrl: pageOf(page),
      journey: ScreenMap.PortInVerifyPacScreen,
    });
    expect(sent).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['a PAC that doesn’t fit', 'validatePortInPac', 'null', WRONG_PAC, []],
    ['a lost check', 'validatePortInPac', 'lost', LOST, [[false]]],
    ['an order that is refused', 'portinTempMsisdnCreation', 'error', WRONG_NUMBER, [[false]]],
  ] as const)('stays in the form after %s', async (_, match, kind, told, logged) => {
    await fill();
    await giveFault({ match, kind, status: 400 });
    await press('Bring it over');
    await waitFor(() => expect(screen.getByText(told)).toBeOnTheScreen());
    expect(currentScreen().name).toBe(ScreenMap.PortInVerifyPacScreen);
    expect(screen.getByLabelText('Your old number')).toHaveDisplayValue(OLD);
    expect(isOrdered.mock.calls).toEqual(logged);
  });
});
