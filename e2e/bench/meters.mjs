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

/**
 * Runs in the page, and notes in `window.marks` when something first shows, and when the request was answered that it
 * waits for: one with `answer` in its address or body. What had come before counts from now.
 */
export function watchPage({ selector, answer }) {
  const marks = { answered: performance.now() };
  Object.assign(window, { marks });
  const look = () => {
    const isShown = [...document.querySelectorAll(selector)].some((element) =>
      element.checkVisibility({ opacityProperty: true }),
    );
    if (isShown) marks.shown = performance.now();
    else requestAnimationFrame(look);
  };
  look();
  if (!answer) return;
  const { fetch } = window;
  window.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (`${input?.url ?? input} ${init?.body}`.includes(answer) && !marks.shown) {
      marks.answered = performance.now();
    }
    return response;
  };
}

/** @param {import('@playwright/test').Page} page */
export const layoutShift = (page) => page.evaluate(() => window.meters.shift);

/** Begins both figures anew. */
const resetMeters = (page) => page.evaluate(() => Object.assign(window.meters, { shift: 0, press: 16 }));

/**
 * Presses a control, and gives the milliseconds until the screen answered.
 *
 * @param {import('@playwright/test').Locator} control
 */
export async function timePress(control) {
  const page = control.page();
  await control.hover();
  await resetMeters(page);
  await page.mouse.down();
  await page.mouse.up();
  // Also what the press asked for has come by then, and is not in the way of the next.
  await page.waitForTimeout(1000);
  return page.evaluate(() => window.meters.press);
}

/**
 * The bytes that the page's scripts hold on to, and their objects: what the browser compiles for speed is among the
 * bytes alone.
 */
export async function heldMemory(page) {
  const client = await page.context().newCDPSession(page);
  await client.send('HeapProfiler.collectGarbage');
  const { usedSize: bytes } = await client.send('Runtime.getHeapUsage');
  const { result } = await client.send('Runtime.evaluate', { expression: 'Object.prototype' });
  const { objects } = await client.send('Runtime.queryObjects', { prototypeObjectId: result.objectId });
  const count = { objectId: objects.objectId, functionDeclaration: 'function () { return this.length; }' };
  const { result: held } = await client.send('Runtime.callFunctionOn', { ...count, returnByValue: true });
  await client.detach();
  return { bytes, objects: held.value };
}
