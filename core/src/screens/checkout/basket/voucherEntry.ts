import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { NO_ANSWER } from '@/gateway/graphql/API';
import { toast } from '@/platform/screen/toast';
import { type Checkout, orderOf } from '../checkoutModel';
import { changeCart, syncCart } from './syncCart';
import { applyCode, forgetVoucher, takeOffVoucher } from './vouchers';

export const onVoucherApplied = (checkout: Checkout, code: string) =>
  changeCart(checkout, async () => {
    // The word about a wrong code would stand over the right one that follows.
    toast.hide();
    const refusal = await applyCode(checkout, code);
    if (refusal === undefined) return;
    // The gateway may have taken it all the same, and lost its reply.
    if (orderOf(checkout).isUnsure) await syncCart(checkout);
    if (checkout.state().voucher) return;
    const text =
      refusal === NO_ANSWER
        ? i18n.t('somethingWentWrongPleaseTryAgain')
        : orderOf(checkout).texts.voucherCodeInvalidMessage || 'invalid code';
    showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, 'Invalid Code');
  });

export const onRemoveVoucher = (checkout: Checkout) =>
  changeCart(checkout, async () => {
    const isOff = await takeOffVoucher(checkout);
    // Where nobody knows, it shows again if the gateway still holds it.
    if (isOff || orderOf(checkout).isUnsure) forgetVoucher(checkout);
  });
