import { expect, type Page, test } from './journey';
import { signIn } from './signIn.mjs';
import { button, field, press } from './steps/page';

const warning = (page: Page) => page.getByText(/Days left to register/).filter({ visible: true });

async function openFromMore(page: Page) {
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await press(page, 'Register my SIM');
}

/** A choice puts the cursor into the field that follows it. */
async function choose(page: Page, list: string, option: string, next: string) {
  await press(page, new RegExp(`^${list}:`));
  await page.getByRole('radio', { name: option }).click();
  await expect(field(page, next)).toBeFocused();
}

async function giveHolder(page: Page, documentNumber: string) {
  await choose(page, 'Title', 'Ms', 'First name');
  await field(page, 'First name').fill('Chloé');
  await field(page, 'Last name').fill('Moreau');
  await press(page, /^Date of birth/);
  await press(page, 'Confirm');
  await choose(page, 'Type of document', 'Passport', 'Document number');
  await field(page, 'Document number').fill(documentNumber);
}

async function acceptAndRegister(page: Page) {
  await expect(button(page, 'Register')).toBeDisabled();
  await page.getByRole('checkbox').click({ position: { x: 10, y: 10 } });
  await press(page, 'Register');
}

async function expectRegistered(page: Page) {
  await expect(page.getByRole('heading', { name: 'Your SIM is registered' })).toBeVisible();
  await press(page, 'Go to My Tuvora');
  await expect(page.getByRole('heading', { name: 'Your plan', exact: true })).toBeVisible();
  await expect(warning(page)).toHaveCount(0);
  await openFromMore(page);
  await expect(page.getByRole('heading', { name: 'This SIM is registered' })).toBeVisible();
}

test('the dashboard’s warning leads to the registration, and is gone after it', async ({ page }) => {
  await signIn(page, 'chloe');
  await page.goto('/');
  await expect(warning(page).first()).toBeVisible();
  await press(page, 'Register now');
  await giveHolder(page, '12AB34567');
  await press(page, /^Your address/);
  await page.getByRole('dialog').getByRole('textbox').fill('Merci');
  await page.getByRole('radio', { name: /^12 Rue Mercière/ }).click();
  await expect(field(page, 'Postcode')).toHaveValue('69002');
  await acceptAndRegister(page);
  await expectRegistered(page);
});

test('a registration with a typed address is refused for its document, and corrected', async ({ page }) => {
  await signIn(page, 'chloe');
  await page.goto('/');
  await press(page, 'Later');
  await openFromMore(page);
  await giveHolder(page, '12-AB');
  await press(page, 'Enter it by hand');
  const address = { 'House number': '24', Street: 'Rue Neuve', Postcode: '69002', 'Town or city': 'Lyon' };
  for (const [name, text] of Object.entries(address)) await field(page, name).fill(text);
  await acceptAndRegister(page);

  await expect(page.getByRole('heading', { name: 'That didn’t work' })).toBeVisible();
  await press(page, /back/i);
  await field(page, 'Document number').fill('12AB');
  await press(page, 'Register');
  await expectRegistered(page);
});

test('outside France the same entry opens a guide', async ({ page }) => {
  await signIn(page, 'emma');
  await page.goto('/');
  await openFromMore(page);
  await expect(page.frameLocator('iframe').getByText('Put the SIM into your phone.')).toBeVisible();
  const leaflet = page.waitForResponse('**/register-your-sim.pdf');
  await page.getByText('The guide to keep (PDF)').click();
  expect((await leaflet).ok()).toBe(true);
});
