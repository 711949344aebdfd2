import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { enterCode } from './steps/codes';
import { button, seen } from './steps/page';

const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).last();

async function openFromMore(page: Page, entry: RegExp) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, entry).click();
}

async function start(page: Page, customer: string, entry: RegExp) {
  await signIn(page, customer);
  await page.goto('/');
  await openFromMore(page, entry);
}

async function startEnding(page: Page, customer: string, way: RegExp) {
  await start(page, customer, /^My plans/);
  await button(page, 'End my contract').click();
  await radio(page, way).click();
}

test('each number has its own contract and document, and the dashboard follows the choice', async ({
  page,
}) => {
  await start(page, 'jonas', /^My contract/);
  await seen(page, 'Not quite yet');
  await button(page, /015510010001/).click();
  await page.getByText('015510010002').last().click();
  await seen(page, /^Stay with us, and save/);

  await button(page, 'Download').click();
  await expect(page.locator('canvas').first()).toBeVisible();
  await button(page, 'Close').click();
  await page.getByRole('tab', { name: 'My Tuvora' }).click();
  await seen(page, 'Büro');
});

test('a contract is ended on a later day, with port-out and a call, and only once', async ({ page }) => {
  await startEnding(page, 'jonas', /^When the contract ends/);
  await page.getByRole('switch', { name: 'Take my number with me' }).click();
  await page.getByRole('checkbox', { name: 'Yes, call me.' }).click();
  await button(page, 'Continue').click();

  await radio(page, 'On a later day').click();
  await page.getByTestId('cancellationDateOption').click();
  await button(page, 'Confirm').click();
  await seen(page, /^Your contract runs beyond this day/);
  await expect(button(page, 'End my contract')).toBeDisabled();
  await page.getByTestId('cancellationDateOption').click();
  for (let years = 0; years < 3; years += 1)
    await page.getByRole('spinbutton', { name: 'Year' }).press('ArrowDown');
  await button(page, 'Confirm').click();
  const sent = page.waitForRequest('**/schedule-contract-cancellation');
  await button(page, 'End my contract').click();
  expect((await sent).postDataJSON()).toMatchObject({ portout: true, callback: true, recordCall: false });
  await seen(page, /\+4915510010001\. We noted it on \d+ \w+ \d{4} at \d\d:\d\d/);

  // The contract's card stands open again. Once closed, it opens only for whoever has the phone at hand.
  await openFromMore(page, /^My plans/);
  await expect(button(page, 'End my contract')).toBeVisible();
  await button(page, 'Your contract').click();
  await expect(button(page, 'End my contract')).toBeHidden();
  await button(page, 'Your contract').click();
  await enterCode(page);
  await button(page, 'End my contract').click();
  await radio(page, /^When the contract ends/).click();
  await button(page, 'Continue').click();
  await seen(page, 'We’re on it');
});

test('a withdrawal that comes too late leads to us; an early end takes real documents', async ({ page }) => {
  await startEnding(page, 'jonas', /^Withdraw/);
  await page.getByRole('checkbox', { name: /^I know/ }).click();
  await button(page, 'Continue').click();
  await button(page, 'Contact us').click();
  await seen(page, 'Write to us');
  await button(page, 'Back').click();

  await radio(page, /^Early/).click();
  await button(page, /^Reason:/).click();
  await page.getByText('Moving where we have no network').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add files').click();
  await (await chooser).setFiles([
    { name: 'lease.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') },
    { name: 'door.png', mimeType: 'image/png', buffer: await page.screenshot() },
    { name: 'wave.gif', mimeType: 'image/gif', buffer: Buffer.from('GIF89a') },
  ]);
  await expect(page.getByRole('button', { name: /^Remove / })).toHaveCount(2);
  await button(page, 'Continue').click();
  await seen(page, 'We’ve got your request');
});

test('a new customer withdraws, and looks at prepaid plans', async ({ page }) => {
  await startEnding(page, 'finn', /^Withdraw/);
  await page.getByRole('checkbox', { name: /^I know/ }).click();
  await button(page, 'Continue').dblclick();
  await button(page, 'See prepaid plans').click();
  await seen(page, /\d+ GB/);
});
