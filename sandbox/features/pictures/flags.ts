/** Flags of the countries that the app speaks of, on a field of 60 by 40. */

const stripe = (x: number, y: number, width: number, height: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"/>`;

/** Bands from top to bottom. */
const rows = (...fills: string[]) =>
  fills
    .map((fill, index) => stripe(0, (index * 40) / fills.length, 60, 40 / fills.length + 0.2, fill))
    .join('');

/** Bands from left to right. */
const columns = (...fills: string[]) =>
  fills
    .map((fill, index) => stripe((index * 60) / fills.length, 0, 60 / fills.length + 0.2, 40, fill))
    .join('');

/** A cross that leans to the mast. */
const nordic = (field: string, outer: string, inner?: string) =>
  stripe(0, 0, 60, 40, field) +
  stripe(16, 0, 8, 40, outer) +
  stripe(0, 16, 60, 8, outer) +
  (inner ? stripe(18, 0, 4, 40, inner) + stripe(0, 18, 60, 4, inner) : '');

const saltire = (stroke: string, width: number) =>
  `<path d="M0 0 60 40M60 0 0 40" stroke="${stroke}" stroke-width="${width}"/>`;

const star = (x: number, y: number, size: number, fill: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${fill}" d="M0-5l1.5 3.4 3.7.4-2.8 2.5.8 3.600L0 3l-3.2 1.9.8-3.6-2.8-2.5 3.7-.400z"/>`;

export const flags = {
  AT: rows('#c8102e', '#fff', '#c8102e'),
  BE: columns('#000', '#fdda24', '#ef3340'),
  BG: rows('#fff', '#00966e', '#d62612'),
  CH: `${stripe(0, 0, 60, 40, '#da291c')}${stripe(26, 8, 8, 24, '#fff')}${stripe(18, 16, 24, 8, '#fff')}`,
  CZ: `${rows('#fff', '#d7141a')}<path d="M0 0 30 20 0 40z" fill="#11457e"/>`,
  DE: rows('#000', '#dd0000', '#ffce00'),
  DK: nordic('#c8102e', '#fff'),
  EE: rows('#0072ce', '#000', '#fff'),
  ES: `${stripe(0, 0, 60, 40, '#aa151b')}${stripe(0, 10, 60, 20, '#f1bf00')}`,
  FI: nordic('#fff', '#002f6c'),
  FR: columns('#002654', '#fff', '#ce1126'),
  GB: `${stripe(0, 0, 60, 40, '#012169')}${saltire('#fff', 8)}${saltire('#c8102e', 3)}${stripe(24, 0, 12, 40, '#fff')}${stripe(0, 14, 60, 12, '#fff')}${stripe(27, 0, 6, 40, '#c8102e')}${stripe(0, 17, 60, 6, '#c8102e')}`,
  GR: `${rows('#0d5eaf', '#fff', '#0d5eaf', '#fff', '#0d5eaf', '#fff', '#0d5eaf', '#fff', '#0d5eaf')}${stripe(0, 0, 22.2, 22.2, '#0d5eaf')}${stripe(8.9, 0, 4.4, 22.2, '#fff')}${stripe(0, 8.9, 22.2, 4.4, '#fff')}`,
  HU: rows('#ce2939', '#fff', '#477050'),
  IE: columns('#169b62', '#fff', '#ff883e'),
  IN: `${rows('#ff9933', '#fff', '#138808')}<circle cx="30" cy="20" r="4.5" fill="none" stroke="#000080" stroke-width="1.5"/>`,
  IT: columns('#008c45', '#f4f5f0', '#cd212a'),
  LT: rows('#fdb913', '#006a44', '#c1272d'),
  LU: rows('#ef3340', '#fff', '#00a3e0'),
  LV: `${stripe(0, 0, 60, 40, '#9e3039')}${stripe(0, 16, 60, 8, '#fff')}`,
  NL: rows('#ae1c28', '#fff', '#21468b'),
  NO: nordic('#ba0c2f', '#fff', '#00205b'),
  PL: rows('#fff', '#dc143c'),
  PT: `${stripe(0, 0, 60, 40, '#da291c')}${stripe(0, 0, 24, 40, '#046a38')}<circle cx="24" cy="20" r="7" fill="#ffe900"/><circle cx="24" cy="20" r="3.5" fill="#da291c"/>`,
  RO: columns('#002b7f', '#fcd116', '#ce1126'),
  SE: nordic('#006aa7', '#fecc02'),
  TR: `${stripe(0, 0, 60, 40, '#e30a17')}<circle cx="22" cy="20" r="10" fill="#fff"/><circle cx="25" cy="20" r="8" fill="#e30a17"/>${star(36, 20, 1, '#fff')}`,
  US: `${rows(...Array.from({ length: 13 }, (_, index) => (index % 2 ? '#fff' : '#b22234')))}${stripe(0, 0, 26, 21.5, '#3c3b6e')}${[5, 11, 17].map((y) => [5, 13, 21].map((x) => star(x, y, 0.5, '#fff')).join('')).join('')}`,
} as const satisfies Record<string, string>;

export type FlagName = keyof typeof flags;

export const drawFlag = (country: FlagName): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="40" viewBox="0 0 60 40">${flags[country]}</svg>`;
