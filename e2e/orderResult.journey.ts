/*
 * Checks what a customer is told after a payment, good or bad, and where the basket leads when it
 * is empty. Two tests fail a payment first, go through `tryAgainAndGiveUp`, and then pay from the
 * same basket, so a failure must leave the order ready to be paid. The others remove the last line
 * or open the basket with nothing in it.
 */
import { expect, type Page, test, untilAtRest } from './journey';
import { confirmRemoval, payButton } from './steps/checkout';
import { button, buttons, open, shown } from './steps/page';
import { cards, closePayment, payWithNewCard } from './steps/paying';
import { buyOffer, openBasketFromSnackBar, openShopEntry, pickNumber } from './steps/shop';

/**
 * Leaves a £10 top-up for "My phone" at the point where it can be paid or removed; nothing has
 * been paid yet.
 */
async function chooseTopUp(page: Page) {
  await open(page, 'emma');
  await buttons(page, 'Top up').first().click();
  await page.getByRole('radio', { name: '£10' }).click();
  await button(page, 'Top up').last().click();
  await pickNumber(page, /My phone/);
}

/** "Try again" opens the payment. Once that is closed, no second one comes by itself. */
async function tryAgainAndGiveUp(page: Page) {
  await button(page, 'Try again').click();
  await closePayment(page);
  await expect(payButton(page)).toBeVisible();
  // A pop-up that comes late would be missed without this wait, as a dialog counts as hidden as
  // long as it hasn't appeared.
  await untilAtRest(page);
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('a declined card gets advice, and a paid order its thanks', async ({ page }) => {
  await chooseTopUp(page);
  await payButton(page).click();
  await payWithNewCard(page, cards.declined);
  // For this customer the failure is a dialog with a name of its own, while the next test looks
  // for a text anywhere on the page.
  await expect(page.getByRole('dialog', { name: 'Your bank said no' })).toBeVisible();
  await tryAgainAndGiveUp(page);

  await payButton(page).click();
  await payWithNewCard(page);
  await expect(shown(page, /^You’ve chosen £10/)).toBeVisible();
  // The pattern covers the whole text and wants the number to end in a digit, so a label without a
  // number doesn't pass.
  await expect(shown(page, /^Order number: \w+\d+$/)).toBeVisible();
  await button(page, 'Count me in').last().click();
  await expect(button(page, 'Copy').last()).toBeVisible();
});

test('the primary design tells of a failure, and then of the order', async ({ page }) => {
  await open(page, 'louis');
  await openShopEntry(page, 'Add-ons');
  await buyOffer(page, 'Extra data 5 GB');
  await openBasketFromSnackBar(page);
  await payButton(page).click();
  await payWithNewCard(page, cards.broken);
  await expect(shown(page, 'That didn’t work')).toBeVisible();
  await tryAgainAndGiveUp(page);

  await payButton(page).click();
  await payWithNewCard(page);
  // Here the order number is part of the thanks, not a line of its own.
  await expect(shown(page, /^Thank you for your order \w+\d+$/)).toBeVisible();
});

test('after the last line is removed, back leads home', async ({ page }) => {
  await chooseTopUp(page);
  await button(page, 'Remove').click();
  await confirmRemoval(page);
  await expect(shown(page, 'Nothing in here yet')).toBeVisible();
  // The history still holds the steps that led to the basket. Going back must end on the dashboard
  // and not on the basket that was just emptied.
  await page.goBack();
  await expect(shown(page, 'Your plan')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Your basket' })).toBeHidden();
});

test('the header’s basket shows offers while it is empty', async ({ page }) => {
  await open(page, 'mia');
  // Nothing has been added before this press, so the basket must open even when it is empty.
  await button(page, /^Basket/).click();
  await expect(shown(page, 'Nothing in here yet')).toBeVisible();
  await expect(shown(page, 'Find your plan')).toBeVisible();
});
