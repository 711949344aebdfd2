import type { Page } from '../journey';

/** In place of opening the app after `signIn`: opens it, and lets it send messages. */
export async function openAllowingMessages(page: Page) {
  await page.evaluate(() => localStorage.removeItem('LATER_NOW_DATE'));
  await page.goto('/');
  await page.getByRole('button', { name: 'Good idea' }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
}

/** Delivers a push message with a link value, from the sandbox's page for that. */
export async function sendMessage(page: Page, linkValue: string) {
  const sender = await page.context().newPage();
  await sender.goto('/services/push');
  await sender.getByLabel('Opens (link value)').fill(linkValue);
  await sender.getByRole('button', { name: 'Deliver' }).click();
  await sender.close();
}
