import { currentScreen, untilAnswered } from '@test/openScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';

/* What customers do on the way. */

/** Of several alike, the one that lies on top. */
async function control(name: string | RegExp, role: string) {
  const find = async () => (await screen.findAllByRole(role, { name })).at(-1)!;
  await waitFor(async () => expect(await find()).toBeEnabled());
  return find();
}

/** A press that is still to come. */
export async function pressOf(name: string | RegExp, role = 'button') {
  const found = await control(name, role);
  return () => fireEvent.press(found);
}

export const press = async (name: string | RegExp, role?: string) => (await pressOf(name, role))();

export async function fill(entries: Record<string, string>) {
  for (const [label, text] of Object.entries(entries))
    await fireEvent.changeText(await screen.findByLabelText(label), text);
}

/** Fills in the form of a first German contract. */
export async function sign(firstName: string, lastName: string) {
  await fill({ 'First name': firstName, 'Last name': lastName });
  await press(/^Date of birth/);
  await press('Confirm');
  await press(/^Delivery address/);
  await fireEvent.changeText(await screen.findByTestId('dropDownSearchTextInputSelectOption'), 'Hohe');
  await press(/^Hohe Straße 12/, 'radio');
  await untilAnswered();
}

export async function tickAll() {
  for (const box of await screen.findAllByRole('checkbox', { checked: false })) await fireEvent.press(box);
}

/**
 * Whether another try has led to a page, and not to the login, or to one that has nothing to sell: an order that has
 * gone through all the same can't be paid again.
 */
export async function hasReached(page: string, ...others: string[]) {
  await waitFor(() => expect([page, ...others, ScreenMap.UserLogin]).toContain(currentScreen().name));
  await untilAnswered();
  return currentScreen().name === page;
}

/** Whether another try opens the payment again. The way there leads over the page that began it. */
export const opensPayment = () =>
  waitFor(() => expect(currentScreen().name).toBe(ScreenMap.PaymentsScreen), { timeout: 3000 }).then(
    () => true,
    () => false,
  );

/** The button of the payment provider's form. */
export const payPress = () => pressOf(/^(Pay .*\d|Confirm)/);

/** Where the page of the bank, or of PayPal, leads whoever agrees. */
export async function bankAnswer() {
  const view = await screen.findByTestId('web-view');
  const page = await (await fetch(view.props.source.uri)).text();
  const [, url = ''] = /href="([^"]+)">Pay</.exec(page) ?? [];
  return { url, follow: () => act(async () => view.props.mayLoad(url)) };
}

/** Sends the form, and answers the word at the bank, or at PayPal. */
export async function bankPress() {
  await (await payPress())();
  return (await bankAnswer()).follow;
}
