import { Modal, sheetProps } from '@/components/modal/Modal';
import { AutoTopUp, type AutoTopUpProps } from './AutoTopUp';

export interface AutoTopUpModalProps extends AutoTopUpProps {
  show: boolean;
}

/** Asks by how much credit is topped up by itself, and up to which sum. Each opening begins with what is stored. */
export function AutoTopUpModal({ show, ...form }: AutoTopUpModalProps) {
  return (
    <Modal {...sheetProps(show, () => form.onPressCancel())}>
      <AutoTopUp {...form} />
    </Modal>
  );
}
