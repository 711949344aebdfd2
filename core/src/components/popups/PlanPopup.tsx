import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { Modal, sheetProps } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { type PlanEntry, PlanList, type PlanListProps } from './PlanList';

interface PlanPopupProps<Plan extends PlanEntry> extends PlanListProps<Plan> {
  isVisible?: boolean;
  /** Called on every way out, and once more when the pop-up has gone. */
  onClose?(): void;
  /** Shows `children` and nothing else; without it, plans to choose from. */
  content?: boolean;
  children?: ReactNode;
  childrenStyle?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
}

/** The app's general pop-up: it slides up from below, and goes when its caller says so. */
export function PlanPopup<Plan extends PlanEntry = PlanEntry>({
  isVisible = false,
  onClose,
  content,
  children,
  childrenStyle,
  modalStyle,
  ...list
}: PlanPopupProps<Plan>) {
  return (
    <Modal {...sheetProps(isVisible, onClose)} useNativeDriver style={[styles.sheet, modalStyle]}>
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
