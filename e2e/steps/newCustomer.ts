import type { Page } from '../journey';
import { field } from './page';

/* What somebody new tells of themselves to order a SIM, in English. */

export async function giveName(page: Page) {
  await field(page, 'First name').fill('Alex');
  await field(page, 'Last name').fill('Morgan');
}

export async function giveAccount(page: Page, email: string, password: string) {
  await giveName(page);
  await field(page, 'E-mail address').fill(email);
  await field(page, 'Password').fill(password);
  await field(page, 'Confirm Password').fill(password);
}

export async function pickAddress(page: Page, text: string, line: RegExp) {
  await page
    .getByRole('button', { name: /^Delivery address/i })
    .first()
    .click();
  await page.getByRole('dialog').getByRole('textbox').fill(text);
  await page.getByRole('radio', { name: line }).click();
}
