import { View } from 'react-native';
import { PURCHASE_SUMMARY_NL } from '@/common/constants/contentTypes';
import { OrderProgressStep } from '@/components/order/OrderProgressStep';
import { PurchaseSummary } from '@/components/order/PurchaseSummary';
import { SimPurchaseSupport } from '@/components/order/SimPurchaseSupport';
import { ScreenMap } from '@/navigation/routes';
import { showCustomerGallery } from './customer';

const steps = ['Tarif', 'Lieferadresse', 'Zahlung', 'Fertig'].map((label, index) => ({
  label,
  stepNumberText: `Step ${index + 1}`,
}));
const container = { marginHorizontal: 20 };

showCustomerGallery(
  'Order widgets',
  [
    [
      'steps',
      () => (
        <View style={{ ...container, gap: 24 }}>
          <OrderProgressStep dataArray={steps} activeIndex={1} />
          <OrderProgressStep dataArray={steps} activeIndex={1} variant="secondary" />
        </View>
      ),
    ],
    [
      'summary of a checkout',
      () => (
        <PurchaseSummary
          container={container}
          screenIdentifier="order-details"
          productList={[
            { title: 'Flex M', amount: 1499, discount: 3, priceAfterDiscount: 1199, cost: '14,99' },
            { title: 'Guthaben', amount: 10, isTopUp: true },
          ]}
          voucherDiscountAmount={3}
          isPromotionid={{ promotionMessage: 'Rabatt' }}
          oneTimeActivationText="Anschlusspreis, einmalig"
          oneTimeActivationPrice="9,99€"
          grandTotalAmount="31,98€"
        />
      ),
    ],
    [
      'summary of a renewal',
      () => (
        <PurchaseSummary
          container={container}
          showProduct
          hideSeparator
          screenIdentifier={ScreenMap.PostPaidScreen}
          postPaidPageDetails={{ data: { [PURCHASE_SUMMARY_NL]: { discountLabel: 'Aktion' } } }}
          discountLabel="6 Monate"
          perMonthLabel="pro Monat"
          productList={[
            { title: '20 GB', amount: 1499, unlimitedNationalMinutesText: 'Unbegrenzt telefonieren' },
            { title: '100 Minuten ins Ausland', amount: 299, showRetentionDivider: true },
            {
              title: 'Monatlich in den ersten Monaten',
              subTitle: 'Danach gilt der volle Preis.',
              itemBold: true,
              promoText: true,
              discount: true,
              amount: 1798,
              priceAfterDiscount: 899,
            },
          ]}
        />
      ),
    ],
    ['support', () => <SimPurchaseSupport />],
  ],
  'jonas',
);
