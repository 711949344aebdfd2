import { expect, type Page, test } from './journey';

// What the customer sees is known from the reports, which they may refuse.
test.use({ consent: 'given' });

const PASSWORD = 'Sandbox1!';

/** Opens the sign-in form as a customer meets it whose session has run out. */
async function openForm(page: Page) {
  await page.goto('/sandbox/customers');
  await page.evaluate(() => {
    localStorage.setItem('IsExistingUser', '1');
    localStorage.setItem('IS_USER_LOGIN', 'true');
  });
  // The dashboard may ask about messages.
  const notNow = page.getByRole('button', { name: 'Not now' });
  await page.addLocatorHandler(notNow, () => notNow.click(), { noWaitAfter: true });
  await page.goto('/');
}

const field = (page: Page, label: RegExp) => page.getByRole('textbox', { name: label });
const logIn = (page: Page) => page.getByTestId('loginButtonLogin');

async function signIn(page: Page, name: string, password = PASSWORD) {
  await field(page, /mail/i).fill(`${name}@tuvora.example`);
  await field(page, /password/i).fill(password);
  await logIn(page).click();
}

const dashboard = (page: Page) => page.getByRole('tab', { name: 'My Tuvora' });

async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await expect(logIn(page)).toBeVisible();
}

/** The pages that the customer has seen, as analytics knows them. */
async function pagesSeen(page: Page): Promise<string[]> {
  const reports = await (await page.request.get('/services/telemetry')).json();
  return reports.map((report: { screen_class?: string }) => report.screen_class);
}

test('a wrong password is told, and the right one leads in', async ({ page }) => {
  await openForm(page);
  await expect(logIn(page)).toBeDisabled();
  await signIn(page, 'emma', 'wrong');
  await expect(page.getByTestId('messageCardLabelMessage')).toHaveText(/don’t match/);
  await expect(logIn(page)).toBeDisabled();

  // The keyboard sends it, too.
  await field(page, /password/i).fill(PASSWORD);
  await field(page, /password/i).press('Enter');
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect(dashboard(page)).toBeVisible();
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
});

test('whoever is doubted shows first that they are a person', async ({ page }) => {
  await openForm(page);
  await signIn(page, 'grace');
  await expect(page.getByText(/not a robot/).first()).toBeVisible();
  await expect(logIn(page)).toBeDisabled();
  await field(page, /password/i).clear();
  await field(page, /password/i).fill(PASSWORD);
  const captcha = page.frameLocator('iframe');
  await logIn(page).click();
  await captcha.getByRole('button', { name: 'Close' }).click();
  await expect(logIn(page)).toBeEnabled();
  await logIn(page).click();
  await captcha.getByRole('checkbox').check();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect(dashboard(page)).toBeVisible();
});

for (const [name, about, next] of [
  ['oscar', 'has to choose a new password', 'RESETPASSWORDSCREEN'],
  ['noah', 'has no number yet', 'VERIFYPHONE'],
] as const) {
  test(`a customer who ${about} is led there`, async ({ page }) => {
    await openForm(page);
    await signIn(page, name);
    await expect.poll(() => pagesSeen(page)).toContain(next);
    await expect(logIn(page)).toBeHidden();
  });
}

test('a German customer whose phone is English gets the German app in English', async ({ page }) => {
  await openForm(page);
  await signIn(page, 'jonas');
  await page.getByRole('button', { name: 'Maybe later' }).click();
  // Contracts have bills.
  await expect(page.getByRole('tab', { name: 'Bills' })).toBeVisible();
});

test('whoever signs in or out in one tab does so in the others', async ({ page, context }) => {
  await openForm(page);
  await signIn(page, 'emma');
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect(dashboard(page)).toBeVisible();
  const other = await context.newPage();
  await other.goto('/');
  await expect(dashboard(other)).toBeVisible();

  await signOut(page);
  await expect(other.getByRole('button', { name: 'Yes, log me in' })).toBeVisible();
  await signIn(page, 'isla');
  await expect(other.getByText('07700900171').first()).toBeVisible();
});

test('who logs out leaves nothing behind but the way in with their face', async ({ page }) => {
  await openForm(page);
  await signIn(page, 'emma');
  await page.getByRole('button', { name: 'Switch it on' }).click();
  await page.getByRole('button', { name: 'Accept' }).click();
  await expect(dashboard(page)).toBeVisible();

  await signOut(page);
  await page.goBack();
  await expect(dashboard(page)).toBeHidden();
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toMatch(/emma|crm-101|900101/);
  expect(kept).toContain('"IS_USER_LOGIN":"false"');

  await page.goto('/');
  await page.getByRole('button', { name: 'Yes, log me in' }).click();
  await page.getByRole('button', { name: 'Log in with Face ID' }).click();
  await page.getByRole('button', { name: 'Accept' }).click();
  await expect(dashboard(page)).toBeVisible();
});
