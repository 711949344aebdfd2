import { findBarriers } from './barriers';
import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating, payButton } from './steps/checkout';
import { button, buttons } from './steps/page';
import { payWithStoredCard } from './steps/paying';
import { openShopEntry } from './steps/shop';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

async function enterAsGuest(page: Page) {
  await page.goto('/');
  await page.getByTestId('introductionButtonGetStarted').click();
  await page
    .getByTestId(/^welcomeButton/)
    .last()
    .click();
}

async function expectCheckoutWith(page: Page, offer: string) {
  await expect(page.getByTestId('headerTextTitleORDERDETAILS')).toBeVisible();
  await expect(page.getByText(offer).filter({ visible: true }).first()).toBeVisible();
}

for (const [locale, deal, buy, farDown] of [
  ['en-GB', '50% off', 'Get this deal', 'What the testers say'],
  ['da-DK', '100 GB-tilbud', 'Få tilbuddet', 'Det siger testerne'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });

    test('a guest looks through the shop, with the deal in sight, and takes it', async ({ page }) => {
      await enterAsGuest(page);
      const deals = page.getByText(deal, { exact: true });
      await deals.first().scrollIntoViewIfNeeded();
      await expect(deals).toHaveCount(1);
      await page.getByText(farDown).scrollIntoViewIfNeeded();
      await expect(deals).toHaveCount(2);

      await button(page, buy).click();
      await expect(page.getByTestId('headerTextTitleSIMPORTCHOICE')).toBeVisible();
      await expect(deals.filter({ visible: true })).toHaveCount(0);
      // The shop is the last page, so that it is searched for barriers.
      await page.goBack();
      await page.getByText(farDown).scrollIntoViewIfNeeded();
    });
  });
}

test('a customer without a plan buys one from the pop-up on their dashboard', async ({ page }) => {
  await signIn(page, 'grace');
  await page.goto('/');
  await buttons(page, 'Details').nth(1).click();
  await button(page, 'Add to basket').click();
  await expectCheckoutWith(page, 'Monthly 15GB');
  await page.goBack();
  await expect(tab(page, '30 days')).toBeVisible();
});

test('the Danish carousel opens on its plans, sells from another tab, and stays on that one', async ({
  page,
}) => {
  await signIn(page, 'freja');
  await page.goto('/');
  await expect(tab(page, 'Plans')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'More data').click();
  await buttons(page, 'Buy').first().click();
  await expectCheckoutWith(page, 'Prepaid 50 GB');
  await page.goBack();
  await expect(tab(page, 'More data')).toHaveAttribute('aria-selected', 'true');
});

test('a submenu leads to product cards: another group, the details of a card, and its purchase', async ({
  page,
}) => {
  await signIn(page, 'freja');
  await declineRating(page);
  await page.goto('/');
  await openShopEntry(page, 'Plans and add-ons');
  await button(page, 'Compare everything').click();
  await page.getByRole('radio', { name: 'Add-ons' }).click();
  expect(await findBarriers(page)).toEqual([]);
  await button(page, 'Details').last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Buy' }).click();
  await expectCheckoutWith(page, 'World minutes 100');
  await payButton(page).click();
  await payWithStoredCard(page);
  await button(page, /^go to My Tuvora$/i).click();
  await expect(page.getByText('World minutes 100').filter({ visible: true })).toBeVisible();
});
