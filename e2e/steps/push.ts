import { expect, type Page } from '../journey';

/** In place of opening the app after `signIn`: opens it, and lets it send messages. Android asks for more then. */
export async function openAllowingMessages(page: Page, os: 'ios' | 'android' = 'ios') {
  await page.evaluate(() => localStorage.removeItem('LATER_NOW_DATE'));
  await page.goto(`/?os=${os}`);
  await page.getByRole('button', { name: 'Good idea' }).click();
  const question = page.getByRole('dialog', { name: 'to send you notifications' });
  await question.getByRole('button', { name: 'Allow', exact: true }).click();
  if (os === 'android') await page.getByRole('button', { name: 'Don’t allow' }).click();
  // From then on the messages also land in the inbox.
  const reports = async () => (await page.request.get('/services/push/reports')).json();
  await expect.poll(reports).not.toEqual([]);
}

/** Sends a push message with a link value, and with a page's path where that needs one. */
export async function sendMessage(page: Page, linkValue: string, { path = '', isTapped = false } = {}) {
  const sender = await page.context().newPage();
  await sender.goto('/services/push');
  await sender.getByLabel('Opens (link value)').fill(linkValue);
  await sender.getByLabel('Page path').fill(path);
  await sender.getByRole('button', { name: isTapped ? 'Tap on it' : 'Deliver' }).click();
  await sender.getByText('Sent at').waitFor();
  await sender.close();
}
