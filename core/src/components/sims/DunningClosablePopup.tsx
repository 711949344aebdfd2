import type { ComponentProps } from 'react';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { useConfigJs } from '@/content/configJs';

/**
 * Stands in for what a number can't do while one of its bills is open. What its buttons do is the caller's to say,
 * whose inputs hold over the texts of the configuration.
 */
export function DunningClosablePopup(inputs: ComponentProps<typeof ConfirmCancelPopUpModal>) {
  const texts = useConfigJs((config) => config.dunning);
  return (
    <ConfirmCancelPopUpModal
      isVisible={false}
      hideIcon
      title={texts?.dunningPrimaryModalHeading ?? ''}
      description={texts?.dunningPrimaryModalDescription ?? ''}
      isHtmlTextDescription
      confirmTitle={texts?.dunningPrimaryCTALabel}
      cancelTitle={texts?.dunningSecondaryCTALabel}
      {...inputs}
    />
  );
}
