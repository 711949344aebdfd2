import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { button, buttons, seen } from './steps/page';
import { payWithNewCard, payWithStoredCard } from './steps/paying';
import { buyOffer, offerCard } from './steps/shop';

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const renewalSwitch = (page: Page) => page.getByRole('switch', { name: /^Renew automatically/ });
const closeSuccess = (page: Page) =>
  page
    .getByRole('dialog')
    .filter({ hasText: 'Your plan is up to date.' })
    .getByRole('button', { name: 'Close' })
    .click();

async function openMyPlans(page: Page, customer: string) {
  await signIn(page, customer);
  await declineRating(page);
  await page.goto('/');
  await tab(page, 'More');
  await button(page, /^My plans/).click();
}

test('a renewal is switched off and on again', async ({ page }) => {
  await openMyPlans(page, 'emma');
  await renewalSwitch(page).click();
  await button(page, 'Yes').click();
  await closeSuccess(page);
  await tab(page, 'My Tuvora');
  await seen(page, /^(Ends|Valid until|Until)/);

  await buttons(page, 'Manage').first().click();
  await renewalSwitch(page).click();
  await closeSuccess(page);
  await seen(page, /^Renews on/);
});

test('a renewal without a payment method takes a card first', async ({ page }) => {
  await openMyPlans(page, 'ida');
  await renewalSwitch(page).click();
  await payWithNewCard(page);
  await closeSuccess(page);
  await expect(renewalSwitch(page)).toBeChecked();
  await tab(page, 'My Tuvora');
  await seen(page, /^Renews on/);
});

test('a discounted plan is changed after a warning, for its own number', async ({ page }) => {
  await openMyPlans(page, 'emma');
  await button(page, /^Change my plan/).click();
  await seen(page, 'Give up your discount?');
  await button(page, 'Continue').click();
  // The page opens over "My plans", not in another tab.
  await expect(offerCard(page, 'Monthly 60GB')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'More', exact: true })).toHaveAttribute('aria-selected', 'true');
  await buyOffer(page, 'Monthly 60GB');
  await payButton(page).click();
  await payWithStoredCard(page);
  await button(page, /^go to My Tuvora$/i).click();
  await seen(page, 'My phone');
  await seen(page, 'Monthly 60GB');
});

test('a contract shows its end, and contact cards whose links take the whole screen', async ({ page }) => {
  await openMyPlans(page, 'jonas');
  await seen(page, /^Your contract runs until/);
  const link = page.frameLocator('iframe').getByRole('link', { name: 'Help pages' });
  await link.click();
  await expect(button(page, 'Your contract')).toBeHidden();
  await button(page, /^back$/i).click();
  await seen(page, /^Your contract runs until/);
});
