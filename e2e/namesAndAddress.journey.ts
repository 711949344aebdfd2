import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { declineRating } from './steps/checkout';
import { enterCode } from './steps/codes';
import { button, field, press } from './steps/page';

async function openSection(page: Page, title: string) {
  await page.goto('/');
  await page
    .getByRole('tab', { name: /^(More|Profile)$/ })
    .first()
    .click();
  // In Denmark the profile is a tab of its own.
  const entry = button(page, /^(My |Your )?Profile$/i);
  await entry.or(button(page, title)).waitFor();
  if (await entry.isVisible()) await entry.click();
  await press(page, title);
}

async function open(page: Page, customer: string, section: string) {
  await signIn(page, customer);
  await declineRating(page);
  await openSection(page, section);
}

async function enterNames(page: Page, firstName: string, lastName: string) {
  await press(page, 'Change');
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox', { name: 'First name' }).fill(firstName);
  await dialog.getByRole('textbox', { name: 'Last name' }).fill(lastName);
}

async function saveNames(page: Page, firstName: string) {
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(field(page, 'First name')).toHaveValue(firstName);
}

async function proveNumber(page: Page) {
  // The question about several numbers has a button of the same name.
  await page.getByRole('heading', { name: 'Is that you?' }).waitFor();
  await press(page, 'Continue');
  await enterCode(page);
}

async function pick(page: Page, text: string, found: RegExp) {
  await press(page, /Postcode or street/);
  await page.getByRole('dialog').last().getByRole('textbox').fill(text);
  await page.getByRole('radio', { name: found }).click();
}

async function saveAddress(page: Page, street: string) {
  await press(page, 'Save');
  await expect(page.getByRole('dialog', { name: 'Welcome to your new home' })).toBeVisible();
  await press(page, /^close$/i);
  await expect(field(page, 'Street')).toHaveValue(street);
  await expect(field(page, 'Street')).not.toBeEditable();
}

test('new names stand after a restart', async ({ page }) => {
  await open(page, 'freja', 'Your name');
  await enterNames(page, 'Freja Marie', 'Østergaard');
  await saveNames(page, 'Freja Marie');
  await openSection(page, 'Your name');
  await expect(field(page, 'Last name')).toHaveValue('Østergaard');
});

test('a Dutch prepaid customer also picks a date of birth, and finds her house by its postcode', async ({
  page,
}) => {
  await open(page, 'lotte', 'Your name');
  await enterNames(page, 'Charlotte', 'Visser');
  await press(page, /^Date of birth/);
  const wheels = page.getByRole('spinbutton');
  const offRow = () => wheels.evaluateAll((all) => all.map((one) => one.firstElementChild!.scrollTop % 46));
  await expect.poll(offRow).toEqual([0, 0, 0]);
  await press(page, /^confirm$/i);
  await saveNames(page, 'Charlotte');
  await expect(field(page, 'Date of birth')).toHaveValue(/^\d\d\/\d\d\/20\d\d$/);

  await press(page, 'Your address');
  await press(page, 'I’ve moved');
  await proveNumber(page);
  const lookup = page.getByRole('dialog', { name: 'Change address' });
  await lookup.getByRole('textbox', { name: 'Postcode' }).fill('1015 CJ');
  await lookup.getByRole('textbox', { name: 'House number' }).fill('20');
  await page.keyboard.press('Enter');
  await expect(lookup).toBeHidden();
  await saveAddress(page, 'Keizersgracht');
});

test('a British address is searched, saved, and leads on to the dashboard', async ({ page }) => {
  // A small phone has no room for the whole form.
  await page.setViewportSize({ width: 360, height: 600 });
  await open(page, 'emma', 'Your address');
  await press(page, 'I’ve moved');
  await proveNumber(page);
  await expect(field(page, 'Street')).toBeInViewport();
  await pick(page, 'Baker', /^12 Baker Street/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(field(page, 'Street')).toBeInViewport();
  await press(page, 'Save');
  await press(page, 'Go to My Tuvora');
  await expect(page.getByRole('tab', { name: 'My Tuvora' })).toHaveAttribute('aria-selected', 'true');
  await openSection(page, 'Your address');
  await expect(field(page, 'Street')).toHaveValue('12 Baker Street');
});

test('with two contracts the change is confirmed first, and the address may be typed', async ({ page }) => {
  await open(page, 'jonas', 'Your address');
  await press(page, 'I’ve moved');
  await page
    .getByRole('dialog', { name: 'For all your numbers' })
    .getByRole('button', { name: 'Continue' })
    .click();
  await proveNumber(page);
  await press(page, 'Enter it by hand');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await field(page, 'Street').fill('Hohe Straße');
  await field(page, 'Postcode').fill('5066');
  await expect(button(page, 'Save')).toBeDisabled();
  await field(page, 'Postcode').fill('50667');
  await field(page, 'Town or city').fill('Köln');
  await saveAddress(page, 'Hohe Straße');
});

test('a French address comes from the search of places', async ({ page }) => {
  await open(page, 'louis', 'Your address');
  await press(page, 'I’ve moved');
  await proveNumber(page);
  await pick(page, '12 Rue de la R', /^12 Rue de la République/);
  await saveAddress(page, 'Rue de la République');
});
