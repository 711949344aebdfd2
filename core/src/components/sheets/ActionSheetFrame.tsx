import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import ActionSheet, { type ActionSheetProps } from 'react-native-actions-sheet';
import { COLORS } from '@/theme/palette';

/** A sheet from below that a finger can draw down. */
export function ActionSheetFrame({ children, ...inputs }: ActionSheetProps & { children: ReactNode }) {
  return (
    <ActionSheet
      gestureEnabled
      backdropProps={backdropProps}
      indicatorStyle={styles.handle}
      containerStyle={styles.sheet}
      {...inputs}
    >
      {children}
    </ActionSheet>
  );
}

/** A way out for fingers; keys and screen readers have others. */
const backdropProps = { accessible: false, focusable: false, tabIndex: -1 } as const;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, paddingHorizontal: 20 },
  handle: {
    width: '20%',
    height: 5,
    borderRadius: 3,
    marginVertical: 12,
    backgroundColor: COLORS.tuvoraGrey3,
  },
});
