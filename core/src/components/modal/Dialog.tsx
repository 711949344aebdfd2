import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Body } from '@/components/text/Body';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Modal } from './Modal';
import { Panel, type PopUpProps } from './Panel';

interface DialogProps extends PopUpProps {
  /** Above the title. */
  icon?: ReactNode;
  /** Below the title, before the children. */
  text?: string | null;
  /** Only its cross and its buttons close it, and a screen reader. */
  isHeld?: boolean;
}

/** A pop-up in the middle of the screen: for a question, a result or a short notice. */
export function Dialog({ text, isHeld, children, ...props }: DialogProps) {
  const { title, isVisible, onClose, onDismiss, ignoresBackdrop } = props;
  const { top, bottom } = useSafeAreaInsets();
  const borderRadius = useReskinStyle()(ReskinTypes.isEnabled) ? 24 : 16;
  return (
    <Modal
      name={title || text}
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={ignoresBackdrop || isHeld ? null : onClose}
      onBackButtonPress={isHeld ? null : onClose}
      onDismiss={onDismiss}
      avoidKeyboard
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <Panel {...props} isCentred style={[styles.card, { borderRadius }]}>
        {text ? (
          <>
            <Body style={styles.text}>{text}</Body>
            {children}
          </>
        ) : (
          children
        )}
      </Panel>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 440, alignSelf: 'center' },
  text: { textAlign: 'center' },
});
