import { expect, type Page, test } from './journey';

// What the buyer sees is known from the reports, which they may refuse.
test.use({ consent: 'given' });

const newsletter = /^(Newsletter|Nieuwsbrief|Nyhedsbrev)$/;

const field = (page: Page, name: string) => page.getByTestId(`loginGuestTextInput${name}`);

/** Opens the login of a purchase as a guest finds it: behind a link of the content. */
async function openLogin(page: Page) {
  await page.route('**/app-navigation.model.json*', async (route) => {
    const answer = await route.fetch();
    const entry = '"appNavigationLink":"news_letter"';
    const body = (await answer.text()).replaceAll(entry, '"appNavigationLink":"login.html"');
    await route.fulfill({ response: answer, body });
  });
  await page.goto('/');
  await page.getByTestId('introductionButtonGetStarted').click();
  await page
    .getByTestId(/^welcomeButton/)
    .last()
    .click();
  await page.getByRole('tab').last().click();
  await page.getByRole('button', { name: newsletter }).click();
}

async function currentPage(page: Page): Promise<string | undefined> {
  const answer = await page.request.get('/services/telemetry');
  const reports: { screen_name?: string }[] = await answer.json();
  return reports.findLast((report) => report.screen_name)?.screen_name;
}

const isAt = (page: Page, name: string) => expect.poll(() => currentPage(page)).toBe(name);

test('a guest who has an account signs in, and has nothing in the basket yet', async ({ page }) => {
  await openLogin(page);
  await field(page, 'Username').fill('emma@tuvora.example');
  await field(page, 'Password').fill('wrong');
  const logIn = async () => {
    await page.getByTestId('loginGuestButtonLogin').click();
    await page.frameLocator('iframe').getByRole('checkbox').check();
  };
  await logIn();
  await expect(page.getByRole('alert')).toContainText('is not right');
  await field(page, 'Password').fill('Sandbox1!');
  await logIn();
  await isAt(page, 'EMPTYBASKETSCREEN');
  await page.goBack();
  await expect(page.getByText('07700900101')).toBeVisible();
});

for (const [locale, tab, wrong, number, different] of [
  ['en-GB', 'Guest', '0770090', '07700900101', 'The two numbers are different.'],
  ['de-DE', 'Als Gast', '0155', '015510010003', 'Die beiden Nummern sind verschieden.'],
  ['nl-NL', 'Als gast', '0612', '0612345003', 'De twee nummers zijn niet gelijk.'],
  ['fr-FR', 'Invité', '0639', '0639980001', 'Les deux numéros sont différents.'],
  ['da-DK', 'Gæst', '2012', '20123401', 'De to numre er ikke ens.'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });
    test('a guest goes on without an account, and has nothing in the basket yet', async ({ page }) => {
      await openLogin(page);
      await page.getByRole('tab', { name: tab }).click();
      await field(page, 'Email').fill('guest@example.org');
      await field(page, 'Mobile').fill(wrong);
      await field(page, 'ConfirmMobile').fill(number);
      await expect(page.getByText(different)).toBeVisible();
      await field(page, 'Mobile').fill(number);
      await expect(page.getByText(different)).toBeHidden();
      await page.getByTestId('loginGuestButtonGuestLogin').click();
      await isAt(page, 'EMPTYBASKETSCREEN');
    });
  });
}
