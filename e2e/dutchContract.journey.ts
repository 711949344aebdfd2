import { expect, type Page, test, untilAtRest } from './journey';
import { button, field, open, shown } from './steps/page';
import { payWithIdeal } from './steps/paying';
import { openShopEntry, pickNumber } from './steps/shop';

const radio = (page: Page, name: RegExp) => page.getByRole('radio', { name });

async function signAndPay(page: Page, answer: 'Pay' | 'Refuse') {
  await page.getByRole('checkbox', { name: /I’ve read the contract summary/ }).click();
  await button(page, 'Sign and pay').click();
  await payWithIdeal(page, answer);
}

test('a prepaid customer signs a contract, at one price from the shop to the bank', async ({ page }) => {
  const expectPrices = async () => {
    await expect(shown(page, 'Sim Only for 2 years')).toBeVisible();
    await expect(shown(page, /^€12$/)).toBeVisible();
    await expect(shown(page, /^€19$/)).toBeVisible();
  };
  const advert = shown(page, /^Contracts:\s+50% off/);
  await open(page, 'lotte');
  await advert.waitFor();
  await openShopEntry(page, 'Contracts');
  await radio(page, /^32 GB/).click();
  await page.getByRole('checkbox', { name: /^Twice as fast/ }).click();
  await expectPrices();
  await button(page, 'Order').click();

  await expect(field(page, 'Last name')).toHaveValue('Visser');
  await expectPrices();
  await button(page, 'Continue').click();

  await button(page, 'Change address').click();
  await field(page, 'Postcode').fill('3511 AE');
  await field(page, 'House number').fill('101');
  await field(page, 'House number').press('Enter');
  await expect(field(page, 'Street')).toHaveValue('Oudegracht');
  await expectPrices();
  await button(page, 'Continue').click();

  await button(page, 'Contract summary').click();
  await button(page, 'Close').click();
  await expectPrices();
  await signAndPay(page, 'Pay');
  await expect(shown(page, /^Thank you for your order \w+\d+$/)).toBeVisible();
  await button(page, 'Go to My Tuvora').click();
  await expect(button(page, 'Top up')).toBeVisible();
  // An advert gets its words a moment after the rest.
  await untilAtRest(page);
  await expect(advert).toBeHidden();
});

test('a company takes 500 MB for a month, and pays at the second try', async ({ page }) => {
  await open(page, 'lotte');
  await openShopEntry(page, 'Contracts');
  await radio(page, /^1 month/).click();
  await radio(page, /^512 MB/).click();
  await page.getByRole('dialog', { name: 'Is a small one enough?' }).getByText('Close').click();
  await expect(page.getByRole('checkbox', { name: /^Twice as fast/ })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'For my company' }).click();
  await button(page, 'Order').click();
  await field(page, 'Company').fill('Visser BV');
  await button(page, 'Continue').click();
  await expect(field(page, 'Street')).toHaveValue('Oudegracht');
  await button(page, 'Continue').click();

  await signAndPay(page, 'Refuse');
  await button(page, 'Try again').click();
  await payWithIdeal(page);
  await expect(shown(page, /^Thank you for your order \w+\d+$/)).toBeVisible();
});

test('a contract changes to another plan', async ({ page }) => {
  await open(page, 'sanne');
  await button(page, 'Change plan').click();
  await radio(page, /^32 GB/).click();
  await button(page, 'Change').click();
  await page.getByRole('checkbox', { name: 'I agree to the terms.' }).click();
  await button(page, 'Yes, change it').click();
  await expect(shown(page, 'from Sim Only 16 GB to Sim Only 32 GB')).toBeVisible();
  await button(page, 'Go to My Tuvora').click();
  await expect(shown(page, 'Your change is on its way')).toBeVisible();
});

test('a renewal for two years has the gift, one for a year the banner, and it is signed', async ({
  page,
}) => {
  await open(page, 'bram');
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await shown(page, 'Renew my contract').click();
  await pickNumber(page, /5004/);
  await expect(shown(page, 'Wireless earbuds')).toBeVisible();
  await radio(page, /^1 year/).click();
  await expect(shown(page, 'Good to have you')).toBeVisible();
  await expect(page.getByText('Wireless earbuds')).toBeHidden();

  await radio(page, /^2 years/).click();
  await button(page, 'Order').click();
  await button(page, 'Contract summary').click();
  await button(page, 'Close').click();
  await page.getByRole('checkbox', { name: /I agree/ }).click();
  await button(page, 'Order').click();
  await expect(shown(page, /your earbuds are on their way/)).toBeVisible();
  await button(page, /Go to My Tuvora/i).click();
  await expect(shown(page, /you get 32 GB for 24 months/)).toBeVisible();
});
