import type { Locator } from '@playwright/test';
import { expect, type Page, test, untilAtRest } from './journey';
import { button, open, press, seen } from './steps/page';
import { offerCard, openShopEntry } from './steps/shop';

/** On this screen, what orders lies where the button of the page before has been. */
test.use({ viewport: { width: 412, height: 915 } });

// From the start: a timer of before would run on.
test.beforeEach(({ context }) => context.clock.install());

/** From now on only `page.clock` lets time pass: a busy machine would press too late. */
async function holdTime(page: Page) {
  const now = await page.evaluate(() => Date.now());
  await page.clock.pauseAt(now + 1000);
}

/** Near the control's upper edge. A press that is kept away would make `click` scroll the page, and try again. */
async function placeOf(control: Locator): Promise<[x: number, y: number]> {
  await untilAtRest(control.page());
  await control.hover();
  const { x = 0, y = 0, width = 0 } = (await control.boundingBox()) ?? {};
  return [Math.round(x + width / 2), Math.round(y + 4)];
}

/** As somebody does who isn't sure of the first press. By mouse: time would pass before the page has felt a finger. */
async function pressAgain(page: Page, control: Locator, answer: Locator, times = 2) {
  const place = await placeOf(control);
  await holdTime(page);
  await page.mouse.click(...place);
  await page.clock.runFor(20);
  await answer.waitFor();
  for (let pressed = 1; pressed < times; pressed += 1) {
    await page.clock.runFor(330);
    await page.mouse.click(...place);
  }
  await page.clock.resume();
  await untilAtRest(page);
}

/** Turns the wheel where the mouse has clicked, in one movement, while hardly any time has passed. */
async function clickAndScroll(page: Page, control: Locator, answer: Locator) {
  const [x, y] = await placeOf(control);
  const client = await page.context().newCDPSession(page);
  await holdTime(page);
  await page.mouse.click(x, y);
  await page.clock.runFor(200);
  await answer.waitFor();
  await untilAtRest(page);
  const movement = { yDistance: -700, speed: 2000, gestureSourceType: 'mouse' } as const;
  await client.send('Input.synthesizeScrollGesture', { x, y, ...movement });
  await expect(answer).not.toBeInViewport();
  await page.clock.resume();
}

for (const times of [2, 3])
  test(`${times} quick presses on "Continue" order no add-on`, async ({ page }) => {
    await open(page, 'jonas');
    await press(page, 'More data');
    await offerCard(page, 'One-off data 3 GB').getByRole('button', { name: 'Buy' }).click();
    await pressAgain(page, button(page, 'Continue'), button(page, 'Put it on my next bill'), times);
    await seen(page, 'Put it on my next bill');
  });

test('a second press on "Send me one" orders no SIM', async ({ page, context }) => {
  await open(page, 'amelia');
  const opened = context.waitForEvent('page');
  await press(page, /^Join our own network/);
  const app = await opened;
  await pressAgain(app, button(app, 'Send me one'), button(app, 'Order'));
  await expect(button(app, 'Order')).toBeEnabled();
});

test('the wheel moves at once what a click has brought', async ({ page }) => {
  await open(page, 'emma');
  await page.getByRole('tab', { name: 'More' }).click();
  const plans = page.getByRole('group').filter({ visible: true });
  await clickAndScroll(page, button(page, 'Change my plan'), plans.first());

  await openShopEntry(page, 'Going abroad');
  await clickAndScroll(page, button(page, 'Select your country'), page.getByRole('radio').first());
});

test('who closes an explanation by a press beside it can press there again soon', async ({ page }) => {
  await open(page, 'emma');
  await openShopEntry(page, '30-day plans');
  const place = await placeOf(page.getByRole('tab', { name: '12 months' }));
  const note = page.getByRole('dialog');
  await page.getByRole('button', { name: 'More information', exact: true }).first().click();
  await note.waitFor();
  await untilAtRest(page);
  await page.clock.runFor(600);
  await holdTime(page);
  await page.mouse.click(...place);
  await page.clock.runFor(20);
  await note.waitFor({ state: 'hidden' });
  for (const pause of [280, 280]) {
    await page.clock.runFor(pause);
    await page.mouse.click(...place);
  }
  await page.clock.resume();
  await seen(page, 'Stay a year, pay less');
});

test('what the back key of Android has closed opens again at once', async ({ page }) => {
  await open(page, 'emma');
  await page.goto('/?os=android');
  const goBack = () => page.keyboard.press('Escape');
  const opensAgain = async (opener: Locator, answer: Locator) => {
    const place = await placeOf(opener);
    await page.mouse.click(...place);
    await answer.waitFor();
    await holdTime(page);
    await goBack();
    await page.clock.runFor(200);
    await answer.waitFor({ state: 'hidden' });
    await page.mouse.click(...place);
    await page.clock.resume();
    await answer.waitFor();
    await goBack();
  };
  await page.getByRole('tab', { name: 'More' }).click();
  await opensAgain(button(page, 'Profile'), page.getByRole('heading', { name: 'Your profile' }));
  await opensAgain(button(page, 'Log out'), page.getByTestId('confirmCancelPPButtonConfirm'));
});
