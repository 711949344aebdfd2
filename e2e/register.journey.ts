import { expect, type Page, test } from './journey';
import { button, field } from './steps/page';
import { linkNumber } from './steps/verify';

const EMAIL = 'alex@example.org';
const PASSWORD = 'Sandbox1!';

/** In English, on a phone that knows the country or none. */
async function openForm(page: Page, country?: string) {
  // The dashboard may ask about messages.
  await page.addLocatorHandler(button(page, 'Not now'), (notNow) => notNow.click());
  await page.goto('/sandbox/customers');
  await page.evaluate((known) => {
    localStorage.setItem('IsExistingUser', '1');
    if (known) localStorage.setItem('COUNTRY_CODE', known);
  }, country);
  await page.goto('/');
  await button(page, 'Yes, log me in').click();
  await button(page, 'Create an account').click();
  await expect(page.getByRole('heading', { name: 'Create your account' })).toBeVisible();
}

async function register(page: Page, country: string) {
  await field(page, 'E-mail address').fill(EMAIL);
  await field(page, 'Password').fill(PASSWORD);
  await field(page, 'Repeat the password').fill(PASSWORD);
  await button(page, /^Country of your SIM/).click();
  await page.getByRole('dialog').getByText(country).click();
  await button(page, 'Create account').click();
  await expect(page.getByRole('dialog')).toContainText(`Country of your account: ${country}.`);
  await button(page, 'Yes, go on').click();
}

test('a visitor creates an account in another country, links a number and logs in again', async ({
  page,
}) => {
  test.slow();
  await openForm(page);
  await register(page, 'Germany');
  await linkNumber(page, '015510010555');
  await button(page, 'Maybe later').click();
  await expect(page.getByText(/15510 ?010 ?555/).first()).toBeVisible();

  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, 'Log out').click();
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await field(page, 'E-mail address').fill(EMAIL);
  await field(page, 'Password').fill(PASSWORD);
  await page.getByTestId('loginButtonLogin').click();
  await expect(page.getByText(/15510 ?010 ?555/).first()).toBeVisible();
});

test('in France every check of an address brings a new token of the invisible captcha', async ({ page }) => {
  const tokens: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('validateEmailSPS'))
      tokens.push(request.postDataJSON().variables.captcha);
  });
  await openForm(page, 'FR');
  for (const name of ['louis', 'chloe']) {
    await field(page, 'E-mail address').fill(`${name}@tuvora.example`);
    await expect(page.getByText(/already have an account/)).toBeHidden();
    await field(page, 'E-mail address').blur();
    await expect(page.getByText(/already have an account/)).toBeVisible();
  }
  expect(new Set(tokens.filter(Boolean)).size).toBe(2);
});

test('the footer opens the SIM order of a country', async ({ page, context }) => {
  await openForm(page);
  await expect(button(page, 'Order a SIM')).toBeDisabled();
  await button(page, 'Country').click();
  await page.getByRole('dialog').getByText('Denmark').click();
  const opened = context.waitForEvent('page');
  await button(page, 'Order a SIM').click();
  const website = await opened;
  await expect(website).toHaveURL(/\/dk\/en\/mobile-app\/free-sim\.html/);
  await website.close();
});
