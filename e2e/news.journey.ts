import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { lookAround, press } from './steps/page';

const more = (page: Page) => page.getByRole('tab', { name: 'More', exact: true }).click();

test('the newsletter leads to the prices abroad, and the brand tells its stories', async ({ page }) => {
  await signIn(page, 'sanne');
  await page.goto('/');
  await more(page);
  await press(page, 'Newsletter');
  await press(page, 'Check a country');
  await expect(page.getByRole('button', { name: 'Check a country' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Check a country' })).toBeVisible();

  await more(page);
  await press(page, 'About Tuvora');
  await expect(page.getByRole('heading', { name: 'Two numbers, one phone' })).toBeVisible();
});

test('a guest who hands over a number signs in for it', async ({ page }) => {
  await lookAround(page);
  await more(page);
  await press(page, 'Hand over a number');
  await page.getByRole('link', { name: 'Log in to start' }).click();
  await expect(page.getByRole('textbox', { name: /password/i })).toBeVisible();
});
