/**
 * Runs in the page before the app, and keeps two figures in `window.meters`: `shift`, the sum of all layout shifts
 * that no press led to, and `press`, the longest time from a press to the next paint. Browsers tell of none under 16 ms.
 */
export function installMeters() {
  const meters = { shift: 0, press: 16 };
  Object.assign(window, { meters });
  const observe = (options, note) =>
    new PerformanceObserver((list) => list.getEntries().forEach(note)).observe(options);
  observe({ type: 'layout-shift' }, ({ value, hadRecentInput }) => {
    if (!hadRecentInput) meters.shift += value;
  });
  observe({ type: 'event', durationThreshold: 16 }, ({ interactionId, duration }) => {
    if (interactionId) meters.press = Math.max(meters.press, duration);
  });
}

/** @param {import('@playwright/test').Page} page */
export const layoutShift = (page) => page.evaluate(() => window.meters.shift);

/**
 * Presses a control, and gives the milliseconds until the screen answered.
 *
 * @param {import('@playwright/test').Locator} control
 */
export async function timePress(control) {
  const page = control.page();
  await control.hover();
  await page.evaluate(() => Object.assign(window.meters, { press: 16 }));
  await page.mouse.down();
  await page.mouse.up();
  // Also what the press asked for has come by then, and is not in the way of the next.
  await page.waitForTimeout(1000);
  return page.evaluate(() => window.meters.press);
}
