import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { giveAccount, giveName, pickAddress } from './steps/newCustomer';
import { button, field, lookAround, press, shown } from './steps/page';
import { payWithNewCard, payWithStoredCard } from './steps/paying';
import { buyOffer, expectBasketCount, openShopEntry } from './steps/shop';

const PASSWORD = 'Sandbox1!';

const orderNumber = (page: Page) => shown(page, /TUV\d+/);

async function choosePlan(page: Page, country: string, entry: string, plan: string) {
  await lookAround(page, country);
  await openShopEntry(page, entry);
  await buyOffer(page, plan);
}

/** Pays, and answers the number that the order brings along. */
async function payByCard(page: Page): Promise<string | undefined> {
  await payButton(page).click();
  const sent = page.waitForRequest('**/adyen/payments');
  await payWithNewCard(page);
  const { additional_body_data } = (await sent).postDataJSON();
  await expect(orderNumber(page)).toBeVisible();
  return JSON.parse(additional_body_data.portIn).msisdn;
}

const customers = async (page: Page): Promise<{ email: string; password: string }[]> =>
  (await page.request.get('/sandbox/customers')).json();

test('a guest orders a plan with a new number, and has an account afterwards', async ({ page }) => {
  await choosePlan(page, 'GB', '30-day plans', 'Monthly 15GB');
  await press(page, 'A new number');
  await press(page, 'No, a new one');

  await field(page, 'First name').fill('Al3x');
  await expect(page.getByText('A name can have only letters.')).toBeVisible();
  await field(page, 'E-mail address').fill('emma@tuvora.example');
  await field(page, 'E-mail address').blur();
  await expect(page.getByRole('link', { name: 'Login' })).toBeVisible();
  await field(page, 'E-mail address').fill('alex@example.org');
  await field(page, 'E-mail address').blur();
  await giveAccount(page, 'alex@example.org', PASSWORD);
  await expect(button(page, 'Continue')).toBeDisabled();
  await pickAddress(page, 'Baker', /^12 Baker Street/);
  await press(page, 'Continue');

  await payByCard(page);
  expect((await customers(page)).at(-1)).toMatchObject({ email: 'alex@example.org', password: PASSWORD });
  expect(await page.evaluate(() => JSON.stringify([localStorage, location, history.state]))).not.toContain(
    PASSWORD,
  );
  expect(await (await page.request.get('/services/telemetry')).text()).not.toContain(PASSWORD);
});

test('a guest who has a number of ours signs in, and is in the checkout with their plan', async ({
  page,
}) => {
  await choosePlan(page, 'GB', '30-day plans', 'Monthly 60GB');
  await press(page, 'My Tuvora number');
  await page.getByTestId('loginGuestTextInputUsername').fill('emma@tuvora.example');
  await page.getByTestId('loginGuestTextInputPassword').fill(PASSWORD);
  await page.getByTestId('loginGuestButtonLogin').click();
  await page.frameLocator('iframe').getByRole('checkbox').check();
  await expect(payButton(page)).toBeEnabled();
  await expect(page.getByRole('heading', { name: 'Monthly 60GB' })).toBeVisible();
});

test('a guest in Germany brings their number, to an address that had to be completed', async ({ page }) => {
  await choosePlan(page, 'DE', 'Prepaid plans', 'Prepaid L');
  await press(page, 'A new number');
  await press(page, 'Yes, I’ll bring it');
  await giveAccount(page, 'alex@example.org', PASSWORD);
  await pickAddress(page, 'Hohe', /^Hohe Straße,/);
  await field(page, 'House number').fill('7');
  await press(page, 'Continue');

  await press(page, /^Date of birth/);
  await press(page, 'Confirm');
  await press(page, /^Your network/);
  await page.getByRole('radio', { name: 'O2' }).click();
  await page.getByRole('checkbox', { name: /ask my network/ }).check();
  await field(page, /^Your number/).fill('015123456789');
  await expect(button(page, 'Continue')).toBeDisabled();
  await field(page, /^Your number/).fill('4915123456789');
  await press(page, 'Continue');
  expect(await payByCard(page)).toBe('4915123456789');
});

test('a guest in Denmark leaves their number for later', async ({ page }) => {
  await choosePlan(page, 'DK', 'Prepaid plans', 'Prepaid 20 GB');
  await press(page, 'A new number');
  await press(page, 'Yes, I’ll bring it');
  await giveAccount(page, 'alex@example.org', PASSWORD);
  await pickAddress(page, 'Vestergade 5', /^Vestergade 5/);
  await press(page, 'Continue');
  await press(page, 'I’ll do it later');
  expect(await payByCard(page)).toBeUndefined();
});

test('a guest in France orders a free SIM without a plan', async ({ page }) => {
  await lookAround(page, 'FR');
  await openShopEntry(page, 'Order a free SIM');
  await expect(page.getByText('Free, and with you in two working days')).toBeVisible();
  await press(page, /^Basket/);
  await payButton(page).click();
  await press(page, 'No, a new one');
  await giveName(page);
  await field(page, 'E-mail address').fill('alex@example.org');
  await pickAddress(page, 'Rivoli 12', /^12 Rue de Rivoli/);
  await press(page, 'CONTINUE');
  await payButton(page).click();
  await expect(orderNumber(page)).toBeVisible();
});

test('a guest picks a plan for their free SIM, then another', async ({ page }) => {
  await choosePlan(page, 'GB', 'Order a free SIM', 'Monthly 15GB');
  await button(page, 'No, a new one').waitFor();
  await button(page, 'Back').last().click();
  await buyOffer(page, 'Monthly 60GB');
  await press(page, 'No, a new one');
  await giveAccount(page, 'alex@example.org', PASSWORD);
  await pickAddress(page, 'Baker', /^12 Baker Street/);
  await press(page, 'Continue');
  await expectBasketCount(page, 2);
  await payByCard(page);
});

test('a customer orders a further SIM with a plan, to another address', async ({ page }) => {
  await signIn(page, 'emma');
  await declineRating(page);
  await page.goto('/');
  await openShopEntry(page, 'Order a free SIM');
  await expect(page.getByText('Free, and with you in two working days')).toBeVisible();
  await press(page, 'Basket: 1');
  await expect(payButton(page)).toBeDisabled();
  await press(page, 'Choose a plan');
  await buyOffer(page, 'Monthly 15GB');
  await expect(shown(page, /^Albion Street/)).toBeVisible();
  await press(page, 'EDIT');
  await pickAddress(page, 'Baker', /^12 Baker Street/);
  await expect(field(page, 'Postcode')).toHaveValue('NW1 6XE');
  await press(page, 'Continue');
  await payButton(page).click();
  const sent = page.waitForRequest('**/adyen/payments');
  await payWithStoredCard(page);
  expect((await sent).postDataJSON().additional_body_data.addresses).toContain('12 Baker Street');
  await expect(orderNumber(page)).toBeVisible();
});
