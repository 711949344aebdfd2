import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { expectOrder, openOrders, readOrderNumber } from './steps/orders';
import { button, field, lookAround, press, shown } from './steps/page';
import { ibans, payByDirectDebit } from './steps/paying';
import { openShopEntry } from './steps/shop';
import { linkNumber, skipNumberCheck } from './steps/verify';

const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).last().click();
const monthly = (page: Page) => page.getByTestId('orderTotalLabelAmount').last();

test.beforeEach(({ page }) => declineRating(page));

async function open(page: Page, customer: string) {
  await signIn(page, customer);
  await page.goto('/');
}

async function chooseContract(page: Page, length = /^24 months/, data = /^50GB/) {
  await openShopEntry(page, 'Contracts');
  await choose(page, length);
  await choose(page, data);
  await press(page, 'Order');
}

async function giveDetails(page: Page) {
  await field(page, 'First name').fill('Alex');
  await field(page, 'Last name').fill('Morgan');
  await press(page, /^Date of birth/);
  await press(page, 'Confirm');
  await press(page, /^Delivery address/);
  await page.getByRole('dialog').getByRole('textbox').fill('Hohe');
  await choose(page, /^Hohe Straße 12/);
}

async function tickBoth(page: Page) {
  await page.getByRole('checkbox', { name: /^I agree to the terms/ }).check();
  await expect(button(page, 'Order and pay')).toBeDisabled();
  await page.getByRole('checkbox', { name: /^I have read the contract summary/ }).check();
}

async function switchToContract(page: Page) {
  await press(page, 'Order and pay');
  await press(page, 'Yes, switch');
}

/** Answers what the back end was sent. */
async function pay(page: Page) {
  const sent = page.waitForRequest('**/adyen/payments');
  await payByDirectDebit(page);
  const body = (await sent).postDataJSON();
  await expect(shown(page, /\sTUV\d+/)).toBeVisible();
  return { ...body, portIn: JSON.parse(body.additional_body_data.portIn) };
}

async function findOrder(page: Page) {
  const orderNumber = await readOrderNumber(page);
  await press(page, 'Go to My Tuvora');
  await openOrders(page);
  await expectOrder(page, orderNumber, 'Smart 50 GB');
}

test('a guest orders a contract with a new number and a voucher', async ({ page }) => {
  await lookAround(page, 'DE');
  await chooseContract(page, /^1 month/, /^25GB/);
  await press(page, 'A new number');
  await field(page, 'E-mail address').fill('alex@example.org');
  await giveDetails(page);
  await expect(monthly(page)).toHaveText('14,99€');
  await monthly(page).click();
  await field(page, 'Voucher code').fill('SAVE10');
  await press(page, 'Use');
  await expect(page.getByTestId('addVoucherTextTitle')).toHaveText(/10%/);
  await expect(monthly(page)).toHaveText('13,48€');
  await press(page, 'Continue');
  const { amount, portIn } = await pay(page);
  expect([amount.value, Object.keys(portIn)]).toEqual([999, ['dob']]);
});

test('a guest brings their number along', async ({ page }) => {
  await lookAround(page, 'DE');
  await chooseContract(page);
  await press(page, 'A new number');
  await field(page, 'E-mail address').fill('alex@example.org');
  await giveDetails(page);
  await choose(page, 'Bring my number');
  await press(page, /^Your network/);
  await choose(page, 'O2');
  await expect(button(page, 'Continue')).toBeDisabled();
  await field(page, 'Mobile number').fill('01761234567');
  await press(page, 'Continue');
  expect((await pay(page)).portIn).toMatchObject({ msisdn: '01761234567', previousProvider: 'O2' });
});

test('an e-mail address that has an account leads to the login, and on to that customer’s order', async ({
  page,
}) => {
  await lookAround(page, 'DE');
  await chooseContract(page);
  await press(page, 'A new number');
  await field(page, 'E-mail address').fill('mia@tuvora.example');
  await field(page, 'First name').click();
  await page.getByRole('link', { name: 'Login' }).click();
  await page.getByTestId('loginGuestTextInputUsername').fill('mia@tuvora.example');
  await page.getByTestId('loginGuestTextInputPassword').fill('Sandbox1!');
  await page.getByTestId('loginGuestButtonLogin').click();
  await page.frameLocator('iframe').getByRole('checkbox').check();
  await expect(shown(page, 'Schäfer')).toBeVisible();
  await tickBoth(page);
  await switchToContract(page);
  expect((await pay(page)).amount.value).toBe(999);
});

test('a customer without a number orders, stays signed in and finds the order', async ({ page }) => {
  await open(page, 'greta');
  await skipNumberCheck(page);
  await chooseContract(page);
  await press(page, 'A new number');
  await giveDetails(page);
  await press(page, 'Continue');
  expect(await pay(page)).toMatchObject({ shopperEmail: 'greta@tuvora.example', amount: { value: 999 } });
  await findOrder(page);
});

test('a customer who attaches their SIM goes on in the checkout', async ({ page }) => {
  await open(page, 'greta');
  await skipNumberCheck(page);
  await chooseContract(page);
  await press(page, 'A new number');
  await choose(page, 'My Tuvora number');
  await press(page, 'ATTACH SIM');
  await linkNumber(page, '015510019999');
  await expect(page.getByRole('heading', { name: 'Smart 50 GB' }).last()).toBeVisible();
  await expect(page.getByTestId('orderDetailsPayNowButton')).toBeVisible();
  // It is a new contract, though she has its SIM.
  const summary = page.waitForResponse('**/order-summary/without-sim/122050.pdf');
  await press(page, 'Contract summary');
  expect((await summary).ok()).toBe(true);
  await press(page, 'Back');
  await expect(page.getByTestId('orderDetailsPayNowButton')).toBeVisible();
});

test('a prepaid customer reads the summary, and pays the fee at the second try', async ({ page }) => {
  await open(page, 'mia');
  await chooseContract(page);
  await expect(shown(page, /^8 Lindenstraße, Berlin, 10969/)).toBeVisible();
  await expect(monthly(page)).toHaveText('9€');
  // On a low window the open total leaves room for the form.
  await page.setViewportSize({ width: 390, height: 640 });
  await expect.poll(async () => (await monthly(page).boundingBox())?.y).toBeGreaterThan(270);
  await page.setViewportSize({ width: 390, height: 844 });
  await tickBoth(page);
  const summary = page.waitForResponse('**/with-sim/122050.pdf');
  await page.getByRole('link', { name: 'contract summary' }).click();
  expect((await summary).ok()).toBe(true);
  await press(page, 'Back');
  await press(page, 'Your contract');
  await expect(shown(page, 'Terms accepted')).toBeVisible();
  await switchToContract(page);
  await payByDirectDebit(page, ibans.uncreditworthy);
  await press(page, 'Try again');
  expect(await pay(page)).toMatchObject({ amount: { value: 999 }, journeyType: 'NUMBER_TO_KEEP' });
  await findOrder(page);
});

test('the plain layout orders as well, and only once where the reply is lost', async ({ page }) => {
  await page.route('**/roveriri/preview.model.json*', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('"useExpandCollapseUI":true', '"useExpandCollapseUI":false');
    await route.fulfill({ response, body });
  });
  await open(page, 'mia');
  await chooseContract(page);
  await expect(page.getByTestId('autoFilledPersonalLabelPortText')).toHaveText('4915510010003');
  await tickBoth(page);
  await page.getByRole('checkbox', { name: 'Yes, by e-mail and text' }).check();
  await switchToContract(page);
  await page.route('**/adyen/payments', (route) => route.fetch().then(() => route.abort()));
  const sent = page.waitForRequest('**/adyen/payments');
  await payByDirectDebit(page);
  expect((await sent).postDataJSON().marketingPreferences).toMatchObject({
    isMarketingEnabled: true,
    isPartnersAccepted: null,
  });
  await press(page, 'Try again');
  await expect(shown(page, 'There is no contract in your basket any more.')).toBeVisible();
  await expect(button(page, 'Order and pay')).toBeDisabled();
});
