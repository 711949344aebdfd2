import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Covers the screen while the code of the next one loads. */
export function LoadingFallback() {
  return (
    <View style={styles.layer} accessibilityRole="progressbar">
      <View style={styles.box}>
        <ActivityIndicator size="large" color="#1b4dd6" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: {
    width: 70,
    height: 70,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
});
