import { readFile } from 'node:fs/promises';
import type { Locator } from '@playwright/test';
import type { Page } from '../journey';

/* What a customer does with their usage and their bills, in English. */

export async function openMoreEntry(page: Page, name: 'Usage' | 'Bills') {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name, exact: true }).click();
}

/** Presses what starts a download, and answers the file. */
export async function saveBy(page: Page, button: Locator) {
  const [download] = await Promise.all([page.waitForEvent('download'), button.click()]);
  return { name: download.suggestedFilename(), content: await readFile(await download.path(), 'latin1') };
}
