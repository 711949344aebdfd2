import { expect, type Page } from '../journey';

/* What a customer does in the shop, in English. */

const button = (within: Pick<Page, 'getByRole'>, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

/** Opens an entry of the shop's menu, such as "Add-ons". */
export async function openShopEntry(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'Shop', exact: true }).click();
  await button(page, entry).click();
}

/** The card of an offer in a list. */
export const offerCard = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

/** Presses the buy button on the card of an offer. */
export const buyOffer = (page: Page, name: string) =>
  offerCard(page, name)
    .getByTestId(/^buyPlanButtonBuyNow/)
    .click();

/** Presses "Details" on the card of an offer. */
export const openOfferDetails = (page: Page, name: string) =>
  button(offerCard(page, name), 'Details').click();

/** Answers the question for which number a purchase is: by its nickname, or some of its digits. */
export async function pickNumber(page: Page, name: string | RegExp) {
  await page.getByRole('radio', { name }).click();
  await button(page, 'Continue').click();
}

/** Follows the bar that says that an add-on is in the basket. */
export const openBasketFromSnackBar = (page: Page) => button(page, 'Open basket').click();

/** How many things the header's basket counts. */
export const expectBasketCount = (page: Page, count: number) =>
  expect(button(page, `Basket: ${count}`).last()).toBeVisible();
