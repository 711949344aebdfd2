import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { enterCode } from './steps/codes';
import { expectOrder, openOrders, readOrderNumber } from './steps/orders';
import { button } from './steps/page';
import { choose, digitBox, typeCode } from './steps/replacement';

async function openFromMore(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, entry).click();
}

async function openFromCard(page: Page, number: string) {
  await openFromMore(page, 'My numbers and SIMs');
  await page.getByRole('button', { name: number }).click();
  await button(page, 'Replace this SIM').click();
}

test('a card comes by post, and a second one is refused', async ({ page }) => {
  await signIn(page, 'amelia');
  await page.goto('/');
  await openFromCard(page, '07700900106');
  await choose(page, 'Choose a reason', 'Lost or stolen');
  await button(page, 'Continue').click();
  await typeCode(page, '111111');
  await expect(page.getByText('This code isn’t right.')).toBeVisible();
  await typeCode(page);
  await expect(page.getByRole('textbox', { name: 'Street' })).toHaveValue('Albion Street');
  await button(page, 'Continue').click();
  await expect(page.getByText('07700900106 is blocked until the new SIM is in.')).toBeVisible();

  await button(page, 'Done').click();
  await button(page, 'Replace this SIM').click();
  await expect(page.getByText('A new SIM is already on its way.')).toBeVisible();
});

test('an eSIM needs the tick and the code, which may be pasted over a wrong one', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await openFromMore(page, 'Replace my SIM');
  await choose(page, 'Choose a number', /My phone/);
  await choose(page, 'Choose a reason', /Broken/);
  await page.getByRole('checkbox', { name: 'Yes, it can' }).click();
  await button(page, 'Continue').click();
  await typeCode(page, '111111');
  await expect(page.getByText('This code isn’t right.')).toBeVisible();
  await digitBox(page, 1).click({ position: { x: 4, y: 20 } });
  await page.keyboard.insertText('123456');
  await button(page, 'Continue').click();
  await expect(page.getByText('We’ve sent the eSIM to emma@tuvora.example.')).toBeVisible();
});

test('in Germany an eSIM goes through the checkout, and the next visit activates it', async ({ page }) => {
  await signIn(page, 'jonas');
  await page.goto('/');
  await declineRating(page);
  await openFromCard(page, '015510010001');
  await page.getByRole('checkbox', { name: 'My phone can take an eSIM.' }).click();
  await choose(page, 'Choose a reason', 'Lost or stolen');
  await button(page, 'Continue').click();
  await button(page, 'Yes').click();
  await enterCode(page, '123456');
  await payButton(page).click();
  const orderNumber = await readOrderNumber(page);
  await button(page, 'Go to My Tuvora').click();
  await openOrders(page);
  await expectOrder(page, orderNumber);

  await openFromCard(page, '015510010001');
  await button(page, 'Switch now').click();
  await page.getByRole('textbox', { name: 'PUK' }).fill('12345678');
  await page.getByRole('textbox', { name: 'SIM number' }).fill('1234567890');
  await button(page, 'Continue').click();
  await expect(page.getByText('Your eSIM is on')).toBeVisible();

  await openFromCard(page, '015510010001');
  await expect(button(page, 'Choose a reason')).toBeVisible();
});
