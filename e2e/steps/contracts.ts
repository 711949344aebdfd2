import type { Page } from '../journey';
import { press, seen } from './page';

/* What a customer does with a German contract, in English. */

const agree = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).check();

/** Picks another plan by its data, and agrees to what comes with it. */
export async function changePlan(page: Page, data: RegExp) {
  await page.getByRole('radio', { name: data }).click();
  await press(page, 'Change plan');
  await agree(page, /I agree to the terms/);
  await agree(page, /contract summary/);
  await press(page, 'Yes, change it');
}

/** Signs the renewal that the page sums up, and goes on to the dashboard. */
export async function signRenewal(page: Page) {
  await agree(page, /^I agree to the terms/);
  await agree(page, /contract summary/);
  await press(page, 'Renew and pay');
  await seen(page, 'We’re glad you’re staying');
  await press(page, 'Go to My Tuvora');
}
