/*
 * Describes one successful purchase for each way of paying and leaves it to `testMoney` to run
 * them. `paidBy` builds flows that go through the payment screen, `orderedBy` those that end with
 * a button in the basket. Both stop before the last press and return it as a function, so that the
 * caller decides when it happens. On a retry they first find out where the app has led, and return
 * undefined if there is nothing left to pay.
 */
import { add, offers, openCheckout, pay, payButton } from '@test/checkout';
import { goBack, goTo, type Store, untilAnswered } from '@test/openScreen';
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as platform from '@/common/screen/platform';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { couponAdded } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { type CartPlan, generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { bankPress, fill, hasReached, payPress, press, pressOf } from './steps';
import { testMoney, type Way } from './troubles';

/* Paying for what is in the basket, with each method. */

jest.mock('@/platform/vendors/applePay', () => ({ canUseApplePay: async () => true }));
// Undoes the `isIOS` spy of the Apple Pay flow, which would otherwise turn the flows after it into
// iOS ones.
afterEach(() => jest.restoreAllMocks());

const { EmptyBasketScreen, OrderDetailScreen, PaymentsScreen } = ScreenMap;

/**
 * The trailing space tells the two apart: without it, this would match the `details` request as
 * well.
 */
const PAYMENT = /adyen\/payments /;
const AT_BANK = /adyen\/payments\/details /;

/** `choose` goes from the open payment to its last press. */
const paidBy = (
  customer: string,
  line: string | CartPlan,
  choose: () => ReturnType<Way['reachLast']>,
  order: string[],
  request = PAYMENT,
  before?: (store: Store) => unknown,
): Way => ({
  // `before` gets the store and prepares what the basket alone can't, such as a voucher or the
  // platform.
  open: () => openCheckout(customer, [line], before),
  async reachLast(isRetry) {
    if (isRetry) {
      await press(/^try again$/i);
      // An empty basket after a retry means that the first attempt did go through, so there must
      // be no second payment. Otherwise the method is chosen anew.
      if (!(await hasReached(PaymentsScreen, EmptyBasketScreen))) return undefined;
    } else await pay();
    return choose();
  },
  request,
  order,
  thanks: /TUV\d/,
});

/** By a button of the basket itself. */
const orderedBy = (
  customer: string,
  line: string,
  reachButton: () => ReturnType<Way['reachLast']>,
  request: RegExp,
  order: string[],
  thanks = /TUV\d/,
): Way => ({
  open: () => openCheckout(customer, [line]),
  async reachLast(isRetry) {
    if (isRetry) {
      // There is no payment screen to return to, so a retry opens the basket again. If it has been
      // emptied, the order was already placed.
      await goTo(OrderDetailScreen);
      if (!(await hasReached(OrderDetailScreen, EmptyBasketScreen))) return undefined;
    }
    return reachButton();
  },
  request,
  order,
  thanks,
});

/**
 * With this voucher a credit of 10 is paid as 9, which is what the expected lines below count on.
 */
const withVoucher = ({ dispatch }: Store) => dispatch(couponAdded({ code: 'SAVE10' }));

async function payButtonPress() {
  // Looked up at once but pressed later, so that a missing button fails here and not in the middle
  // of the trouble being tested.
  const button = await payButton();
  return () => fireEvent.press(button);
}

const byStoredCard = async () => {
  const button = await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY);
  return () => fireEvent.press(button);
};

/**
 * Takes the name while the table is being built and returns the steps, which run only in the test.
 */
const byWallet = (name: string) => async () => {
  await press(name);
  return payPress();
};

testMoney({
  'a new card': paidBy(
    'freja',
    offers.danishPlan,
    async () => {
      await press('Card');
      const card = { 'Card number': '4111111111111111', 'Expiry date': '0399', 'Security code': '737' };
      // All fields have to be filled in before `payPress` looks for the button.
      await fill({ ...card, 'Name on card': 'A B' });
      return payPress();
    },
    ['4520123401 renews 150005', '4520123401 paid 49 for Prepaid 5 GB'],
  ),
  'a stored card': paidBy('emma', offers.britishAddOn, byStoredCard, [
    '447700900101 paid 3 for Extra data 3GB',
  ]),
  'a stored card and a voucher': paidBy(
    'louis',
    generateTopUpPlanObject(10, false, 0),
    byStoredCard,
    ['33639980002 paid 9 for topUp'],
    PAYMENT,
    withVoucher,
  ),
  'an automatic top-up with a limit of its own': paidBy(
    'louis',
    generateTopUpPlanObject(10, true, 50),
    byStoredCard,
    ['33639980002 tops up 10, at most 50', '33639980002 paid 10 for topUp'],
  ),
  'a plan that renews, with a voucher, once another line has left': {
    ...paidBy('louis', '140030', byStoredCard, [
      '33639980002 renews 140030',
      '33639980002 paid 9 for Prepaid 30 GB',
    ]),
    async open() {
      // This `open` replaces the one spread in from `paidBy`, while `reachLast` and the rest are
      // kept. It starts with a plan and an add-on, so that the voucher has to be worked out again
      // once the add-on is gone.
      await openCheckout('louis', ['140030', '145005'], withVoucher);
      await press('More options: Extra data 5 GB');
      await press('Remove');
      await screen.findByText('Remove this?');
      // The first press on Remove is in the line's menu, this one confirms it. Waiting for the
      // question in between keeps the two apart.
      await press('Remove');
      // Turns renewal off and on again: the first round finds the switch on and presses it, the
      // second can only find it off if that worked. It ends switched on, hence `renews 140030`
      // among the expected lines.
      for (const checked of [true, false]) {
        await untilAnswered();
        await fireEvent.press(await screen.findByRole('switch', { checked }));
      }
      await untilAnswered();
    },
  },
  'a promoted plan after one with a voucher, and credit for another number': {
    ...paidBy('emma', '110030', byStoredCard, [
      '447700900102 renews 110030',
      '447700900102 paid 15 for Monthly 30GB, Top-up 10',
    ]),
    async open() {
      // The voucher is entered with the first plan, which the promoted one then displaces. The
      // expected 15 is for the promoted plan and the credit together, and no line mentions the
      // first plan.
      await openCheckout('emma', [offers.britishPlan], withVoucher);
      await goBack();
      const [plan] = (await fetchAllOfferDetails('110030')) as CartPlan[];
      await act(() => add({ ...plan!, phone: '447700900102' }));
      await act(() => add(generateTopUpPlanObject(10, false, 0)));
      // The lines were added outside the checkout, so it is opened again and left to settle before
      // the flow goes on to pay.
      await goTo(OrderDetailScreen);
      await untilAnswered();
    },
  },
  'Google Pay': paidBy('emma', offers.britishAddOn, byWallet('Google Pay'), [
    '447700900101 paid 3 for Extra data 3GB',
  ]),
  'Apple Pay': paidBy(
    'emma',
    offers.britishAddOn,
    byWallet('Apple Pay'),
    ['447700900101 paid 3 for Extra data 3GB'],
    PAYMENT,
    () => jest.spyOn(platform, 'isIOS').mockReturnValue(true),
  ),
  PayPal: paidBy(
    'mia',
    offers.germanAddOn,
    async () => {
      await press('PayPal');
      // The customer is sent away to approve the payment, so the request at stake is the one with
      // the details on the way back, as `AT_BANK` says.
      return bankPress();
    },
    ['4915510010003 paid 3.99 for Extra data 3 GB'],
    AT_BANK,
  ),
  iDEAL: paidBy(
    'lotte',
    '135001',
    async () => {
      await press('iDEAL');
      // Unlike PayPal, this method asks for a bank before it leaves the app.
      await press('Tulpbank', 'radio');
      return bankPress();
    },
    ['31612345003 paid 3 for Extra data 1 GB'],
    AT_BANK,
  ),
  'direct debit': paidBy(
    'mia',
    offers.germanAddOn,
    async () => {
      await press('Direct debit');
      // This press only opens the form for the account; the one that pays is returned by
      // `payPress`.
      await press('Pay');
      await fill({ 'Account holder': 'Mia Schäfer', IBAN: 'DE75512108001245126199' });
      return payPress();
    },
    ['4915510010003 paid 3.99 for Extra data 3 GB'],
  ),
  'the credit of the number': orderedBy(
    'mia',
    offers.germanAddOn,
    () => pressOf('PAY WITH MY CREDIT'),
    PAYMENT,
    ['4915510010003 paid 3.99 for Extra data 3 GB'],
  ),
  'the next bill': orderedBy(
    'jonas',
    offers.oneOff,
    () => pressOf('Put it on my next bill'),
    /pay-with-invoice\/submit/,
    ['4915510010001 paid 3.99 for One-off data 3 GB'],
  ),
  'a renewing add-on': orderedBy(
    'jonas',
    offers.renewing,
    payButtonPress,
    /recurring\/submit/,
    ['4915510010001 extra 126300 on', '4915510010001 paid 4.99 for World minutes'],
    /^That’s all done/,
  ),
  'a free add-on': orderedBy(
    'jonas',
    offers.free,
    payButtonPress,
    /submit-order/,
    ['4915510010001 paid 0 for Data on demand 1 GB'],
    /is ready on/,
  ),
});
