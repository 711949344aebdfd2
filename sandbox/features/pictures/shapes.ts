/** The things that the pictures are put together from. Each is drawn around its own place, (x, y). */

export const paint = {
  ink: '#24243d',
  navy: '#161c86',
  blue: '#3a7afe',
  sky: '#bfd3fc',
  mist: '#e7ebff',
  lime: '#bcf034',
  leaf: '#e7f9ae',
  green: '#1ee98a',
  mint: '#bff9df',
  pink: '#ff6ee3',
  rose: '#ffcaf5',
  sun: '#fadd64',
  sand: '#f4f0ed',
  stone: '#dacec6',
  white: '#ffffff',
} as const;

type Shape = string;

export const at = (x: number, y: number, shape: Shape, { turn = 0, size = 1 } = {}): Shape =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${shape}</g>`;

export const circle = (x: number, y: number, radius: number, fill: string): Shape =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, round = 8): Shape =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`;

export const area = (path: string, fill: string): Shape => `<path d="${path}" fill="${fill}"/>`;

export const line = (path: string, stroke: string, width = 6): Shape =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Waves of a signal that opens upwards. */
export const signal = (stroke: string, count = 3): Shape =>
  Array.from({ length: count }, (_, index) => {
    const radius = 16 + index * 15;
    return line(
      `M${-radius * 0.7} ${-radius * 0.7}A${radius} ${radius} 0 0 1 ${radius * 0.7} ${-radius * 0.7}`,
      stroke,
    );
  }).join('');

/** A phone of 84 by 166 around its middle; `screen` is drawn on it, from (-36, -76) to (36, 76). */
export const phone = (fill: string, screen: Shape = ''): Shape =>
  box(-42, -83, 84, 166, paint.ink, 18) +
  box(-36, -77, 72, 154, fill, 13) +
  screen +
  box(-11, -72, 22, 6, paint.ink, 3);

/** A SIM of 92 by 118 with its corner cut. */
export const sim = (fill: string, chip: string = paint.sun): Shape =>
  area('M-34-59h46l34 34v72a12 12 0 0 1-12 12h-68a12 12 0 0 1-12-12v-94a12 12 0 0 1 12-12z', fill) +
  box(-26, -6, 52, 44, chip, 9) +
  line('M-26 9h16M10 9h16M-26 23h16M10 23h16M0-6v10M0 28v10', paint.ink, 2.5) +
  `<rect x="-10" y="4" width="20" height="24" rx="5" fill="none" stroke="${paint.ink}" stroke-width="2.5"/>`;

/** A card of 164 by 104 around its middle. */
export const bankCard = (fill: string): Shape =>
  box(-82, -52, 164, 104, fill, 14) +
  box(-64, -28, 32, 24, paint.sun, 6) +
  line('M-62 18h20M-30 18h20M2 18h20M34 18h20', paint.white, 6) +
  line('M-63 35h38', paint.sky, 4);

/** Head and shoulders, 110 wide, standing on y = 0. */
export const person = (top: string, skin: string, hair: string, long = false): Shape =>
  (long ? area('M-31-92a31 31 0 0 1 62 0v40a14 14 0 0 1-14 14h-34a14 14 0 0 1-14-14z', hair) : '') +
  area('M-55 0c0-34 18-50 40-50h30c22 0 40 16 40 50z', top) +
  area('M-11-66h22v18a11 11 0 0 1-22 0z', skin) +
  circle(0, -84, 24, skin) +
  area('M-26-82c-4-22 8-34 26-34s31 13 26 34c-4-10-8-15-14-18-10 5-24 6-32 4-3 4-4 8-6 14z', hair) +
  line('M-7-73a9 8 0 0 0 14 0', paint.ink, 2.6) +
  circle(-8, -85, 2.2, paint.ink) +
  circle(8, -85, 2.2, paint.ink);

export const cloud = (fill: string): Shape =>
  area('M-34 12a16 16 0 0 1 2-32 24 24 0 0 1 44-4 19 19 0 0 1 24 36z', fill);

export const leaves = (fill: string, stem: string = paint.ink): Shape =>
  line('M0 0V-58', stem, 3) +
  area('M0-14c-26 2-34-14-34-28 20 0 32 8 34 28z', fill) +
  area('M0-28c22 0 30-14 30-28-18 0-28 10-30 28z', fill) +
  area('M0-54c-11-8-11-24 0-36 11 12 11 28 0 36z', fill);

export const plane = (fill: string): Shape =>
  area('M-46 2 46-34 14 40-4 14z', fill) + area('M-4 14 46-34-14 8l-2 28z', paint.ink);

export const bubble = (fill: string, text: string = paint.white): Shape =>
  area(
    'M-38-24a14 14 0 0 1 14-14h48a14 14 0 0 1 14 14v18A14 14 0 0 1 24 8H-6l-18 16V8a14 14 0 0 1-14-14z',
    fill,
  ) + line('M-20-21h40M-20-8h24', text, 5);

export const globe = (water: string, land: string): Shape =>
  circle(0, 0, 62, water) +
  area(
    'M-40-47a62 62 0 0 1 36-15c6 12 16 10 12 22s-24 8-24 22 12 8 10 22-20 24-26 12-4-16-16-22-14-10-13-14c3-10 10-19 21-27z',
    land,
  ) +
  area('M18-14c10-10 26-8 42-1a62 62 0 0 1-14 56c-8 4-12-6-10-16s-22-20-18-39z', land) +
  area('M-14 50c8-6 20-4 26 4a62 62 0 0 1-30 6z', land);

export const coin = (fill: string): Shape =>
  circle(0, 0, 22, paint.ink) + circle(-2, -3, 21, fill) + line('M-10-3a8 8 0 1 0 8-8', paint.ink, 4);

export const gift = (fill: string, ribbon: string): Shape =>
  box(-46, -34, 92, 70, fill, 8) +
  box(-54, -50, 108, 26, fill, 8) +
  line('M-54-24H54', paint.ink, 2) +
  box(-9, -50, 18, 86, ribbon, 0) +
  line('M0-50c-30 2-36-30-18-32C-6-84 0-66 0-50c0-16 6-34 18-32 18 2 12 34-18 32z', ribbon, 8);

export const parcel = (fill: string, tape: string): Shape =>
  box(-54, -40, 108, 84, fill, 8) + box(-12, -40, 24, 84, tape, 0) + box(20, 22, 24, 14, paint.white, 3);

export const sparkle = (fill: string): Shape =>
  area('M0-14C2-4 4-2 14 0 4 2 2 4 0 14-2 4-4 2-14 0-4-2-2-4 0-14z', fill);

export const tick = (fill: string): Shape => circle(0, 0, 24, fill) + line('M-10 1l7 7L11-8', paint.ink, 6);
