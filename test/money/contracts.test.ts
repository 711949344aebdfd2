/*
 * Takes contract flows up to the one press that counts and hands them to `testMoney` as a table.
 * In each `Way`, `open` brings a customer into the flow and `reachLast` goes on to the last step,
 * returning the press without making it, or undefined when there is nothing left to press.
 * `request` matches the request at stake, `order` lists the expected changes in the wording of
 * `holdingsOf`, and `thanks` is the text that confirms success. The test at the end reuses two of
 * these flows to press Android's back key while a reply is held.
 */
import { add } from '@test/checkout';
import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { world } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { holdingsOf } from './holdings';
import { bankPress, fill, hasReached, opensPayment, payPress, press, pressOf, sign, tickAll } from './steps';
import { holdReply, testMoney, type Way } from './troubles';

/* Contracts: signed, renewed, paid and ended. */

const {
  CancelContractScreen,
  FilledPersonalDetailsScreen,
  OrderHistoryScreen,
  PostPaidPersonalDetailsScreen,
  PostPaidScreen,
  PostPaidScreenNL,
} = ScreenMap;
/**
 * The space at the end is part of the match: it keeps `adyen/payments/details` out, which a bare
 * path would let in.
 */
const PAYMENT = /adyen\/payments /;

/** A session that has ended leads to the login, which has no such button. */
async function tryAgain() {
  if (currentScreen().name !== ScreenMap.UserLogin) await press(/^try again$/i);
}

/** The app finds out by itself what became of a renewal whose reply was lost. */
const isRenewed = () => currentScreen().name === ScreenMap.RetentionOrderSubmittedScreen;

/** A phone's form takes a file by its address, which Node's doesn't. */
function readAttachments() {
  // The genuine method is kept before the spy replaces it, since the replacement calls it for
  // every part. Parts without a `uri` go through unchanged; the others become a `File` with the
  // bytes the fake phone stores under that address, or an empty one if it stores none.
  const { append } = FormData.prototype;
  jest.spyOn(FormData.prototype, 'append').mockImplementation(function read(this: FormData, field, part) {
    const { uri, name, type } = part as unknown as { uri?: string; name: string; type: string };
    if (!uri) return append.call(this, field, part);
    const bytes = new Uint8Array(phone.files.get(uri) ?? []);
    return append.call(this, field, new File([bytes], name, { type }));
  });
}
// Puts `FormData.append` back, so the replacement made for one flow doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * The keys become part of test titles, and the last test looks two of them up by name, so renaming
 * one means changing it there too.
 */
const ways: Record<string, Way> = {
  'a Dutch renewal': {
    async open() {
      const url = '/en/retention/retention-configurator.html';
      await openScreen('bram', PostPaidScreenNL, { isRetentionConfigurator: true, url });
      await press('Order');
      await findScreen(ScreenMap.RetentionContractSummaryScreen);
      await untilAnswered();
      // The summary must have loaded and the terms must be accepted before `Order` is worth
      // pressing.
      await fireEvent.press(await screen.findByText(/I agree/));
    },
    // A retry needs no steps of its own, as the customer is still on the summary. If the app has
    // meanwhile learnt that the renewal went through, undefined says that there is nothing to
    // order again.
    reachLast: async () => (isRenewed() ? undefined : pressOf('Order')),
    request: /activateRetention/,
    order: ['31612345004 renewed with 134032'],
    thanks: /your earbuds are on their way/,
  },
  'a German renewal': {
    async open() {
      await openScreen('finn', PostPaidScreen, { isRetentionConfigurator: true });
      await press(/^24 months/, 'radio');
      await press(/^50 GB/, 'radio');
      await press('Continue');
      await findScreen(ScreenMap.RetentionContractSummaryScreen);
      await untilAnswered();
      await tickAll();
    },
    async reachLast() {
      if (isRenewed()) return undefined;
      // The button is looked up now and pressed later, so the caller can set up trouble between
      // the two.
      const button = await screen.findByTestId(/renewPackageNow/);
      return () => fireEvent.press(button);
    },
    request: /activateRetention/,
    order: ['4915510010031 renewed with 122050'],
    thanks: /Thank you|renewed/,
  },
  'the end of a contract': {
    open: () => openScreen('jonas', CancelContractScreen),
    async reachLast(isRetry) {
      // After a failure the choices made in the form still stand, so a retry is a single press.
      if (isRetry) return pressOf('Try again');
      await press('When the contract ends', 'radio');
      await press('Continue');
      return pressOf('End my contract');
    },
    request: /schedule-contract/,
    order: ['4915510010001 ends'],
    thanks: /We’ve got your request/,
  },
  'a withdrawal': {
    open: () => openScreen('finn', CancelContractScreen),
    async reachLast(isRetry) {
      if (isRetry) return pressOf('Try again');
      await press(/^Withdraw/, 'radio');
      await tickAll();
      return pressOf('Continue');
    },
    request: /contract-withdrawal/,
    order: ['4915510010031 ends'],
    thanks: /We’ve got your request/,
  },
  'an early end': {
    open: () => openScreen('jonas', CancelContractScreen),
    async reachLast(isRetry) {
      if (isRetry) return pressOf('Try again');
      // Needed before the form is sent, because the attachment is appended only then. A retry
      // skips it, as the replacement is still in place.
      readAttachments();
      phone.files.set('file:///lease', Buffer.from('%PDF'));
      // The next file picked on the fake phone. Its address must be the one stored in
      // `phone.files`, and its size of 4 is the length of `%PDF`.
      phone.user.picks = [{ uri: 'file:///lease', name: 'lease.pdf', mimeType: 'application/pdf', size: 4 }];
      await press(/^Early/, 'radio');
      await press(/^Reason:/);
      await fireEvent.press(await screen.findByText('Something else'));
      await press('Add files');
      return pressOf('Continue');
    },
    request: /contract-end-cs-email/,
    order: ['4915510010001 ends'],
    thanks: /We’ve got your request/,
  },
  'a new German contract': {
    open: () => openScreen('mia', FilledPersonalDetailsScreen, undefined, { before: () => add('121025') }),
    async reachLast(isRetry) {
      // The terms and the switch were confirmed in the first attempt, so a retry goes straight on
      // to the payment.
      if (isRetry) await tryAgain();
      else {
        await fireEvent.press(await screen.findByTestId(/NewContractTcCheck/));
        await fireEvent.press(await screen.findByTestId(/NewContractSummary/));
        await press('Order and pay');
        await press('Yes, switch');
      }
      // When no payment opens there is nothing more to pay, and pressing on would look for buttons
      // that aren't there.
      if (!(await opensPayment())) return undefined;
      await press('Direct debit');
      await tickAll();
      await press('Pay');
      await fill({ 'Account holder': 'Mia Schäfer', IBAN: 'DE75512108001245126199' });
      return payPress();
    },
    request: PAYMENT,
    order: ['4915510010003 paid 9.99 for Smart 25 GB'],
    thanks: /TUV\d/,
  },
  'a first contract': {
    async open() {
      await openScreen('greta', PostPaidPersonalDetailsScreen, undefined, { before: () => add('121025') });
      await sign('Greta', 'Vogel');
    },
    async reachLast(isRetry) {
      if (isRetry) await tryAgain();
      // A retry may end somewhere other than the form, in which case there is no further press to
      // make.
      if (isRetry && !(await hasReached(PostPaidPersonalDetailsScreen))) return undefined;
      await press('Continue');
      // Greta has no number yet, so `holdingsOf` names the order by her first name: `Greta paid
      // 9.99 for Smart 25 GB`.
      const isPaid = holdingsOf(world()).some((held) => held.startsWith('Greta paid'));
      // Checks both directions: the payment must open while nothing has been paid, and must stay
      // closed once the sandbox has the money, even if the app never saw the reply.
      expect(await opensPayment()).toBe(!isPaid);
      if (isPaid) return undefined;
      await press('Direct debit');
      await press('Pay');
      await fill({ 'Account holder': 'Greta Vogel', IBAN: 'DE75512108001245126199' });
      return payPress();
    },
    request: PAYMENT,
    order: ['Greta paid 9.99 for Smart 25 GB'],
    thanks: /TUV\d/,
  },
  'a new Dutch contract': {
    async open() {
      await openScreen('lotte', PostPaidScreenNL);
      await press('Order');
      await press('Continue');
      // Both steps have a button named Continue. Waiting for the address field makes sure that the
      // second press belongs to the second step.
      await screen.findByLabelText('Street');
      await press('Continue');
      await tickAll();
    },
    async reachLast(isRetry) {
      if (isRetry) await tryAgain();
      else await press('Sign and pay');
      if (!(await opensPayment())) return undefined;
      await press('Tulpbank', 'radio');
      // With a bank the last press happens there, which is why `request` matches the details sent
      // afterwards and not the first payment request.
      return bankPress();
    },
    request: /payments\/details /,
    order: ['31612345003 paid 0 for Sim Only 16 GB'],
    thanks: /TUV\d/,
  },
  'an overdue payment': {
    async open() {
      await openScreen('nele', OrderHistoryScreen);
      await untilAnswered();
    },
    async reachLast(isRetry) {
      if (isRetry) {
        await tryAgain();
        if (!(await hasReached(OrderHistoryScreen))) return undefined;
      }
      // `queryBy` doesn't wait, so a missing button counts as nothing owed. That holds only once
      // the history has loaded, which `open` and `hasReached` see to beforehand.
      const repay = screen.queryByTestId(TEST_IDS.ORDERHISTORY_BUTTON_REPAY);
      if (!repay) return undefined;
      await fireEvent.press(repay);
      await findScreen(ScreenMap.PaymentsScreen);
      const button = await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY);
      return () => fireEvent.press(button);
    },
    request: /adyen\/repayment /,
    order: ['4915510010018 paid 10 for topUp', '- 4915510010018 owes 10 for topUp'],
    thanks: /All paid/,
  },
};
testMoney(ways);

test.each(['a German renewal', 'the end of a contract'])(
  'Android’s back key waits for the answer to %s',
  async (name) => {
    const { open, reachLast, request, thanks } = ways[name]!;
    await open();
    const press = await reachLast(false);
    // The reply has to be held before the press, or it could arrive before the back key does. The
    // key is pressed only after the request has been sent, and the reply released only after that.
    const reply = holdReply(request);
    await press?.();
    await reply.untilSent();
    // React Native's `BackHandler` listens for this event on Android, so emitting it acts as the
    // key.
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    await reply.release();
    await screen.findByText(thanks);
  },
);
