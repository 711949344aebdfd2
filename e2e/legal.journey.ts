import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { button } from './steps/page';

const website = (page: Page) => page.locator('iframe').filter({ visible: true }).last().contentFrame();

async function openFromMenu(page: Page, entry: string, menu = 'More') {
  await page.getByRole('tab', { name: menu, exact: true }).click();
  await button(page, entry).click();
}

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('Mia chooses English, and menus and shop follow, also after a restart', async ({ page }) => {
    await signIn(page, 'mia');
    await page.goto('/');
    await openFromMenu(page, 'Sprache', 'Mehr');
    await page.getByRole('radio', { name: 'English' }).click();
    await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
    await openFromMenu(page, 'Prepaid plans', 'Shop');
    await expect(button(page, 'Details')).toBeVisible();
    await page.goto('/');
    await openFromMenu(page, 'Language');
    await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
  });
});

test('Louis reads the terms, the privacy policy and the legal notice', async ({ page }) => {
  await signIn(page, 'louis');
  await page.goto('/');
  for (const [entry, heading] of [
    ['Terms and conditions', '1. What you get'],
    ['Privacy', 'What we keep'],
    ['Legal notice', 'Publisher'],
  ] as const) {
    await openFromMenu(page, entry);
    await expect(website(page).getByRole('heading', { name: heading })).toBeVisible();
  }
});

test('a customer with neither plan nor credit is asked twice on the way to deleting the account', async ({
  page,
}) => {
  await signIn(page, 'isla');
  await page.goto('/');
  await openFromMenu(page, 'Profile');
  await page.getByText('Delete my account').click();
  await button(page, 'Delete your account').click();
  await button(page, 'Delete').click();
  await button(page, 'Ask our team').click();
  await expect(website(page).getByRole('heading', { name: 'Write to us' })).toBeVisible();
});
