import { expect, type Page, test } from './journey';
import { changePlan, signRenewal } from './steps/contracts';
import { button, lookAround, open, shown } from './steps/page';
import { expectBasketCount, openShopEntry, pickNumber } from './steps/shop';

const radio = (page: Page, name: RegExp) => page.getByRole('radio', { name });

async function openMoreEntry(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await shown(page, entry).click();
}

const waitingChange = (page: Page) => shown(page, 'You’re moving from Smart 25 GB to Smart 50 GB.');

async function changeTo50GB(page: Page) {
  await changePlan(page, /^50GB/);
  await expect(shown(page, 'from Smart 25 GB to Smart 50 GB')).toBeVisible();
  await button(page, 'Go to My Tuvora').click();
  await expect(waitingChange(page)).toBeVisible();
}

test('a guest finds one offer at one price all over the page, and orders it', async ({ page }) => {
  await lookAround(page, 'DE');
  await page.getByRole('tab').nth(1).click();
  await radio(page, /^24 months/).click();
  await button(page, 'All plans').click();
  await radio(page, /^100GB.*25,99€/).click();
  await expect(shown(page, 'Smart 100 GB')).toBeVisible();
  await expect(shown(page, 'Each month 25,99€')).toBeVisible();

  for (const [link, text] of [
    ['Details: For how long?', /^A contract of 24 months costs less/],
    ['Details: How much data?', /^10 GB is enough/],
  ] as const) {
    await button(page, link).click();
    await expect(shown(page, text)).toBeVisible();
    await button(page, 'Close').click();
  }
  const sheet = page.waitForResponse('**/product-information/122100.pdf');
  await button(page, /^Product information/).click();
  expect((await sheet).ok()).toBe(true);
  await button(page, 'Close').click();

  await button(page, 'Order').click();
  await expect(button(page, 'A new number')).toBeVisible();
  await button(page, 'Back').click();
  await expectBasketCount(page, 1);
});

test('a contract changes its plan, and only once', async ({ page }) => {
  await open(page, 'jonas');
  await openMoreEntry(page, 'Change my contract');
  await changeTo50GB(page);

  await openShopEntry(page, 'Contracts');
  await radio(page, /^10GB/).click();
  await button(page, 'Change plan').click();
  await expect(shown(page, 'This plan isn’t available for your number')).toBeVisible();
});

test('a change from "My plans" is of one number, and can be taken back', async ({ page }) => {
  const switchTo = async (number: string) => {
    await button(page, /^01551001000/).click();
    await shown(page, number).click();
  };
  await open(page, 'jonas');
  await page.getByRole('button', { name: 'Manage', exact: true }).first().click();
  await button(page, 'Change plan').click();
  await changeTo50GB(page);
  await page.getByRole('button', { name: 'Manage', exact: true }).first().click();
  await switchTo('015510010002');
  await expect(button(page, 'Change plan')).toBeVisible();
  await expect(waitingChange(page)).toBeHidden();
  await switchTo('015510010001');
  await button(page, 'Undo it').click();
  await page.getByRole('checkbox', { name: 'I agree to the terms.' }).check();
  await page.getByRole('checkbox', { name: 'This contract is in my name.' }).check();
  await button(page, 'Yes, stay').click();
  await expect(button(page, 'Change plan')).toBeVisible();
  await expect(waitingChange(page)).toBeHidden();
});

test('a long contract is renewed with the offer that was marked', async ({ page }) => {
  const expectRows = async () => {
    await expect(shown(page, '10 GB more for 12 months')).toBeVisible();
    await expect(shown(page, /^17,99€\s+9€$/)).toBeVisible();
  };
  await open(page, 'jonas');
  await openMoreEntry(page, 'Renew my contract');
  await pickNumber(page, /0002/);
  await expect(radio(page, /^50 GB/)).toBeChecked();
  await expectRows();
  await button(page, 'Continue').click();
  await expect(shown(page, 'Almost there')).toBeVisible();
  await expectRows();
  await signRenewal(page);
  await openMoreEntry(page, 'My contract');
  await expect(shown(page, 'Renewed contract')).toBeVisible();
});

test('a monthly contract chooses the length of its renewal', async ({ page }) => {
  await open(page, 'finn');
  await button(page, 'See my offer').click();
  await expect(radio(page, /^25 GB.*14,99€/)).toBeChecked();
  await radio(page, /^24 months/).click();
  await expect(radio(page, /14,99€/)).toBeHidden();
  await radio(page, /^25 GB.* 7€/).click();
  await button(page, 'Continue').click();
  await signRenewal(page);
  await expect(button(page, 'See my offer')).toBeHidden();
});
