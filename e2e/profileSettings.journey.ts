import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { enterCode } from './steps/codes';
import { button } from './steps/page';

const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const popUp = (page: Page) => page.getByRole('dialog').last();
const gear = (page: Page, badge = '') => button(page, `Usage history settings${badge}`);

async function start(page: Page, customer: string, address = '/') {
  await signIn(page, customer);
  await declineRating(page);
  // After a login the dashboard asks about messages.
  const question = page.getByText('Shall we tell you?');
  await page.addLocatorHandler(question, () => button(page, 'Not now').click());
  await page.goto(address);
}

async function fromMenu(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, entry).click();
}

async function passSmsCode(page: Page) {
  await page.getByTestId('profileAddressVerifyButtonContinue').first().click();
  await enterCode(page);
}

async function logOut(page: Page) {
  await page.reload();
  await fromMenu(page, 'Log out');
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await expect(page.getByTestId('loginButtonLogin')).toBeVisible();
}

test('Louis takes another e-mail address, and logs in with it', async ({ page }) => {
  await start(page, 'louis');
  await fromMenu(page, 'Profile');
  await button(page, 'E-mail and password').click();
  await page.getByRole('button', { name: 'Change', exact: true }).first().click();
  await enterCode(page);

  const address = page.getByRole('textbox', { name: 'New e-mail address' });
  const repeated = page.getByRole('textbox', { name: 'Once more' });
  await address.fill('chloe@tuvora.example');
  await repeated.focus();
  await expect(page.getByText('This address already has an account.')).toBeVisible();
  // The second check needs a captcha token of its own.
  await address.fill('garnier@example.com');
  await repeated.fill('garnier@example.com');
  await button(page, 'Save').click();
  await expect(page.getByText('From now on you log in with your new address.')).toBeVisible();
  await popUp(page).getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Change', exact: true }).first().click();
  await expect(page.getByText('We’re on it')).toBeVisible();

  await logOut(page);
  await page.getByRole('textbox', { name: /mail/i }).fill('garnier@example.com');
  await page.getByRole('textbox', { name: /password/i }).fill('Sandbox1!');
  await page.getByTestId('loginButtonLogin').click();
  await button(page, 'Maybe later').click();
  await fromMenu(page, 'Profile');
  await button(page, 'E-mail and password').click();
  await page.getByRole('button', { name: 'Change', exact: true }).first().click();
  await expect(page.getByText('That was quick')).toBeVisible();
});

test('Mia withdraws every consent, and after a restart hears what she misses', async ({ page }) => {
  await start(page, 'mia');
  await fromMenu(page, 'Profile');
  await button(page, 'News from us').click();
  await box(page, 'Yes, keep me informed').uncheck();
  await button(page, 'Save').click();
  await expect(popUp(page).getByText('Saved')).toBeVisible();

  await page.goto('/');
  await fromMenu(page, 'Profile');
  await button(page, 'News from us').click();
  await button(page, 'Yes, tell me').click();
  await expect(page.getByRole('checkbox', { checked: false })).toHaveCount(7);
});

for (const [os, how] of [
  ['ios', /^Log in with Face ID/],
  ['android', /^Log in with .*(finger|biometric)/i],
] as const) {
  test(`Emma switches biometric login on, uses it, and switches it off (${os})`, async ({ page }) => {
    const pressSwitch = async () => {
      await fromMenu(page, 'Profile');
      await button(page, 'Security').click();
      await page.getByRole('switch', { name: how }).click();
    };
    await start(page, 'emma', `/?os=${os}`);
    await pressSwitch();
    await popUp(page).getByRole('textbox').fill('Sandbox1!');
    await button(page, 'Confirm').click();
    await button(page, 'Accept').click();
    await expect(page.getByRole('switch', { name: how })).toBeChecked();

    await logOut(page);
    await button(page, how).click();
    await button(page, 'Accept').click();
    await pressSwitch();
    await button(page, 'Switch off').click();
    await expect(page.getByRole('switch', { name: how })).not.toBeChecked();
    await logOut(page);
    await expect(button(page, how)).toBeHidden();
  });
}

test('Mia switches her usage history off from the usage page', async ({ page }) => {
  await start(page, 'mia');
  await fromMenu(page, 'Usage');
  await gear(page).click();
  await passSmsCode(page);
  await expect(box(page, 'Everything')).toBeChecked();
  await box(page, 'Nothing').check();
  await button(page, 'Save').click();
  await popUp(page).getByRole('button', { name: 'Go to My Tuvora' }).click();
  await expect(gear(page, ', Off')).toBeVisible();
});

test('Jonas switches it off for one of his numbers from the dashboard', async ({ page }) => {
  await start(page, 'jonas');
  await gear(page).click();
  await box(page, 'Nothing').check();
  await button(page, 'Save').click();
  await passSmsCode(page);
  await popUp(page).getByRole('button', { name: 'Go to My Tuvora' }).click();
  await expect(gear(page, ', Off')).toBeVisible();

  await page.getByRole('tab', { name: 'Bills', exact: true }).click();
  await expect(button(page, 'Calls and data')).toBeDisabled();
  await button(page, /015510010001/).click();
  await page.getByRole('radio', { name: /015510010002/ }).click();
  await expect(button(page, 'Calls and data')).toBeEnabled();
});

test('Camille downloads the proof for the one of her numbers that is active', async ({ page }) => {
  await start(page, 'camille', '/?os=android');
  await fromMenu(page, 'Profile');
  await expect(button(page, 'Download')).toBeDisabled();
  await button(page, 'Choose a number').click();
  await expect(page.getByRole('radio', { name: '0639980042' })).toBeDisabled();
  await page.getByRole('radio', { name: '0639980041' }).click();
  const download = page.waitForEvent('download');
  await button(page, 'Download').click();
  expect((await download).suggestedFilename()).toBe('document.pdf');
});
