import { phone } from '@test/device/_phone';
import { withState } from '@/common/config/fixtures';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { keychain } from '@/platform/storage/keychain';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import {
  addCartProductToStorage,
  clearCartProductFromStorage,
  getCartId,
  removeCartProductFromStorage,
  restoreCartProductFromStorage,
  setCartId,
} from './cart';
import { getOrderConfirmationTransactionStorageKeys } from './customerKeys';
import { KeychainManager } from './KeychainManager';
import { hasUsageAnimationShownForThisMonth, markUsageAnimationAsShown } from './marks';
import { getBiometricKeyValueFromKeyChain, getUserEmailFromStorage } from './movedValues';

const items = KeychainManager.getInstance();
const { CART_PRODUCTS, FCM_TOKEN, USER_CRM_ID, USER_EMAIL } = STORAGE_KEYS;

test('a keychain item counts only under its own name, and is replaced and removed', async () => {
  await items.setItem('a', '1');
  await items.setItem('a', '2');
  await keychain.set('b', 'somebody', 'else');
  expect([await items.getItem('a'), await items.getItem('b'), await items.getItem('c')]).toEqual([
    '2',
    null,
    null,
  ]);
  for (const key of ['a', 'b', 'c']) await items.removeItem(key);
  expect([...phone.keychain.keys()]).toEqual(['b']);
});

test('a secure item is released only to who passes the check', async () => {
  expect(await items.setSecureItem(USER_CRM_ID, 'C-1')).toBe(true);
  expect(await items.getSecureItem(USER_CRM_ID)).toBe('C-1');
  phone.user.passesBiometrics = false;
  expect(await items.getSecureItem(USER_CRM_ID)).toBeNull();
  expect(phone.keychain.has(USER_CRM_ID)).toBe(true);
  expect(await items.removeSecureItem(USER_CRM_ID)).toBe(true);
  expect(phone.keychain.size).toBe(0);
});

test('values of an older version move to the keychain, and stay where they were until it holds them', async () => {
  await keyValueStore.setItem(USER_EMAIL, 'emma@tuvora.example');
  const refused = jest.spyOn(keychain, 'set').mockResolvedValue(false);
  expect(await getUserEmailFromStorage()).toBe('emma@tuvora.example');
  expect(await keyValueStore.getItem(USER_EMAIL)).toBe('emma@tuvora.example');
  refused.mockRestore();
  await getUserEmailFromStorage();
  expect([await keyValueStore.getItem(USER_EMAIL), await items.getItem(USER_EMAIL)]).toEqual([
    '',
    'emma@tuvora.example',
  ]);
  expect(await getUserEmailFromStorage()).toBe('emma@tuvora.example');

  await keyValueStore.setItem(FCM_TOKEN, 'old');
  await items.setItem(FCM_TOKEN, 'new');
  expect(await getBiometricKeyValueFromKeyChain(FCM_TOKEN)).toBe('old');
  expect(await getBiometricKeyValueFromKeyChain(FCM_TOKEN)).toBe('new');
});

test('what was put in the cart is remembered once each, and several changes at a time lose nothing', async () => {
  const actions = withState({});
  const kept = async () => JSON.parse((await keyValueStore.getItem(CART_PRODUCTS)) ?? 'null');
  await keyValueStore.setItem(CART_PRODUCTS, 'no list');
  await Promise.all([
    addCartProductToStorage([{ id: '1' }, { id: '2' }]),
    addCartProductToStorage({ id: '1', entry_point: 'x' }),
    addCartProductToStorage({ region: 'GB' }),
  ]);
  expect(await kept()).toEqual([{ id: '2' }, { id: '1', entry_point: 'x' }, { region: 'GB' }]);
  await removeCartProductFromStorage('2');
  expect(await kept()).toEqual([{ id: '1', entry_point: 'x' }]);
  await restoreCartProductFromStorage();
  expect(actions.at(-1)).toEqual({
    type: 'UPDATE_CART_TRACKING_PRODUCTS',
    payload: [{ id: '1', entry_point: 'x' }],
  });
  await clearCartProductFromStorage();
  expect([await kept(), actions.at(-1)]).toEqual([null, { type: 'CLEAR_CART_TRACKING_PRODUCTS' }]);

  expect(await getCartId()).toBeNull();
  await setCartId('cart-7');
  expect(await getCartId()).toBe('cart-7');
});

test('the animation of a month’s use plays once, in its first days', async () => {
  jest.useFakeTimers({ now: new Date(2025, 4, 5, 12) });
  expect(await hasUsageAnimationShownForThisMonth()).toBe(false);
  await markUsageAnimationAsShown();
  expect(await hasUsageAnimationShownForThisMonth()).toBe(true);
  jest.setSystemTime(new Date(2025, 5, 1));
  expect(await hasUsageAnimationShownForThisMonth()).toBe(false);
  jest.setSystemTime(new Date(2025, 5, 6));
  expect(await hasUsageAnimationShownForThisMonth()).toBe(true);
  jest.useRealTimers();
});

test('a sign-out finds the keys that exist for each customer, and hears when it can’t', async () => {
  await keyValueStore.setItem('TRANSACTION_BANNER_emma@tuvora.example', '{}');
  await keyValueStore.setItem('TRACKING_STATUS', 'denied');
  expect(await getOrderConfirmationTransactionStorageKeys()).toEqual([
    'TRANSACTION_BANNER_emma@tuvora.example',
  ]);
  jest.spyOn(keyValueStore, 'getAllKeys').mockRejectedValueOnce(new Error('Full'));
  await expect(getOrderConfirmationTransactionStorageKeys()).rejects.toThrow('Full');
});
