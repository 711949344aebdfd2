/*
 * Resets and changes passwords through the forms a customer uses, and mostly proves the result by
 * logging in with the new one. `openLogin` brings up the sign-in form; from there a code is asked
 * for by e-mail or by number, and `enterPinAndPassword` sets the new password. The profile journey
 * signs in first and has to log out before it can try the new password.
 */
import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { changePassword, logIn, logOut, saveNewPassword } from './steps/account';
import { field, press } from './steps/page';

/**
 * The first is the password the customers start with, the second the one that the journeys set.
 */
const [PASSWORD, NEW_PASSWORD] = ['Sandbox1!', 'Sandbox2!'];

/**
 * The checkbox sits in a frame of its own, which locators of the page don't look into. There may
 * be only one iframe at that moment, or the locator is ambiguous.
 */
const solveCaptcha = (page: Page) => page.frameLocator('iframe').getByRole('checkbox').check();

/** The sign-in form, as a customer meets it whose session has run out. */
async function openLogin(page: Page, country = 'GB') {
  // Local storage belongs to an origin, so a page of the same one has to be loaded before the keys
  // can be written. The app is opened only afterwards and finds them at its start.
  await page.goto('/sandbox/customers');
  // The function runs in the browser and can't see the variables of the test; the country is
  // therefore handed over as an argument.
  await page.evaluate((code) => {
    localStorage.setItem('IsExistingUser', '1');
    localStorage.setItem('IS_USER_LOGIN', 'true');
    localStorage.setItem('COUNTRY_CODE', code);
  }, country);
  await page.goto('/');
}

const emailOf = (name: string) => `${name}@tuvora.example`;

/**
 * Either sign is enough, but both at once would fail, since the combined locator must match a
 * single element.
 */
const expectSignedIn = (page: Page) =>
  expect(
    page.getByRole('button', { name: 'Maybe later' }).or(page.getByRole('tab', { name: 'My Tuvora' })),
  ).toBeVisible();

async function askByEmail(page: Page, name: string) {
  await page.getByRole('radio', { name: 'E-mail address' }).click();
  await field(page, 'E-mail address').fill(emailOf(name));
  await press(page, 'Send me a code');
}

async function enterPinAndPassword(page: Page) {
  await field(page, 'Code').fill('12345');
  await saveNewPassword(page, NEW_PASSWORD);
}

async function closeConfirmation(page: Page, title = 'Your new password is set') {
  await expect(page.getByRole('dialog').getByRole('heading', { name: title })).toBeVisible();
  // Pressed near the corner, because a click goes to the middle by default, where the dialog may
  // lie over the backdrop.
  await page.getByTestId('modalBackdrop').click({ position: { x: 20, y: 20 } });
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

test('who has to choose a new password does so by e-mail, and logs in with it', async ({ page }) => {
  await openLogin(page);
  await logIn(page, emailOf('oscar'), PASSWORD);
  await expect(page.getByText(/please choose a new password/)).toBeVisible();
  await askByEmail(page, 'oscar');
  await expect(page.getByText('We’ve sent a code to oscar@tuvora.example')).toBeVisible();
  await enterPinAndPassword(page);
  await closeConfirmation(page);
  await logIn(page, emailOf('oscar'), NEW_PASSWORD);
  await expectSignedIn(page);
});

test('a German customer resets a forgotten password by her number', async ({ page }) => {
  await openLogin(page, 'DE');
  await page.getByText('Forgot your password?').click();
  // The number below is typed without a country code, so the country is chosen separately.
  await press(page, 'Your country');
  await page.getByRole('dialog').getByText('Germany').click();
  await field(page, 'Mobile number').fill('015510010003');
  await press(page, 'Send me a code');
  await enterPinAndPassword(page);
  await closeConfirmation(page);
  // The reset went by the number alone; logging in with her e-mail address shows that it reached
  // the right account.
  await logIn(page, emailOf('mia'), NEW_PASSWORD);
  await expectSignedIn(page);
});

test('after three wrong passwords both steps ask whether it is a person', async ({ page }) => {
  await openLogin(page);
  for (const wrong of ['one', 'two', 'three']) {
    // The wait is set up before the attempt and ends with its answer, so the three wrong passwords
    // are answered one after another and not sent over each other. Requests without a body have
    // null as post data, hence the empty default.
    const answer = page.waitForResponse((response) =>
      /authenticateUserSPS/.test(response.request().postData() ?? ''),
    );
    await logIn(page, emailOf('emma'), wrong);
    await answer;
  }
  await page.getByText('Forgot your password?').click();
  await askByEmail(page, 'emma');
  await solveCaptcha(page);
  await enterPinAndPassword(page);
  // The question comes twice, once for the code and once for the new password, and the
  // confirmation appears only after the second answer.
  await solveCaptcha(page);
  await closeConfirmation(page);
});

test('a customer changes her password in the profile, and logs in with the new one', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await changePassword(page, PASSWORD, NEW_PASSWORD);
  // A heading's name matches in part here, so any title that contains "password" will do.
  await closeConfirmation(page, 'password');

  await logOut(page);
  await logIn(page, emailOf('emma'), NEW_PASSWORD);
  await expectSignedIn(page);
});
