import type { Page } from '../journey';

/* What a customer does on the page of their SIMs, in English. */

export async function openMySims(page: Page) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'My numbers and SIMs' }).click();
}

/** The header of a number's card, which opens and closes it. */
export const simCard = (page: Page, number: string) =>
  page.getByRole('button').filter({ has: page.getByTestId('cardHLabelSim').filter({ hasText: number }) });
