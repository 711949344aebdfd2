import { formatAmount } from '@/common/format/prices';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { type VoucherProps, VoucherRow, VoucherTitle } from './VoucherRow';

/** The voucher of a contract: shown by its name, with what it takes off. */
export function AddVoucherWithNameAndDiscount({
  discount,
  ...voucher
}: VoucherProps & { discount?: number | null }) {
  return (
    <VoucherRow
      {...voucher}
      drawApplied={(remove) => (
        <>
          {remove}
          <VoucherTitle>{voucher.appliedVoucher}</VoucherTitle>
          <Body bold tone="strong" testID={TEST_IDS.ADDVOUCHER_TEXT_TITLE}>
            {formatAmount(discount)}
          </Body>
        </>
      )}
    />
  );
}
