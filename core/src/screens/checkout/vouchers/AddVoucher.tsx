import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { useLineTexts } from '../lines/lineTexts';
import { addVoucherStyles } from './addVoucherStyles';
import { type VoucherProps, VoucherRow, VoucherTitle } from './VoucherRow';

/** The voucher of an order: shown by its code, or by its promotion's name where the content wants that. */
export function AddVoucher({ promotionName, ...voucher }: VoucherProps & { promotionName?: string | null }) {
  const { showPromotionName, voucherCodeLabel } = useLineTexts();
  const name = showPromotionName && promotionName;
  return (
    <VoucherRow
      {...voucher}
      drawApplied={(remove) => (
        <>
          <VoucherTitle>{name || voucherCodeLabel}</VoucherTitle>
          {!name && (
            <Body bold tone="success" testID={TEST_IDS.ADDVOUCHER_TEXT_CODE} style={addVoucherStyles.code}>
              {voucher.appliedVoucher}
            </Body>
          )}
          {remove}
        </>
      )}
    />
  );
}
