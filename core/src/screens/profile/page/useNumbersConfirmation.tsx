import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { useProfile } from './ProfileContext';
import type { MultiMsisdnConfirmation } from './profileContent';

/**
 * Has a customer with several contracts confirm that a change counts for all of them. `ask` goes on at once for
 * everybody else, and where the content has no question. Draw `popUp` beside the section.
 */
export function useNumbersConfirmation(texts: MultiMsisdnConfirmation | undefined, goOn: () => void) {
  const { t } = useTranslation();
  const { isPostpaidMultiMsisdnEnabled } = useProfile();
  const { afterClosing, onDismiss } = useAfterClosing();
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  const confirm = () => {
    afterClosing(goOn);
    close();
  };
  return {
    ask: () => (isPostpaidMultiMsisdnEnabled && texts?.title ? setVisible(true) : goOn()),
    popUp: (
      <ConfirmCancelPopUpModal
        isVisible={isVisible}
        hideIcon
        title={texts?.title}
        description={texts?.message}
        confirmTitle={texts?.continueLabel || t('Continue')}
        cancelTitle={texts?.closeLabel || t('Cancel')}
        onConfirm={confirm}
        onCancel={close}
        onClose={close}
        onDismiss={onDismiss}
      />
    ),
  };
}
