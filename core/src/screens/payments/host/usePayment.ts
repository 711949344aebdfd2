import { type RefObject, useEffect, useState } from 'react';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { DropInHandle } from '@/platform/vendors/dropIn/types';
import { createPayment, type PaymentHost, paymentAtStart } from './payment';

type Props = ScreenProps<'PaymentsScreen'>;

function hostOf(navigation: Props['navigation'], dropIn: RefObject<DropInHandle | null>) {
  const ownKey = navigation.getState()?.routes.findLast(({ name }) => name === ScreenMap.PaymentsScreen)?.key;
  const isOpen = () => navigation.getState()?.routes.some(({ key }) => key === ownKey) ?? false;
  return {
    isOpen,
    navigationBack() {
      // Also from under a page that a message has opened meanwhile.
      const target = navigation.getState()?.key;
      if (isOpen()) navigation.dispatch({ type: 'POP', payload: { count: 1 }, source: ownKey, target });
    },
    dropIn: () => dropIn.current,
    showBankPage: (item) =>
      new Promise((paymentCallback) =>
        moveTo(navigation, 'navigate', ScreenMap.WebViewerScreen, {
          item,
          isPaymentView: true,
          scrollEnable: true,
          paymentCallback,
        }),
      ),
  } satisfies Omit<PaymentHost, 'show'>;
}

/** The payment of this opening. It keeps the parameters that it began with: what shows is what is charged. */
export function usePayment({ navigation, route }: Props, dropIn: RefObject<DropInHandle | null>) {
  const [state, show] = useState(paymentAtStart);
  const [params] = useState(route.params ?? {});
  const [host] = useState(() => hostOf(navigation, dropIn));
  const [payment] = useState(() => createPayment(params, { ...host, show }));

  useEffect(() => {
    payment.begin();
    return payment.leave;
  }, [payment]);

  return { ...state, params, payment, showBankPage: host.showBankPage };
}
