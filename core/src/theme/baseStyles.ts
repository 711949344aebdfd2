import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

/* Measures and small styles of the classic look. */

export const base = {
  stdMarginHeight: 14,
  stdMarginWidth: 19,
  stdBorderRadius: 8,
  mediumBorderRadius: 12,
  highBorderRadius: 14,
  stdBorderWidth: 1,
  stdFontSize: 16,
  stdTextWeight: '400',
  mediumTextWeight: '700',
  highTextWeight: '900',
} as const;

export const gs = {
  baseContainer: { margin: 19 },
  ButtonText: {},
  iconStyle: { width: 12, height: 12, resizeMode: 'contain' },
  mb20: { marginBottom: 20 },
  button: { height: 45, color: '#FFFFFF' },
  activeButton: { backgroundColor: '#00A6EB' },
  disabledButton: { backgroundColor: '#00A6EB' },
} satisfies Record<string, ViewStyle | TextStyle | ImageStyle>;

export const paddingBottom = { paddingBottom: 20 };
