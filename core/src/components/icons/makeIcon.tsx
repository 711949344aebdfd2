import type { ReactNode } from 'react';
import { type ColorValue, View } from 'react-native';
import Svg, { G, type SvgProps } from 'react-native-svg';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import type { Glyph } from './glyphs';
import { drawGlyph, lineFor } from './Icon';

type Inputs = Record<string, string | number>;
type Given<I extends Inputs> = {
  [Name in keyof I]?: (I[Name] extends number ? number | string : ColorValue) | null;
};

export type MadeIconProps<I extends Inputs = Inputs> = Omit<SvgProps, keyof I> &
  Given<I> & {
    /** What a screen reader says. Without it the icon is decoration. */
    label?: string;
  };

interface IconPlan<I extends Inputs> {
  /** 24 by 24 unless given; null for a drawing that keeps its units whatever its size. */
  viewBox?: string | null;
  /** Without a size the icon fills what its caller gives. */
  width?: number;
  height?: number;
  /** Names the icon for tests. One without a name has no box around its drawing. */
  testId?: string;
  /** The colours and widths that a caller may give, and what they are otherwise. */
  inputs?: I;
  /** What else a caller may give: anything that a drawing knows, its size, or nothing. */
  takes?: 'all' | 'size' | 'nothing';
  /** A drawing of the app, fitted into the view box, or shapes in its units. */
  draw: Glyph | ((ink: I) => ReactNode);
}

const sizeNames = ['width', 'height'];

const present = (record: Record<string, unknown>, taken: (name: string) => boolean) =>
  Object.fromEntries(
    Object.entries(record).filter(([name, value]) => value !== undefined && value !== null && taken(name)),
  );

/** Fits a drawing of the app into a view box, with lines as wide as the view box has them, if that is seen. */
function fitGlyph(glyph: Glyph, viewBox: string, ink: Inputs, size: number, least = 0): ReactNode {
  const [left = 0, top = 0, width = 24, height = 24] = viewBox.split(' ').map(Number);
  const scale = Math.min(width, height) / 24;
  const color = String(ink.color ?? ink.stroke ?? ink.fill);
  const strokeWidth = ink.strokeWidth ? Math.max(Number(ink.strokeWidth) / scale, least) : lineFor(size);
  const drawing = drawGlyph(glyph, { color, strokeWidth });
  if (viewBox === '0 0 24 24') return drawing;
  const [x, y] = [left + (width - 24 * scale) / 2, top + (height - 24 * scale) / 2];
  return <G transform={`translate(${x} ${y}) scale(${scale})`}>{drawing}</G>;
}

function PlannedIcon({ plan, given }: { plan: IconPlan<Inputs>; given: MadeIconProps }) {
  const { viewBox = '0 0 24 24', width, height, testId, inputs = {}, takes = 'all', draw } = plan;
  const { label, ...props } = given as Record<string, unknown> & { label?: string };
  const taken = (name: string) =>
    !(name in inputs) && (takes === 'all' || (takes === 'size' && sizeNames.includes(name)));
  const ink = Object.fromEntries(
    Object.entries(inputs).map(([name, own]) => [name, props[name] || own]),
  ) as Inputs;
  const size = Number(props.height ?? height) || 24;
  /** A large icon that is shown small would have lines like hairs. */
  const leastLine = height && size < height && !props.strokeWidth ? lineFor(size) : 0;

  const drawing = (
    <Svg {...(viewBox && { viewBox })} width={width} height={height} fill="none" {...present(props, taken)}>
      {typeof draw === 'function' ? draw(ink) : fitGlyph(draw, viewBox ?? '0 0 24 24', ink, size, leastLine)}
    </Svg>
  );
  if (label) {
    return (
      <View {...testIDForText(testId ?? '')} role="img" aria-label={label}>
        {drawing}
      </View>
    );
  }
  if (!testId) return drawing;
  return (
    <View {...testIDForContainer(testId)} importantForAccessibility="no">
      {drawing}
    </View>
  );
}

/**
 * Makes the component of an icon with a name, size and colours of its own. A colour or width that is given as
 * absent, empty or zero is the icon's own, since the refreshed look gives none while it is off.
 */
export const makeIcon =
  <I extends Inputs>(plan: IconPlan<I>) =>
  (given: MadeIconProps<I>) => (
    <PlannedIcon plan={plan as unknown as IconPlan<Inputs>} given={given as MadeIconProps} />
  );
