import type { Locator } from '@playwright/test';
import { expect, type Page, test, untilAtRest } from './journey';
import { button, open, press, seen } from './steps/page';
import { offerCard } from './steps/shop';

/** On this screen, what orders lies where the button of the page before has been. */
test.use({ viewport: { width: 412, height: 915 } });

/** As a finger does that isn't sure of the first press: near the control's upper edge. */
async function tapTwice(page: Page, control: Locator) {
  await control.hover();
  const { x = 0, y = 0, width = 0 } = (await control.boundingBox()) ?? {};
  const tap = () => page.touchscreen.tap(x + width / 2, y + 4);
  await tap();
  await page.waitForTimeout(300);
  await tap();
  await untilAtRest(page);
}

test('a second press on "Continue" orders no add-on', async ({ page }) => {
  await open(page, 'jonas');
  await press(page, 'More data');
  await offerCard(page, 'One-off data 3 GB').getByRole('button', { name: 'Buy' }).click();
  await tapTwice(page, button(page, 'Continue'));
  await seen(page, 'Put it on my next bill');
});

test('a second press on "Send me one" orders no SIM', async ({ page, context }) => {
  await open(page, 'amelia');
  const opened = context.waitForEvent('page');
  await press(page, /^Join our own network/);
  const app = await opened;
  await tapTwice(app, button(app, 'Send me one'));
  await expect(button(app, 'Order')).toBeEnabled();
});
