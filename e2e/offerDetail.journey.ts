import { expect, type Page, test } from './journey';
import { expectTotal, payButton } from './steps/checkout';
import { button, buttons, open, seen } from './steps/page';
import { payWithStoredCard } from './steps/paying';
import { openOfferDetails, openShopEntry, pickNumber } from './steps/shop';

async function payAndLeave(page: Page) {
  await payButton(page).click();
  await payWithStoredCard(page);
  await button(page, /^go to My Tuvora$/i).click();
}

test('a plan’s own page tells all about it, and sells its variant for the chosen number', async ({
  page,
}) => {
  await open(page, 'emma');
  await openShopEntry(page, '30-day plans');
  await openOfferDetails(page, 'Monthly 30GB');
  await seen(page, '£10 £5 /30 days');

  const popUp = page.getByRole('dialog');
  await page.getByText('See the countries').click();
  await expect(popUp.getByText('Luxembourg')).toBeVisible();
  await button(page, /^close$/i).click();
  await page.getByText('fair usage policy').click();
  await expect(popUp.frameLocator('iframe').getByRole('heading', { name: 'Fair usage' })).toBeVisible();
  await button(page, /^close$/i).click();

  await page.getByRole('tab', { name: /12 months/ }).click();
  await seen(page, '£16 /30 days');
  await buttons(page, 'Buy').first().click();
  await pickNumber(page, /Tablet/);
  await expectTotal(page, '£16');
  await payAndLeave(page);
  await seen(page, 'Tablet');
  await seen(page, '12-Month Unlimited');
});

test('the Top up tab sells the chosen amount, and its questions take feedback', async ({ page }) => {
  await open(page, 'louis');
  await page.getByRole('tab', { name: 'Top up' }).click();
  await expect(page.getByRole('radio', { name: '10€' })).toBeChecked();

  await button(page, 'When does my credit arrive?').click();
  await page.getByText('See how it works').click();
  const video = page.frameLocator('iframe').locator('video');
  await expect(video).toHaveJSProperty('videoWidth', 320);
  await button(page, 'Got it').click();
  await button(page, 'No').click();
  await page.getByPlaceholder('What was missing?').fill('A picture of it');
  await button(page, 'Send').click();
  await seen(page, 'Thank you. We read every comment.');

  await page.getByRole('radio', { name: '20€' }).click();
  await button(page, 'Top up').click();
  await expectTotal(page, '20€');
  await payAndLeave(page);
  await seen(page, /^27€$/);
});

test('a renewal asks for the number, and lists only those that can be renewed', async ({ page }) => {
  await open(page, 'bram');
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, /^Renew my contract/).click();
  await expect(page.getByRole('radio')).toHaveText(/12345004/);
  await button(page, 'Continue').click();
  await expect(page.getByRole('radio', { name: /12345004/ })).toBeHidden();
});

test('an entry of the shop opens its submenu, and that a page of offers', async ({ page }) => {
  await open(page, 'freja');
  await openShopEntry(page, 'Plans and add-ons');
  await button(page, 'Compare everything').click();
  // The submenu's page shows the same plans and questions.
  await expect(page.getByRole('heading', { name: 'Choose your plan' })).toBeVisible();
  await button(page, 'Can I keep my number?').click();
  await seen(page, /within a working day/);
});

test('back walks through the phones shop before it leaves it', async ({ page }) => {
  // No country's content gives the shop a tab.
  await page.route('**/app-navigation.model.json*', async (route) => {
    const answer = await route.fetch();
    const body = (await answer.text()).replaceAll(
      '"url":"/en/rewards.html","appNavigationLink":"rewards"',
      '"url":"/en/phones.html","appNavigationLink":"phones_page"',
    );
    await route.fulfill({ response: answer, body });
  });
  await open(page, 'emma');
  await page.getByRole('tab').nth(1).click();
  const shop = page.frameLocator('iframe');
  const expectPage = (name: string) => expect(shop.getByRole('heading', { level: 1 })).toHaveText(name);
  const goBack = () => button(page, /^back$/i).click();

  await shop.getByRole('link', { name: 'Fjord 7 Max' }).click();
  await shop.getByRole('link', { name: 'Delivery and returns' }).click();
  await expectPage('Delivery and returns');
  await goBack();
  await expectPage('Fjord 7 Max');
  await goBack();
  await expectPage('Phones');
  await goBack();
  await expect(page.locator('iframe')).toBeHidden();
  await seen(page, 'Monthly 30GB');
});
