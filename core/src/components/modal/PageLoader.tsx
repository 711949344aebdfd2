import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePatience } from '@/common/hooks/usePatience';
import { AppLoader } from './AppLoader';

/** Most pages are here in less than this: the screen would only flash dark. */
const UNTIL_NOTICED = 250;

interface PageLoaderProps {
  isTextVisible?: boolean;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** Keeps presses from a page while it loads, and shows once that takes long enough to be noticed. */
export function PageLoader({ isTextVisible, ref }: PageLoaderProps) {
  const isNoticed = !usePatience(true, UNTIL_NOTICED);
  // Two layers: on iOS touches pass through what can't be seen.
  return (
    <View ref={ref} collapsable={false} style={StyleSheet.absoluteFill}>
      <View style={[styles.loader, !isNoticed && styles.unseen]}>
        <AppLoader isTextVisible={isTextVisible} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1 }, unseen: { opacity: 0 } });
