import { toPaymentDetail } from '@/common/purchase/defaultMethod';
import { isPaid } from '@/common/purchase/paymentOutcome';
import { getConfigJs } from '@/common/store/configJs';
import type { RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { withoutPassword } from '@/common/user/userState';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { startOf } from '@/screens/payments/methods/useAddMethod';
import type { AddableType } from '@/screens/payments/methods/wallet';
import { getPaymentMethodsRequest, setPaymentMethodDefaultRequest } from '@/state/apiPurchase';
import { ask } from '@/state/requests/ask';
import { CPA_REFERENCE_ID } from './promotionConstants';
import type { PendingPromotion } from './usePendingPromotion';

/** A payment of nothing, which leaves its method with us. Ends with its result; with none where it didn't work. */
export const initiateAddPayment = (
  navigation: Navigation,
  state: RootState,
  { promotion, planDetail }: PendingPromotion,
  type: AddableType,
) =>
  new Promise<PaymentResult | undefined>((done) =>
    moveTo(navigation, 'navigate', ScreenMap.PaymentsScreen, {
      ...startOf[type],
      screenIdentifier: ScreenMap.RetentionPromoScreen,
      amount: 0,
      userDetails: withoutPassword(state.oldReducer.userDetails ?? {}),
      showsStorePaymentMethodField: false,
      saveCardForApp: false,
      // Without an id the payment would be taken for that of the cart.
      autoRenewProductId: planDetail?.id ?? promotion.productId,
      topupRenewObject: {},
      addTopUpProduct: (getConfigJs().minimumTopupThreshold ?? 0) > 0,
      renew_msisdn: promotion.msisdn,
      onSuccess: (result) => done(isPaid(result) ? result : undefined),
      // Whatever has not been answered by then has not worked.
      onEnd: () => done(undefined),
    }),
  );

/** Makes the method that a payment has stored the one for renewals. Answers whether it now is. */
export async function actionSetDefault({ additionalData }: PaymentResult) {
  const listed = await ask(getPaymentMethodsRequest);
  if (listed?.status !== 'success') return false;
  const { savedPaymentMethods, defaultPaymentMethod } = listed.data.paymentMethods ?? {};
  const reference = additionalData?.[CPA_REFERENCE_ID];
  const method = [...(savedPaymentMethods ?? []), defaultPaymentMethod].find(
    (saved) => reference && saved?.id === reference,
  );
  if (!method) return false;
  const made = await ask(setPaymentMethodDefaultRequest, { paymentDetail: toPaymentDetail(method) });
  return made?.status === 'success';
}
