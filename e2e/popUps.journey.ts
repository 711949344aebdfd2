/*
 * Tests how pop-ups behave under keyboard, mouse and clock, whatever they are about: where the
 * focus goes, what a quick second press hits, how far a sheet has to be drawn to close, and which
 * of two comes first. Many checks are that something doesn't happen. These wait with `untilAtRest`
 * before they look, since a check made too early would pass before the unwanted change could show.
 */
import { expect, test, untilAtRest } from './journey';
import { rejectAll, signIn } from './signIn.mjs';
import { payButton } from './steps/checkout';
import { button, open, press } from './steps/page';
import { pickNumber } from './steps/shop';

test('a sheet takes the focus, keeps it, and gives it back', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  // The first is a shortcut to the shop.
  const opener = page.getByRole('button', { name: 'Top up', exact: true }).nth(1);
  await opener.click();
  const sheet = page.getByRole('dialog', { name: 'Top up' });
  await expect(sheet).toBeFocused();
  for (let presses = 0; presses < 12; presses++) {
    await page.keyboard.press('Tab');
    // `:focus-within` matches the focused element and all that contain it, so together with the
    // sheet it holds only while the focus is on the sheet or inside it. It is checked after every
    // press, because a single step out to the page could be followed by one back in.
    await expect(sheet.and(page.locator(':focus-within'))).toBeVisible();
  }
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();
});

test('the second of two quick presses does nothing to what the first has opened', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  const logOut = button(page, 'Log out');
  // Hovering scrolls the button into view and waits until it stands still, so the position
  // measured next is the one that gets pressed.
  await logOut.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await logOut.boundingBox()) ?? {};
  // Presses a point on the screen, not the button. A click on the locator would wait until nothing
  // covers it, whereas the second press has to hit whatever has opened there.
  const press = () => page.mouse.click(x + width / 2, y + height / 2);
  await press();
  // Leaves the first press time to open something, while the second still follows quickly.
  await page.waitForTimeout(150);
  await press();
  await untilAtRest(page);
  await expect(page.getByRole('dialog', { name: 'Log out' })).toBeVisible();
});

test('a sheet that a mouse draws by its button isn’t answered by that', async ({ page }) => {
  await open(page, 'jonas');
  await press(page, 'End it');
  const sheet = page.getByRole('dialog', { name: 'End this add-on?' });
  const answer = sheet.getByRole('button', { name: 'End it' });
  // The trial waits for the sheet to stop moving; its button would otherwise be measured on the
  // way up.
  await answer.click({ trial: true });
  const { x = 0, y = 0 } = (await answer.boundingBox()) ?? {};
  // Draws the sheet down by `way` pixels, starting on the button itself, 5 below its upper edge.
  // With 25 the mouse is let go 30 below that edge, and the sheet must stay; with 120 it must
  // close.
  const draw = async (way: number) => {
    await page.mouse.move(x + 50, y + 5);
    await page.mouse.down();
    await page.mouse.move(x + 50, y + 5 + way, { steps: 10 });
    // Slowly, so that it goes back.
    await page.waitForTimeout(300);
    await page.mouse.up();
    await untilAtRest(page);
  };
  await draw(25);
  await expect(sheet).toBeVisible();
  await draw(120);
  await expect(sheet).toBeHidden();
  // The add-on can still be ended, so neither draw was taken as a press on the answer.
  await expect(button(page, 'End it')).toBeVisible();
});

test('the back key of Android is the pop-up’s own, and leaves the page below where it is', async ({
  page,
}) => {
  await signIn(page, 'emma');
  await page.goto('/?os=android');
  await page.getByTestId('dashboardBalanceButtonTopup').click();
  await button(page, '£15').click();
  await pickNumber(page, /My phone/);
  await payButton(page).click();
  const cards = page.getByRole('dialog', { name: 'Your cards' });
  await expect(cards).toBeVisible();
  // Only its cross closes this one.
  await page.keyboard.press('Escape');
  // The window was visible before the key was pressed, so a look straight afterwards would prove
  // nothing; a closing that had begun must first have time to finish.
  await untilAtRest(page);
  await expect(cards).toBeVisible();
});

test('a review is asked for only when the news of a changed renewal has gone', async ({ page }) => {
  await signIn(page, 'louis');
  await page.goto('/');
  await page.getByRole('switch', { name: 'Renew automatically: Prepaid 30 GB' }).click();
  const news = page.getByRole('dialog', { name: 'All set' });
  const review = page.getByText('Enjoying Tuvora?');
  await expect(news).toBeVisible();
  // Gives the question about the rating time to appear too early, on top of the news.
  await untilAtRest(page);
  await expect(review).toBeHidden();
  await news.getByRole('button', { name: 'Close' }).click();
  await expect(review).toBeVisible();
  await expect(news).toBeHidden();
  await page.getByRole('radiogroup', { name: 'Stars' }).getByRole('radio', { name: '4' }).check();
});

test.describe('for whoever is asked for consent anew', () => {
  // Motion is switched on because the test needs a sheet that is still travelling; with reduced
  // motion there might be no way up to interrupt.
  test.use({ consent: 'asked', contextOptions: { reducedMotion: 'no-preference' } });
  test('a pop-up that was on its way up is in its place after the answer', async ({ page }) => {
    await signIn(page, 'emma');
    const reject = page.getByRole('button', { name: rejectAll });
    // A handler that answers the consent question by itself is taken away, so that the test can
    // choose the moment of the answer.
    await page.removeLocatorHandler(reject);
    // Holds back the request for the consent until the test resolves it, which lets the question
    // arrive in the middle of the sheet's movement.
    const question = Promise.withResolvers<void>();
    await page.route(/\/consent\?/, async (route) => {
      await question.promise;
      await route.continue();
    });
    // Installed before the page loads, so that the app's timers run on this clock from the
    // beginning.
    await page.clock.install();
    await page.goto('/');
    const opener = page.getByRole('button', { name: 'Top up', exact: true }).nth(1);
    await opener.waitFor();
    // The clock can only be moved forward, so it is stopped at a time safely ahead of the page's
    // own.
    await page.clock.pauseAt(Date.now() + 60_000);
    await opener.click();
    // Lets 100 ms of the movement pass and no more. The clock then stands still while the question
    // is let through and answered.
    await page.clock.runFor(100);
    question.resolve();
    await reject.click();
    await page.clock.resume();
    // The whole button must lie in the window; a sheet that had stopped halfway would show it in
    // part or not at all.
    await expect(button(page, '£50')).toBeInViewport({ ratio: 1 });
  });
});
