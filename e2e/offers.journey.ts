/*
 * Browser journeys through the shop that buy plans and add-ons, order a free one, and run into a
 * registration notice. A test opens the app as one customer, goes to an offer through the shop
 * steps, answers the pop-ups on the way, and ends on what the basket or the dashboard then shows.
 * The small helpers find elements by name or text, mostly by exact match. The tests hand nothing
 * to one another: each opens the app for itself.
 */
import { expect, type Page, test } from './journey';
import { payButton } from './steps/checkout';
import { button, buttons, open, seen } from './steps/page';
import { payWithStoredCard } from './steps/paying';
import {
  buyOffer,
  expectBasketCount,
  offerCard,
  openBasketFromSnackBar,
  openOfferDetails,
  openShopEntry,
  pickNumber,
} from './steps/shop';

/**
 * Exact, because Playwright otherwise takes a name as part of a longer one and ignores upper and
 * lower case.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Hidden copies of a text are left out, since an assertion on a single element fails when the
 * locator matches two.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Looks inside the dialog alone, so that a "Buy" of the page beneath can't be pressed in its
 * place.
 */
const buyInPopup = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Buy' }).click();
const leaveResult = (page: Page) => button(page, /^go to My Tuvora$/i).click();

test('a plan is bought for the second number, and the first keeps its own', async ({ page }) => {
  await open(page, 'emma');
  await openShopEntry(page, '12-month plans');
  await expect(tab(page, '12 months')).toHaveAttribute('aria-selected', 'true');
  // The shop entry lands on the 12-month tab, and the plan bought here is taken from the 30-day
  // one.
  await tab(page, '30 days').click();
  await openOfferDetails(page, 'Monthly 15GB');
  await buyInPopup(page);
  await pickNumber(page, /Tablet/);
  await payButton(page).click();
  await payWithStoredCard(page);
  await leaveResult(page);
  await expect(heading(page, 'Monthly 15GB')).toBeVisible();
  await expect(shown(page, 'Tablet')).toBeVisible();
  await button(page, 'Your numbers').click();
  await page.getByRole('radio', { name: /My phone/ }).click();
  await expect(heading(page, 'Monthly 30GB')).toBeVisible();
  // Comes after the wait for the 30GB heading: a count of 0 would be met at once by a dashboard
  // that has not been drawn yet.
  await expect(heading(page, 'Monthly 15GB')).toHaveCount(0);
});

// Both rows start by buying Monthly 5GB; only the answer to the proposal differs. Taking the
// larger plan must leave Monthly 15GB in its stead, not beside it.
for (const [choice, plan] of [
  ['Keep Monthly 5GB', 'Monthly 5GB'],
  ['Take Monthly 15GB', 'Monthly 15GB'],
] as const) {
  test(`a larger plan is proposed, and "${choice}" buys that one`, async ({ page }) => {
    await open(page, 'emma');
    await openShopEntry(page, '30-day plans');
    await buyOffer(page, 'Monthly 5GB');
    // Closing the proposal counts as no answer: the next try to buy the same plan has to bring the
    // question back, or the choice below finds no button.
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await buyOffer(page, 'Monthly 5GB');
    await button(page, choice).click();
    await pickNumber(page, /My phone/);
    // The name of this button carries the plan, so it tells which of the two was taken, and the
    // count of 1 rules out that both were.
    await expect(button(page, `More options: ${plan}`)).toBeVisible();
    await expectBasketCount(page, 1);
  });
}

test('a link of the dashboard opens its tab of the add-ons, and one is bought', async ({ page }) => {
  await open(page, 'mia');
  await page.getByRole('link', { name: 'Calls', exact: true }).click();
  await expect(tab(page, 'Calls')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Data').click();
  await buyOffer(page, 'Extra data 3 GB');
  await expectBasketCount(page, 1);
  await openBasketFromSnackBar(page);
  await payButton(page).click();
  await payWithStoredCard(page);
  await leaveResult(page);
  await expect(shown(page, 'Extra data 3 GB').first()).toBeVisible();
});

for (const [customer, addOn] of [
  ['lotte', 'Extra data 1 GB'],
  ['freja', 'World minutes 100'],
] as const) {
  // The customer is part of the title because Playwright refuses two tests of the same title in a
  // file.
  test(`${customer}’s shop sells add-ons on a page of offers`, async ({ page }) => {
    await open(page, customer);
    await openShopEntry(page, 'Add-ons');
    await buyOffer(page, addOn);
    await expectBasketCount(page, 1);
  });
}

test('a free add-on is ordered without paying, once a month', async ({ page }) => {
  await open(page, 'jonas');
  // By then the shop has the entries of a contract, and they stay where they are.
  await seen(page, 'Smart 25 GB');
  await openShopEntry(page, 'Free data');
  // A double press must lead to the same choice of a number as a single one.
  await button(page, 'Get it free').dblclick();
  await pickNumber(page, /10001/);
  await button(page, 'Order for free').click();
  await leaveResult(page);
  await expect(shown(page, 'Data on demand 1 GB').first()).toBeVisible();
  await openShopEntry(page, 'Free data');
  // This time no number is asked for: the press itself is answered with the monthly limit, and
  // after "OK" the offer is still in its place.
  await button(page, 'Get it free').click();
  await expect(shown(page, 'That’s all for this month')).toBeVisible();
  await button(page, 'OK').click();
  await expect(offerCard(page, 'Data on demand 1 GB')).toBeVisible();
});

test('a French SIM that is overdue has to be registered before anything is bought', async ({ page }) => {
  // Waits until the dialog has gone. Otherwise the next check for the notice could be met by the
  // old one on its way out, and the next press could land on it.
  const closeNotice = async () => {
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  // A locator is looked up anew at each use, so this one serves for every notice that follows,
  // even though it is made before the page is opened.
  const notice = page.getByRole('dialog').getByRole('button', { name: 'Register now' });
  await open(page, 'hugo');
  // The notice is there from the start, before anything has been chosen, and has to be closed to
  // reach the shop.
  await closeNotice();
  await openShopEntry(page, 'Prepaid plans');
  await buyOffer(page, 'Prepaid 5 GB');
  await expect(notice).toBeVisible();
  await closeNotice();
  await openOfferDetails(page, 'Prepaid 80 GB');
  await buyInPopup(page);
  await expect(notice).toBeVisible();
  await closeNotice();
  await tab(page, 'Top up').click();
  await button(page, 'Top up').last().click();
  await expect(notice).toBeVisible();
  await closeNotice();
  await tab(page, 'My Tuvora').click();
  // The dashboard reminds him whenever he comes to it.
  await closeNotice();
  await buttons(page, 'Buy').first().click();
  await expect(notice).toBeVisible();
  await closeNotice();
  // Four tries to buy were stopped, so nothing may have reached the basket. The check also passes
  // when there is no such button at all.
  await expect(button(page, /^Basket: /)).toBeHidden();
});
