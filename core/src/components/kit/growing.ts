import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Makes a set height the least one, so that large or long text makes a control higher and is never cut. */
export function growing(style: StyleProp<ViewStyle>): ViewStyle {
  const { height, ...rest } = StyleSheet.flatten(style) ?? {};
  return typeof height === 'number'
    ? { paddingVertical: 4, ...rest, minHeight: height }
    : { height, ...rest };
}
