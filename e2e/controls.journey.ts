import { expect, test } from './journey';
import { signIn } from './signIn.mjs';

test('the keyboard passes by a covered tab, opens a link with Enter, and comes back to it', async ({
  page,
}) => {
  await signIn(page, 'emma');
  await page.goto('/');
  const link = page.getByTestId('dashboardAddOnsComponent').first();
  await expect(link).toBeVisible();
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await expect(page.getByText('Payment methods')).toBeVisible();
  for (let presses = 0; presses < 10; presses++) {
    await page.keyboard.press('Tab');
    await expect(
      page.locator('[aria-hidden=true] :focus, [data-testid=toastAnimatedContainer] :focus'),
    ).toHaveCount(0);
  }

  await page.getByRole('tab', { name: 'My Tuvora' }).click();
  await link.press('Enter');
  await expect(link).toBeHidden();
  await expect(page.getByRole('heading').and(page.locator(':focus'))).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(link).toBeFocused();
});

test('a small control takes a press beside it', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  const info = page.getByRole('button', { name: 'More information: Your credit' });
  await info.hover();
  const { x, y, width, height } = (await info.boundingBox())!;
  expect(height).toBeLessThan(30);
  await page.mouse.click(x + width / 2, y + height / 2 - 20);
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a small control takes no press from the one beside it', async ({ page }) => {
  await signIn(page, 'jonas');
  await page.goto('/');
  // "End it" is right below.
  await page
    .getByRole('button', { name: 'More information: Travel data 5 GB' })
    .click({ position: { x: 9, y: 16 } });
  await expect(page.getByRole('dialog', { name: 'Travel data 5 GB' })).toBeVisible();

  await signIn(page, 'lotte');
  await page.goto('/');
  const dots = page.locator('[aria-current]');
  for (const index of [1, 0]) {
    await dots.nth(index).click();
    await expect(dots.nth(index)).toHaveAttribute('aria-current', 'true');
  }
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });
  test('a screen reader is told the language, and names in it', async ({ page }) => {
    await signIn(page, 'jonas');
    await page.goto('/');
    await expect(page.getByTestId(/^dashboardButtonHeaderHelp/).first()).toHaveAttribute(
      'aria-label',
      'Hilfe',
    );
    await expect(page.locator('html')).toHaveAttribute('lang', 'de');
  });
});
