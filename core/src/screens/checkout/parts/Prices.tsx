/*
 * Shows what lowers the price and what the order costs: the names of running promotions, the entry
 * for a voucher, and the summary with its total. The three parts share the order and the checkout
 * state, and `voucher` links them: once it is set, the promotion names go, the entry stays in
 * sight and the summary shows a discount. Changes to the voucher leave here through the two
 * handlers that get the `checkout`.
 */
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PurchaseSummary } from '@/components/order/PurchaseSummary';
import { onRemoveVoucher, onVoucherApplied } from '../basket/voucherEntry';
import { buildSummaryRow, expiredBundleLabelOf, promotionListOf } from '../order/summary';
import { formatTotal } from '../order/totals';
import type { CheckoutView } from '../useCheckout';
import { AddVoucher } from '../vouchers/AddVoucher';
import { AddVoucherWithNameAndDiscount } from '../vouchers/AddVoucherWithNameAndDiscount';
import { PromotionNameList } from '../vouchers/PromotionNameList';

/** A voucher takes their place. */
export function Promotions({ order, state }: CheckoutView) {
  const promotionList = promotionListOf(order);
  if (!promotionList.length || state.voucher || order.isBoltonOrder) return null;
  return <PromotionNameList promotionList={promotionList} />;
}

export function VoucherEntry({ order, state, checkout }: CheckoutView) {
  const { voucher, allowsVoucher, namesVoucher, endingPromotion } = state;
  // Example: an add-on order in a shop that doesn't name its vouchers is not offered the entry,
  // even if `allowsVoucher` is true.
  const isOffered = allowsVoucher && !endingPromotion && (namesVoucher || !order.isBoltonOrder);
  // One that lowers the total shows in any case, and can be taken off.
  if (!voucher && !isOffered) return null;
  // Both kinds of entry take the same total and handlers; they differ in how they show the applied
  // voucher, by name and discount or by code and promotion name.
  const entry = {
    grandTotalAmount: order.grandTotal,
    onVoucherApplied: (code: string) => onVoucherApplied(checkout, code),
    onRemoveVoucher: () => onRemoveVoucher(checkout),
  };
  if (namesVoucher) {
    return (
      <AddVoucherWithNameAndDiscount {...entry} appliedVoucher={voucher?.name} discount={voucher?.discount} />
    );
  }
  return <AddVoucher {...entry} appliedVoucher={voucher?.code} promotionName={voucher?.promotionName} />;
}

export function OrderSummary({ order, state: { voucher, endingPromotion } }: CheckoutView) {
  const { texts, contractTexts } = order;
  // Is `false` when no fee is shown. Spreading that into the props below adds nothing, so the
  // summary gets no fee props at all.
  const fee = order.showsFee && {
    isActivationDiscount: order.isFeeReduced,
    oneTimeActivationPrice: formatTotal(order.fee),
    oneTimeActivationText:
      contractTexts?.yourOrderOneTimeActivationFeeLabel || texts.yourOrderOneTimeActivationFeeLabel,
  };
  return (
    <PurchaseSummary
      screenIdentifier={ScreenIdentifierEnum.ORDER_DETAILS}
      showProduct={false}
      productList={order.items.map((item) => buildSummaryRow(item, order))}
      voucherDiscount={Boolean(voucher)}
      voucherDiscountAmount={order.discount}
      isPromotionid={order.cart.offerDetails.find(({ promotionID }) => promotionID)}
      specialOfferMonthlyText={texts.yourOrderPromotionFeeLabel}
      regularPriceMonthlyText={texts.yourOrderPromotionExpirationLabel}
      isExpiredBundlePromotion={Boolean(endingPromotion)}
      expiredBundleLabel={endingPromotion && expiredBundleLabelOf(endingPromotion, texts)}
      {...fee}
      container={{ borderRadius: 12 }}
      grandTotalText={texts.grandTotalLabel}
      grandTotalAmount={formatTotal(order.grandTotal)}
    />
  );
}
