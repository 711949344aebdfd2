import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { press } from './steps/page';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('the More menu leads to pages in its own tab, and back', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await tab(page, 'More').click();
  await press(page, 'Payment methods');
  await expect(page.getByText('My numbers and SIMs')).toBeHidden();
  await expect(tab(page, 'More')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('My numbers and SIMs')).toBeVisible();
});

test('a customer who logs out is asked first, and leaves no page behind', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await tab(page, 'More').click();
  await press(page, 'Log out');
  const stay = page.getByRole('button', { name: 'Stay logged in' });
  await stay.click();
  await expect(stay).toBeHidden();
  await press(page, 'Log out');
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await expect(tab(page, 'More')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('My numbers and SIMs')).toBeHidden();
});

test('a free SIM is ordered from the shop', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await tab(page, 'Shop').click();
  await press(page, 'Order a free SIM');
  await expect(page.getByText('Going abroad')).toBeHidden();
});
