import { expect, type Page, test } from './journey';
import { changePassword, logIn, logOut } from './steps/account';
import { declineRating, payButton } from './steps/checkout';
import { changePlan, signRenewal } from './steps/contracts';
import { giveAccount, pickAddress } from './steps/newCustomer';
import { expectOrder, openOrders, readOrderNumber } from './steps/orders';
import { button, press, seen, shown } from './steps/page';
import { payWithNewCard } from './steps/paying';
import { buyOffer, openShopEntry, pickNumber } from './steps/shop';
import { linkNumber } from './steps/verify';

const expectCredit = (page: Page, credit: string) =>
  expect(page.getByTestId('myBalanceCardLabelCurrentAmount')).toHaveText(credit);

const [EMAIL, PASSWORD, NEW_PASSWORD] = ['alex@example.org', 'Sandbox1!', 'Sandbox2!'];

async function payByCard(page: Page): Promise<string> {
  await payButton(page).click();
  await payWithNewCard(page);
  const orderNumber = await readOrderNumber(page);
  await press(page, /^go to My Tuvora$/i);
  return orderNumber;
}

async function orderSim(page: Page): Promise<string> {
  await press(page, 'No, just looking');
  await openShopEntry(page, '30-day plans');
  await buyOffer(page, 'Monthly 15GB');
  await press(page, 'A new number');
  await press(page, 'No, a new one');
  await giveAccount(page, EMAIL, PASSWORD);
  await pickAddress(page, 'Baker', /^12 Baker Street/);
  await press(page, 'Continue');
  return payByCard(page);
}

async function openMoreEntry(page: Page, name: string | RegExp) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await press(page, name);
}

/** The SIM has come, days after its order. */
async function comeBackWithSim(page: Page) {
  await openMoreEntry(page, 'Log in');
  await logIn(page, EMAIL, PASSWORD);
  await linkNumber(page, '07700900555');
  await press(page, 'Maybe later');
}

async function topUp(page: Page, amount: string): Promise<string> {
  await page.getByTestId('dashboardBalanceButtonTopup').click();
  await press(page, amount);
  return payByCard(page);
}

test.beforeEach(async ({ page }) => {
  test.slow();
  await declineRating(page);
  await page.addLocatorHandler(button(page, 'Not now'), (notNow) => notNow.click());
  await page.goto('/');
  await press(page, 'Get started');
});

test('a guest orders a SIM with a plan, and stays as a customer', async ({ page }) => {
  const first = await orderSim(page);
  // The order has opened an account, which asks for the SIM's number.
  await press(page, 'Log out');

  await comeBackWithSim(page);
  await seen(page, 'Monthly 15GB');
  await seen(page, /^Renews on/);
  await expectCredit(page, '£0');
  const second = await topUp(page, '£15');
  await expectCredit(page, '£15');

  await changePassword(page, PASSWORD, NEW_PASSWORD);
  await page.getByTestId('modalBackdrop').click({ position: { x: 20, y: 20 } });
  await logOut(page);
  await logIn(page, EMAIL, NEW_PASSWORD);
  await expectCredit(page, '£15');
  await openOrders(page);
  await expectOrder(page, second, 'Top-up', '£15');
  await expectOrder(page, first, 'Monthly 15GB, Free SIM', '£7');
});

const switchNumber = async (page: Page, from: RegExp, to: string) => {
  await press(page, from);
  await shown(page, to).click();
};

/** What the two last months of a number cost, by its bills and by what was taken from the account. */
async function compareBillsWithPayments(page: Page, number: RegExp) {
  await press(page, 'All bills');
  const bills = page.getByRole('group', { name: /^From: / }).getByText(/€$/);
  await expect(bills).toHaveCount(2);
  const amounts = await bills.allInnerTexts();
  await openOrders(page);
  await press(page, 'Number: All numbers');
  await page.getByRole('radio', { name: number }).click();
  const payments = page.getByRole('group', { name: 'Your monthly bill' });
  for (const [index, amount] of amounts.entries()) await expect(payments.nth(index)).toContainText(amount);
}

async function endContract(page: Page) {
  await press(page, 'Your contract');
  await press(page, 'End my contract');
  await page.getByRole('radio', { name: 'When the contract ends' }).last().click();
  await press(page, 'Continue');
  await press(page, 'End my contract');
}

test('a German customer reads the bill, changes one contract and renews the other, then ends the first', async ({
  page,
}) => {
  await press(page, 'Yes, log me in');
  await logIn(page, 'jonas@tuvora.example', PASSWORD);
  await press(page, 'Maybe later');
  await compareBillsWithPayments(page, /015510010001/);

  await openMoreEntry(page, 'Change my contract');
  await changePlan(page, /^50GB/);
  await press(page, 'Go to My Tuvora');
  const change = shown(page, 'You’re moving from Smart 25 GB to Smart 50 GB.');
  await expect(change).toBeVisible();

  await openMoreEntry(page, 'Renew my contract');
  await pickNumber(page, /0002/);
  await press(page, 'Continue');
  await signRenewal(page);
  await seen(page, /^From 1 \w+ \d{4} you get 50 GB for 24 months/);
  await expect(change).toBeHidden();

  await openMoreEntry(page, /^My plans/);
  await switchNumber(page, /015510010002/, '015510010001');
  await endContract(page);
  await seen(page, '+4915510010001');
});
