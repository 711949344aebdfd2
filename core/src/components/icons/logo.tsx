import type { ComponentProps } from 'react';
import type { ColorValue } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { makeIcon } from './makeIcon';

/** The head of the v. */
const lime = '#BCF034';

/** The name in lines with round ends; the v throws up its arms. */
const word = [
  'M10.5 5v20.5a8.5 8.5 0 0 0 8.5 8.5h1M4 14h15.5',
  'M33 14v10a10 10 0 0 0 20 0V14',
  'M65 14l11 20 11-20',
  'M98 24a10.25 10.25 0 1 0 20.5 0a10.25 10.25 0 1 0-20.5 0z',
  'M132 34V24a10 10 0 0 1 10-10h2',
  'M174.5 24a10.25 10.25 0 1 0-20.5 0a10.25 10.25 0 1 0 20.5 0zM174.5 14V34',
].join('');
const wordSpace = '0 1 178.5 37';

const drawWordMark = (color: ColorValue, head: ColorValue, strokeWidth = 7) => (
  <>
    <Path d={word} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
    <Circle cx={76} cy={8} r={strokeWidth * 0.62} fill={head} />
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
  <Svg width={width} height={height} viewBox={wordSpace} fill="none">
    {drawWordMark(color, head, strokeWidth)}
  </Svg>
);

const Logo = makeIcon({
  viewBox: wordSpace,
  width: 200,
  height: 40,
  testId: TEST_IDS.TUVORA_LOGO_SVG_ICON,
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
  <Svg width={size} height={size} viewBox="14 12 72 78" fill="none">
    <Path
      d="M25.5 43L50 78l24.5-35"
      stroke={color}
      strokeWidth={13}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={50} cy={28.5} r={9.5} fill={head} />
  </Svg>
);
