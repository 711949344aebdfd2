import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Modal, Platform, StyleSheet, View, type ViewInstance } from 'react-native';

export interface LayerProps {
  /** What a screen reader calls it. */
  name: string;
  visible?: boolean;
  children?: ReactNode;
  animationType?: 'fade' | 'slide';
  /** A screen reader's gesture for "leave this". */
  onClose?(): void;
  /** The back button of a phone, or Escape. */
  onBack?(): void;
  /** `visible` is off, and the system has taken the layer away. */
  onGone?(): void;
}

/**
 * A clear window over the whole screen. It takes the focus and gives it back; what lies behind it is out of reach for
 * fingers, keyboard and screen reader.
 */
export function Layer({
  name,
  visible = true,
  children,
  animationType,
  onClose,
  onBack,
  onGone,
}: LayerProps): ReactNode {
  const panel = useRef<ViewInstance>(null);
  const isPresented = useRef(false);

  // Only an iPhone needs time for that, and says when it is done. It says nothing of a layer that it never showed.
  useEffect(() => {
    if (!visible && !(Platform.OS === 'ios' && isPresented.current)) onGone?.();
  }, [visible]);

  return (
    <Modal
      visible={visible}
      animationType={animationType}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBack?.()}
      onShow={() => {
        isPresented.current = true;
        if (panel.current) AccessibilityInfo.sendAccessibilityEvent(panel.current, 'focus');
      }}
      onDismiss={() => {
        isPresented.current = false;
        onGone?.();
      }}
    >
      <View
        ref={panel}
        role="dialog"
        aria-modal
        aria-label={name}
        onAccessibilityEscape={() => onClose?.()}
        style={styles.panel}
      >
        {children}
      </View>
    </Modal>
  );
}

/** Waits for a layer that was unmounted while it was shown. An iPhone takes it away with the next frame, and doesn't say so. */
export function afterRemoval(done: () => void) {
  if (Platform.OS === 'ios') requestAnimationFrame(() => requestAnimationFrame(done));
  else done();
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
