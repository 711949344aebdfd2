import { goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { customer } from '@/state/user/customer';

test.each([
  ['emma', ['Monthly 30GB', 'Choose my next plan', /^Valid until/, 'Your credit'], ['Your bill']],
  ['jonas', ['Smart 25 GB', 'Your add-ons', 'Next bill'], ['Your credit']],
  ['magnus', ['A plan for your new SIM', 'Your credit'], ['Your plan']],
  ['chloe', ['Days left to register your SIM: 3', 'Register now'], []],
  ['bram', ['Extras for your contract', 'Last bill'], ['Your credit']],
  ['ella', ['Your card has expired'], ['Count me in']],
  ['sanne', ['Your app got faster'], ['All of you in one app']],
])('%s sees what concerns them', async (name, shown, hidden) => {
  await openScreen(name, ScreenMap.DashboardScreen);
  for (const text of shown) expect((await screen.findAllByText(text)).length).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('another number brings its own plan, and what could not be loaded can be tried again', async () => {
  await openScreen('emma', ScreenMap.DashboardScreen);
  await screen.findByText('Monthly 30GB');
  await giveFault({ match: 'getDashboardData', kind: 'error', status: 500, times: 1 });
  await fireEvent.press(screen.getByText('07700900101'));
  await fireEvent.press(await screen.findByText('07700900102'));
  await screen.findByText('Something went wrong. Please try again.');
  // Nothing of the number before stands under this one.
  expect(screen.queryByText('Monthly 30GB')).toBeNull();
  expect(screen.queryByText('Your credit')).toBeNull();

  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Buy again');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a plan is switched to renew by itself, unless the gateway refuses', async () => {
  await openScreen('louis', ScreenMap.DashboardScreen);
  const toggle = () => screen.findByRole('switch', { name: 'Renew automatically: Prepaid 30 GB' });
  await giveFault({ match: 'setPlanAutoRenew', kind: 'error', status: 500, times: 1 });
  await fireEvent.press(await toggle());
  await untilAnswered();
  screen.getByText(/^Ends on/);
  await fireEvent.press(await toggle());
  await screen.findByText(/^Renews on/);
});

test.each([
  ['emil', '4915510010005', '4915510010006', /^While your discount runs, your plan can’t change/],
  ['bram', '31612345005', '31612345004', /^Your renewal starts next month/],
])('%s finds a renewed contract as it was, after a look at another number elsewhere', async (...row) => {
  const [name, renewed, other, note] = row;
  await openScreen(name, ScreenMap.DashboardScreen);
  const select = (msisdn: string) => act(async () => customer.numberSelected(msisdn));
  await select(renewed);
  await screen.findByText(note);
  await goTo(ScreenMap.HelpScreen);
  await select(other);
  await select(renewed);
  await goTo(ScreenMap.DashboardScreen);
  await screen.findByText(note);
});
