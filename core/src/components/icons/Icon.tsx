import type { ReactNode } from 'react';
import { type ColorValue, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Theme } from '@/theme/palette';
import { type Glyph, type GlyphName, glyphs } from './glyphs';

/** Lines grow more slowly than the icon, so that small icons stay clear and large ones light. */
export const lineFor = (size: number) => 1.6 * Math.sqrt(24 / size);

interface Ink {
  color: ColorValue;
  strokeWidth: number | string;
  /** The colour of the marks on filled shapes. */
  ground?: ColorValue;
  /** Lengths of strokes and gaps, for a broken line. */
  dashes?: string;
}

export const drawGlyph = (
  { solid, inset, line, cut }: Glyph,
  { color, strokeWidth, dashes, ground = Theme.monochromeColors.white }: Ink,
): ReactNode => {
  const stroke = { strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <>
      {solid && <Path d={solid} fill={color} fillRule="evenodd" stroke="none" />}
      {inset && <Path d={inset} fill={ground} stroke="none" />}
      {line && <Path d={line} stroke={color} strokeDasharray={dashes} {...stroke} />}
      {cut && <Path d={cut} stroke={ground} {...stroke} />}
    </>
  );
};

export interface IconProps {
  name: GlyphName;
  size?: number;
  /** For an icon that is not square; the drawing fits inside. */
  width?: number;
  height?: number;
  color?: ColorValue;
  ground?: ColorValue;
  strokeWidth?: number;
  /** The part of the grid that is shown, for an icon without air around it. */
  viewBox?: string;
  /** What a screen reader says. An icon that repeats the text beside it has none. */
  label?: string;
}

/** How large the whole grid is when a part of it fills the icon. */
const gridSize = (viewBox: string, width: number, height: number) => {
  const [, , across = 24, along = 24] = viewBox.split(' ').map(Number);
  return 24 * Math.min(width / across, height / along);
};

/** One of the app's drawings. */
export function Icon({
  name,
  size = 24,
  width = size,
  height = size,
  color = Theme.primaryColors.darkChambray,
  ground,
  viewBox = '0 0 24 24',
  strokeWidth = lineFor(gridSize(viewBox, width, height)),
  label,
}: IconProps) {
  const drawing = (
    <Svg width={width} height={height} viewBox={viewBox} fill="none">
      {drawGlyph(glyphs[name], { color, strokeWidth, ground })}
    </Svg>
  );
  if (!label) return drawing;
  return (
    <View accessible role="img" aria-label={label}>
      {drawing}
    </View>
  );
}
