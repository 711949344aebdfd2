import { expect, test } from './journey';
import { signIn } from './signIn.mjs';

test('the help site stays in the form for the app, and hands a journey over to it', async ({ page }) => {
  const site = page.frameLocator('iframe[title="Web page"]');
  const help = page.getByRole('tab', { name: 'Help' });
  // The site can be used before its typefaces are there.
  await page.route(/services\/fonts/, () => undefined);
  await signIn(page, 'jonas');
  await page.goto('/');
  await help.click();

  await site.getByRole('link').last().click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /kontakt-kundenservice\.html\?header=false/);
  await expect(site.getByRole('heading', { name: 'Write to us' })).toBeVisible();

  await help.click();
  await site.getByText('My SIM is lost or broken').click();
  await site.getByRole('link', { name: 'get a new one' }).click();
  await expect(page.getByRole('tab', { name: 'My Tuvora' })).toHaveAttribute('aria-selected', 'true');
});
