import { expect, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { buyOffer, openShopEntry } from './steps/shop';

test('a plan that can’t start yet waits behind the running one', async ({ page }) => {
  await signIn(page, 'ella');
  await declineRating(page);
  await page.goto('/');
  await openShopEntry(page, '30-day plans');
  await buyOffer(page, 'Monthly 15GB');

  const question = page.getByRole('dialog').filter({ hasText: 'Monthly 15GB starts right after it' });
  await question.getByRole('checkbox').click();
  await question.getByTestId('confirmationButtonConfirm').click();
  await expect(page.getByText(/^Your next plan is ready/)).toBeVisible();

  await page.getByRole('tab', { name: 'My Tuvora' }).click();
  await expect(page.getByText(/Then Monthly 15GB starts/)).toBeVisible();
});
