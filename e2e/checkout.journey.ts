import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { confirmRemoval, declineRating, enterVoucher, expectTotal, payButton } from './steps/checkout';
import { button, buttons, open, seen } from './steps/page';
import {
  answerBank,
  cards,
  chooseMethod,
  payByDirectDebit,
  payWithIdeal,
  payWithNewCard,
  payWithStoredCard,
} from './steps/paying';
import { buyOffer, openBasketFromSnackBar, openShopEntry, pickNumber } from './steps/shop';

/** Begins with what the customer left in the basket at an earlier visit. */
async function openFilledBasket(page: Page, customer: string, country: string, product: object) {
  await signIn(page, customer);
  await page.request.post('/gateway/graphql', {
    headers: { country },
    data: {
      query: 'mutation ($input: AddProductInput!) { addProduct(input: $input) { id } }',
      variables: { input: { product, country } },
    },
  });
  await declineRating(page);
  await page.goto('/');
  await button(page, 'Basket: 1').click();
}

/** From the thank-you to the dashboard, with an empty basket. */
async function leaveResult(page: Page) {
  await button(page, /^go to My Tuvora$/i).click();
  await expect(button(page, /^Basket: [1-9]/)).toBeHidden();
}

async function topUpFromDashboard(page: Page, amount: string) {
  await buttons(page, 'Top up').first().click();
  await page.getByRole('radio', { name: amount }).click();
  await button(page, 'Top up').last().click();
  await pickNumber(page, /My phone/);
}

async function changeAmount(page: Page, amount: string) {
  await button(page, /^Add credit: /).click();
  await page.getByRole('dialog').getByText(amount, { exact: true }).click();
  await expectTotal(page, amount);
}

async function buyAddOn(page: Page, name: string) {
  await openShopEntry(page, 'Add-ons');
  await buyOffer(page, name);
  await openBasketFromSnackBar(page);
}

test('a top-up is changed and paid, and the same once more brings a warning', async ({ page }) => {
  await open(page, 'emma');
  await topUpFromDashboard(page, '£10');
  await changeAmount(page, '£20');
  await page.getByRole('switch', { name: 'Top up automatically' }).click();
  await expect(button(page, 'At most each month: £60')).toBeVisible();
  await payButton(page).dblclick();
  await payWithStoredCard(page);
  await leaveResult(page);
  await seen(page, '£32.45');
  await seen(page, 'Below £5 we add £20, at most £60 a month.');

  await topUpFromDashboard(page, '£20');
  await payButton(page).click();
  await button(page, 'No, go back').click();
  await payButton(page).click();
  await button(page, 'Yes, buy again').click();
  await payWithStoredCard(page);
  await leaveResult(page);
  await seen(page, '£52.45');
});

test('a voucher lowers what a plan costs', async ({ page }) => {
  await open(page, 'freja');
  await openShopEntry(page, 'Prepaid plans');
  await buyOffer(page, 'Prepaid 5 GB');
  await enterVoucher(page, 'NOPE');
  await seen(page, 'This code doesn’t work. Please check it.');
  await enterVoucher(page, 'SAVE10');
  await expectTotal(page, '44,09 kr.');
  await button(page, 'Remove voucher').click();
  await expectTotal(page, '49,-');
  await enterVoucher(page, 'SAVE10');
  await expectTotal(page, '44,09 kr.');
  await payButton(page).click();
  await payWithStoredCard(page);
  await leaveResult(page);
  // The plan that ran before is still there. Add-ons follow a moment later.
  await expect(page.getByTestId(/^activePlanNameLabel/)).toContainText(['Prepaid 20 GB', 'Prepaid 5 GB']);
});

test('a refused card keeps the basket, and another one pays at the bank', async ({ page }) => {
  await open(page, 'louis');
  await openShopEntry(page, 'Prepaid plans');
  await buyOffer(page, 'Prepaid 5 GB');
  await button(page, 'Keep Prepaid 5 GB').click();
  await page.getByRole('switch', { name: 'Renew automatically', exact: true }).click();
  await payButton(page).click();
  await payWithNewCard(page, cards.declined);
  await button(page, /^try again$/i).click();
  await payWithNewCard(page, cards.checked);
  await answerBank(page, 'Cancel');
  await expect(page.getByRole('switch', { name: 'Renew automatically' })).not.toBeChecked();
  await payButton(page).click();
  await payWithNewCard(page, cards.checked);
  await answerBank(page);
  await leaveResult(page);
  await expect(page.getByRole('switch', { name: 'Renew automatically: Prepaid 5 GB' })).not.toBeChecked();
});

test('call credit pays for an add-on, but not for a plan that costs more', async ({ page }) => {
  await open(page, 'mia');
  await buyAddOn(page, 'Extra data 3 GB');
  await button(page, 'Contract summary').click();
  await expect(page.getByRole('heading', { name: 'Contract summary' })).toBeVisible();
  await page.goBack();
  await button(page, 'PAY WITH MY CREDIT').dblclick();
  await leaveResult(page);
  await expect(page.getByRole('heading', { name: 'Extra data 3 GB' }).first()).toBeVisible();
  await seen(page, '4,36€');

  await openShopEntry(page, 'Prepaid plans');
  await buyOffer(page, 'Prepaid XL');
  // This plan has a page of its own, and is bought there.
  await seen(page, 'Good to know');
  await buttons(page, 'Buy').first().click();
  await button(page, 'PAY WITH MY CREDIT').click();
  await seen(page, 'There isn’t enough on your account.');
});

test('add-ons of a contract are ordered without a payment', async ({ page }) => {
  await open(page, 'jonas');
  for (const [kind, addOn, order] of [
    ['Calls', 'World minutes', 'Continue'],
    ['Data', 'One-off data 3 GB', 'Put it on my next bill'],
    ['Data', 'Data on demand 1 GB', 'Order for free'],
  ] as const) {
    await openShopEntry(page, 'Add-ons');
    await page.getByRole('tab', { name: kind }).click();
    await buyOffer(page, addOn);
    await pickNumber(page, /015510010001/);
    await page
      .getByTestId(/^orderDetailsPay/)
      .filter({ hasText: order })
      .click();
    await leaveResult(page);
    await seen(page, addOn);
  }
});

test('Dutch credit is changed, and paid by iDEAL', async ({ page }) => {
  await openFilledBasket(page, 'lotte', 'NL', { sku: 'TUVORAONE_10', name: 'Free Sim Top Up|10' });
  await changeAmount(page, '€20');
  await expect(page.getByRole('switch', { name: 'Top up automatically' })).toBeHidden();
  await expect(page.getByText('By paying you agree')).toBeHidden();
  await payButton(page).click();
  await payWithIdeal(page);
  await leaveResult(page);
  await seen(page, '€34,25');
});

test('a guest tops up somebody’s number', async ({ page }) => {
  await declineRating(page);
  await page.goto('/');
  await page.getByTestId('introductionButtonGetStarted').click();
  await button(page, 'No, just looking').click();
  await openShopEntry(page, 'Top up');
  await page.getByRole('radio', { name: '£15' }).click();
  await button(page, 'Top up').click();
  await page.getByRole('tab', { name: 'Guest' }).click();
  await page.getByTestId('loginGuestTextInputEmail').fill('guest@example.org');
  await page.getByTestId('loginGuestTextInputMobile').fill('07700900101');
  await page.getByTestId('loginGuestTextInputConfirmMobile').fill('07700900101');
  await page.getByTestId('loginGuestButtonGuestLogin').click();
  await seen(page, '07700900101');
  await changeAmount(page, '£30');
  await payButton(page).click();
  await chooseMethod(page, 'card');
  await expect(page.getByRole('dialog').getByRole('checkbox')).toBeHidden();
  await payWithNewCard(page);
  await seen(page, /Order number/);

  await signIn(page, 'emma');
  await page.goto('/');
  await seen(page, '£42.45');
});

test('lines are removed one by one, until the empty basket opens', async ({ page }) => {
  await open(page, 'emma');
  await topUpFromDashboard(page, '£10');
  await expectTotal(page, '£10');
  await openShopEntry(page, 'Add-ons');
  await buyOffer(page, 'Extra data 3GB');
  await pickNumber(page, /My phone/);
  await expectTotal(page, '£13');
  await button(page, 'Remove').click();
  await confirmRemoval(page);
  await expectTotal(page, '£3');
  await button(page, 'More options: Extra data 3GB').click();
  await button(page, 'Remove').click();
  await confirmRemoval(page);
  await seen(page, 'Nothing in here yet');
});

test('of a contract only the fee is paid now', async ({ page }) => {
  await openFilledBasket(page, 'mia', 'DE', { sku: '121025', name: 'Smart 25 GB' });
  await seen(page, '9,99€');
  await expectTotal(page, '24,98€');
  await payButton(page).click();
  await button(page, 'Yes, switch').click();
  const sent = page.waitForRequest('**/payments/adyen/payments');
  await payByDirectDebit(page);
  expect((await sent).postDataJSON().amount).toEqual({ value: 999, currency: 'EUR' });
  await leaveResult(page);
});
