import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const dashboard = (page: Page) => page.getByRole('tab', { name: 'My Tuvora' });

for (const [locale, reject, next, slide, start, yes, form] of [
  ['en-GB', 'Reject all', 'Next', /two taps/, 'Get started', 'Yes, log me in', 'Welcome back'],
  ['de-DE', 'Alle ablehnen', 'Weiter', /zwei Schritten/, 'Los geht’s', 'Ja, anmelden', 'Willkommen zurück'],
  ['nl-NL', 'Alles weigeren', 'Volgende', /twee tikken/, 'Aan de slag', 'Ja, log me in', 'Welkom terug'],
  ['fr-FR', 'Tout refuser', 'Suivant', /deux gestes/, 'C’est parti', 'Oui, me connecter', /Heureux de/],
  ['da-DK', 'Afvis alle', 'Næste', /to tryk/, 'Kom i gang', 'Ja, log mig ind', 'Velkommen tilbage'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale, consent: 'asked' });
    test('leads a first visitor to the login in their language, and asks for consent once', async ({
      page,
    }) => {
      await page.goto('/');
      await press(page, reject);
      await press(page, next);
      await expect(page.getByText(slide)).toBeInViewport();
      await press(page, start);
      await press(page, yes);
      await expect(page.getByRole('heading', { name: form })).toBeVisible();

      // The next start goes on at the welcome page.
      await page.reload();
      await expect(page.getByRole('button', { name: yes })).toBeVisible();
      await expect(page.getByRole('button', { name: reject })).toBeHidden();
    });
  });
}

test('whoever only looks around gets the shop, and doesn’t come back to the welcome page', async ({
  page,
}) => {
  await page.goto('/');
  await press(page, 'Get started');
  await press(page, 'No, just looking');
  await expect(dashboard(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Yes, log me in' })).toBeHidden();
});

test('a first visitor who loses the connection goes on once it is back', async ({ page, context }) => {
  // A browser has to fetch the notice while it can. Its picture comes last.
  const notice = page.waitForResponse(/offline\.png/);
  await page.goto('/');
  const start = page.getByRole('button', { name: 'Get started' });
  await (await notice).finished();
  await context.setOffline(true);
  await start.click();
  await expect(page.getByRole('heading', { name: 'You’re offline' })).toBeVisible();
  await press(page, 'Try again');
  await expect(page.getByRole('heading', { name: 'You’re offline' })).toBeVisible();
  await context.setOffline(false);
  await press(page, 'Try again');
  await start.click();
  await expect(page.getByRole('button', { name: 'Yes, log me in' })).toBeVisible();
});

test('a customer stays signed in while the server is down, and is asked to log in when the session has run out', async ({
  page,
}) => {
  await signIn(page, 'emma');
  const fail = (status: number) =>
    page.request.post('/sandbox/faults', {
      data: { match: 'getSessionStatus', kind: 'error', status, times: 1 },
    });
  await fail(503);
  await page.goto('/');
  await press(page, 'Try again');
  await expect(dashboard(page)).toBeVisible();

  // The dashboard asks, too: the next start has to be the first to hear it.
  await page.goto('/sandbox/customers');
  await fail(401);
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
  await expect(dashboard(page)).toBeHidden();
});
