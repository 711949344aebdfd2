import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { enterCode } from './steps/codes';
import { button } from './steps/page';
import { buyOffer, openShopEntry, pickNumber } from './steps/shop';
import { openMySims, simCard } from './steps/sims';
import { enterLinkCode } from './steps/verify';

const seen = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

async function openAs(page: Page, customer: string) {
  await signIn(page, customer);
  await page.goto('/');
  await openMySims(page);
}

async function addNumber(page: Page, number: string) {
  await button(page, 'Add a number').click();
  await page.getByRole('textbox', { name: 'Mobile number' }).fill(number);
  await button(page, 'Continue').click();
}

async function blockSim(page: Page, name: string) {
  await button(page, 'Block a lost SIM').click();
  await expect(page.getByRole('dialog')).toContainText(name);
  await button(page, 'Block it').click();
  await button(page, 'Back to my SIM').click();
}

test('a number is added, a PUK read and a number removed, and the dashboard follows', async ({ page }) => {
  await openAs(page, 'emma');
  await addNumber(page, '07700900555');
  await enterLinkCode(page, '07700900555');
  await expect(page.getByRole('tab', { name: 'My Tuvora', selected: true })).toBeVisible();

  await openMySims(page);
  await expect(page.getByText('Numbers on your account: 3')).toBeVisible();
  await simCard(page, '07700900101').click();
  await button(page, 'Show my PUK').click();
  await enterCode(page);
  await expect(page.getByText('Your PUK: 10100900')).toBeVisible();
  expect(page.url()).not.toContain('10100900');

  await button(page, 'Remove this number').click();
  await button(page, 'Remove').click();
  await expect(page.getByRole('dialog')).toContainText('We’ve sent you an e-mail');
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: 'My Tuvora' }).click();
  await expect(page.getByTestId('simDataLabelPhoneNumber').first()).toContainText('07700900102');
  await button(page, 'Your numbers').click();
  await expect(page.getByRole('radio', { name: /0770/ })).toHaveText([/07700900102/, /07700900555/]);
});

test('a number that isn’t active yet leads to the page that activates it', async ({ page }) => {
  await openAs(page, 'freja');
  await expect(simCard(page, '20123401')).toHaveText('20123401');
  await addNumber(page, '20123402');
  await expect(page.getByRole('dialog')).toContainText('Mobile number - 20123402');
  const [website] = await Promise.all([
    page.context().waitForEvent('page'),
    button(page, 'Activate').click(),
  ]);
  await expect(website).toHaveURL(/\/services\/activate-sim$/);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('only the selected number is blocked, and nothing can be bought for it', async ({ page }) => {
  await openAs(page, 'emma');
  await blockSim(page, '07700900101 (My phone)');
  await expect(seen(page, '07700900101 is blocked.')).toBeVisible();
  await expect(simCard(page, '07700900101').getByRole('img', { name: 'Blocked' })).toBeVisible();
  await expect(simCard(page, '07700900102').getByRole('img', { name: 'Blocked' })).toBeHidden();

  await openShopEntry(page, 'Add-ons');
  await buyOffer(page, 'Extra data 3GB');
  await pickNumber(page, /My phone/);
  await expect(page.getByRole('dialog')).toContainText('Purchases are paused for your number.');
});

test('of several Dutch contracts the picked one is blocked', async ({ page }) => {
  await openAs(page, 'bram');
  await page.getByRole('button', { name: '0612345004' }).click();
  await page.getByRole('radio', { name: '0612345005' }).click();
  await blockSim(page, '0612345005 (Werk)');
  await expect(seen(page, '0612345005 is blocked.')).toBeVisible();

  await page.getByRole('button', { name: '0612345005' }).click();
  await expect(page.getByRole('radio')).toHaveText(['0612345004', /0612345005Blocked/]);
  await page.getByRole('radio', { name: '0612345004' }).click();
  await expect(button(page, 'Block a lost SIM')).toBeVisible();
});

test('a SIM with an open bill isn’t replaced: the way leads to the payments', async ({ page }) => {
  await openAs(page, 'emil');
  await simCard(page, '015510010006').click();
  await button(page, 'Replace this SIM').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click();
  await expect(page.getByText('Returned')).toBeVisible();
});
