import { EJourneyType } from '@/common/constants/payments';
import type { StoredMethod } from '@/common/types/paymentMethods';
import { AppLoader } from '@/components/modal/AppLoader';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { ScreenMap } from '@/navigation/routes';
import { PaymentModal, STORED } from '../sheet/PaymentModal';
import type { usePayment } from './usePayment';

/** What the payment screen draws by itself: the loader, or the sheet with the methods. */
export function CheckoutScreen({ stage, methods, params, payment }: ReturnType<typeof usePayment>) {
  const { afterClosing, onDismiss } = useAfterClosing();
  const follow = (next: (() => void) | undefined) => next && afterClosing(next);

  if (stage === 'done') return null;
  if (!methods || stage === 'posted' || stage === 'atBank') return <AppLoader />;
  if (params.initiatePaymentMethod) return null;
  return (
    <PaymentModal
      isVisible={stage === 'choosing'}
      paymentMethods={methods}
      method={params.method}
      opensCardForm={params.opensCardForm}
      showStorePaymentField={params.showsStorePaymentMethodField ?? true}
      isRecurringPayment={params.journeyType === EJourneyType.NUMBER_TO_KEEP || Boolean(params.isRecurring)}
      buysNothing={
        params.screenIdentifier === ScreenMap.UserPaymentMethodScreen || Boolean(params.isRepayment)
      }
      onPressMethodSelect={(item, index) =>
        follow(payment.choose(item, index === STORED ? (item as StoredMethod) : undefined))
      }
      onCrossPress={() => follow(payment.closeSheet())}
      onDismiss={onDismiss}
    />
  );
}
