/*
 * Pays for top-ups, plans and add-ons in the ways the countries offer, and checks what is left
 * after a payment that fails, is abandoned, or loses its reply. The tests fill the basket through
 * the shop steps, press the pay button and leave the payment window to the steps for paying.
 * Failures are produced on the way, by certain cards, by a fault set in the sandbox, or by cutting
 * off a reply, and must be set up before the payment is sent.
 */
import { findBarriers } from './barriers';
import { expect, type Page, test } from './journey';
import { payButton } from './steps/checkout';
import { button, open, shown } from './steps/page';
import {
  answerBank,
  cards,
  chooseMethod,
  closePayment,
  payWithIdeal,
  payWithNewCard,
  payWithPayPal,
  payWithStoredCard,
} from './steps/paying';
import { buyOffer, openBasketFromSnackBar, openShopEntry, pickNumber } from './steps/shop';

const toDashboard = (page: Page) => button(page, /^go to My Tuvora$/i).click();

test('a payment that fails or is left charges nothing, and the stored card then pays once', async ({
  page,
}) => {
  await open(page, 'emma');
  await page.getByTestId('dashboardBalanceButtonTopup').click();
  await button(page, '£15').click();
  await pickNumber(page, /My phone/);

  await payButton(page).click();
  await payWithNewCard(page, cards.checked);
  // This card brings up a frame in which the bank asks for an answer. Going back while it is open
  // leaves the payment unanswered.
  await page.locator('iframe').waitFor();
  await page.goBack();

  // Breaks one request to the payments path. With `times: 1` the fault is used up by the next
  // attempt, so the one after "Try again" can succeed.
  await page.request.post('/sandbox/faults', {
    data: { match: '/adyen/payments', kind: 'broken', times: 1 },
  });
  await payButton(page).click();
  await payWithStoredCard(page);
  await button(page, /^try again$/i).click();

  // Trying again has to open the payment with the stored card already chosen.
  await page.getByRole('dialog').getByRole('radio', { name: /1111/, checked: true }).waitFor();
  const pay = page.getByTestId('paymentModelButtonPay');
  // Waits until the button can be pressed without pressing it, so that the check for barriers sees
  // the finished window.
  await pay.click({ trial: true });
  expect(await findBarriers(page)).toEqual([]);
  // The second press must not pay again; the balance below would show it.
  await pay.dblclick();
  await expect(shown(page, /Order number: TUV\d+/)).toBeVisible();
  await toDashboard(page);
  // The £15 is counted once. Had the abandoned payment, the failed one or the second press counted
  // too, the balance would be £15 higher, £42.45.
  await expect(shown(page, '£27.45')).toBeVisible();
});

test('a plan is paid with a new card, after the bank declined another', async ({ page }) => {
  await open(page, 'emma');
  await openShopEntry(page, '30-day plans');
  await buyOffer(page, 'Monthly 60GB');
  await pickNumber(page, /My phone/);
  await payButton(page).click();
  await chooseMethod(page, 'card');
  // The form has to be ready before it is checked for barriers; the trial doesn't send anything.
  await button(page, /^Pay £/).click({ trial: true });
  expect(await findBarriers(page)).toEqual([]);
  await payWithNewCard(page, cards.declined);
  await expect(shown(page, 'Your bank said no')).toBeVisible();
  await button(page, /^try again$/i).click();
  await payWithNewCard(page, cards.checked);
  await answerBank(page);
  await toDashboard(page);
  await expect(page.getByRole('heading', { name: 'Monthly 60GB' }).first()).toBeVisible();
  // No payment window may be left over the dashboard once the plan is there.
  await expect(page.getByRole('dialog', { name: 'Your cards' })).toBeHidden();
});

test('a payment whose reply is lost is not offered a second time', async ({ page }) => {
  await open(page, 'louis');
  await openShopEntry(page, 'Add-ons');
  await buyOffer(page, 'Extra data 5 GB');
  await openBasketFromSnackBar(page);
  // `fetch` passes the request on, so the server does handle the payment; `abort` then keeps the
  // reply from the page. To the app it looks like a lost connection, although the order may well
  // exist.
  await page.route('**/adyen/payments', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await payButton(page).click();
  await payWithStoredCard(page);
  await expect(shown(page, /We have no confirmation of this order/)).toBeVisible();
  await button(page, /^try again$/i).click();
  // Trying again must not open another payment for something that may have been paid: the basket
  // is empty and no dialog comes up.
  await expect(shown(page, 'Nothing in here yet')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

/**
 * The way to pay is stored as a function and called with the page alone, so the defaults of these
 * steps must lead to a payment that succeeds.
 */
const addOns = [
  ['mia', 'Extra data 3 GB', payWithPayPal],
  ['louis', 'Extra data 5 GB', payWithNewCard],
  ['freja', 'World minutes 100', payWithNewCard],
  ['lotte', 'Extra data 5 GB', payWithIdeal],
] as const;

for (const [customer, addOn, pay] of addOns) {
  test(`${customer} pays for an add-on in the way of the country`, async ({ page }) => {
    await open(page, customer);
    await openShopEntry(page, 'Add-ons');
    await buyOffer(page, addOn);
    await openBasketFromSnackBar(page);
    await payButton(page).click();
    await pay(page);
    await expect(shown(page, /TUV\d+/)).toBeVisible();
    await toDashboard(page);
    await expect(page.getByRole('heading', { name: addOn }).first()).toBeVisible();
  });
}

test('automatic top-up is on once a card is left for it, and not before', async ({ page }) => {
  await open(page, 'ida');
  const toggle = page.getByRole('switch', { name: 'Automatic top-up' });
  await toggle.click();
  await button(page, /^save$/i).click();
  await closePayment(page);
  // Saving alone isn't enough: with the payment window closed and no card left, the switch has to
  // go back to off.
  await expect(toggle).not.toBeChecked();

  await toggle.click();
  await button(page, /^save$/i).click();
  await payWithNewCard(page);
  await expect(shown(page, 'All set')).toBeVisible();
  await button(page, /^close$/i)
    .last()
    .click();
  await expect(shown(page, 'Below 5,- we add 50,-, at most 150,- a month.')).toBeVisible();
  // Bound at both ends, so that a longer amount such as 185,- isn't taken for it.
  await expect(shown(page, /^85,-$/)).toBeVisible();
});

test('a document that a text links to opens in the app', async ({ page }) => {
  await open(page, 'emma');
  await openShopEntry(page, 'Top up');
  await button(page, 'What can I use it for?').click();
  await page.getByRole('link', { name: 'Price list (PDF)' }).click();
  await expect(page.getByRole('heading', { name: 'IAP Browser' })).toBeVisible();
  // Drawn by the browser where it can, else by the app.
  await expect(page.locator('iframe').or(page.getByRole('img', { name: /Price list/ }))).toBeVisible();
});
