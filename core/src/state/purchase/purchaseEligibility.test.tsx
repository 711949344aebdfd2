import { signInAs } from '@test/phone';
import { inApp } from '@test/show';
import { createAppStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import type { Dynamic } from '@/common/types/dynamic';
import { updateUser } from '@/gateway/store/oldActions';
import { useFetchPurchaseEligibility } from './useFetchPurchaseEligibility';
import { usePurchaseBlocked } from './usePurchaseBlocked';

/** A screen that uses the gate, for a customer, and how to change what it is about. */
async function watch(planType: string, enabled = true) {
  const { country, numbers } = await signInAs('emma');
  inCountry(country);
  const store = createAppStore();
  const [first = '', second = ''] = numbers.map(({ msisdn }) => msisdn);
  const choose = (phone: string) => store.dispatch(updateUser({ type: 'registeredUser', planType, phone }));
  const answer = (type: string, data: Dynamic) => act(() => store.dispatch({ type, payload: { data } }));
  choose(first);
  await answer('FETCH_CONFIG_CONTENT_SUCCESS', {
    applicationConfigs: { purchaseEligibilityConfig: { enabled } },
  });
  const record = () => store.getState().apiUser.purchaseEligibility;
  const { result, rerender } = await renderHook(
    ({ isFocused }: { isFocused: boolean }) => {
      useFetchPurchaseEligibility(isFocused);
      return usePurchaseBlocked();
    },
    {
      initialProps: { isFocused: true },
      wrapper: inApp(store),
    },
  );
  const refuse = () => answer('GET_PURCHASE_ELIGIBILITY_SUCCESS', { eligible: false });
  return { first, second, choose, record, refuse, isBlocked: () => result.current, rerender };
}

test('a prepaid number that may buy nothing bars no other number', async () => {
  const { first, second, choose, record, refuse, isBlocked, rerender } = await watch('prepaid');
  await waitFor(() => expect(record()).toMatchObject({ status: 'success', payload: { msisdn: first } }));
  expect(isBlocked()).toBe(false);
  await refuse();
  expect(isBlocked()).toBe(true);

  // Also while another page lies over the screen; it asks once it is in front again.
  await rerender({ isFocused: false });
  await act(() => choose(second));
  expect([isBlocked(), record().status]).toEqual([false, 'idle']);
  await rerender({ isFocused: true });
  await waitFor(() => expect(record()).toMatchObject({ status: 'success', payload: { msisdn: second } }));
});

test.each([
  ['a contract', 'postpaid', true],
  ['a country without the check', 'prepaid', false],
])('%s is neither asked for nor barred', async (_, planType, enabled) => {
  const { record, refuse, isBlocked } = await watch(planType, enabled);
  expect(record().status).toBe('idle');
  await refuse();
  expect(isBlocked()).toBe(false);
});
