import { installMeters, layoutShift } from './bench/meters.mjs';
import { expect, test } from './journey';
import { signIn } from './signIn.mjs';
import { field, open, press, seen } from './steps/page';

test('a customer buys again what ran out on their other number', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await page.getByText('07700900101').click();
  await page.getByRole('radio', { name: /07700900102/ }).click();
  await page.getByRole('button', { name: 'Buy again' }).click();
  await expect(page.getByText('Buy it again')).toBeHidden();
  await page.goBack();
  // The dashboard is where it was, and the basket holds the plan.
  await expect(page.getByText('07700900102')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Basket: 1|cart.*1/i })).toBeVisible();
});

test('what is pressed in a pop-up isn’t pressed on the card that opened it', async ({ page }) => {
  await open(page, 'amelia');
  await press(page, 'Give it a name');
  const popUp = page.getByRole('dialog');
  await expect(popUp).toBeFocused();
  await page.keyboard.press('Enter');
  await field(page, /name/).click();
  await page.keyboard.type('Tablet');
  await expect(popUp).toBeVisible();
  await press(page, 'Save');
  await expect(popUp).toBeHidden();
  await seen(page, 'Tablet');
});

test('credit is topped up by itself, as the customer sets it', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await page.getByText('Change', { exact: true }).click();
  await page.getByText('£10', { exact: true }).click();
  await page.getByText('£20', { exact: true }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('All set')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByText('Below £5 we add £20, at most £60 a month.')).toBeVisible();
});

test('what could not be loaded without a connection is loaded when it is back', async ({ page, context }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await page.getByText('07700900101').click();
  await context.setOffline(true);
  await page.getByRole('radio', { name: /07700900102/ }).click();
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  await context.setOffline(false);
  await again.click();
  await expect(page.getByText('Buy it again')).toBeVisible();
});

for (const name of ['emma', 'louis']) {
  test(`nothing jumps under ${name}'s finger when the plan comes late`, async ({ page }) => {
    await signIn(page, name);
    await page.request.post('/sandbox/faults', {
      data: { match: 'getDashboardData', kind: 'slow', ms: 700 },
    });
    await page.addInitScript(installMeters);
    await page.goto('/');
    await expect(page.getByText('Your credit')).toBeAttached();
    await page.waitForLoadState('networkidle');
    expect(await layoutShift(page)).toBeLessThanOrEqual(0.05);
  });
}

test('its data are on their way before it is, also for somebody who goes on meanwhile', async ({ page }) => {
  await signIn(page, 'mia');
  const { promise: isDue, resolve: bringPages } = Promise.withResolvers<void>();
  await page.route('**/laterCode-*.js', (route) => isDue.then(() => route.continue()));
  const asked = page.waitForRequest((request) => Boolean(request.postData()?.includes('getDashboardData')));
  await page.goto('/', { waitUntil: 'commit' });
  await asked;
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  bringPages();
  await expect(page.getByRole('button', { name: /^My plans/ })).toBeVisible();
});
