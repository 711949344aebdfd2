import { expect, type Page, test, untilAtRest } from './journey';
import { signIn } from './signIn.mjs';
import { openAllowingMessages } from './steps/push';

const london = { latitude: 51.51, longitude: -0.13 };
const paris = { latitude: 48.86, longitude: 2.35 };

/** The countries abroad from which the app reported this phone. */
async function reportedCountries(page: Page) {
  const answer = await page.request.get('/services/push/reports');
  const reports: { roamingCountry?: string }[] = await answer.json();
  return reports.flatMap(({ roamingCountry }) => roamingCountry ?? []);
}

test('a phone that arrives in France says so once, and not after signing out', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(london);
  await page.request.post('/services/remote-config', {
    data: { 'app-meta': { SANDBOX: { locationService: ['GB'] } } },
  });
  await signIn(page, 'emma');
  // This question may come before the others or after them.
  const question = page.locator('dialog', { hasText: 'to use your location' });
  const allowed = question.getByRole('button', { name: 'Allow', exact: true }).dispatchEvent('click');
  await openAllowingMessages(page);
  // By now the phone has the settings that the first start may have gone without.
  await page.reload();
  await allowed;

  const isKnown = () => page.evaluate(() => Boolean(localStorage.getItem('SAVED_LOCATION')));
  await expect.poll(isKnown).toBe(true);
  await context.setGeolocation(paris);
  await expect.poll(() => reportedCountries(page)).toEqual(['FR']);

  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await expect(page.getByTestId('loginButtonLogin')).toBeVisible();
  for (const place of [london, paris]) {
    await context.setGeolocation(place);
    await untilAtRest(page);
  }
  expect(await reportedCountries(page)).toEqual(['FR']);
});
