import type { Page } from '../journey';
import { field, press } from './page';

/* What a customer does to get into their account and out of it, in English. */

/** Fills the form of the login page and sends it. */
export async function logIn(page: Page, email: string, password: string) {
  await field(page, /mail/i).fill(email);
  await field(page, /password/i).fill(password);
  await page.getByTestId('loginButtonLogin').click();
}

export async function logOut(page: Page) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await press(page, 'Log out');
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
}

export async function changePassword(page: Page, from: string, to: string) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await press(page, /profile$/i);
  await press(page, 'E-mail and password');
  await press(page, /^(Change|Edit)/);
  await field(page, 'Current password').fill(from);
  await saveNewPassword(page, to);
}

/** Also where a forgotten password is replaced. */
export async function saveNewPassword(page: Page, password: string) {
  await field(page, 'New password').fill(password);
  await field(page, 'Once more').fill(password);
  await press(page, 'Save');
}
