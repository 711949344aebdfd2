/*
 * Journeys that order or pay for something and then look it up in the list of orders. Where the
 * result page gives an order number, `findOrder` carries it from there to the card in the list;
 * orders without one are found by the name of the add-on. The last group starts from a notice
 * about a payment that came back, fails to settle it once, and follows the same order until it has
 * gone through.
 */
import { findBarriers } from './barriers';
import { expect, type Page, test } from './journey';
import { payButton } from './steps/checkout';
import { expectOrder, openOrders, orderCard, readOrderNumber } from './steps/orders';
import { button, open, shown } from './steps/page';
import { cards, payWithIdeal, payWithNewCard, payWithPayPal, payWithStoredCard } from './steps/paying';
import { buyOffer, openBasketFromSnackBar, openShopEntry, pickNumber } from './steps/shop';

const toDashboard = (page: Page) => button(page, /^go to My Tuvora$/i).click();
const repay = (page: Page) => page.getByTestId('orderHistoryButtonRepay');

/** From the result of an order to its card. */
async function findOrder(page: Page, ...texts: string[]) {
  // Read first, because the next step leaves the result page, the place where the number stands.
  const number = await readOrderNumber(page);
  await toDashboard(page);
  await openOrders(page);
  await expectOrder(page, number, ...texts);
  return number;
}

/**
 * Takes the last day that can still be chosen, which is today as long as the calendar disables the
 * days to come. `field` is the button that opens the calendar.
 */
async function pickToday(page: Page, field: RegExp) {
  await button(page, field).click();
  await page.getByRole('radio', { disabled: false }).last().click();
  await page.getByTestId('calendarButtonContinue').click();
}

test('a top-up is found by its day and under its number, with an invoice', async ({ page }) => {
  await open(page, 'emma');
  await openShopEntry(page, 'Top up');
  await page.getByRole('radio', { name: '£15' }).click();
  await button(page, 'Top up').last().click();
  await pickNumber(page, /My phone/);
  await payButton(page).click();
  await payWithStoredCard(page);
  const number = await findOrder(page, 'Top-up', '£15', 'Visa', 'Went through');
  expect(await findBarriers(page)).toEqual([]);

  await button(page, 'Filter').click();
  // The same day at both ends makes a range of one day, which must still contain an order made on
  // it.
  await pickToday(page, /^From/);
  await pickToday(page, /^To,/);
  // A trial click waits until the button is in place and can be pressed, but doesn't press it. So
  // the check for barriers sees the open filter at rest.
  await button(page, 'Show').click({ trial: true });
  expect(await findBarriers(page)).toEqual([]);
  await button(page, 'Show').click();
  // Given a list, `toHaveText` compares all matches: there must be exactly one order number, this
  // one, so orders of other days have to be gone.
  await expect(page.getByTestId('orderHistoryLabelOrderId')).toHaveText([number]);
  // Listening starts before the press, since a download that began earlier than the wait would be
  // missed. For an order TUV12 the file must be called TuvoraINVTUV12.pdf.
  const download = page.waitForEvent('download');
  await orderCard(page, number)
    .getByRole('button', { name: /^Download/ })
    .click();
  expect((await download).suggestedFilename()).toBe(`TuvoraINV${number}.pdf`);

  await button(page, 'Number: All numbers').click();
  await page.getByRole('radio', { name: /Tablet/ }).click();
  // Waiting for an order of the other number shows that the list has been filled; on an empty one
  // the top-up would count as hidden too early.
  await expect(page.getByRole('group', { name: 'Monthly 30GB' }).first()).toBeVisible();
  await expect(orderCard(page, number)).toBeHidden();
  await page.getByRole('tab', { name: 'My Tuvora' }).click();
  await expect(shown(page, /07700900102/)).toBeVisible();
});

test('orders by call credit and by a new card say how they were paid', async ({ page }) => {
  await open(page, 'mia');
  await openShopEntry(page, 'Add-ons');
  await buyOffer(page, 'Extra data 3 GB');
  await openBasketFromSnackBar(page);
  // This button orders by itself: no payment window follows, and the result page with the order
  // number comes next, after a double press as well.
  await button(page, 'PAY WITH MY CREDIT').dblclick();
  await findOrder(page, 'Extra data 3 GB', '3,99€', 'Credit');

  await openShopEntry(page, 'Prepaid plans');
  await buyOffer(page, 'Prepaid L');
  await payButton(page).click();
  // Card numbers that begin with 55 belong to Mastercard, and that is the name the order has to
  // show.
  await payWithNewCard(page, '5555444433331111');
  await findOrder(page, 'Prepaid L', 'Mastercard');
});

test('orders of a contract that need no payment are listed too', async ({ page }) => {
  await open(page, 'jonas');
  // What follows the first two entries is gathered in `texts`: for the first row "3,99€" and "Next
  // bill", both expected on the card of the order.
  for (const [addOn, order, ...texts] of [
    ['One-off data 3 GB', 'Put it on my next bill', '3,99€', 'Next bill'],
    ['Data on demand 1 GB', 'Order for free', '0€', 'Nothing to pay'],
  ] as const) {
    await openShopEntry(page, 'Add-ons');
    await page.getByRole('tab', { name: 'Data' }).click();
    await buyOffer(page, addOn);
    await pickNumber(page, /015510010001/);
    await button(page, order).click();
    // The result of a free add-on names no order number.
    await toDashboard(page);
    await openOrders(page);
    const card = page.getByRole('group', { name: addOn });
    // The card is found by the name of the add-on alone, so there has to be just one; with two,
    // the checks below would not know which to read.
    await expect(card).toHaveCount(1);
    for (const text of texts) await expect(card).toContainText(text);
  }
});

/**
 * A row holds the customer, the way to pay that works, the same way made to fail, the message of
 * that failure, and the method named on the order afterwards. The failing ones are wrapped so that
 * the test can call both with nothing but the page.
 */
const debts = [
  ['lukas', payWithPayPal, (page: Page) => payWithPayPal(page, 'Refuse'), 'Payment not confirmed', 'PayPal'],
  ['daan', payWithIdeal, (page: Page) => payWithIdeal(page, 'Refuse'), 'Your bank said no', 'iDEAL'],
  ['nele', payWithNewCard, (page: Page) => payWithNewCard(page, cards.declined), 'Your bank said no', 'Visa'],
] as const;

for (const [customer, pay, fail, failure, method] of debts) {
  test(`${customer} settles a payment that came back, at the second try`, async ({ page }) => {
    await open(page, customer);
    const notice = page.getByRole('dialog').getByRole('button', { name: 'Pay now' });
    await notice.click();
    // The order in debt is recognised by its button for paying again. That button disappears once
    // the debt is settled, so the number is read now and used to find the order later.
    const card = page.getByRole('group').filter({ has: repay(page) });
    const number = await card.getByTestId('orderHistoryLabelOrderId').innerText();
    await repay(page).click();
    await fail(page);
    await expect(shown(page, failure)).toBeVisible();
    // A refused attempt must not be reported as settled.
    await expect(page.getByText('All paid')).toBeHidden();

    await button(page, /^try again$/i).click();
    // The pop-up opens the payment itself; the result leads back to the order.
    if (customer !== 'lukas') await repay(page).click();
    await pay(page);
    await expect(shown(page, 'All paid')).toBeVisible();
    await toDashboard(page);
    await openOrders(page);
    await expectOrder(page, number, 'Went through', method);
    await expect(repay(page)).toBeHidden();
    await page.getByRole('tab', { name: 'My Tuvora' }).click();
    // The dashboard has to be drawn before the notice is expected to be absent, or the check would
    // pass on a page still loading.
    await expect(page.getByRole('heading', { name: /^Your plan/ }).first()).toBeVisible();
    await expect(notice).toBeHidden();
  });
}
