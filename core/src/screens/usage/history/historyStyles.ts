import { StyleSheet } from 'react-native';

/** Of both screens of the usage history. Their frame and its colours are those of every `Screen`. */
export const styles = StyleSheet.create({
  /** The usage brings its own margins. */
  scrollView: { padding: 0, paddingBottom: 20 },
  usageDetailContainerStyle: { marginTop: -10, marginBottom: 30 },
});
