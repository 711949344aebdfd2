import { expect, test } from './journey';
import { openShopEntry } from './steps/shop';

test('a guest asks what to do before a trip, and what calls to a country cost', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const pick = (country: string) => page.getByRole('radio', { name: country, exact: true }).click();
  const rate = page.getByTestId('callCountryLabelValue').first();
  await page.goto('/');
  await page.getByTestId('introductionButtonGetStarted').click();
  await button('No, just looking').click();
  await openShopEntry(page, 'Going abroad');

  await button('What do I have to switch on?').click();
  await page.getByText('See how').click();
  await expect(page.frameLocator('iframe').locator('video')).toBeVisible();
  await button('Got it').click();
  await button('No').click();
  await page.getByPlaceholder('What was missing?').fill('More pictures');
  await button('Send').click();
  await expect(page.getByText('Thank you. We read every comment.')).toBeVisible();

  await button('Select your country').click();
  await pick('France');
  await expect(page.getByRole('heading', { name: 'France' })).toBeVisible();
  await expect(rate).toHaveText('£0.02 a minute');
  await button('France').click();
  await pick('India');
  await expect(rate).toHaveText('£0.04 a minute');
});
