import { expect, test } from './journey';
import { signIn } from './signIn.mjs';

test('a customer ends their plan with the form that a link leads to', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/gb/en/roveriri/profile/cancel-plan.html');
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await send.click();
  await expect(page.getByText('This isn’t a complete mobile number.')).toBeVisible();
  // The cursor waits where something is missing.
  await page.keyboard.type('07700900101');
  await send.click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByRole('button', { name: /^Why\?/ }).click();
  await page.getByText('Too expensive').click();
  await send.click();
  await expect(page.getByText('We’ll confirm it by e-mail.')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'My Tuvora' })).toBeVisible();
  await expect(send).toBeHidden();
});
