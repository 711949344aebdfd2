import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { payWithPayPal } from './steps/paying';
import { openAllowingMessages, sendMessage } from './steps/push';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const bell = (page: Page, unread: number) => button(page, `My Messages: ${unread}`);
const messages = (page: Page) => page.getByTestId('notificationInBoxExpandRowButton');

/** The country links push messages to those of the inbox. */
const linkToInbox = (page: Page) =>
  page.request.post('/services/configuration', { data: { enablePushNotificationForNonLoggedIn: true } });

test('messages are filtered, read and followed, and stay read', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await bell(page, 3).click();
  await expect(messages(page)).toHaveCount(8);

  await button(page, /Filter/).click();
  await button(page, /^Number$/).click();
  await page.getByRole('checkbox', { name: '07700900101' }).click();
  await button(page, /^Show$/).click();
  await expect(messages(page)).toHaveCount(2);
  await button(page, /^Unread Which SIM is which/).click();
  await button(page, 'Show all').click();
  await expect(button(page, /^Unread/)).toHaveCount(2);

  await button(page, 'Take me there').click();
  await expect(page.getByRole('heading', { name: 'My SIMs' }).first()).toBeVisible();
  await page.goto('/');
  await bell(page, 2).click();
  await expect(button(page, /^Unread/)).toHaveCount(2);
});

for (const os of ['ios', 'android'] as const) {
  test(`a tapped message opens its page, and is read in the inbox (${os})`, async ({ page }) => {
    await signIn(page, 'emma');
    await linkToInbox(page);
    await openAllowingMessages(page, os);
    await sendMessage(page, 'manage_sim');
    await sendMessage(page, 'products', { path: '/prepaid.html', isTapped: true });
    await expect(page.getByRole('heading', { name: 'Choose your plan' })).toBeVisible();
    await button(page, 'Back').click();
    await expect(button(page, /^Unread/)).toHaveCount(4);
    await expect(messages(page).first()).toHaveAccessibleName(/^Your data is running low/);
    await button(page, 'Back').click();
    await expect(bell(page, 4)).toBeVisible();
  });
}

test('a message that is tapped before the sign-in opens after it', async ({ page }) => {
  await signIn(page, 'emma');
  await linkToInbox(page);
  await openAllowingMessages(page);
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, 'Log out').click();
  await page.getByTestId('confirmCancelPPButtonConfirm').click();
  await button(page, 'Create an account').click();
  await expect(page.getByRole('heading', { name: 'Create your account' })).toBeVisible();
  await sendMessage(page, 'products', { path: '/prepaid.html', isTapped: true });

  await page.getByRole('textbox', { name: 'E-mail address' }).fill('emma@tuvora.example');
  await page.getByRole('textbox', { name: 'Password' }).fill('Sandbox1!');
  await page.getByTestId('loginButtonLogin').click();
  await button(page, 'Maybe later').click();
  await expect(page.getByRole('heading', { name: 'Choose your plan' })).toBeVisible();
});

test('a message waits until the customer’s bill is paid', async ({ page }) => {
  await signIn(page, 'lukas');
  await declineRating(page);
  await openAllowingMessages(page);
  await sendMessage(page, 'manage_sim', { isTapped: true });
  await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click();
  await page.getByTestId('orderHistoryButtonRepay').click();
  await payWithPayPal(page);
  await button(page, /^go to My Tuvora$/i).click();
  await expect(page.getByRole('heading', { name: 'My SIMs' }).first()).toBeVisible();
});
