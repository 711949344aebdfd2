import type { ComponentProps } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { isSafeAddress, openExternal } from '@/common/links/url';
import { Button } from '@/components/kit/Button';
import { getButtonVariant } from '@/content/contentTexts';
import type { PayButtonContent } from './billContent';

interface PayByLinkButtonProps
  extends Pick<ComponentProps<typeof Button>, 'variantSize' | 'accessibilityID' | 'containerStyle'> {
  paymentLink: string | null | undefined;
  content: PayButtonContent | undefined;
}

export const canPayByLink = (paymentLink: string | null | undefined, content: PayButtonContent | undefined) =>
  isSafeAddress(paymentLink) && Boolean(content?.label);

/** Opens the payment page of an open bill outside the app. Without such a page, or a label, there is no button. */
export function PayByLinkButton({ paymentLink, content, ...button }: PayByLinkButtonProps) {
  const { label = '', styleVariant } = content ?? {};
  if (!paymentLink || !canPayByLink(paymentLink, content)) return null;
  const pay = () => {
    LogsManager.getInstance().logPostpaidBillPayByLink(label);
    void openExternal(paymentLink);
  };
  return (
    <Button {...button} variant={getButtonVariant(styleVariant)} clickEvent="" onPress={pay}>
      {label}
    </Button>
  );
}
