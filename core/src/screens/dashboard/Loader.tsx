import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLoader } from '@/components/modal/AppLoader';
import { useDashboard } from './model/DashboardModel';

/** Every return to the page loads it anew, mostly in less than this: the screen would only flash dark. */
const UNTIL_NOTICED = 250;

/** Keeps presses from the page while it loads. */
export const Loader = () => (useDashboard(({ loaderVisible }) => loaderVisible) ? <Cover /> : null);

function Cover() {
  const [isNoticed, setNoticed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setNoticed(true), UNTIL_NOTICED);
    return () => clearTimeout(timer);
  }, []);
  // Two layers: on iOS touches pass through what can't be seen.
  return (
    <View collapsable={false} style={StyleSheet.absoluteFill}>
      <View style={[styles.loader, !isNoticed && styles.unseen]}>
        <AppLoader isTextVisible />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1 }, unseen: { opacity: 0 } });
