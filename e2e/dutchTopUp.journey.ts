import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, expectTotal, payButton } from './steps/checkout';
import { button, seen } from './steps/page';
import { payWithIdeal, payWithStoredCard } from './steps/paying';
import { offerCard, openShopEntry, pickNumber } from './steps/shop';

const choose = (page: Page, offer: string) => offerCard(page, offer).getByRole('button').click();
const leaveResult = (page: Page) => button(page, /^go to My Tuvora$/i).click();

async function open(page: Page, customer: string, entry: string) {
  await signIn(page, customer);
  await declineRating(page);
  await page.goto('/');
  await openShopEntry(page, entry);
}

test('credit goes straight to the checkout, where its amount is changed and paid by iDEAL', async ({
  page,
}) => {
  await open(page, 'lotte', 'Top up');
  await choose(page, 'Credit 10');
  await expectTotal(page, '€10');
  await button(page, /€10/).click();
  await page.getByRole('dialog').getByText('€20').click();
  await expectTotal(page, '€20');
  await expect(page.getByRole('switch')).toBeHidden();
  await payButton(page).click();
  await payWithIdeal(page);
  await leaveResult(page);
  await seen(page, '€34,25');
});

test('a plan and an add-on tell their price in a pop-up, and the dashboard shows both', async ({ page }) => {
  await open(page, 'lotte', 'Credit and add-ons');
  await button(page, 'Credit and plans').click();
  await button(page, 'Plans').click();
  await expect(page.frameLocator('iframe').getByText(/A plan lasts 30 days/)).toBeVisible();
  await button(page, /^close$/i).click();

  await choose(page, 'Prepaid 20 GB');
  await button(page, 'Buy for €15').click();
  await expectTotal(page, '€15');
  await button(page, /^back$/i).click();
  await button(page, 'All add-ons').click();
  await choose(page, 'World minutes 100');
  await button(page, 'Buy for €5').click();
  await expectTotal(page, '€20');
  await payButton(page).click();
  await payWithStoredCard(page);
  await leaveResult(page);
  await seen(page, 'Prepaid 20 GB');
  await seen(page, 'World minutes 100');
});

test('an extra for one of two contracts asks for the number', async ({ page }) => {
  await open(page, 'bram', 'Contract extras');
  await choose(page, 'Double speed');
  await pickNumber(page, /Werk/);
  await payButton(page).click();
  await leaveResult(page);
  await seen(page, 'Werk');
  await expect(page.getByRole('switch', { name: /Double speed/ })).toBeChecked();
});
