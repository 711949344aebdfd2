import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Modal } from './Modal';
import { PANEL_PADDING, Panel, type PopUpProps } from './Panel';

interface SheetProps extends PopUpProps {
  ignoresBackKey?: boolean;
  /** Less than usual, over a screen that is dim already. */
  backdropOpacity?: number;
}

/** A pop-up from below, as wide as the screen: for choices, forms and longer texts. */
export function Sheet({ ignoresBackKey, backdropOpacity, ...props }: SheetProps) {
  const { title, isVisible, onClose, onDismiss, ignoresBackdrop } = props;
  const { top, bottom } = useSafeAreaInsets();
  const radius = useReskinStyle()(ReskinTypes.isEnabled) ? 24 : 16;
  return (
    <Modal
      name={title}
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={ignoresBackdrop ? null : onClose}
      onBackButtonPress={ignoresBackKey ? null : onClose}
      backdropOpacity={backdropOpacity}
      onDismiss={onDismiss}
      avoidKeyboard
      style={[styles.atBottom, { paddingTop: top + 32 }]}
    >
      <Panel
        {...props}
        style={{
          borderTopLeftRadius: radius,
          borderTopRightRadius: radius,
          paddingBottom: Math.max(bottom, PANEL_PADDING),
        }}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({ atBottom: { margin: 0, justifyContent: 'flex-end' } });
