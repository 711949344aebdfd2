import { fireEvent, screen } from '@testing-library/react-native';
import type { RouteParams } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { goTo, openScreen, type Store, untilAnswered } from './openScreen';

type Params = RouteParams['SimSwapScreen'];

const offerUrl = '/en/roveriri/sim-replacement.html';

export async function openReplacement(customer: string, params?: Params, before?: (store: Store) => unknown) {
  const store = await openScreen(customer, ScreenMap.SimSwapScreen, { offerUrl, ...params }, { before });
  await untilAnswered();
  return store;
}

/** One more visit, in the app that runs. */
export async function returnToReplacement(params?: Params) {
  await goTo(ScreenMap.SimSwapScreen, { offerUrl, ...params });
  await untilAnswered();
}

export async function press(name: string | RegExp, role = 'button') {
  await fireEvent.press(await screen.findByRole(role, { name }));
  await untilAnswered();
}

export async function choose(field: string | RegExp, option: string | RegExp) {
  await press(field);
  await press(option, 'radio');
}
