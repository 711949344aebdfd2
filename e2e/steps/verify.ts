import { expect, type Page } from '../journey';
import { button } from './page';

/* What a customer does on the page that links a number, in English. */

/** Goes on without a number. */
export const skipNumberCheck = (page: Page) => button(page, 'Look around first').click();

/** Enters the sandbox's code, and closes the congratulation. */
export async function enterLinkCode(page: Page, number: string) {
  await page.getByRole('textbox', { name: 'Code', exact: true }).fill('12345');
  await page.getByTestId('verifyPhoneButtonContinue').click();
  const congratulation = page.getByRole('dialog');
  await expect(congratulation).toContainText(`${number} now belongs to your account.`);
  // A toast that still shows has a cross too.
  await congratulation.getByTestId('successCardTextButtonClose').click();
}

export async function linkNumber(page: Page, number: string) {
  await page.getByRole('textbox', { name: 'Mobile number' }).fill(number);
  await button(page, 'Send me a code').click();
  await enterLinkCode(page, number);
}
