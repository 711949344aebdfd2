import { linesIn, watch } from '@test/checkout';
import { findScreen, goBack, goTo, history, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { press } from '@test/replacement';
import { fireEvent, screen } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { API } from '@/gateway/graphql/API';
import { verifyOTP } from '@/gateway/graphql/documents/codes';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { sendSMSOTPReq } from '@/state/user/sendSMSOTPReq';

const page = (step: string) => ({ offerUrl: `/en/roveriri/esim-migration${step}.html` });
const amelias = { msisdn: '447700900106', isValid: true, reasonCode: null, reason: null };

afterEach(() => jest.restoreAllMocks());

describe('the number', () => {
  const open = (customer: string, before?: () => unknown) =>
    openScreen(customer, ScreenMap.EsimMigrationSimSelection, page('/number'), { before });

  it('gets a code unless something stands in its way', async () => {
    const sent = watch('graphql');
    await open('amelia');
    expect(await screen.findByRole('button', { name: 'Send the code' })).toBeDisabled();
    await press(/Work/, 'radio');
    const before = sent();
    await press('Send the code');
    expect(screen.getByText(/^07700900107 is on the new network already/)).toBeVisible();
    expect(sent()).toBe(before);
    await press(/close/i);

    await press('07700900106', 'radio');
    await press('Send the code');
    expect(await findScreen(ScreenMap.EsimMigrationVerifyNumber)).toMatchObject({
      esimMigrationData: amelias,
    });
  });

  it('ends the journey when none may move, and an earlier refusal doesn’t end the next one', async () => {
    await open('emma');
    await findScreen(ScreenMap.EsimMigrationOrderFailed);
    await screen.findByText('Your numbers have moved already');
    await giveFault({ match: 'validateMsisdnForFMVNOMigration', kind: 'error', status: 500, times: 1 });
    await goTo(ScreenMap.EsimMigrationSimSelection, page('/number'));
    await untilAnswered();
    expect(history().at(-1)).toBe(ScreenMap.EsimMigrationSimSelection);
    await press(/try again/i);
    await findScreen(ScreenMap.EsimMigrationOrderFailed);
  });

  it('is asked for where the account has none, but not where the answer is missing', async () => {
    const field = 'validateMsisdnForFMVNOMigration';
    await open('amelia', () => giveFault({ match: field, kind: 'null', fields: [field], times: 1 }));
    await press(/try again/i);
    await screen.findByRole('radio', { name: '07700900106' });
    await open('noah');
    expect(await findScreen(ScreenMap.VerifyPhone)).toMatchObject({ currentCountry: 'GB' });
  });
});

describe('the day', () => {
  async function enterCode() {
    await sendSMSOTPReq(amelias.msisdn, 'GB');
    await API.post(verifyOTP, { msisdn: amelias.msisdn, otpCode: '12345' });
  }
  async function chooseDay() {
    const params = { ...page('/day'), esimMigrationData: amelias };
    const store = await openScreen('amelia', ScreenMap.EsimMigrationDate, params, { before: enterCode });
    await press(/Choose a day/);
    const open = screen.getAllByRole('radio', { disabled: false });
    await fireEvent.press(open[0]!);
    await press('Continue');
    return store;
  }
  const order = () => screen.getByRole('button', { name: 'Move my number that day' });

  it('is ordered once, however often the customer presses', async () => {
    const store = await chooseDay();
    const button = order();
    await pressTwice(() => fireEvent.press(button));
    await findScreen(ScreenMap.EsimMigrationOrderSubmitted);
    expect(linesIn(store)).toBe(1);
  });

  it('isn’t ordered after the customer has gone back', async () => {
    await chooseDay();
    const sent = jest.spyOn(API, 'post');
    await giveFault({ match: 'addProduct', kind: 'slow', ms: 300, times: 1 });
    await fireEvent.press(order());
    await goBack();
    await untilAnswered();
    expect(sent).not.toHaveBeenCalledWith(
      expect.anything(),
      expect.objectContaining({ isESimJourney: true }),
    );
  });

  it('stays when the free SIM is refused', async () => {
    const shown = jest.spyOn(toast, 'show');
    await chooseDay();
    await giveFault({ match: 'addProduct', kind: 'error', status: 200, message: 'Sold out', times: 1 });
    await press('Move my number that day');
    expect(shown).toHaveBeenCalledWith(expect.objectContaining({ text1: 'Sold out' }));
    expect(order()).toBeEnabled();
  });

  it.each([
    { code: 'FORBIDDEN', title: 'You’ve asked for this already' },
    { code: 'SERVER_ERROR', title: 'That didn’t work' },
  ])('leads to "$title" after $code, and back', async ({ code, title }) => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logEsimOrderMigrationDate');
    await chooseDay();
    await giveFault({
      match: 'createFMVNOPortIn',
      kind: 'error',
      status: 200,
      message: 'No',
      code,
      times: 1,
    });
    await press('Move my number that day');
    expect(await screen.findByText(title)).toBeVisible();
    expect(log.mock.calls).toEqual([[false]]);
    await goBack();
    expect(order()).toBeEnabled();
  });
});
