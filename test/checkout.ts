import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { updateAddress, updateTempAddressOrderNewSim, updateUser } from '@/gateway/store/oldActions';
import type { SelectedAddress, UserDetails } from '@/gateway/store/oldState';
import { ScreenMap } from '@/navigation/routes';
import { addSimSwapProductRequest } from '@/state/apiMinor';
import { CartActions } from '@/state/cart/CartActions';
import { type CartPlan, generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import { openScreen, type Store, type Visitor } from './openScreen';

/* A filled basket, and what a customer does in the checkout. */

export const PAYMENTS = '/payments/adyen/payments';

export const offers = {
  danishPlan: '150005',
  britishPlan: '110005',
  britishAddOn: '115003',
  germanAddOn: '125003',
  germanPlan: '120008',
  contract: '121025',
  renewing: '126300',
  oneOff: '126003',
  free: '126001',
};

export async function add(line: string | CartPlan, isFreeSimOrder = false) {
  const plan = typeof line === 'string' ? ((await fetchAllOfferDetails(line))?.[0] as CartPlan) : line;
  await new Promise((added, refused) => {
    void CartActions.addProductToCart(plan, added, refused, false, undefined, false, isFreeSimOrder);
  });
}

export async function openCheckout(
  visitor: Visitor,
  lines: (string | CartPlan)[],
  before?: (store: Store) => unknown,
) {
  const store = await openScreen(visitor, ScreenMap.OrderDetailScreen, undefined, {
    async before(store) {
      for (const line of lines) await add(line);
      await before?.(store);
    },
  });
  await screen.findByText('Your basket');
  return store;
}

/** The SIM that comes with a first plan, and what its buyer has told of themselves. */
export const addFirstSim =
  (buyer: UserDetails, address: SelectedAddress) =>
  async ({ dispatch }: Store) => {
    await add(generateFreeSimPlanObject('Free Sim'));
    const name = { txtFirstName: buyer.firstName, txtLastName: buyer.lastName };
    dispatch(updateUser(buyer));
    dispatch(updateAddress(address));
    dispatch(updateTempAddressOrderNewSim(address, name, true, true));
  };

export const payButton = () => screen.findByTestId(TEST_IDS.ORDERDETAILS_PAYNOW_BUTTON);
export const pay = async () => fireEvent.press(await payButton());
export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));
export const expectTotal = (amount: string) =>
  waitFor(() => expect(screen.getByTestId(/grandTotalAmount.*Right/)).toHaveTextContent(amount));
export const expectNoLoader = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
export const linesIn = (store: Store) => store.getState().apiPurchase.cart.data.items?.length;

/** Counts what is sent to a path from now on. */
export function watch(path: string) {
  const sent = jest.spyOn(globalThis, 'fetch');
  return () =>
    sent.mock.calls.filter(([to]) => new URL((to as Request).url ?? String(to)).pathname.endsWith(path))
      .length;
}

export const EMMAS_NUMBER = '447700900101';

export function addReplacementSim({ dispatch }: Store) {
  const msisdn = EMMAS_NUMBER;
  const productInput: Dynamic = {
    msisdn,
    product: { sku: 'ESIM', name: 'SIM Replacement', simSwapReason: 'Lost' },
  };
  const selectedSim = { selectedSimType: 'SIM', msisdn };
  dispatch(addSimSwapProductRequest({ variable: { productInput }, selectedSim }));
}
