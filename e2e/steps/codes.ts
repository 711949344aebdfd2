import type { Page } from '../journey';

/** Enters a code on the screen that guards a change, once one was sent. */
export async function enterCode(page: Page, code = '12345') {
  await page.getByRole('textbox', { name: 'Code', exact: true }).fill(code);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
}
