import { useTranslation } from 'react-i18next';
import { ESIM_ALERT_BANNER, GET_PROGRESS_STEP } from '@/common/constants/contentTypes';
import { Screen } from '@/components/layout/Screen';
import { OrderProgressStep } from '@/components/order/OrderProgressStep';
import type { ProgressStepContent } from '@/components/order/progressSteps';
import { handleBackButtonClick } from './basket/removal';
import type { CheckoutRoute } from './orderDetailsParams';
import { FreeSimDelivery, NumberBox, PersonalDetails } from './parts/Buyer';
import { CheckoutLines } from './parts/CheckoutLines';
import { CheckoutPopUps } from './parts/CheckoutPopUps';
import { OrderButtons } from './parts/OrderButtons';
import { OrderSummary, Promotions, VoucherEntry } from './parts/Prices';
import { SmallPrint } from './parts/SmallPrint';
import { useCheckout } from './useCheckout';

/** The checkout: what is in the basket, for whom, what it costs, and the ways to order it. */
export function OrderDetails({ route }: { route: CheckoutRoute }) {
  const { t } = useTranslation();
  const { view, page, needed, isBusy } = useCheckout(route);
  const steps: ProgressStepContent | undefined = page.data?.[GET_PROGRESS_STEP];
  return (
    <>
      <Screen
        title={page.data?.header?.title || t('orderDetails')}
        header={{ showActionIcons: true }}
        onBack={() => handleBackButtonClick(view.checkout)}
        page={needed}
        isBusy={isBusy}
        ground="tinted"
      >
        {steps && <OrderProgressStep dataArray={steps.pageLinks} activeIndex={steps.activeStepIndex} />}
        <NumberBox {...view} />
        <PersonalDetails {...view} />
        <FreeSimDelivery {...view} page={page} eSimAlert={page.data?.[ESIM_ALERT_BANNER]} />
        <CheckoutLines {...view} />
        <Promotions {...view} />
        <VoucherEntry {...view} />
        <OrderSummary {...view} />
        <SmallPrint {...view} />
        <OrderButtons {...view} />
      </Screen>
      <CheckoutPopUps {...view} />
    </>
  );
}
