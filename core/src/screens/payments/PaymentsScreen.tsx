import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useConfigJs } from '@/content/configJs';
import type { ScreenProps } from '@/navigation/moveTo';
import { DropIn } from '@/platform/vendors/dropIn/DropIn';
import type { DropInHandle } from '@/platform/vendors/dropIn/types';
import { CheckoutScreen } from './host/CheckoutScreen';
import { dropInConfiguration } from './host/dropInConfiguration';
import { dropInWidgets } from './host/dropInLook';
import { useAddressLookup } from './host/paymentSupport';
import { usePayment } from './host/usePayment';
import { labelOf } from './sheet/methodNotes';

/**
 * Every payment, saved card and change of account runs through here. It lies over the screen that opened it, and
 * answers through `onSuccess` or `onError` of its parameters. `host/payment.ts` has the steps.
 */
export function PaymentsScreen(props: ScreenProps<'PaymentsScreen'>) {
  const { i18n } = useTranslation();
  const messages = useConfigJs((config) => config.paymentMessages);
  const dropIn = useRef<DropInHandle>(null);
  const addressLookup = useAddressLookup();
  const opening = usePayment(props, dropIn);
  const { params, type, methods, payment, showBankPage } = opening;
  return (
    <>
      <CheckoutScreen {...opening} />
      <DropIn
        ref={dropIn}
        configuration={dropInConfiguration(params, type, addressLookup)}
        methods={(methods?.paymentMethods ?? []).map((method) => ({
          ...method,
          name: labelOf(method, messages),
        }))}
        look={{ ...dropInWidgets, language: i18n.language, showBankPage }}
        onSubmit={payment.didSubmitCallback}
        onAdditionalDetails={payment.didProvideCallback}
        onError={payment.didFailCallback}
      />
    </>
  );
}
