import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { enterCode } from './steps/codes';

const endDate = (page: Page) => page.getByText(/^Your contract runs until/);

async function openContractCard(page: Page) {
  await page.goto('/');
  await page.getByText('Your contract', { exact: true }).click();
}

/** The date is told once without a code. */
test.beforeEach(async ({ page }) => {
  await signIn(page, 'sanne');
  await openContractCard(page);
  await expect(endDate(page)).toBeVisible();
  await openContractCard(page);
  await expect(page.getByText('We’ve sent a code to 0612345001')).toBeVisible();
});

test('the right code opens the end of the contract, where the customer asked for it', async ({ page }) => {
  await enterCode(page, '11111');
  await expect(page.getByText('This code isn’t right.')).toBeVisible();
  await enterCode(page);
  await expect(endDate(page)).toBeInViewport();
});

test('the fifth wrong code blocks for half an hour, also after a restart', async ({ page }) => {
  for (const digit of '1234') {
    await enterCode(page, digit.repeat(5));
    await expect(page.getByText('This code isn’t right.')).toBeVisible();
  }
  await enterCode(page, '55555');
  await expect(page.getByText('Please try again in 30 min.')).toBeVisible();

  await openContractCard(page);
  await expect(page.getByRole('heading', { name: 'Too many attempts' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Code' })).toBeHidden();
});
