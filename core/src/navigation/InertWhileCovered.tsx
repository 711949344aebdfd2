import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { inert } from '@/platform/screen/inert';
import { usePageFocus } from '@/platform/screen/pageFocus';

/**
 * A page stays drawn under another tab or an overlay; this keeps the keyboard out of it, and leads it to the page in
 * front. Remove when React Navigation makes covered pages inert.
 */
export function InertWhileCovered({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const ref = usePageFocus(isFocused);
  return (
    <View ref={ref} {...inert(!isFocused)} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
