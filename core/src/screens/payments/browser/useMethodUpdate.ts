import { StackActions } from '@react-navigation/native';
import { CHANGEPAYMENTMETHOD } from '@/common/constants/orderResults';
import { paymentMethodUpdatePath } from '@/common/purchase/paymentReturn';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { fetchPaymentMethodUpdateIdle, fetchPaymentMethodUpdateRequest } from '@/state/apiPurchase';
import { useSubmit } from '@/state/useSubmit';

/** Tells the back end what the bank said to a change of account, and puts the result in the browser's place. */
export function useMethodUpdate({ navigation, route }: ScreenProps<'WebViewerScreen'>) {
  const { orderRef, successCtaLink, errorCtaLink, successCallback } = route.params ?? {};
  const showResult = (page: { successCtaLink?: string; successCallback?(): void }) =>
    navigation.dispatch(
      StackActions.replace(ScreenMap.PaymentConfirmationScreen, { orderId: CHANGEPAYMENTMETHOD, ...page }),
    );
  const onFailure = () => showResult({ successCtaLink: errorCtaLink });

  const { submit, isSending } = useSubmit(({ apiPurchase }) => apiPurchase.fetchPaymentMethodUpdate, {
    onSuccess({ data }) {
      if (data.status === 'success') showResult({ successCtaLink, successCallback });
      if (data.status === 'error') onFailure();
    },
    onFailure,
    idle: fetchPaymentMethodUpdateIdle,
  });

  return {
    isUpdating: isSending,
    update: (redirectResult?: string) =>
      submit(fetchPaymentMethodUpdateRequest(paymentMethodUpdatePath(orderRef, redirectResult))),
  };
}
