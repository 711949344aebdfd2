import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_AUTOFILLED_PERSONAL_LABEL, POSTPAID } from '@/common/constants/contentTypes';
import { formatAmount } from '@/common/format/prices';
import { reducedActivationFee } from '@/common/purchase/activationFee';
import { isIOS } from '@/common/screen/platform';
import { scale } from '@/common/screen/scale';
import { dashboardSnapshot, isNumberAwaited } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { TOUCH_SIZE } from '@/components/buttons/Touchable';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { PurchaseSummary, type PurchaseSummaryRow } from '@/components/order/PurchaseSummary';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { AddVoucherV3 } from './AddVoucherV3';
import { contractIn, type OrderLabels, selectCart } from './purchaseSummary';
import { calculateTotal, isExpiredBundlePromotionCheck } from './totalRules';
import { useCheckoutPage, useContractPage } from './useContractPage';
import { useContractVoucher } from './useContractVoucher';

interface OrderTotalDetailsProps {
  /** The monthly price, ready to show. That of a promotion in `productList` takes its place. */
  grandTotalAmount?: string;
  orderTotalText?: string;
  productList?: PurchaseSummaryRow[];
  /** The activation fee in euros, where the order is charged one. */
  fee?: number;
  orderTotal?: boolean;
  /** Whether it is open at first, and again whenever this changes. */
  expended?: boolean;
  onChangeExpendedValue?(isOpen: boolean): void;
}

/** Of the window's height, for what opens. */
const LARGEST_SHARE = 0.42;
/** What the form keeps of a low window, with the bars around it. */
const FORM_HEIGHT = 420;
/** The voucher's field stays in sight, also while a keyboard takes half of the window. */
const LEAST_HEIGHT = 150;

const bodyHeight = (window: number) =>
  Math.min(window * LARGEST_SHARE, Math.max(window - FORM_HEIGHT, LEAST_HEIGHT));

function useKeyboardVisible() {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setVisible(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setVisible(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isVisible;
}

/** The footer of a German contract's order: what it costs, and once opened the voucher and what it holds. */
export function OrderTotalDetails({ productList = [], orderTotalText, ...footer }: OrderTotalDetailsProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const page = useContractPage();
  useCheckoutPage();
  const cart = useSelector(selectCart);
  const total = useSelector(calculateTotal);
  const voucher = useContractVoucher();
  const isKeyboardVisible = useKeyboardVisible();
  // Asked once: a voucher that runs for months looks the same, and must stay removable.
  const [hasPromotion] = useState(() => isExpiredBundlePromotionCheck(cart.items));
  const mayHavePlans = useSelector(
    (state: RootState) => isNumberAwaited(state) || Boolean(dashboardSnapshot(state)?.plans),
  );
  const promotionLabel = useSelector(
    ({ aemOffers }: RootState) =>
      aemOffers.filledDataK.data?.[GET_AUTOFILLED_PERSONAL_LABEL]?.yourOrderPromotionFeeLabel,
  );
  const labels: OrderLabels | undefined = page.data?.[POSTPAID];
  const promotion = promotionLabel && productList.find(({ title }) => title === promotionLabel)?.promotion;
  const takesVoucher = !hasPromotion && page.data?.[GET_AUTOFILLED_PERSONAL_LABEL]?.enableCouponCode;

  const contract = contractIn(cart);
  if (!contract) return <Body size="small">{t('noContractInBasket')}</Body>;

  const renderHeader = () => (
    <>
      <View style={styles.row}>
        <Body
          bold
          size="small"
          tone="strong"
          testID={TEST_IDS.ORDERTOTAL_LABEL_TOTALTEXT}
          style={styles.label}
        >
          {promotion ? promotionLabel : orderTotalText}
        </Body>
        <Body bold size="small" tone="strong" testID={TEST_IDS.ORDERTOTAL_LABEL_AMOUNT}>
          {promotion ? formatAmount(promotion) : footer.grandTotalAmount}
        </Body>
      </View>
      {!mayHavePlans && labels && footer.fee !== undefined && (
        <View style={styles.row}>
          <Body
            size="small"
            tone="muted"
            testID={TEST_IDS.ORDERTOTAL_LABEL_ONETIMEACTIVATIONFEELABEL}
            style={styles.label}
          >
            {labels.yourOrderOneTimeActivationFeeLabel}
          </Body>
          <Body size="small" tone="muted" testID={TEST_IDS.ORDERTOTAL_LABEL_ONETIMEACTIVATIONFEE}>
            {formatAmount(footer.fee)}
          </Body>
        </View>
      )}
    </>
  );

  return (
    <AccordianComponent
      noSeparator
      activeOpacity={0.6}
      expended={footer.expended}
      onPressData={footer.onChangeExpendedValue}
      renderHeader={renderHeader}
      headerContainer={styles.header}
      bodyStyle={isKeyboardVisible && isIOS() && { paddingBottom: scale(150) }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" style={{ maxHeight: bodyHeight(height) }}>
        {takesVoucher && <AddVoucherV3 {...voucher} grandTotalAmount={total} container={styles.voucher} />}
        <PurchaseSummary
          orderTotal={footer.orderTotal}
          productList={productList}
          grandTotalAmount={footer.grandTotalAmount}
          grandTotalText={orderTotalText}
          postPaidPageDetails={page}
          postpaidOfferDetails={contract}
          isActivationDiscount={reducedActivationFee(cart.items) > 0}
          container={styles.summary}
        />
      </ScrollView>
    </AccordianComponent>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: TOUCH_SIZE, gap: 12, paddingVertical: 0, paddingLeft: 0, paddingRight: 0 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
  voucher: { marginVertical: 6 },
  summary: { paddingHorizontal: 0, paddingVertical: 0 },
});
