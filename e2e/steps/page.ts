import { expect, type Page } from '../journey';
import { signIn } from '../signIn.mjs';
import { declineRating } from './checkout';

/* What nearly every journey looks for, presses and fills. Of several it is the last: pages and dialogs open on top. */

export const buttons = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const button = (page: Page, name: string | RegExp) => buttons(page, name).last();
export const press = (page: Page, name: string | RegExp) => button(page, name).click();

export const field = (page: Page, name: string | RegExp) =>
  page.getByRole('textbox', { name, exact: true }).last();

export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last();
export const seen = (page: Page, text: string | RegExp) => expect(shown(page, text)).toBeVisible();

/** The dashboard of a customer who is signed in. */
export async function open(page: Page, customer: string) {
  await signIn(page, customer);
  await declineRating(page);
  await page.goto('/');
}

/** A first visit, in English, by somebody who signs in later or never. */
export async function lookAround(page: Page, country = 'GB') {
  await declineRating(page);
  await page.goto('/sandbox/customers');
  await page.evaluate((code) => {
    localStorage.setItem('IsExistingUser', '1');
    localStorage.setItem('COUNTRY_CODE', code);
    localStorage.setItem('example.tuvora.app_language_code', 'en');
  }, country);
  await page.goto('/');
  await press(page, 'No, just looking');
}
