import type { ReactNode } from 'react';
import { G, Path } from 'react-native-svg';

/** Capitals drawn with lines like the icons, for marks too small for a font: how wide, and how, 9 high. */
const letters = {
  A: [6.4, 'M0 9L3.2 0l3.2 9M1.2 6h4'],
  B: [5.6, 'M0 4.2h3a2.1 2.1 0 0 0 0-4.2H0v9h3.2a2.4 2.4 0 0 0 0-4.8'],
  C: [5.8, 'M5.8 1.6a3.4 4.1 0 1 0 0 5.8'],
  D: [6, 'M0 0h2.2a3.8 4.5 0 0 1 0 9H0z'],
  E: [4.8, 'M4.8 0H0v9h4.8M0 4.4h4'],
  F: [4.6, 'M4.6 0H0v9M0 4.4h3.8'],
  G: [6, 'M5.6 1.4a3.4 4.1 0 1 0 .4 5.8V4.8H3.6'],
  H: [5.8, 'M0 0v9M5.8 0v9M0 4.5h5.8'],
  I: [0, 'M0 0v9'],
  K: [5.4, 'M0 0v9M5.2 0L0 5.2M2 3.4L5.4 9'],
  L: [4.4, 'M0 0v9h4.4'],
  M: [7, 'M0 9V0l3.5 5.4L7 0v9'],
  N: [5.8, 'M0 9V0l5.8 9V0'],
  O: [6.8, 'M0 4.5a3.4 4.5 0 1 0 6.8 0a3.4 4.5 0 1 0-6.8 0z'],
  P: [5.2, 'M0 9V0h2.7a2.5 2.5 0 0 1 0 5H0'],
  R: [5.4, 'M0 9V0h2.8a2.45 2.45 0 0 1 0 4.9H0M3 4.9L5.4 9'],
  S: [
    5.2,
    'M5 1.5C4.5.5 3.7 0 2.6 0 1.2 0 .2.9.2 2.2c0 3 5 1.5 5 4.5C5.2 8.1 4.1 9 2.6 9 1.4 9 .5 8.5 0 7.4',
  ],
  T: [5.8, 'M0 0h5.8M2.9 0v9'],
  U: [5.8, 'M0 0v6a2.9 3 0 0 0 5.8 0V0'],
  V: [6.2, 'M0 0l3.1 9 3.1-9'],
  X: [5.4, 'M0 0l5.4 9M5.4 0L0 9'],
  Y: [5.8, 'M0 0l2.9 4.6L5.8 0M2.9 4.6V9'],
} satisfies Record<string, [width: number, line: string]>;

type Letter = keyof typeof letters;
const gap = 2.6;

interface Word {
  /** Each letter in the colour of its place, the last colour for the rest. */
  colors: string[];
  /** The middle of the word. */
  x: number;
  y: number;
  height: number;
  strokeWidth: number;
}

/** A word of capitals, centred on a point. */
export function drawWord(word: string, { colors, x, y, height, strokeWidth }: Word): ReactNode {
  const scale = height / 9;
  const signs = [...word].map((letter) => letters[letter as Letter]);
  const width = signs.reduce((sum, [wide]) => sum + wide + gap, -gap);
  let left = -width / 2;
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      {signs.map(([wide, line], place) => {
        const at = left;
        left += wide + gap;
        return (
          <Path
            key={place}
            transform={`translate(${at} -4.5)`}
            d={line}
            stroke={colors[place] ?? colors.at(-1)}
            strokeWidth={strokeWidth / scale}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        );
      })}
    </G>
  );
}
