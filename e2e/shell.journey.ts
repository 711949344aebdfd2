import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { lookAround } from './steps/page';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const isOpen = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

test('the browser’s back button and a reload stay in the app', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await tab(page, 'More').click();
  await page.getByText('Language', { exact: true }).click();
  await expect(tab(page, 'More')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Payment methods')).toBeVisible();
  await page.goBack();
  await isOpen(page, 'My Tuvora');
  // What was left stays left.
  await page.goForward();
  await isOpen(page, 'My Tuvora');

  // A pop-up is a step back of its own.
  await tab(page, 'More').click();
  await page.getByRole('button', { name: 'Log out' }).click();
  const question = page.getByRole('dialog');
  await expect(question).toBeVisible();
  await page.goBack();
  await expect(question).toBeHidden();
  await isOpen(page, 'More');

  await page.reload();
  await isOpen(page, 'My Tuvora');
});

test('the address of a page opens it over the dashboard', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/gb/en/roveriri/profile.html');
  await isOpen(page, 'My Tuvora');
  await expect.poll(() => page.evaluate(() => history.state?.steps)).toBe(1);
  await page.goBack();
  await isOpen(page, 'My Tuvora');
  await expect(page).toHaveURL('/');
});

test('the address of a page waits until a customer has signed in', async ({ page }) => {
  await page.goto('/sandbox/customers');
  await page.evaluate(() => localStorage.setItem('IsExistingUser', '1'));
  await page.goto('/gb/en/roveriri/profile.html');
  await page.getByRole('button', { name: 'Yes, log me in' }).click();
  await page.getByRole('textbox', { name: /mail/i }).fill('emma@tuvora.example');
  await page.getByRole('textbox', { name: /password/i }).fill('Sandbox1!');
  await page.getByTestId('loginButtonLogin').click();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await isOpen(page, 'My Tuvora');
  await expect.poll(() => page.evaluate(() => history.state?.steps)).toBe(1);
});

test('a guest in Denmark logs in before their profile shows', async ({ page }) => {
  await lookAround(page, 'DK');
  await tab(page, 'Profile').click();
  await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
});

test('a page that is opened without a connection comes once it is back', async ({ page, context }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await isOpen(page, 'My Tuvora');
  await context.setOffline(true);
  await tab(page, 'More').click();
  await isOpen(page, 'More');
  await context.setOffline(false);
  await page.getByText('Payment methods').click();
  await expect(page.getByText('My numbers and SIMs')).toBeHidden();
});

for (const [name, locale, tabs] of [
  ['jonas', 'de-DE', ['Mein Tuvora', 'Rechnungen', 'Shop', 'Hilfe', 'Mehr']],
  ['sanne', 'nl-NL', ['Mijn Tuvora', 'Facturen', 'Shop', 'Hulp', 'Meer']],
  ['chloe', 'fr-FR', ['Mon Tuvora', 'Recharger', 'Boutique', 'Parrainer', 'Plus']],
  ['freja', 'da-DK', ['Mit Tuvora', 'Profil', 'Butik', 'Feedback', 'Mere']],
] as const) {
  test.describe(name, () => {
    test.use({ locale });
    test('has the tabs of the country, in its language', async ({ page }) => {
      await signIn(page, name);
      await page.goto('/');
      await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText([...tabs]);
    });
  });
}
