import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { press } from './steps/page';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('a customer joins, and their link stays theirs', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, 'emma');
  await page.goto('/');
  await tab(page, 'More').click();
  await press(page, 'Refer a friend');
  await press(page, 'Count me in');
  const link = page.getByText(/^https:\/\/friends\.tuvora\.example\//).last();
  const own = await link.textContent();
  await press(page, 'Copy');
  await expect(page.getByText('Copied').last()).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(own);
  await tab(page, 'My Tuvora').click();
  await expect(link).toHaveText(String(own));

  await tab(page, 'More').click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  // The dashboard may ask about messages.
  const notNow = page.getByRole('button', { name: 'Not now' });
  await page.addLocatorHandler(notNow, () => notNow.click(), { noWaitAfter: true });
  await page.getByRole('textbox', { name: /mail/i }).fill('ella@tuvora.example');
  await page.getByRole('textbox', { name: /password/i }).fill('Sandbox1!');
  await page.getByTestId('loginButtonLogin').click();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await tab(page, 'More').click();
  await press(page, 'Refer a friend');
  await expect(page.getByText('Count me in').last()).toBeVisible();
  await expect(link).toBeHidden();
});

test.describe('in France', () => {
  test.use({ locale: 'fr-FR' });
  test('friends have a tab', async ({ page }) => {
    await signIn(page, 'louis');
    await page.goto('/');
    await tab(page, 'Parrainer').click();
    await press(page, 'Je participe');
    await expect(page.getByRole('button', { name: 'Copier' })).toBeVisible();
  });
});
