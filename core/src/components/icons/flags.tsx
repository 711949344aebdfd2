import type { ReactNode } from 'react';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { TEST_IDS } from '@/components/testIds';
import { circle } from './glyphs';
import { makeIcon } from './makeIcon';

/** A colour and what it fills, or the line that it draws when a width follows. */
type Paint = [color: string, shape: string, line?: number];

const across = (...colors: string[]): Paint[] =>
  colors.map((color, place) => [color, `M0 ${(20 / colors.length) * place}h30V20H0z`]);
const upright = (...colors: string[]): Paint[] =>
  colors.map((color, place) => [color, `M30 0v20H${(30 / colors.length) * place}V0z`]);
const ground = (color: string): Paint => [color, 'M0 0h30v20H0z'];

const union: Paint[] = [
  ground('#012169'),
  ['#fff', 'M0 0l30 20M30 0L0 20', 4],
  ['#C8102E', 'M0 0l30 20M30 0L0 20', 1.4],
  ['#fff', 'M15 0v20M0 10h30', 6.6],
  ['#C8102E', 'M15 0v20M0 10h30', 4],
];

/** Flags on a cloth of 30 by 20. */
const flags = {
  GB: union,
  DE: across('#000', '#D00', '#FFCE00'),
  NL: across('#AE1C28', '#fff', '#21468B'),
  FR: upright('#0055A4', '#fff', '#EF4135'),
  DK: [ground('#C8102E'), ['#fff', 'M11 0v20M0 10h30', 3]],
  AU: [
    ground('#012169'),
    ['#fff', 'M0 0l15 10M15 0L0 10M7.5 0v10M0 5h15', 1.8],
    ['#C8102E', 'M7.5 0v10M0 5h15', 1],
    [
      '#fff',
      [
        circle(7.5, 15, 1.5),
        circle(22.5, 4, 1),
        circle(19, 9, 1),
        circle(26, 8, 1),
        circle(22.5, 15.5, 1.1),
      ].join(''),
    ],
  ],
  CA: [
    ground('#D80621'),
    ['#fff', 'M7.5 0h15v20h-15z'],
    [
      '#D80621',
      'M15 3.5l1.5 2.6 1.7-.8-.6 3.6 1.9-1.6.4 1.2 2-.3-.7 2 .9.6-3.6 2.7.3 1.3-3.4-.4.1 2.9h-1l.1-2.9-3.4.4.3-1.3-3.6-2.7.9-.6-.7-2 2 .3.4-1.2 1.9 1.6-.6-3.6 1.7.8z',
    ],
  ],
  CZ: [...across('#fff', '#D7141A'), ['#11457E', 'M0 0l15 10L0 20z']],
  HU: across('#CD2A3E', '#fff', '#436F4D'),
  IS: [
    ground('#fff'),
    ['#0038B8', 'M0 2.5h30v2.8H0zM0 14.7h30v2.8H0z'],
    ['#0038B8', 'M15 6.6l2.95 5.1h-5.9zM15 13.4l-2.95-5.1h5.9z', 0.7],
  ],
  LU: across('#ED2939', '#fff', '#00A1DE'),
  NO: [ground('#BA0C2F'), ['#fff', 'M11 0v20M0 10h30', 5], ['#00205B', 'M11 0v20M0 10h30', 2.5]],
  RO: upright('#002B7F', '#FCD116', '#CE1126'),
  SP: [ground('#AA151B'), ['#F1BF00', 'M0 5h30v10H0z']],
  US: [
    ...across('#B22234', '#fff', '#B22234', '#fff', '#B22234', '#fff', '#B22234', '#fff', '#B22234'),
    ['#3C3B6E', 'M0 0h14v11.1H0z'],
    ['#fff', [2.5, 7, 11.5].flatMap((x) => [2.3, 5.55, 8.8].map((y) => circle(x, y, 0.8))).join('')],
  ],
} satisfies Record<string, Paint[]>;

export type FlagCode = keyof typeof flags;

const drawFlag = (code: FlagCode): ReactNode =>
  (flags[code] as Paint[]).map(([color, shape, line]) => (
    <Path
      key={color + shape}
      d={shape}
      fill={line ? 'none' : color}
      stroke={line ? color : 'none'}
      strokeWidth={line}
    />
  ));

const shade = 'rgba(38, 38, 38, 0.2)';

/** A flag in a frame with round corners, for a list of countries with their dialling codes. */
const framed = (code: FlagCode, testId: string) =>
  makeIcon({
    viewBox: '0 0 32 18',
    width: 32,
    height: 18,
    testId,
    draw: () => (
      <>
        <Defs>
          <ClipPath id="flagFrame">
            <Rect width={32} height={18} rx={2} />
          </ClipPath>
        </Defs>
        <G clipPath="url(#flagFrame)">
          <G transform="scale(1.0667 0.9)">{drawFlag(code)}</G>
        </G>
        <Rect x={0.5} y={0.5} width={31} height={17} rx={1.5} stroke={shade} />
      </>
    ),
  });

export const GB = framed('GB', TEST_IDS.GB_FLAG_SVG);
export const FR = framed('FR', TEST_IDS.FR_FLAG_SVG);
export const DE = framed('DE', TEST_IDS.DE_FLAG_SVG);
export const DK = framed('DK', TEST_IDS.DK_FLAG_SVG);
export const NL = framed('NL', TEST_IDS.NL_FLAG_SVG);

/** A round flag beside a country's name. */
export const Flag = ({ code, size = 20 }: { code: FlagCode; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" fill="none">
    <Defs>
      <ClipPath id="flagRound">
        <Path d={circle(10, 10, 10)} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#flagRound)">
      <G transform={`translate(${code === 'US' || code === 'AU' || code === 'CZ' ? 0 : -5} 0)`}>
        {drawFlag(code)}
      </G>
    </G>
    <Path d={circle(10, 10, 9.5)} stroke={shade} />
  </Svg>
);
