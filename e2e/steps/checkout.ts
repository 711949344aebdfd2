import { expect, type Page } from '../journey';

/* What a customer does in the checkout, in English. */

export const payButton = (page: Page) => page.getByTestId('orderDetailsPayNowButton');

export const expectTotal = (page: Page, total: string) =>
  expect(
    page
      .getByTestId(/grandTotalAmount.*Right/)
      .filter({ visible: true })
      .last(),
  ).toHaveText(total);

export async function enterVoucher(page: Page, code: string) {
  await page.getByRole('button', { name: 'I have a voucher' }).click();
  await page.getByRole('textbox', { name: 'Enter the code' }).fill(code);
  await page.getByRole('button', { name: 'Apply' }).click();
}

/** Answers the question before a line leaves the basket. */
export const confirmRemoval = (page: Page) =>
  page.getByRole('dialog', { name: 'Remove this?' }).getByRole('button', { name: 'Remove' }).click();

/** The phone asks for a rating after an order, at a time of its own. */
export async function declineRating(page: Page) {
  const notNow = page
    .getByRole('dialog', { name: 'Enjoying Tuvora?' })
    .getByRole('button', { name: 'Not now' });
  await page.addLocatorHandler(notNow, () => notNow.click());
}
