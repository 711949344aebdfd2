import { expect, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { buyOffer, openShopEntry } from './steps/shop';

test('a plan that can’t start yet waits behind the running one', async ({ page }) => {
  await signIn(page, 'paul');
  await declineRating(page);
  await page.goto('/');
  const advert = page.getByRole('dialog', { name: 'Off somewhere?' });
  await advert.getByRole('button', { name: 'Close' }).click();
  await openShopEntry(page, 'Prepaid plans');
  await buyOffer(page, 'Prepaid M');

  const question = page.getByRole('dialog').filter({ hasText: 'Prepaid M starts right after it' });
  await question.waitFor();
  for (const box of await question.getByRole('checkbox').all()) await box.click();
  await question.getByTestId('confirmationButtonConfirm').click();
  await expect(page.getByText(/^Your next plan is ready/)).toBeVisible();

  await page.getByRole('tab', { name: 'My Tuvora' }).click();
  await expect(page.getByText(/Prepaid M starts/)).toBeVisible();
});
