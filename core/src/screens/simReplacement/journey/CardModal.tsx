import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Modal, type ModalProps } from '@/components/modal/Modal';

interface CardModalProps extends Pick<ModalProps, 'name' | 'isVisible' | 'onClose' | 'onDismiss'> {
  /** A `PaymentFailedCard` or a `SuccessCard` in its `lightMode`, with the style `cardInModal`. */
  children: ReactNode;
}

/** A result card as a pop-up. */
export function CardModal({ children, ...modal }: CardModalProps) {
  return (
    <Modal {...modal}>
      <ScrollView bounces={false} style={styles.room}>
        {children}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 0, width: '100%', maxWidth: 440, alignSelf: 'center' },
  card: { margin: 0, marginHorizontal: 0, marginTop: 0, marginBottom: 0 },
});

export const cardInModal = styles.card;
