/*
 * Brings a number over from another network, and then asks for the same one again. Both requests
 * go through `bringNumber`, which begins on the first page of the journey; the test reaches that
 * page once from "More" and once from a link on the help page. The second request depends on the
 * first having been accepted.
 */
import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { button } from './steps/page';
import { typeCode } from './steps/replacement';

/** All steps from the first page of the journey to its last press. */
async function bringNumber(page: Page, number: string) {
  await button(page, 'I have both').click();
  // Digits that were left out go where the caret is, with a blank or without.
  const ownNumber = page.getByRole('textbox', { name: 'Mobile number' });
  // With the caret after the third digit the parts are 077 and 900102. Typing a blank and 00
  // between them must give 07700900102, the blank dropped.
  await ownNumber.fill('077900102');
  await ownNumber.evaluate((input: HTMLInputElement) => input.setSelectionRange(3, 3));
  // Typed key by key at the caret, whereas `fill` would replace the whole number.
  await ownNumber.pressSequentially(' 00');
  await expect(ownNumber).toHaveValue('07700900102');
  await button(page, 'Send it a code').click();
  await typeCode(page, '12345');
  await page.getByRole('textbox', { name: 'Your old number' }).fill(number);
  await page.getByRole('textbox', { name: 'Its PAC' }).fill('ABC123456');
  await page.getByRole('button', { name: /^The day it moves/ }).click();
  // The first day that isn't disabled, so the test doesn't depend on the date it runs on.
  await page.getByRole('radio', { disabled: false }).first().click();
  await button(page, 'Continue').click();
  await button(page, 'Bring it over').click();
}

test('a number comes from another network, and can’t be asked for twice', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, 'Bring my old number').click();
  await bringNumber(page, '07911123456');
  // The day varies, so only its form is checked, as in "05 Mar 2030".
  await expect(page.getByText(/^We’ll bring 07911123456 over on \d\d \w{3} \d{4}\.$/)).toBeVisible();
  await button(page, 'Go to My Tuvora').click();

  await page.getByRole('tab', { name: 'Help', exact: true }).click();
  // The help is a web page in a frame. Its link has to open the journey in the app around it,
  // since `bringNumber` looks for its buttons there and not in the frame.
  const site = page.frameLocator('iframe[title="Web page"]');
  await site.getByText('Can I bring my number?').click();
  await site.getByRole('link', { name: 'Tell us the number' }).click();
  await bringNumber(page, '07911123456');
  // The same steps are accepted up to the last press; the refusal comes only after it.
  await expect(page.getByText('This number is on its way already')).toBeVisible();
});
