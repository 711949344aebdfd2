/*
 * Adds, chooses and removes the means of payment under "More", and checks which one is in use.
 * `openMethods` leads to the page; a journey then changes something there, goes through the
 * payment window of that method, and reads the section found by `inUse`. The first test also goes
 * on to a top-up, to see that the choice holds at the next payment. The other two change the
 * account that a contract's bills are taken from.
 */
import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { buttons, shown } from './steps/page';
import { cards, ibans, payByDirectDebit, payWithIdeal, payWithNewCard, payWithPayPal } from './steps/paying';
import { pickNumber } from './steps/shop';

/**
 * Of several visible buttons with the name, the last is taken, so one in a pop-up that stands
 * later in the document goes before its namesake on the page. `exact` has an effect on strings
 * only; a pattern is matched as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
/** The section under "You pay with". */
const inUse = (page: Page) => page.getByRole('heading', { name: 'You pay with' }).locator('..');

async function openMethods(page: Page, customer: string) {
  await signIn(page, customer);
  await declineRating(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, /^Payment methods/).click();
}

/**
 * The menu's name is matched exactly, so `subject` has to be all that follows the colon, such as
 * the last four digits of a card.
 */
async function chooseFromMenu(page: Page, subject: string, entry: string) {
  await button(page, `More options: ${subject}`).click();
  await button(page, entry).click();
}

async function changeTo(page: Page, account: string) {
  await button(page, account).click();
  const question = page.getByRole('dialog', { name: 'Change bank account' });
  // The other accounts need a consent ticked before "Continue"; for PayPal this step is left out.
  if (account !== 'PayPal') await question.getByRole('checkbox').check();
  await question.getByRole('button', { name: 'Continue' }).click();
}

test('a new card is declined, added at the second try, and pays from then on', async ({ page }) => {
  await openMethods(page, 'emma');
  await button(page, 'Bank card').click();
  await payWithNewCard(page, cards.declined);
  // The button is not named, which works only while the dialog has a single one. After it the card
  // form is there again for the second try.
  await page.getByRole('dialog', { name: 'Your bank said no' }).getByRole('button').click();
  await payWithNewCard(page, '5555555555554444');
  await button(page, 'PayPal').click();
  await payWithPayPal(page);
  await expect(shown(page, 'EMMA@TUVORA.EXAMPLE')).toBeVisible();

  // 4444 are the last digits of the card added above. PayPal was added after it, so the card is
  // chosen expressly.
  await chooseFromMenu(page, '4444', 'Pay with this one');
  await expect(inUse(page)).toContainText('4444');
  await chooseFromMenu(page, '1111', 'Remove');
  await expect(shown(page, /1111$/)).toBeHidden();

  // Loading the app afresh shows that the choice and the removal were kept and weren't just a
  // state of the page.
  await page.goto('/');
  await buttons(page, 'Top up').first().click();
  await page.getByRole('radio', { name: '£10' }).click();
  await button(page, 'Top up').click();
  await pickNumber(page, /My phone/);
  await payButton(page).click();
  await expect(page.getByRole('dialog')).toContainText('4444');
  await expect(page.getByRole('dialog')).not.toContainText('1111');
});

test('German bills move to another IBAN, then to PayPal', async ({ page }) => {
  await openMethods(page, 'jonas');
  await changeTo(page, 'Direct debit');
  // The same account is already saved, and the blanks in the number must not hide that.
  await payByDirectDebit(page, 'DE89 3704 0044 0532 0130 00');
  await expect(shown(page, 'This account is already saved. You can choose it in the list.')).toBeVisible();

  await changeTo(page, 'Direct debit');
  await payByDirectDebit(page, ibans.good);
  await expect(shown(page, 'We’ll take your next payment from your new account.')).toBeVisible();
  await button(page, 'Payment methods').click();
  // Ten characters, nine masked ones and three more make the 22 of a German IBAN.
  await expect(inUse(page)).toContainText('DE75512108xxxxxxxxx199');

  await changeTo(page, 'PayPal');
  await payWithPayPal(page);
  await button(page, 'Payment methods').click();
  await expect(inUse(page).getByTestId(/paypalIcon$/)).toBeVisible();
});

test('a Dutch account changes only when the bank agrees', async ({ page }) => {
  await openMethods(page, 'sanne');
  // The two answers that change nothing come first and must leave the old account in use; "Pay" is
  // last because it replaces that account. Every round ends on the page of methods, where the next
  // one starts.
  for (const [answer, result, account] of [
    ['Refuse', 'You keep paying from your old account.', 'NL91ABNA04'],
    ['Cancel', 'You keep paying from your old account.', 'NL91ABNA04'],
    ['Pay', 'We’ll take your next payment from your new account.', 'NL02ABNA01'],
  ] as const) {
    await changeTo(page, 'iDEAL | Wero');
    await page.getByRole('checkbox', { name: /^I allow Tuvora/ }).check();
    await button(page, 'Choose your bank').click();
    await payWithIdeal(page, answer);
    // The message has to be there exactly once, so a second copy fails as well.
    await expect(page.getByText(result)).toHaveCount(1);
    await button(page, 'Payment methods').click();
    await expect(inUse(page)).toContainText(account);
  }
});
