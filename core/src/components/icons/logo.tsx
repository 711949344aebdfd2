import type { ComponentProps } from 'react';
import type { ColorValue } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { START_TEST_IDS } from '@/components/startTestIds';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { lime, sign, wordMark } from './brandShapes';
import { makeIcon } from './makeIcon';

const drawWordMark = (color: ColorValue, head: ColorValue, strokeWidth = 7) => (
  <>
    <Path
      d={wordMark.line}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={wordMark.head.x} cy={wordMark.head.y} r={strokeWidth * 0.62} fill={head} />
  </>
);

interface WordMarkProps {
  width: number;
  height: number;
  color: ColorValue;
  /** Of the v, where the ground asks for one colour. */
  head?: ColorValue;
  strokeWidth?: number;
}

/** The name of the brand. */
export const WordMark = ({ width, height, color, head = lime, strokeWidth }: WordMarkProps) => (
  <Svg width={width} height={height} viewBox={wordMark.viewBox} fill="none">
    {drawWordMark(color, head, strokeWidth)}
  </Svg>
);

const Logo = makeIcon({
  viewBox: wordMark.viewBox,
  width: 200,
  height: 40,
  testId: START_TEST_IDS.TUVORA_LOGO_SVG_ICON,
  inputs: { color: Theme.primaryColors.tuvoraBlue as string },
  draw: ({ color }) => drawWordMark(color, lime),
});

/** The name on a page: in the blue of the look that the content has chosen, unless it is given a colour. */
export function TuvoraLogoSvg(given: ComponentProps<typeof Logo>) {
  const color = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.bgBrand });
  return <Logo {...given} color={given.color ?? color} />;
}

/** The v alone, for small squares. */
export const BrandSign = ({
  size,
  color,
  head = lime,
}: {
  size: number;
  color: ColorValue;
  head?: ColorValue;
}) => (
  <Svg width={size} height={size} viewBox={sign.viewBox} fill="none">
    <Path
      d={sign.line}
      stroke={color}
      strokeWidth={sign.width}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={sign.head.x} cy={sign.head.y} r={sign.head.radius} fill={head} />
  </Svg>
);
