import { expect, test } from './journey';
import { signIn } from './signIn.mjs';
import { openShopEntry } from './steps/shop';

test('travel eSIMs are compared and bought on their page, which also leads back to the add-ons', async ({
  page,
  context,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const site = page.frameLocator('iframe[title="Web page"]');
  await signIn(page, 'emma');
  await page.goto('/');
  await openShopEntry(page, 'Going abroad');
  await page.getByRole('textbox', { name: 'Country' }).fill('ind');
  await page.getByRole('radio', { name: 'India' }).click();
  await button('Show prices').click();

  await button('Show travel eSIMs').click();
  await expect(page.getByRole('heading', { name: 'Or a travel eSIM' })).toBeInViewport();
  await button('Take a look').first().click();
  await expect(site.getByRole('heading', { name: 'Data for India' })).toBeVisible();

  for (const name of ['Get a travel eSIM', 'How it works']) {
    const shop = context.waitForEvent('page');
    await site.getByText(name, { exact: true }).click();
    await expect(await shop).toHaveURL(/\/travel-esim-shop\.html/);
    await (await shop).close();
  }

  await site.getByRole('button', { name: 'Show add-ons' }).click();
  await expect(page.getByRole('heading', { name: 'Data for your trip' })).toBeInViewport();
  await expect(page.getByRole('heading', { name: 'Or a travel eSIM' })).not.toBeInViewport();
});
