import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { COLORS, Theme } from '@/theme/palette';

const words = { ...roboto('400'), fontSize: 14, lineHeight: 20, color: Theme.primaryColors.darkChambray };

export const styles = StyleSheet.create({
  card: {
    maxHeight: '100%',
    gap: 16,
    padding: 20,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: COLORS.tuvoraWhite,
  },
  header: { flexDirection: 'row', paddingHorizontal: 32 },
  heading: { flex: 1 },
  cross: { position: 'absolute', top: 2, right: 0 },
  title: {
    ...roboto('700'),
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 24,
    color: Theme.primaryColors.tuvoraChambray,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { gap: 16 },
  text: { ...words, textAlign: 'center' },
  richText: words,
  terms: { ...words, ...roboto('700') },
  required: { color: Theme.secondaryColors.fuschia },
});
