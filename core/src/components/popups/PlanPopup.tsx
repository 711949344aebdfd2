import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { Modal } from '@/components/modal/Modal';
import type { LayerName } from '@/components/modal/ScreenLayer';
import { TEST_IDS } from '@/components/testIds';
import { headingOf, type PlanEntry, PlanList, type PlanListProps } from './PlanList';

interface PlanPopupProps<Plan extends PlanEntry> extends PlanListProps<Plan> {
  isVisible?: boolean;
  /** Called on every way out, and once more when the pop-up has gone. */
  onClose?(): void;
  /** Only its own controls close it, and a screen reader: `onClose` is for that alone. */
  isHeld?: boolean;
  /** The pop-up has gone: the place for whatever follows a closing. */
  onDismiss?(): void;
  children?: ReactNode;
  childrenStyle?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
}

/** With `content` it shows `children` and nothing else; without it, plans to choose from. */
type Mode = { content: true; name: LayerName } | { content?: false; name?: undefined };

/** The app's general pop-up: it slides up from below, and goes when its caller says so. */
export function PlanPopup<Plan extends PlanEntry = PlanEntry>({
  isVisible = false,
  onClose,
  isHeld,
  onDismiss,
  content,
  name,
  children,
  childrenStyle,
  modalStyle,
  ...list
}: PlanPopupProps<Plan> & Mode) {
  const leave = isHeld ? null : onClose;
  return (
    <Modal
      name={content ? name : headingOf(list.isPlan)}
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={leave}
      onBackButtonPress={leave}
      onDismiss={() => {
        leave?.();
        onDismiss?.();
      }}
      style={[styles.sheet, modalStyle]}
    >
      {content ? (
        <View
          {...testIDForContainer(TEST_IDS.CONTAINER)}
          importantForAccessibility="no"
          style={childrenStyle}
        >
          {children}
        </View>
      ) : (
        <PlanList {...list} onClose={onClose} />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, margin: 0, justifyContent: 'flex-end', borderRadius: 50 },
});
