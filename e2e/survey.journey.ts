import { expect, test } from './journey';
import { signIn } from './signIn.mjs';
import { openOrders } from './steps/orders';

test.use({ consent: 'given' });

test('whoever agreed is asked for an opinion, thanked, and left alone', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  await signIn(page, 'emma');
  await page.goto('/');
  await openOrders(page);
  await button('Yes, sure').click();
  const site = page.frameLocator('iframe[title="Web page"]');
  await site.getByRole('radio', { name: 'Yes' }).first().click();
  await site.getByRole('button', { name: 'Send' }).click();
  await button('Done').click();

  await page.goto('/');
  await openOrders(page);
  await expect(page.getByText('Order number').first()).toBeVisible();
  await expect(button('Yes, sure')).toBeHidden();
});
