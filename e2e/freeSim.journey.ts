import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { expectOrder, openOrders, readOrderNumber } from './steps/orders';
import { button } from './steps/page';
import { payWithStoredCard } from './steps/paying';
import { choose } from './steps/replacement';
import { buyOffer } from './steps/shop';

const openSimTypes = (page: Page) => page.getByRole('link', { name: /^Room for one more/ }).click();

async function openAs(page: Page, customer: string) {
  await signIn(page, customer);
  await declineRating(page);
  await page.goto('/');
}

/** The banner opens the website, which a phone hands back to the app. */
async function followMovingBanner(page: Page): Promise<Page> {
  const [opened] = await Promise.all([
    page.context().waitForEvent('page'),
    page.getByRole('button', { name: /^Join our own network/ }).click(),
  ]);
  return opened;
}

test('a number moves with a free SIM, sent to another address, and only once', async ({ page }) => {
  await openAs(page, 'amelia');
  const app = await followMovingBanner(page);
  await button(app, 'Send me one').click();
  await button(app, 'EDIT').click();
  await button(app, 'Enter it by hand').click();
  await app.getByRole('textbox', { name: 'Street' }).fill('Stonegate');
  await app.getByRole('textbox', { name: 'Postcode' }).fill('YO1 8AS');
  await app.getByRole('textbox', { name: 'Town or city' }).fill('York');
  await button(app, 'Continue').click();
  await expect(app.getByText(/^Stonegate/)).toBeVisible();
  await button(app, 'Order').click();
  const orderNumber = await readOrderNumber(app);
  await button(app, 'Done').click();
  await openOrders(app);
  await expectOrder(app, orderNumber);

  const again = await followMovingBanner(page);
  await button(again, 'Send me one').click();
  await button(again, 'Order').click();
  await expect(again.getByText('You’re all set')).toBeVisible();
  await button(again, 'Go to My Tuvora').click();
  await expect(again.getByRole('tab', { name: 'My Tuvora', selected: true })).toBeVisible();
});

test('an eSIM for a further number is ordered for a phone, with a plan', async ({ page }) => {
  await openAs(page, 'emma');
  await openSimTypes(page);
  await page.getByRole('radio', { name: /^eSIM/ }).click();
  await choose(page, 'Brand', 'Apple');
  await choose(page, 'Which one?', 'iPhone SE');
  await page.getByRole('checkbox', { name: 'I see an EID.' }).click();
  await button(page, 'Continue').click();
  await buyOffer(page, 'Monthly 15GB');
  await payButton(page).click();
  const sent = page.waitForRequest('**/adyen/payments');
  await payWithStoredCard(page);
  expect((await sent).postDataJSON().simType).toBe('ESIM');
  expect(await readOrderNumber(page)).toMatch(/^TUV/);
});

test('an account with five numbers takes no other', async ({ page }) => {
  await openAs(page, 'olivia');
  await openSimTypes(page);
  await page.getByRole('radio', { name: /^SIM card/ }).click();
  await button(page, 'Continue').click();
  await button(page, 'Got it').click();
  await expect(button(page, 'Continue')).toBeEnabled();
});
