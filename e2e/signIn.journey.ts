import { expect, type Page, test } from '@playwright/test';

const PASSWORD = 'Sandbox1!';

/** Opens the sign-in form as a customer meets it whose session has run out. */
async function openForm(page: Page) {
  await page.goto('/sandbox/customers');
  await page.evaluate(() => {
    localStorage.setItem('IsExistingUser', '1');
    localStorage.setItem('IS_USER_LOGIN', 'true');
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Reject all' }).click();
}

const field = (page: Page, label: RegExp) => page.getByRole('textbox', { name: label });
const logIn = (page: Page) => page.getByTestId('loginButtonLogin');

async function fillIn(page: Page, name: string, password = PASSWORD) {
  await field(page, /mail/i).fill(`${name}@tuvora.example`);
  await field(page, /password|passwort/i).fill(password);
}

async function signIn(page: Page, name: string, password?: string) {
  await fillIn(page, name, password);
  await logIn(page).click();
}

const passCaptcha = (page: Page) => page.frameLocator('iframe').getByRole('checkbox').check();

const dashboard = (page: Page) => page.getByRole('tab', { name: 'My Tuvora' });

async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await expect(logIn(page)).toBeVisible();
}

/** The pages that the customer has seen, as analytics knows them. */
async function pagesSeen(page: Page): Promise<string[]> {
  const reports = await (await page.request.get('/services/telemetry')).json();
  return reports
    .filter(({ kind }: { kind: string }) => kind === 'screen')
    .map(({ name }: { name: string }) => name);
}

test('a wrong password is told, and the right one leads in', async ({ page }) => {
  await openForm(page);
  await expect(logIn(page)).toBeDisabled();
  await signIn(page, 'emma', 'wrong');
  await expect(page.getByRole('alert').getByText(/don’t go together/)).toBeVisible();
  await expect(logIn(page)).toBeDisabled();

  // The keyboard sends it, too.
  await field(page, /password/i).fill(PASSWORD);
  await field(page, /password/i).press('Enter');
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect(dashboard(page)).toBeVisible();
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
});
