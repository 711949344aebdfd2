import type { Fault } from '@sandbox/core/faults';
import { findScreen, goBack, goTo, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';

const choose = async (field: string, country: string) => {
  await fireEvent.press(await screen.findByRole('button', { name: field }));
  await fireEvent.press(await screen.findByRole('radio', { name: country }));
};
const rates = () => screen.queryAllByTestId('callCountryLabelValue');

test('rates show for the chosen country alone, also when those of another fail to come', async () => {
  await openScreen({ guestIn: 'GB' }, ScreenMap.RoamingRateFinderScreen, undefined, {
    before: () => giveFault({ match: 'call/be', kind: 'error', status: 500, times: 2 }),
  });
  await choose('Select your country', 'Austria');
  expect((await findScreen(ScreenMap.CallCountryScreen)).item).toMatchObject({ name: 'Austria' });
  await screen.findByText('Landline');
  expect(rates()).toHaveLength(3);

  await choose('Austria', 'Belgium');
  await screen.findByText('Something went wrong!');
  expect(rates()).toEqual([]);

  // Choosing it once more asks once more, here in vain.
  await choose('Belgium', 'Belgium');
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Landline');
  expect(rates()).toHaveLength(3);
  expect(toast.current()).toBeUndefined();
});

test.each<[why: string, fault: Omit<Fault, 'match'>]>([
  ['Something went wrong!', { kind: 'null' }],
  ['Closed for today.', { kind: 'error', message: 'Closed for today.' }],
  ['Unable to connect to the server. Please check your internet connection and try again.', { kind: 'lost' }],
])('who comes back is told why the rates of now don’t come: %s', async (why, fault) => {
  await openScreen({ guestIn: 'GB' }, ScreenMap.RoamingRateFinderScreen);
  await choose('Select your country', 'Belgium');
  const belgium = await findScreen(ScreenMap.CallCountryScreen);
  await screen.findByText('Landline');
  await goBack();

  await giveFault({ match: 'call/be', ...fault });
  await goTo(ScreenMap.CallCountryScreen, belgium);
  await screen.findByText(why);
  expect(rates()).toHaveLength(3);
});
