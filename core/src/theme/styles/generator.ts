import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { ConvertedTypography, SemanticColorValues } from '@/theme/convertTokens';
import type { TextStyleName } from '@/theme/designTokens';
import type { scaleTokens } from '@/theme/scaleTokens';

/** What the style set of each component is made from. */
export interface StyleGeneratorInput {
  typo: ConvertedTypography;
  spacing: typeof scaleTokens.spacing;
  size: typeof scaleTokens.size;
  borderRadius: typeof scaleTokens.borderRadius;
  semanticColors: SemanticColorValues;
  buttonColors: SemanticColorValues['button'];
  textStyles: Record<TextStyleName, TextStyle>;
}

interface Look extends TextStyle {
  resizeMode?: ImageStyle['resizeMode'];
  tintColor?: string;
}

/** A style set: named styles, also in groups such as sizes and variants, and functions that make styles. */
export interface Looks {
  [name: string]: Look | Looks | ((...args: never[]) => unknown);
}

/** Sizes of the design, for a screen 375 wide, on this screen. */
export { scale as s } from '@/common/screen/scale';

/** A text style in a colour, with what an element changes of it. */
export const txt = <Extra extends TextStyle>(style: TextStyle, color?: string, extra?: Extra) => ({
  ...style,
  ...(color ? { color } : {}),
  ...extra,
});

export const square = (side: number) => ({ width: side, height: side });

export const row = { flexDirection: 'row' } satisfies ViewStyle;
/** A row whose children stand on its middle line. */
export const middleRow = { flexDirection: 'row', alignItems: 'center' } satisfies ViewStyle;
export const centred = { alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle;
/** Lies over the whole parent. */
export const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } satisfies ViewStyle;
