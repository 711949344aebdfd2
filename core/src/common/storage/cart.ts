import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { dispatch } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { clearCartTrackingProducts, updateCartTrackingProducts } from '@/gateway/store/oldActions';
import { inKeychain, inKeyValueStore, storedJson } from './stored';

/* The cart at the back end */

export const setCartId = (id: string): Promise<void> => inKeychain.write(STORAGE_KEYS.CART_ID, id);

export const getCartId = async (): Promise<string | null> =>
  (await inKeychain.read(STORAGE_KEYS.CART_ID)) || null;

export const clearCartFromStorage = (): Promise<void> => inKeychain.remove(STORAGE_KEYS.CART_ID);

/** What a sign-out removes here. */
export const clearStorage = clearCartFromStorage;

/* What was put into the cart, and from where: for analytics, across restarts */

/** An offer as it was added. */
export interface CartTrackingProduct {
  id?: Dynamic;
  /** Where the journey began that added it. */
  entry_point?: string;
  /** The country. */
  region?: string;
  [field: string]: Dynamic;
}

const products = storedJson<CartTrackingProduct[]>(
  inKeyValueStore,
  STORAGE_KEYS.CART_PRODUCTS,
  [],
  Array.isArray,
);

/** The same list in the store, for those who report it. */
function mirror(list: CartTrackingProduct[]) {
  dispatch(updateCartTrackingProducts(list));
  return list;
}

const asList = (value: unknown): CartTrackingProduct[] => {
  if (Array.isArray(value)) return value;
  return value && typeof value === 'object' ? [value] : [];
};

/** Adds one or several; one that is there already moves to the end with its new content. */
export async function addCartProductToStorage(
  added?: CartTrackingProduct | CartTrackingProduct[],
): Promise<void> {
  if (!added) return;
  const list = asList(added);
  await products.update((known) =>
    mirror([...known.filter(({ id }) => !list.some((product) => product.id === id)), ...list]),
  );
}

export async function removeCartProductFromStorage(removed?: Dynamic): Promise<void> {
  if (!removed) return;
  await products.update((known) => mirror(known.filter(({ id }) => id && id !== removed)));
}

export async function restoreCartProductFromStorage(): Promise<void> {
  mirror(await products.read());
}

export async function clearCartProductFromStorage(): Promise<void> {
  dispatch(clearCartTrackingProducts());
  await products.remove();
}
