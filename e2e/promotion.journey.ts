import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { shown } from './steps/page';
import { cards, payWithNewCard } from './steps/paying';
import { openAllowingMessages, sendMessage } from './steps/push';

const renewalSwitch = (page: Page) => page.getByRole('switch', { name: /renew automatically/ });
const THANKS = /off for 3 renewals of/;

async function openFromBanner(page: Page, customer: string) {
  await signIn(page, customer);
  await page.goto('/');
  await page.getByRole('link', { name: /^A gift for you/ }).click();
}

test('a plan that doesn’t renew is switched on, and the dashboard says so', async ({ page }) => {
  await openFromBanner(page, 'mia');
  await renewalSwitch(page).click();
  await page.getByRole('button', { name: 'Yes, please' }).click();
  await expect(shown(page, THANKS)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(shown(page, /^Renews on/)).toBeVisible();
});

test('a refused card keeps the discount waiting, and a good one does both steps', async ({ page }) => {
  const addCard = () => page.getByRole('button', { name: /^Bank card/ }).click();
  const reminder = page.getByRole('dialog', { name: 'Add a payment method' });
  await page.addLocatorHandler(reminder, () => reminder.getByRole('button', { name: 'Close' }).click());
  await openFromBanner(page, 'fleur');
  await renewalSwitch(page).click();
  await addCard();
  await payWithNewCard(page, cards.declined);
  await page
    .getByRole('dialog', { name: 'That wasn’t saved' })
    .getByRole('button', { name: 'Close' })
    .click();
  await addCard();
  await payWithNewCard(page);
  await expect(shown(page, THANKS)).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('link', { name: /^A gift for you/ }).click();
  await expect(shown(page, /You needn’t do anything/)).toBeVisible();
});

test('a push message opens it, and a plan that renews needs only a card', async ({ page }) => {
  await signIn(page, 'jack');
  await openAllowingMessages(page);
  await sendMessage(page, 'retention-promo');
  await page.getByRole('button', { name: /^Bank card/ }).click();
  await payWithNewCard(page);
  await expect(shown(page, THANKS)).toBeVisible();
});
