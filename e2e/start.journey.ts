import { expect, test } from './journey';

test('the app opens, in a phone on a wide window', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Tuvora')).toBeVisible();
  await page.setViewportSize({ width: 1200, height: 900 });
  await expect(page.frameLocator('iframe').getByText('Tuvora')).toBeVisible();
});
