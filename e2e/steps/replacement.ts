import type { Page } from '../journey';

/** Opens a drop-down by what it shows, and picks one of its options. */
export async function choose(page: Page, field: string | RegExp, option: string | RegExp) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: option }).click();
}

export const digitBox = (page: Page, place: number) =>
  page.getByRole('textbox', { name: new RegExp(`^Digit ${place} of`) });

/** Types a code into its row of boxes, over whatever they hold, and sends it. */
export async function typeCode(page: Page, code = '123456') {
  await digitBox(page, 1).click();
  await page.keyboard.type(code);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
}
