/*
 * Holds back a reply about the basket, an order or a payment, lets the customer change meanwhile,
 * and checks what the next one finds. `holdReply` has to be set before the step that sends the
 * request, and `untilSent` has to pass before anybody signs out or in, or the change would come
 * too early to matter. One test has no change of customer: there the guest's bank tells the app
 * nothing.
 */
import { add, addFirstSim, offers, openCheckout, pay } from '@test/checkout';
import { findScreen, goBack, goTo, logIn, openScreen, untilAnswered } from '@test/openScreen';
import { world } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { signOut } from '@/common/slots';
import { API } from '@/gateway/graphql/API';
import { GET_USER_SESSION } from '@/gateway/graphql/documents/session';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { ScreenMap } from '@/navigation/routes';
import { generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { holdingsOf } from './holdings';
import { bankAnswer, fill, payPress, press } from './steps';
import { holdReply } from './troubles';

/* Who uses the app changes while an answer about money is on its way. */

const { EmptyBasketScreen, OrderDetailScreen, PaymentConfirmationScreen, PaymentsScreen } = ScreenMap;

/**
 * The space ends the address, as the pattern is tested against address, space and body. So a call
 * to `adyen/payments` is held, but one to `adyen/payments/details` isn't.
 */
const PAYMENT = /adyen\/payments /;

/** Somebody who gets an account with their first order. */
const ada = {
  type: 'newUser',
  firstName: 'Ada',
  lastName: 'Byron',
  emailId: 'ada@tuvora.example',
  password: 'Sandbox1!',
} as const;
const address = { address1: 'Torstraße', address2: '1', city: 'Berlin', postcode: '10119' };

async function enterCard(number: string) {
  await press('Card');
  await fill({ 'Card number': number, 'Expiry date': '0399', 'Security code': '737', 'Name on card': 'A B' });
}

test('a plan that was being replaced doesn’t stay for whoever comes after the customer', async () => {
  await openScreen('emma', ScreenMap.FloatingMenuScreen, undefined, {
    before: () => add(offers.britishPlan),
  });
  const [removal, logout] = [holdReply(/removeProduct/), holdReply(/logout/)];
  // The basket has a British plan already, so adding 110030 removes that first, and this reply is
  // held. Awaiting `add` here would hang the test; its failure is swallowed, since the customer
  // leaves in the middle of it. If it went on after the removal, 110030 could land in the basket
  // of isla.
  await act(async () => void add('110030').catch(() => undefined));
  await removal.untilSent();
  await fireEvent.press(screen.getByText('Log out'));
  await fireEvent.press(screen.getAllByText('Log out').at(-1)!);
  await logout.untilSent();
  await removal.release();
  await untilAnswered();
  await logout.release();
  await logIn('isla');
  expect(holdingsOf(world()).filter((held) => held.startsWith('basket'))).toEqual([]);
});

test.each([
  ['plan', 'greta', EmptyBasketScreen],
  ['plan', 'henrik', EmptyBasketScreen],
  // The account that the order has opened.
  ['plan', 'ada', PaymentConfirmationScreen],
  ['free SIM', 'greta', EmptyBasketScreen],
] as const)(
  'the %s that a guest has ordered isn’t sold again to %s, who logs in before the reply',
  async (what, name, page) => {
    const lines = what === 'plan' ? [offers.germanPlan] : [];
    await openCheckout({ guestIn: 'DE' }, lines, addFirstSim(ada, address));
    const order = holdReply(PAYMENT);
    await pay();
    // A free SIM needs no card, so `pay` sends its order by itself. That is why the reply is held
    // before `pay`, not before the form.
    if (what === 'plan') {
      await enterCard('4111111111111111');
      await (await payPress())();
    }
    await order.untilSent();
    await goTo(ScreenMap.UserLogin);
    await logIn(name);
    await order.release();
    await untilAnswered();
    // Whoever had an account before must find the basket empty at the checkout. Ada is left where
    // she is, because the order is hers and has to show its confirmation.
    if (page === EmptyBasketScreen) await goTo(OrderDetailScreen);
    await findScreen(page);
  },
);

test('the session that comes with a guest’s order doesn’t stay under whoever has logged in meanwhile', async () => {
  await openCheckout({ guestIn: 'DE' }, [offers.germanPlan], addFirstSim(ada, address));
  const order = holdReply(PAYMENT);
  await pay();
  await enterCard('4111111111111111');
  await (await payPress())();
  await order.untilSent();
  await goTo(ScreenMap.UserLogin);
  await logIn('greta');
  // Its cookie arrives with the reply.
  await fetch('http://localhost:4400/sandbox/sign-in', { method: 'POST', body: '{"name":"ada"}' });
  await order.release();
  await findScreen(ScreenMap.UserLogin);
  // The back end is asked, not the page: neither the session of greta nor that of ada may be left.
  await expect(API.get(GET_USER_SESSION)).rejects.toMatchObject({ kind: 'signedOut' });
});

test('a guest whose bank never leads back isn’t asked to pay again', async () => {
  await openScreen({ guestIn: 'DE' }, ScreenMap.LoginScreen, undefined, {
    before: () => add(generateTopUpPlanObject(10, false, 0)),
  });
  await press('Guest', 'tab');
  await fill({
    'E-mail address': 'guest@example.org',
    'Mobile number': '015510010003',
    'Repeat the mobile number': '015510010003',
  });
  await press(/^continue as a guest$/i);
  await findScreen(OrderDetailScreen);
  await pay();
  await enterCard('4000000000003220');
  await (await payPress())();
  // The bank tells the back end alone.
  const { url } = await bankAnswer();
  // The address comes out of HTML, where an ampersand is written as an entity. Left so, a later
  // parameter would be called `amp;redirectResult`, and `get` would answer null.
  const redirectResult = new URL(url.replaceAll('&amp;', '&')).searchParams.get('redirectResult');
  await PaymentAPIClient.getInstance().fetchPaymentDetails({ details: { redirectResult } });
  await goBack();
  await findScreen(EmptyBasketScreen);
});

test('a payment that hangs doesn’t keep the next customer from paying', async () => {
  await openCheckout('mia', [offers.germanAddOn]);
  // This reply is not released before the test ends, so the payment of mia is still open while
  // nele pays.
  const payment = holdReply(PAYMENT);
  await press('PAY WITH MY CREDIT');
  await payment.untilSent();
  await act(() => signOut());
  await logIn('nele');
  await act(() => add(offers.germanAddOn));
  await goTo(OrderDetailScreen);
  await untilAnswered();
  await pay();
  await findScreen(PaymentsScreen);
});
