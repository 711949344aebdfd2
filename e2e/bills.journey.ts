import { findBarriers } from './barriers';
import { expect, type Page, test } from './journey';
import { button, buttons, open } from './steps/page';
import { openMoreEntry, saveBy } from './steps/usage';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const invoices = (page: Page) => page.getByRole('group', { name: /^From: / });

async function pick(page: Page, selected: RegExp, other: RegExp) {
  await button(page, selected).click();
  await page.getByRole('radio', { name: other }).click();
}

test('a contract customer reads and saves bills, of both numbers', async ({ page }) => {
  await open(page, 'jonas');
  await button(page, 'All bills').click();
  await expect(invoices(page)).toHaveCount(2);
  await openMoreEntry(page, 'Bills');
  await expect(invoices(page)).toHaveCount(2);
  await tab(page, 'Bills').click();
  await expect(page.getByRole('group', { name: 'Month by month' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  // Other browsers have a viewer of their own, which isn't needed.
  await page.evaluate(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true }));
  await buttons(page, 'Open').first().click();
  await expect(page.getByRole('img', { name: /\+4915510010001/ })).toBeVisible();
  const invoice = await saveBy(page, button(page, 'Download'));
  expect(invoice.name).toMatch(/^Invoice_\d{4}-\d\d-\d\d\.pdf$/);
  expect(invoice.content).toContain('+4915510010001');
  await button(page, /^back$/i).click();

  await pick(page, /015510010001/, /015510010002/);
  await button(page, 'Show more').click();
  await expect(invoices(page)).toHaveCount(4);
  for (const [format, name] of [
    ['Excel', /\.xlsx$/],
    ['PDF', /\.pdf$/],
  ] as const) {
    await buttons(page, 'Calls and data').nth(1).click();
    const usage = await saveBy(page, button(page, format));
    expect(usage.name).toMatch(name);
    expect(usage.content).toContain('4915510010002');
  }
  await button(page, 'Show more').scrollIntoViewIfNeeded();
  await button(page, 'Back to top').click();
  await expect(button(page, /015510010002/)).toBeInViewport();

  await tab(page, 'My Tuvora').click();
  await expect(button(page, 'All bills')).toBeVisible();
  const inFront = page.locator(':not([aria-hidden=true] *)');
  await expect(page.getByText('015510010002').and(inFront)).toBeVisible();
});

test('on a slow line the browser’s own viewer shows a bill', async ({ page }) => {
  await page.clock.install();
  await open(page, 'jonas');
  await button(page, 'All bills').click();
  await page.evaluate(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true }));
  // What draws documents never comes.
  await page.route(/pdfjs/, () => undefined);
  const drawing = page.waitForRequest(/pdfjs/);
  await buttons(page, 'Open').first().click();
  await drawing;
  await page.clock.fastForward(10_000);
  await expect(page.getByTitle('Document')).toBeVisible();
});

test('a Dutch customer sees the last bill, and no parts of it', async ({ page }) => {
  await open(page, 'sanne');
  await tab(page, 'Bills').click();
  const last = await invoices(page).first().getByText(/€/).innerText();
  await expect(page.getByTestId('nextBillChargeLabelAmount').last()).toHaveText(last);
  await expect(page.getByText('Including one-off charges')).toBeHidden();
  await expect(button(page, /0612345001/)).toBeHidden();
});

test('an open bill is paid by its link', async ({ page, context }) => {
  await open(page, 'emil');
  await button(page, 'Sort it out').click({ trial: true });
  await tab(page, 'Bills').click();
  await pick(page, /015510010005/, /015510010006/);
  const pay = invoices(page).getByRole('button', { name: 'Pay now' });
  const [bank] = await Promise.all([context.waitForEvent('page'), pay.click()]);
  await bank.getByRole('button').click();
  await expect(bank.getByRole('button')).toBeHidden();
  await bank.close();

  await pick(page, /015510010006/, /015510010006/);
  await expect(pay).toBeHidden();
  await expect(invoices(page)).toHaveCount(2);
  await tab(page, 'My Tuvora').click();
  await expect(button(page, 'All bills')).toBeVisible();
  await expect(button(page, /^(Sort it out|Pay now)$/)).toHaveCount(0);
});
