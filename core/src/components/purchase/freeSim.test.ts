import { navigation, opened } from '@test/show';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { plansInCart } from '@/state/cart/cartRules';
import { tryAddingFreeSim } from './freeSim';

const inCart = () => plansInCart().map(({ offerType }) => offerType);

beforeEach(() => {
  Config.countryCode = 'GB';
});

it('gives a guest one free SIM with its credit, and shows that one the next time', async () => {
  createAppStore();
  expect(await tryAddingFreeSim(navigation, undefined, true)).toBeUndefined();
  await waitFor(() => expect(inCart()).toEqual(['freeSimWithTopUp', 'freeSim']));
  opened.length = 0;
  expect(await tryAddingFreeSim(navigation)).toBe(false);
  expect(opened).toMatchObject([{ name: ScreenMap.OrderDetailScreen }]);
});

it('sends back whoever has a number, and says why', async () => {
  const show = jest.spyOn(toast, 'show');
  createAppStore().dispatch(updateUser({ type: 'registeredUser', phone: '447700900101' }));
  expect(await tryAddingFreeSim(navigation)).toBe(false);
  expect(opened).toEqual(['back']);
  await waitFor(() => expect(show.mock.lastCall?.[0].text1).toMatch(/cannot order a free SIM/));
  expect(inCart()).toEqual([]);
});
