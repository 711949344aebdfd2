import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_AUTOFILLED_PERSONAL_LABEL } from '@/common/constants/contentTypes';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { formatAmount } from '@/common/format/prices';
import type { RootState } from '@/common/store/stateAccess';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { addVoucherStyles as styles } from '@/screens/checkout/vouchers/addVoucherStyles';
import { VoucherEntry } from '@/screens/checkout/vouchers/VoucherEntry';
import { COLORS } from '@/theme/palette';

interface AddVoucherV3Props {
  voucherText: string;
  setVoucherText(text: string): void;
  /** The name of the voucher that the cart carries. */
  appliedVoucher?: string;
  discount?: number;
  /** An order that costs nothing takes no voucher. */
  grandTotalAmount: number;
  onVoucherApplied(code: string): void;
  onRemoveVoucher(): void;
  container?: StyleProp<ViewStyle>;
  onFocus?(): void;
  onBlur?(): void;
}

type CouponTexts = Partial<Record<'enterCouponCodeLabel' | 'applyLabel' | 'invalidMessage', string>>;

const selectTexts = ({ aemOffers }: RootState): CouponTexts | undefined =>
  aemOffers.postpaidDetails.data?.[GET_AUTOFILLED_PERSONAL_LABEL]?.couponCode;

/** Takes the voucher code of a German contract, and shows the voucher once the caller has applied it. */
export function AddVoucherV3({ voucherText, setVoucherText, container, ...voucher }: AddVoucherV3Props) {
  const { t } = useTranslation();
  const texts = useSelector(selectTexts) ?? {};

  const apply = () => {
    if (voucherText && voucher.grandTotalAmount > 0) voucher.onVoucherApplied(voucherText);
    else showToast(texts.invalidMessage, undefined, ERROR_TYPES.USER_ERROR, ERROR_TYPES.EMPTY_CODE);
  };
  const remove = () => {
    setVoucherText('');
    voucher.onRemoveVoucher();
  };

  if (voucher.appliedVoucher) {
    return (
      <View style={[styles.strip, onWhite, container]}>
        <Touchable aria-label={t('removeVoucher')} testID={TEST_IDS.CLOSE_ICON} onPress={remove}>
          {iconMapping.iconCloseBlack}
        </Touchable>
        <Body bold size="small" tone="success" testID={TEST_IDS.ADDVOUCHER_TEXT_TITLE} style={styles.title}>
          {voucher.appliedVoucher}
        </Body>
        <Body bold size="small" tone="strong">
          {formatAmount(voucher.discount)}
        </Body>
      </View>
    );
  }
  return (
    <VoucherEntry
      code={voucherText}
      onChangeCode={setVoucherText}
      onApply={apply}
      label={texts.enterCouponCodeLabel}
      applyLabel={texts.applyLabel}
      onFocus={voucher.onFocus}
      onBlur={voucher.onBlur}
      style={[onWhite, container]}
    />
  );
}

const { onWhite } = StyleSheet.create({
  onWhite: { minHeight: TOUCH_SIZE + 2, borderWidth: 1, borderColor: COLORS.tuvoraGrey3 },
});
