import type { LayoutChangeEvent } from 'react-native';
import type * as phone from './textLines';

/** A browser knows how high a text is, not its lines. */
export const reportsLines: typeof phone.reportsLines = (report, lineHeight) => ({
  onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    report({ nativeEvent: { lines: Array(Math.round(layout.height / lineHeight)).fill(null) } }),
});
