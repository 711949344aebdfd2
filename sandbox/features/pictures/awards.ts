import { escapeHtml } from '../services/servicePage';
import { at, paint, sparkle } from './shapes';

/** One leaf of a laurel, at its place on the ring. */
const leaf = (turn: number) =>
  `<path transform="rotate(${turn}) translate(0 -50)" d="M-9 0C-5-7 5-7 9 0 5 5-5 5-9 0z" fill="${paint.sun}" stroke="${paint.ink}" stroke-width="1.5"/>`;

const side = [100, 122, 144, 166].flatMap((turn) => [turn, -turn]);
const laurel = [...side, 78, -78, 56, -56].map(leaf).join('');

const line = (words: string, y: number, size: number) =>
  `<text y="${y}" text-anchor="middle" font-size="${size}" font-weight="700" font-family="Tuvora Sans" fill="${paint.ink}">${escapeHtml(words)}</text>`;

/** A prize in a laurel: what for, in two short lines, and when. */
export const drawAward = (first: string, second: string, year: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="127" height="122" viewBox="0 0 127 122">${at(
    63.5,
    62,
    laurel + at(0, -50, sparkle(paint.pink)) + line(first, -8, 14) + line(second, 8, 14) + line(year, 26, 11),
  )}</svg>`;
