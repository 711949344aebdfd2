import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { box, circle } from '@/components/icons/glyphs';
import { primitiveColorTokens } from '@/theme/colorTokens';

const {
  brand,
  error,
  lucid_lime: lime,
  neural_green: green,
  'think-pink': pink,
  warning,
  white,
} = primitiveColorTokens;

/** The few colours of all pictures. */
export const tint = {
  ink: primitiveColorTokens['black-800'].$value,
  night: '#0D1167',
  brand: brand['primary-brand-600'].$value,
  blue: brand['primary-brand-500'].$value,
  lake: brand['primary-brand-300'].$value,
  sky: brand['primary-brand-200'].$value,
  mist: brand['primary-brand-100'].$value,
  lime: lime['lucid-lime-500'].$value,
  pink: pink['think-pink-300'].$value,
  blush: pink['think-pink-100'].$value,
  green: green['neural-green-600'].$value,
  red: error['error-500'].$value,
  sun: warning['warning-400'].$value,
  white: white.white.$value,
};

export interface PictureProps {
  width?: number;
  height?: number;
  testID?: string;
}

export const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A line of the pictures: as the icons', only larger. */
export const Line = ({ d, color = tint.ink, fill = 'none', width = 3, ...more }: LineProps) => (
  <Path d={d} stroke={color} strokeWidth={width} fill={fill} {...round} {...more} />
);
interface LineProps {
  d: string;
  color?: string;
  fill?: string;
  width?: number;
  strokeDasharray?: string;
  opacity?: number;
}

/** The frame of a picture, with the soft ground that its things stand on. */
export function Picture({
  space: [across, along],
  width = across,
  height = along,
  testID,
  ground = true,
  children,
}: PictureProps & { space: [number, number]; ground?: boolean; children: ReactNode }) {
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${across} ${along}`} fill="none" testID={testID}>
      {ground && (
        <>
          <Ellipse cx={across / 2} cy={along * 0.47} rx={across * 0.42} ry={along * 0.42} fill={tint.mist} />
          <Ellipse cx={across / 2} cy={along - 14} rx={across * 0.36} ry={9} fill={tint.sky} />
        </>
      )}
      {children}
    </Svg>
  );
}

interface PlaceProps {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
  children?: ReactNode;
}

const at = ({ x, y, scale = 1, turn = 0 }: PlaceProps) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${scale})`;

/** The v of the brand's name as a little person of 50 by 60; the arms are up when all is well. */
export const Someone = ({
  glad = true,
  color = tint.blue,
  ...place
}: PlaceProps & { glad?: boolean; color?: string }) => (
  <G transform={at(place)}>
    <Path d={glad ? 'M7 22l18 31 18-31' : 'M9 53l16-30 16 30'} stroke={color} strokeWidth={12} {...round} />
    <Circle cx={25} cy={glad ? 10 : 8} r={8} fill={tint.lime} />
  </G>
);

/** A phone of 80 by 150 whose screen shows what it is given. */
export const Phone = ({ children, screen = tint.white, ...place }: PlaceProps & { screen?: string }) => (
  <G transform={at(place)}>
    <Line d={box(0, 0, 80, 150, 14)} fill={screen} />
    <Line d="M33 140h14" />
    {children}
  </G>
);

/** A SIM card of 44 by 56. */
export const SimCard = ({ fill = tint.white, ...place }: PlaceProps & { fill?: string }) => (
  <G transform={at(place)}>
    <Line
      d="M8 0h20a6 6 0 0 1 4.2 1.8l10 10A6 6 0 0 1 44 16v32a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z"
      fill={fill}
    />
    <Line d={`${box(11, 25, 22, 20, 4)}M11 35h22`} fill={tint.sun} />
  </G>
);

export const Cloud = ({ fill = tint.white, ...place }: PlaceProps & { fill?: string }) => (
  <G transform={at(place)}>
    <Line d="M14 36a13 13 0 0 1-1-26 18 18 0 0 1 34.5 3A12 12 0 0 1 46 36z" fill={fill} />
  </G>
);

/** Small things that fly about: dots, rings and strokes in the brand's colours. */
export const Confetti = ({
  pieces,
}: {
  pieces: [x: number, y: number, kind: 'dot' | 'ring' | 'dash' | 'plus', color: string, turn?: number][];
}) => (
  <>
    {pieces.map(([x, y, kind, color, turn = 0]) => (
      <G key={`${x} ${y}`} transform={`translate(${x} ${y}) rotate(${turn})`}>
        {kind === 'dot' && <Circle r={3.5} fill={color} />}
        {kind === 'ring' && <Path d={circle(0, 0, 4)} stroke={color} strokeWidth={3} />}
        {kind === 'dash' && <Line d="M-6 0h12" color={color} width={4} />}
        {kind === 'plus' && <Line d="M-5 0H5M0-5V5" color={color} />}
      </G>
    ))}
  </>
);

/** A round sign on a corner: a tick, a cross or an exclamation mark. */
export const Badge = ({
  sign,
  color,
  ...place
}: PlaceProps & { sign: 'tick' | 'cross' | 'alert'; color: string }) => (
  <G transform={at(place)}>
    <Circle r={21} fill={color} stroke={tint.white} strokeWidth={4} />
    <Line
      d={{ tick: 'M-8.5 1l6 6L9-6', cross: 'M-7-7L7 7M7-7L-7 7', alert: 'M0-9.5V2M0 9.5v.1' }[sign]}
      color={tint.white}
      width={4.5}
    />
  </G>
);

export const Shade = ({
  x,
  y,
  width,
  height,
  fill = tint.sky,
  radius = 4,
}: {
  x: number;
  y: number;
  width: number;
  height: number;
  fill?: string;
  radius?: number;
}) => <Rect x={x} y={y} width={width} height={height} rx={radius} fill={fill} />;
