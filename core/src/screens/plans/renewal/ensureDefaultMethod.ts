import { wait } from '@/common/device/retries';
import { getCurrentNavigationRoute } from '@/common/nav/routes';
import { pickMethodToDefault, toPaymentDetail } from '@/common/purchase/defaultMethod';
import type { AppStore } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { ScreenMap } from '@/navigation/routes';
import { getPaymentMethodsRequest, setPaymentMethodDefaultRequest } from '@/state/apiPurchase';
import { ask } from '@/state/requests/ask';

/** A new method may take a moment to be among the saved ones. */
const UNTIL_LISTED = 2000;

/** Does twice, if need be, what looks for the method of a payment among the saved ones. */
export const onceListed = async (useMethod: () => Promise<boolean>): Promise<boolean> =>
  (await useMethod()) || (await wait(UNTIL_LISTED).then(useMethod));

/** Makes the method of a payment the default, where there is none. Answers whether renewals can now be charged. */
export async function ensureDefaultMethod(
  store: Pick<AppStore, 'getState' | 'dispatch'>,
  { paymentMethod, additionalData }: PaymentResult,
): Promise<boolean> {
  const listed = await ask(getPaymentMethodsRequest);
  if (listed?.status !== 'success') return false;
  const { defaultPaymentMethod, savedPaymentMethods } = listed.data.paymentMethods ?? {};
  if (defaultPaymentMethod) return true;

  const method = pickMethodToDefault(savedPaymentMethods ?? [], {
    type: paymentMethod?.type,
    reference:
      additionalData?.['recurring.recurringDetailReference'] || store.getState().oldReducer.paymentDetailId,
  });
  // The page of the methods chooses the default itself.
  if (!method || getCurrentNavigationRoute() === ScreenMap.UserPaymentMethodScreen) return false;
  const made = await ask(setPaymentMethodDefaultRequest, { paymentDetail: toPaymentDetail(method) });
  return made?.status === 'success';
}
