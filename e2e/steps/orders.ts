import { expect, type Page } from '../journey';

/* What a customer does in the history of their orders, in English. */

export async function openOrders(page: Page) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'Orders and payments' }).click();
}

/** The number of the order whose result shows. There it ends a sentence; on a card in another tab it stands alone. */
export async function readOrderNumber(page: Page) {
  const text = await page
    .getByText(/\sTUV\d+/)
    .filter({ visible: true })
    .last()
    .innerText();
  return text.match(/TUV\d+/)?.[0] ?? '';
}

export const orderCard = (page: Page, orderNumber: string) =>
  page.getByRole('group').filter({ has: page.getByText(orderNumber, { exact: true }) });

/** The order is listed once, and its card has these texts. */
export async function expectOrder(page: Page, orderNumber: string, ...texts: string[]) {
  const card = orderCard(page, orderNumber);
  await expect(card).toHaveCount(1);
  for (const text of texts) await expect(card.getByText(text, { exact: true }).first()).toBeVisible();
}
