import { expect, type Page, test, untilAtRest } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { expectOrder, openOrders, readOrderNumber } from './steps/orders';
import { field, lookAround } from './steps/page';
import { payWithNewCard } from './steps/paying';
import { buyOffer, openShopEntry } from './steps/shop';
import { enterLinkCode, linkNumber, skipNumberCheck } from './steps/verify';

const PASSWORD = 'Sandbox1!';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().click();
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const question = (page: Page) => page.getByRole('heading', { name: 'Which number is yours?' });

async function giveNameAndAddress(page: Page) {
  await field(page, 'First name').fill('Alex');
  await field(page, 'Last name').fill('Morgan');
  await press(page, /^Delivery address/i);
  await page.getByRole('dialog').getByRole('textbox').fill('Baker');
  await page.getByRole('radio', { name: /^12 Baker Street/ }).click();
}

/** A first visit, up to the result of the order. Answers the order's number. */
async function buyAsGuest(page: Page) {
  await lookAround(page);
  await openShopEntry(page, '30-day plans');
  await buyOffer(page, 'Monthly 15GB');
  await press(page, 'A new number');
  await press(page, 'No, a new one');
  await field(page, 'E-mail address').fill('alex@example.org');
  await field(page, 'Password').fill(PASSWORD);
  await field(page, 'Confirm Password').fill(PASSWORD);
  await giveNameAndAddress(page);
  await press(page, 'Continue');
  await payButton(page).click();
  await payWithNewCard(page);
  return readOrderNumber(page);
}

async function logIn(page: Page, email: string) {
  await field(page, /mail/i).fill(email);
  await field(page, /password/i).fill(PASSWORD);
  await page.getByTestId('loginButtonLogin').click();
}

test('a new customer finds their order before the SIM has come, and their plan once its number is linked', async ({
  page,
}) => {
  test.slow();
  const orderNumber = await buyAsGuest(page);
  // The order has signed them in, so the dashboard beneath the result may have questions.
  await untilAtRest(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(question(page)).toBeHidden();
  // Both the phone's question for a rating and the app's for messages come once they are on the dashboard.
  const notNow = page.getByRole('button', { name: 'Not now' }).last();
  await page.addLocatorHandler(notNow, () => notNow.click(), { noWaitAfter: true });

  await page.goto('/');
  await press(page, 'Log out');
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await press(page, /^Log ?in/i);
  await logIn(page, 'alex@example.org');
  await skipNumberCheck(page);
  await openOrders(page);
  await expectOrder(page, orderNumber, '£7');

  await page.goto('/');
  await linkNumber(page, '07700900555');
  await expect(shown(page, 'Monthly 15GB')).toBeVisible();
  await expect(shown(page, /07700 ?900 ?555/)).toBeVisible();
});

test('a customer without a number looks around first, and orders a free SIM', async ({ page }) => {
  await signIn(page, 'noah');
  await declineRating(page);
  await page.goto('/');
  await skipNumberCheck(page);
  await openShopEntry(page, 'Order a free SIM');
  await expect(page.getByText('Free, and with you in two working days')).toBeVisible();
  await press(page, /^Basket/);
  await payButton(page).click();
  await press(page, 'No, a new one');
  await giveNameAndAddress(page);
  await press(page, /^Continue$/i);
  await payButton(page).click();
  const orderNumber = await readOrderNumber(page);
  await openOrders(page);
  await expectOrder(page, orderNumber, 'Free SIM');

  // He is still signed in, and still has no number.
  await page.goto('/');
  await expect(question(page)).toBeVisible();
  await expect(page.getByPlaceholder('noah@tuvora.example')).toBeVisible();
});

test('who has put the number off is offered it again when they come back to the dashboard', async ({
  page,
}) => {
  await signIn(page, 'noah');
  await page.goto('/');
  await skipNumberCheck(page);
  for (const name of ['Help', 'My Tuvora']) await page.getByRole('tab', { name }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('07700900555');
  await press(page, 'Continue');
  await enterLinkCode(page, '07700900555');
  await expect(shown(page, /07700 ?900 ?555/)).toBeVisible();
  await expect(question(page)).toBeHidden();
});
