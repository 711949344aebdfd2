import { expect, type Page, test } from './journey';
import { payButton } from './steps/checkout';
import { button, open } from './steps/page';
import { payWithStoredCard } from './steps/paying';
import { buyOffer, offerCard, openShopEntry, pickNumber } from './steps/shop';

const seen = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text, { exact: true }).filter({ visible: true }).first()).toBeVisible();

/** Names the country on whichever page asks for it. */
async function chooseCountry(page: Page, name: string) {
  await page
    .getByTestId(/^roamingInputSearch(Result)?$/)
    .filter({ visible: true })
    .fill(name.slice(0, 4));
  await page.getByRole('radio', { name, exact: true }).click();
}

test('she looks up countries, buys data for the trip, and the dashboard shows it', async ({ page }) => {
  await open(page, 'emma');
  await openShopEntry(page, 'Going abroad');
  await chooseCountry(page, 'Spain');
  await button(page, 'Show prices').click();
  await seen(page, 'Your plan works here just as it does at home.');
  await expect(offerCard(page, 'Travel data 3GB')).toHaveCount(0);

  await button(page, 'Change').click();
  await chooseCountry(page, 'India');
  await seen(page, 'You can’t send texts from here. Calls and data work.');
  await seen(page, 'Not available');
  await seen(page, '£1.25/min');

  await buyOffer(page, 'Travel data 3GB');
  await page.getByRole('tab', { name: '8 days' }).click();
  await expect(page.getByRole('heading', { name: 'Travel data 1GB' }).last()).toBeVisible();
  await button(page, 'Buy').filter({ visible: true }).first().click();
  await pickNumber(page, /My phone/);
  await payButton(page).click();
  await payWithStoredCard(page);
  await button(page, /^go to My Tuvora$/i).click();
  await seen(page, 'Travel data 1GB');
});
