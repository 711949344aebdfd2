import { offers, openCheckout, pay, payButton } from '@test/checkout';
import { currentScreen } from '@test/openScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { testMoney, type Way } from './troubles';

/* Paying for what is in the basket, with each method. */

const control = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.press(await control(name));
const fill = async (entries: Record<string, string>) => {
  for (const [label, text] of Object.entries(entries))
    await fireEvent.changeText(await screen.findByLabelText(label), text);
};

/** The button of a provider's form. */
async function lastPress() {
  const button = await control(/^(Pay .*\d|Confirm)/);
  return () => fireEvent.press(button);
}

/** The word at the bank, or at PayPal. */
async function atBank() {
  await (await lastPress())();
  const view = await screen.findByTestId('web-view');
  const page = await (await fetch(view.props.source.uri)).text();
  const [, url] = /href="([^"]+)">Pay</.exec(page) ?? [];
  return () => act(async () => view.props.onShouldStartLoadWithRequest({ url, isTopFrame: true }));
}

/** From the result of a failed payment: an order that has gone through all the same can't be paid again. */
async function tryAgain(): Promise<boolean> {
  await press(/^try again$/i);
  const next: unknown[] = [ScreenMap.EmptyBasketScreen, ScreenMap.PaymentsScreen, ScreenMap.UserLogin];
  await waitFor(() => expect(next).toContain(currentScreen().name));
  return currentScreen().name === ScreenMap.PaymentsScreen;
}

const PAYMENT = /adyen\/payments /;
const DETAILS = /adyen\/payments\/details /;

/** `choose` goes from the open payment to its last press. */
const paidBy = (
  customer: string,
  line: string,
  choose: () => ReturnType<Way['reachLast']>,
  order: string[],
  request = PAYMENT,
): Way => ({
  open: () => openCheckout(customer, [line]),
  async reachLast(isRetry) {
    if (isRetry && !(await tryAgain())) return undefined;
    if (!isRetry) await pay();
    return choose();
  },
  request,
  order,
  thanks: /TUV\d/,
});

testMoney({
  'a new card': paidBy(
    'freja',
    offers.danishPlan,
    async () => {
      await press('Card');
      const card = { 'Card number': '4111111111111111', 'Expiry date': '0399', 'Security code': '737' };
      await fill({ ...card, 'Name on card': 'A B' });
      return lastPress();
    },
    ['4520123401 renews 150005', '4520123401 paid 49 for Prepaid 5 GB'],
  ),
  'a stored card': paidBy(
    'emma',
    offers.britishAddOn,
    async () => {
      const button = await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY);
      return () => fireEvent.press(button);
    },
    ['447700900101 paid 3 for Extra data 3GB'],
  ),
  'Google Pay': paidBy(
    'emma',
    offers.britishAddOn,
    async () => {
      await press('Google Pay');
      return lastPress();
    },
    ['447700900101 paid 3 for Extra data 3GB'],
  ),
  PayPal: paidBy(
    'mia',
    offers.germanAddOn,
    async () => {
      await press('PayPal');
      return atBank();
    },
    [],
    DETAILS,
  ),
  iDEAL: paidBy(
    'lotte',
    '135001',
    async () => {
      await press('iDEAL');
      await fireEvent.press(await screen.findByRole('radio', { name: 'Tulpbank' }));
      return atBank();
    },
    [],
    DETAILS,
  ),
  'direct debit': paidBy(
    'mia',
    offers.germanAddOn,
    async () => {
      await press('Direct debit');
      await fill({ 'Account holder': 'Mia Schäfer', IBAN: 'DE75512108001245126199' });
      return lastPress();
    },
    [],
  ),
});

/** Orders that the basket's own buttons send. */
const orderedBy = (
  customer: string,
  lines: string[],
  button: string | undefined,
  request: RegExp,
  order: string[],
  thanks: RegExp = /TUV\d/,
): Way => ({
  open: () => openCheckout(customer, lines),
  async reachLast(isRetry) {
    if (isRetry && !(await tryAgain())) return undefined;
    const found = await (button ? control(button) : payButton());
    return () => fireEvent.press(found);
  },
  request,
  order,
  thanks,
});

testMoney({
  credit: orderedBy('mia', [offers.germanAddOn], 'PAY WITH MY CREDIT', PAYMENT, []),
  'a renewing add-on': orderedBy('jonas', [offers.renewing], undefined, /recurring\/submit/, []),
  'a free add-on': orderedBy('jonas', [offers.free], undefined, /submit-order/, []),
});
