import { readFile } from 'node:fs/promises';
import type { Locator } from '@playwright/test';
import { pdfTexts } from '@test/pdfTexts';
import { strFromU8, unzipSync } from 'fflate';
import type { Page } from '../journey';

/* What a customer does with their usage and their bills, in English. */

export async function openMoreEntry(page: Page, name: 'Usage' | 'Bills') {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name, exact: true }).click();
}

/** Presses what starts a download, and answers the file with what it says. */
export async function saveBy(page: Page, button: Locator) {
  const [download] = await Promise.all([page.waitForEvent('download'), button.click()]);
  const name = download.suggestedFilename();
  const file = await readFile(await download.path());
  const [content = ''] = name.endsWith('.pdf')
    ? await pdfTexts([file])
    : // A spreadsheet is an archive of texts.
      [
        Object.values(unzipSync(file))
          .map((part) => strFromU8(part))
          .join('\n'),
      ];
  return { name, content };
}
