import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { button } from './steps/page';
import { choose, typeCode } from './steps/replacement';

async function begin(page: Page) {
  const site = page.frameLocator('iframe[title="Web page"]');
  await page.getByRole('tab', { name: 'Help' }).click();
  await site.getByText('I’d like an eSIM').click();
  await site.getByRole('link', { name: 'Switch here' }).click();
  await button(page, 'Let’s go').click();
}

async function tellPhone(page: Page) {
  await choose(page, 'Brand', 'Fairphone');
  await choose(page, 'Which one?', 'Fairphone 5');
  await button(page, 'Continue').click();
}

test.describe('west of Greenwich', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a number moves to an eSIM on the chosen day, and only once', async ({ page }) => {
    await signIn(page, 'amelia');
    await page.goto('/');
    await declineRating(page);
    await begin(page);
    await tellPhone(page);
    await page.getByRole('radio', { name: '07700900106' }).click();
    await button(page, 'Send the code').click();
    await typeCode(page, '12345');

    await page.getByRole('button', { name: /Choose a day/ }).click();
    const day = page.getByRole('radio', { disabled: false }).first();
    const name = (await day.getAttribute('aria-label')) ?? '';
    await day.click();
    await button(page, 'Continue').click();
    await button(page, 'Move my number that day').click();
    const [date] = /\d+ \w+ \d{4}/.exec(name) ?? [];
    const written = new Date(`${date} UTC`).toLocaleDateString('en-GB', { timeZone: 'UTC' });
    await expect(page.getByText(`You’ll switch on ${written}.`)).toBeVisible();

    await button(page, 'Done').click();
    await begin(page);
    await tellPhone(page);
    await expect(page.getByText('+447700900106 is moving already.')).toBeVisible();
  });
});

test('a phone that isn’t in the lists is noted', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await begin(page);
  await choose(page, 'Brand', 'Another brand');
  await page.getByRole('textbox', { name: 'Brand and model' }).fill('Nokia 3310');
  await button(page, 'Tell us').click();
  await expect(page.getByText('We’ll check your phone')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('tab', { name: 'My Tuvora' })).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Let’s go')).toBeHidden();
});
