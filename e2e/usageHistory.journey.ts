import dayjs from 'dayjs';
import { findBarriers } from './barriers';
import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { button } from './steps/page';
import { openMoreEntry, saveBy } from './steps/usage';

/** Those of the page in front. */
const rows = (page: Page) =>
  page.locator('[data-testid=usageDetailTabLabelMobileNumberItem]:not([aria-hidden=true] *):visible');

/** Up to the dashboard's usage, with which the menu learns the design of the usage page. */
async function open(page: Page, customer: string) {
  await signIn(page, customer);
  await declineRating(page);
  await page.goto('/');
  await button(page, 'See more').click({ trial: true });
}

async function choose(page: Page, field: string | RegExp, option: string) {
  await page.getByRole('dialog').getByRole('button', { name: field, exact: true }).click();
  await page.getByRole('radio', { name: option }).click();
}

/** Turns the calendar's months until the day shows. */
async function pickDay(page: Page, field: RegExp, daysAgo: number, turn: 'first' | 'last') {
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  const day = page.getByRole('radio', {
    name: dayjs(today).subtract(daysAgo, 'day').format('dddd, D MMMM YYYY'),
  });
  const arrows = page.getByRole('button', { name: /^[A-Z][a-z]+ \d{4}$/ });
  await button(page, field).click();
  await arrows.first().waitFor();
  while (!(await day.count())) await arrows[turn]().click();
  await day.click();
  await page.getByTestId('calendarButtonContinue').click();
}

test('usage is read page by page, filtered, and downloaded as it shows', async ({ page }) => {
  await open(page, 'mia');
  await openMoreEntry(page, 'Usage');
  await expect(rows(page)).toHaveCount(10);
  expect(await findBarriers(page)).toEqual([]);
  await button(page, 'Load more').click();
  await expect(rows(page)).toHaveCount(20);

  // Each day has one entry for its data.
  await button(page, 'Filter').click();
  await choose(page, 'Everything', 'Data');
  await pickDay(page, /^From/, 2, 'last');
  await pickDay(page, /^To /, 2, 'first');
  await button(page, 'Show').click();
  await expect(rows(page)).toHaveCount(1);
  await expect(button(page, 'Load more')).toBeHidden();
  const used = await rows(page).innerText();
  const save = async (format: string) => {
    await button(page, 'Download these').click();
    return (await saveBy(page, button(page, format))).content;
  };
  expect((await save('PDF')).match(/[\d.,]+ [MG]B/g)).toEqual([used]);
  // Below the names of its columns.
  expect((await save('EXCEL')).match(/<row /g)).toHaveLength(2);
});

test('a contract account filters by its second number', async ({ page }) => {
  await open(page, 'jonas');
  await button(page, 'See more').click();
  await button(page, 'Filter').click();
  await choose(page, '015510010001', '015510010002');
  await button(page, 'Show').click();
  await expect(page.getByRole('heading', { name: '015510010002' })).toBeVisible();
  await button(page, 'Download these').click();
  expect((await saveBy(page, button(page, 'PDF'))).content).toContain('Phone number +4915510010002');
});

test('the usage tabs open where the dashboard was, and grow by five', async ({ page }) => {
  await open(page, 'freja');
  await page.getByRole('tab', { name: 'Data' }).last().click();
  await button(page, 'See more').click();
  await button(page, 'Load more').click();
  await expect(page.getByRole('tab', { name: 'Data', selected: true })).toBeVisible();
  await expect(rows(page)).toHaveCount(10);

  await openMoreEntry(page, 'Usage');
  await expect(page.getByRole('tab', { name: 'Calls', selected: true })).toBeVisible();
  await expect(rows(page)).toHaveCount(5);
});
