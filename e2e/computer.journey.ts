import type { Locator } from '@playwright/test';
import { expect, type Page, test } from './journey';
import { open, press } from './steps/page';

/* The app on a computer: with a mouse, and with the bars that a browser usually hides from journeys. */

test.use({
  hasTouch: false,
  launchOptions: { executablePath: process.env.CHROMIUM, ignoreDefaultArgs: ['--hide-scrollbars'] },
});

/** How broad the bars are of those lists that have more than they show. */
const barsOf = (lists: Locator) =>
  lists.evaluateAll((all: HTMLElement[]) =>
    all
      .filter(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight)
      .filter((list) => getComputedStyle(list).overflowY === 'auto')
      .map((list) => list.offsetWidth - list.clientWidth),
  );

/** Draws by a mouse, and lets go at once. */
async function draw(page: Page, x: number, y: number, way: number) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + way, y, { steps: 6 });
  await page.mouse.up();
}

test.describe('in the phone’s frame', () => {
  test.use({ viewport: { width: 1280, height: 900 } });
  test('a page has no bar beside it, and a list that ends at its edge has one', async ({ page }) => {
    await open(page, 'emma');
    const app = page.frameLocator('iframe');
    await app.getByRole('button', { name: 'Top up', exact: true }).nth(1).click({ trial: true });
    expect(await barsOf(app.locator('div'))).toEqual([0]);

    await app.getByRole('button', { name: 'Top up', exact: true }).nth(1).click();
    await app.getByRole('button', { name: '£15' }).click();
    await app.getByRole('radio', { name: /My phone/ }).click();
    await app.getByRole('button', { name: 'Continue' }).click();
    await app.getByRole('button', { name: /^Add credit: / }).click();
    const amounts = app.getByRole('radiogroup', { name: 'Add credit' });
    await expect(amounts).toBeVisible();
    expect((await barsOf(amounts))[0]).toBeGreaterThan(0);
  });
});

test('a mouse moves a row as a finger does, and presses nothing by that', async ({ page }) => {
  await open(page, 'jonas');
  const renewal = page.getByRole('switch', { name: /Gift data 5 GB/ });
  await renewal.click({ trial: true });
  const { x = 0, y = 0 } = (await renewal.boundingBox()) ?? {};
  await draw(page, x + 20, y + 10, -120);
  await expect.poll(async () => (await renewal.boundingBox())?.x).toBe(x - 120);
  await expect(page.getByRole('dialog')).toBeHidden();

  await renewal.click();
  await expect(page.getByRole('dialog', { name: 'Switch it off?' })).toBeVisible();
});

test('a card that a mouse draws a third of the way is turned', async ({ page }) => {
  await open(page, 'lotte');
  const dots = page.locator('[aria-current]');
  await dots.first().click({ trial: true });
  const { y = 0 } = (await dots.first().boundingBox()) ?? {};
  await draw(page, 250, y + 80, -150);
  await expect(dots.nth(1)).toHaveAttribute('aria-current', 'true');
});

const search = async (page: Page) => {
  await open(page, 'emma');
  await press(page, 'Search here');
  return page.locator('input:focus');
};

test('what was searched for is selected and typed over', async ({ page }) => {
  const field = await search(page);
  await field.pressSequentially('plans');
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type('roaming');
  await expect(field).toHaveValue('roaming');
});

test('an iPhone’s browser has no small letters to zoom in on', async ({ page }) => {
  await page.addInitScript(() => {
    const supports = CSS.supports.bind(CSS) as (...test: string[]) => boolean;
    CSS.supports = (...test: string[]) => test[0] === '-webkit-touch-callout' || supports(...test);
  });
  await expect(await search(page)).toHaveCSS('font-size', '16px');
});
