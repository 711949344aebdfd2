import { Modal } from '@/components/modal/Modal';
import { AutoTopUp, type AutoTopUpProps } from './AutoTopUp';

export interface AutoTopUpModalProps extends AutoTopUpProps {
  show: boolean;
  /** The dialog has gone. */
  onDismiss?(): void;
}

/** Asks by how much credit is topped up by itself, and up to which sum. Each opening begins with what is stored. */
export function AutoTopUpModal({ show, onDismiss, ...form }: AutoTopUpModalProps) {
  return (
    <Modal
      name={form.aemContent?.autoTopupLabel}
      isVisible={show}
      onClose={() => form.onPressCancel()}
      onDismiss={onDismiss}
    >
      <AutoTopUp {...form} />
    </Modal>
  );
}
