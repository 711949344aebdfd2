/**
 * The app's drawings, in one hand: a grid of 24 by 24 with air of 3 around, lines of one width with round ends,
 * corners of 2.5 on what is made of card or glass.
 */
export interface Glyph {
  /** Filled in the icon's colour; shapes within a shape are holes. */
  solid?: string;
  /** Filled in the colour of the ground, over the filled part. */
  inset?: string;
  /** Stroked in the icon's colour. */
  line?: string;
  /** Stroked over the filled part, in the colour of the ground. */
  cut?: string;
}

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`;

export const box = (x: number, y: number, width: number, height: number, corner = 2.5) => {
  const turn = (right: number, down: number) => `a${corner} ${corner} 0 0 1 ${right} ${down}`;
  const [across, along] = [width - corner * 2, height - corner * 2];
  return [
    `M${x + corner} ${y}h${across}${turn(corner, corner)}v${along}${turn(-corner, corner)}`,
    `h${-across}${turn(-corner, -corner)}v${-along}${turn(corner, -corner)}z`,
  ].join('');
};

/** A full stop, an eye, the point of an exclamation mark: as wide as the line. */
const dot = (x: number, y: number) => `M${x} ${y}h.01`;

const ring = circle(12, 12, 9);
const disc = circle(12, 12, 10);
const tick = 'M8 12.4l2.8 2.8L16 9.4';
const smallCross = 'M9 9l6 6M15 9l-6 6';
const letterI = `M12 11.4v5${dot(12, 7.7)}`;
const triangle =
  'M10.2 4.6L3.1 17a2.1 2.1 0 0 0 1.8 3.1h14.2a2.1 2.1 0 0 0 1.8-3.1L13.8 4.6a2.1 2.1 0 0 0-3.6 0z';
const exclamation = `M12 9.6v4${dot(12, 16.8)}`;
const simCard =
  'M7.75 3h6.2a2 2 0 0 1 1.4.6l2.8 2.8a2 2 0 0 1 .6 1.4v10.7a2.5 2.5 0 0 1-2.5 2.5h-8.5a2.5 2.5 0 0 1-2.5-2.5v-13a2.5 2.5 0 0 1 2.5-2.5z';
const chip = `${box(8.5, 11, 7, 6, 1.4)}M8.5 14h7`;
const phone = box(6.5, 2.5, 11, 19);
const bubble =
  'M6.5 4h11A2.5 2.5 0 0 1 20 6.5V14a2.5 2.5 0 0 1-2.5 2.5h-5.6l-4 3.5a.55.55 0 0 1-.9-.4v-3.1h-.5A2.5 2.5 0 0 1 4 14V6.5A2.5 2.5 0 0 1 6.5 4z';
const pin = 'M12 21.3c4.6-4.2 7-7.7 7-11.3a7 7 0 1 0-14 0c0 3.6 2.4 7.1 7 11.3z';
const star = 'M12 3.3l2.65 5.76 6.29.74-4.66 4.29 1.25 6.21L12 17.2l-5.53 3.1 1.25-6.21L3.06 9.8l6.29-.74z';
const bell =
  'M12 4.3A5.7 5.7 0 0 0 6.3 10c0 2.9-.7 4.5-1.5 5.6a1 1 0 0 0 .8 1.6h12.8a1 1 0 0 0 .8-1.6c-.8-1.1-1.5-2.7-1.5-5.6A5.7 5.7 0 0 0 12 4.3zM12 4.3V2.8M9.8 20a2.5 2.5 0 0 0 4.4 0';
const calendar = `${box(3.5, 5, 17, 15.5)}M3.5 10h17M8 2.8v4M16 2.8v4`;
const openSheet =
  'M13 4H6.5A2.5 2.5 0 0 0 4 6.5v11A2.5 2.5 0 0 0 6.5 20h11a2.5 2.5 0 0 0 2.5-2.5V11.5M18 3.7a1.75 1.75 0 0 1 2.5 2.5L12.8 13.9l-3.4.9.9-3.4z';
const leftChain = 'M10.8 16.6l-1.3 1.3a3.9 3.9 0 0 1-5.5-5.5l1.3-1.3';
const rightChain = 'M13.2 7.4l1.3-1.3a3.9 3.9 0 0 1 5.5 5.5l-1.3 1.3';

export const glyphs = {
  // Directions
  chevronRight: { line: 'M9 5l7 7-7 7' },
  chevronLeft: { line: 'M15 5l-7 7 7 7' },
  chevronDown: { line: 'M5 9l7 7 7-7' },
  chevronUp: { line: 'M5 15l7-7 7 7' },
  arrowRight: { line: 'M4 12h16M14 6l6 6-6 6' },
  arrowLeft: { line: 'M20 12H4M10 6l-6 6 6 6' },
  leave: {
    line: 'M10 4.5H7A2.5 2.5 0 0 0 4.5 7v10A2.5 2.5 0 0 0 7 19.5h10a2.5 2.5 0 0 0 2.5-2.5v-3M14 4h6v6M20 4l-8.5 8.5',
  },
  download: {
    line: 'M12 3.5v12M7 10.5l5 5 5-5M4 15.5V18a2.5 2.5 0 0 0 2.5 2.5h11A2.5 2.5 0 0 0 20 18v-2.5',
  },
  /** The tray breaks off near its lower right corner. */
  downloadOpen: {
    line: 'M12 3.5v12M7 10.5l5 5 5-5M4 15.5V18a2.5 2.5 0 0 0 2.5 2.5h10.3M20 15.5v1.8',
  },
  beyond: { line: 'M12 15.5v-12M7 8.5l5-5 5 5M4 13.5V18a2.5 2.5 0 0 0 2.5 2.5h11A2.5 2.5 0 0 0 20 18v-4.5' },
  share: {
    line: `${circle(17.5, 5.7, 2.7)}${circle(6.2, 12, 2.7)}${circle(17.5, 18.3, 2.7)}M8.6 10.7l6.5-3.7M8.6 13.3l6.5 3.7`,
  },
  renew: { line: 'M20 12a8 8 0 1 1-2.4-5.7l2.4 2.2M20 3.5v5h-5' },

  // Signs
  cross: { line: 'M6 6l12 12M18 6L6 18' },
  plus: { line: 'M12 5v14M5 12h14' },
  minus: { line: 'M5 12h14' },
  check: { line: 'M4.5 12.8l5 5L19.5 7' },
  checkRing: { line: ring + tick },
  checkDisc: { solid: disc, cut: tick },
  crossRing: { line: ring + smallCross },
  crossDisc: { solid: disc, cut: smallCross },
  blocked: { line: `${ring}M7.5 12h9` },
  info: { line: ring + letterI },
  infoDisc: { solid: disc, cut: letterI },
  /** The letter is a hole, so that any ground shows through. */
  infoHole: { solid: disc + box(11.1, 10.6, 1.8, 6.4, 0.9) + circle(12, 7.6, 1.15) },
  question: { line: `${ring}M9.4 9.3a2.7 2.7 0 1 1 3.9 2.5c-.8.5-1.3 1-1.3 2${dot(12, 16.8)}` },
  warning: { line: triangle + exclamation },
  warningFull: { solid: triangle, line: triangle, cut: exclamation },
  clock: { line: `${ring}M12 7v5l3.4 2` },
  lightning: { line: 'M13.5 2.8L5 13.6h6l-.5 7.6L19 10.4h-6z' },
  /** Something more, beside a plan. */
  extra: {
    line: 'M12 4H6.5A2.5 2.5 0 0 0 4 6.5v11A2.5 2.5 0 0 0 6.5 20h11a2.5 2.5 0 0 0 2.5-2.5V12M17.5 3v7M14 6.5h7',
  },
  infinity: {
    line: 'M12 12c-1.8-2.6-3.3-4-5.2-4a4 4 0 0 0 0 8c1.9 0 3.4-1.4 5.2-4s3.3-4 5.2-4a4 4 0 0 1 0 8c-1.9 0-3.4-1.4-5.2-4z',
  },
  star: { line: star },
  starFull: { solid: star, line: star },
  starHalf: { solid: 'M12 3.3V17.2l-5.53 3.1 1.25-6.21L3.06 9.8l6.29-.74z', line: star },

  // Choices
  radioOff: { inset: ring, line: ring },
  radioOn: { solid: disc, inset: circle(12, 12, 4.8) },
  radioRing: { line: ring, solid: circle(12, 12, 4.8) },
  boxOff: { inset: box(3.5, 3.5, 17, 17, 4.5), line: box(3.5, 3.5, 17, 17, 4.5) },
  boxOn: { solid: box(2.7, 2.7, 18.6, 18.6, 5.3), cut: 'M7.5 12.5l3 3 6-6.5' },

  // Controls
  search: { line: `${circle(10.8, 10.8, 6.8)}M15.8 15.8l4.7 4.7` },
  filter: { line: 'M4 4.5h16l-6.2 7.3v6l-3.6 1.9v-7.9z' },
  sliders: {
    line: `M4 7.5h7M16.4 7.5H20M4 16.5h3.6M13 16.5h7${circle(13.7, 7.5, 2.7)}${circle(10.3, 16.5, 2.7)}`,
  },
  gear: {
    line: `M10.54 5.36L10.85 2.87A9.2 9.2 0 0 1 13.15 2.87L13.46 5.36A6.8 6.8 0 0 1 15.67 6.27L17.64 4.73A9.2 9.2 0 0 1 19.27 6.36L17.73 8.33A6.8 6.8 0 0 1 18.64 10.54L21.13 10.85A9.2 9.2 0 0 1 21.13 13.15L18.64 13.46A6.8 6.8 0 0 1 17.73 15.67L19.27 17.64A9.2 9.2 0 0 1 17.64 19.27L15.67 17.73A6.8 6.8 0 0 1 13.46 18.64L13.15 21.13A9.2 9.2 0 0 1 10.85 21.13L10.54 18.64A6.8 6.8 0 0 1 8.33 17.73L6.36 19.27A9.2 9.2 0 0 1 4.73 17.64L6.27 15.67A6.8 6.8 0 0 1 5.36 13.46L2.87 13.15A9.2 9.2 0 0 1 2.87 10.85L5.36 10.54A6.8 6.8 0 0 1 6.27 8.33L4.73 6.36A9.2 9.2 0 0 1 6.36 4.73L8.33 6.27A6.8 6.8 0 0 1 10.54 5.36z${circle(12, 12, 2.9)}`,
  },
  pencil: {
    line: 'M15.6 4.6a2.35 2.35 0 0 1 3.3 0l.5.5a2.35 2.35 0 0 1 0 3.3L8.8 19l-4.8 1 1-4.8zM13.4 6.8l3.8 3.8',
  },
  /** A pencil over an open square. */
  edit: { line: openSheet },
  /** A pencil over a lined sheet. */
  editSheet: { line: `${openSheet}M7.8 16.8h6.4` },
  bin: {
    line: 'M4 6.5h16M9 6.5V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.5M6 6.5l.8 12a2.2 2.2 0 0 0 2.2 2h6a2.2 2.2 0 0 0 2.2-2l.8-12M10 10.5v6M14 10.5v6',
  },
  lock: { line: `${box(4.8, 10.5, 14.4, 10)}M8 10.5v-3a4 4 0 0 1 8 0v3M12 14.5v2` },
  eye: {
    line: `M2.5 12c1.9-3.9 5.3-6.2 9.5-6.2s7.6 2.3 9.5 6.2c-1.9 3.9-5.3 6.2-9.5 6.2S4.4 15.9 2.5 12z${circle(12, 12, 2.9)}`,
  },
  eyeClosed: {
    line: 'M3 9.8c2.2 2.9 5.3 4.5 9 4.5s6.8-1.6 9-4.5M12 14.3v3.5M6.7 13l-1.7 2.9M17.3 13l1.7 2.9',
  },
  moreUpright: { solid: circle(12, 5.3, 1.7) + circle(12, 12, 1.7) + circle(12, 18.7, 1.7) },
  more: { solid: circle(5.3, 12, 1.7) + circle(12, 12, 1.7) + circle(18.7, 12, 1.7) },
  grid: {
    line: [
      box(4, 4, 6.5, 6.5, 1.8),
      box(13.5, 4, 6.5, 6.5, 1.8),
      box(4, 13.5, 6.5, 6.5, 1.8),
      box(13.5, 13.5, 6.5, 6.5, 1.8),
    ].join(''),
  },
  menu: { line: 'M4 7h16M4 12h16M4 17h16' },
  thumbUp: {
    line: 'M7.5 10.5l3.2-6.6a2.2 2.2 0 0 1 2.2 2.2v3.4h4.7a2 2 0 0 1 2 2.4l-1.3 6.4a2.1 2.1 0 0 1-2 1.7H7.5zM7.5 10.5H4V20h3.5',
  },
  thumbDown: {
    line: 'M7.5 13.5l3.2 6.6a2.2 2.2 0 0 0 2.2-2.2v-3.4h4.7a2 2 0 0 0 2-2.4l-1.3-6.4a2.1 2.1 0 0 0-2-1.7H7.5zM7.5 13.5H4V4h3.5',
  },

  // Numbers and phones
  sim: { line: simCard + chip },
  simCard: { line: simCard },
  esim: { line: `${simCard}M9 13.8h6a3 3 0 1 0-.9 2.2` },
  phone: { line: `${phone}M10.8 18.3h2.4` },
  phoneCheck: { line: `${phone}M9.4 11.4l1.9 1.9 3.3-3.8M10.8 18.3h2.4` },
  phonePlus: { line: `${phone}M12 7.7v5M9.5 10.2h5M10.8 18.3h2.4` },
  /** Leaving the app: an arrow out of the phone. */
  redirect: {
    line: 'M17.5 7.5V5A2.5 2.5 0 0 0 15 2.5H9A2.5 2.5 0 0 0 6.5 5v14A2.5 2.5 0 0 0 9 21.5h6a2.5 2.5 0 0 0 2.5-2.5v-2.5M11.5 12h10M18.5 9l3 3-3 3M10.8 18.3h2.4',
  },
  link: { line: `${leftChain}${rightChain}M9 15l6-6` },
  unlink: { line: `${leftChain}${rightChain}M8 3.5V6M3.5 8H6M16 20.5V18M20.5 16H18` },
  call: {
    line: 'M5.8 3.8h2.7a1.3 1.3 0 0 1 1.25.95l.9 3.2a1.3 1.3 0 0 1-.4 1.3L8.9 10.5a12.5 12.5 0 0 0 4.6 4.6l1.25-1.35a1.3 1.3 0 0 1 1.3-.4l3.2.9a1.3 1.3 0 0 1 .95 1.25v2.7a2 2 0 0 1-2.1 2C10.3 19.7 4.3 13.7 3.8 5.9a2 2 0 0 1 2-2.1z',
  },
  message: { line: `${bubble}${dot(8.3, 10.3)}${dot(12, 10.3)}${dot(15.7, 10.3)}` },
  data: { line: 'M8 19.5v-15M3.5 9L8 4.5 12.5 9M16 4.5v15M11.5 15l4.5 4.5 4.5-4.5' },
  dataRing: { line: `${ring}M9.3 16.2V8M7 10.3L9.3 8l2.3 2.3M14.7 7.8V16M12.4 13.7l2.3 2.3 2.3-2.3` },
  globe: {
    line: `${ring}M3 12h18M12 3c2.6 2.7 3.9 5.7 3.9 9s-1.3 6.3-3.9 9c-2.6-2.7-3.9-5.7-3.9-9S9.4 5.7 12 3z`,
  },
  plane: {
    line: 'M16.1 5.35A1.8 1.8 0 0 1 18.65 7.9L15.25 11.29L17.23 19.5L15.54 21.19L12 14.55L8.89 17.66L9.24 20.41L8.04 21.62L5.92 18.08L2.38 15.96L3.59 14.76L6.34 15.11L9.45 12L2.81 8.46L4.5 6.77L12.71 8.75z',
  },
  plans: { line: 'M12 3.5L3.5 8l8.5 4.5L20.5 8zM3.5 12l8.5 4.5 8.5-4.5M3.5 16l8.5 4.5 8.5-4.5' },
  usage: { line: `M5.2 18.5a9 9 0 1 1 13.6 0M12 13l3.7-4.7${circle(12, 13, 0.6)}` },
  bars: { line: 'M4 20.5h16M7 16.5v-5M12 16.5V4M17 16.5V8' },
  signal: { line: 'M4.5 19.5v-3M9.5 19.5v-6.5M14.5 19.5v-10M19.5 19.5v-14' },

  // Money and papers
  bill: {
    line: 'M5.5 4.5A1.5 1.5 0 0 1 7 3h10a1.5 1.5 0 0 1 1.5 1.5V21l-2.17-1.6L14.17 21 12 19.4 9.83 21l-2.16-1.6L5.5 21zM9 8h6M9 12h6',
  },
  /** A bill with its sum. */
  invoice: {
    line: 'M18.5 13.5v-9A1.5 1.5 0 0 0 17 3H7a1.5 1.5 0 0 0-1.5 1.5V21l2.2-1.6L9.8 21M9 8h6M9 12h3M20.2 15.4a3.4 3.4 0 1 0 0 4.8M13.2 17h4M13.2 18.9h3.6',
  },
  page: {
    line: 'M7.75 3h5.7a2 2 0 0 1 1.4.6l3.3 3.3a2 2 0 0 1 .6 1.4v10.2a2.5 2.5 0 0 1-2.5 2.5h-8.5a2.5 2.5 0 0 1-2.5-2.5v-13a2.5 2.5 0 0 1 2.5-2.5zM13.5 3v3.5A1.5 1.5 0 0 0 15 8h3.7M9 12.5h6M9 16.5h4',
  },
  card: { line: `${box(2.5, 5.5, 19, 13)}M2.5 10h19M6 14.7h4` },
  banknote: { line: `${box(2.5, 6, 19, 12)}${circle(12, 12, 2.8)}${dot(6.2, 12)}${dot(17.8, 12)}` },
  pound: { line: `${ring}M14.9 8.9a2.5 2.5 0 0 0-4.9.8c0 2.4.9 3.7-.9 6.3h6M8.7 12.5h4.6` },
  bank: { line: 'M3.5 9L12 4l8.5 5zM6 9v8M10 9v8M14 9v8M18 9v8M3.5 20.5h17' },
  tag: {
    line: `M4 5.5A1.5 1.5 0 0 1 5.5 4h6.2a2 2 0 0 1 1.4.6l6.8 6.8a2 2 0 0 1 0 2.8l-5.7 5.7a2 2 0 0 1-2.8 0l-6.8-6.8a2 2 0 0 1-.6-1.4z${dot(8.4, 8.4)}`,
  },
  percent: {
    line: `M8.82 4.33Q12 1.4 15.18 4.33Q19.5 4.5 19.67 8.82Q22.6 12 19.67 15.18Q19.5 19.5 15.18 19.67Q12 22.6 8.82 19.67Q4.5 19.5 4.33 15.18Q1.4 12 4.33 8.82Q4.5 4.5 8.82 4.33zM9 15l6-6${dot(9.3, 9.3)}${dot(14.7, 14.7)}`,
  },
  gift: {
    line: `${box(3.5, 8, 17, 4.5, 1.3)}M5 12.5V18a2.5 2.5 0 0 0 2.5 2.5h9A2.5 2.5 0 0 0 19 18v-5.5M12 8v12.5M12 8C9.8 8 7.5 7.4 7.5 5.4c0-2.7 4-2.4 4.5 2.6.5-5 4.5-5.3 4.5-2.6 0 2-2.3 2.6-4.5 2.6z`,
  },
  autoTopUp: {
    line: `${box(3.5, 5, 17, 4.5, 1.3)}M5 9.5V18a2.5 2.5 0 0 0 2.5 2.5h9A2.5 2.5 0 0 0 19 18V9.5M12 12.5v5M9.5 15h5`,
  },
  bag: {
    line: 'M5.6 8h12.8l1.1 10.2a2.1 2.1 0 0 1-2.1 2.3H6.6a2.1 2.1 0 0 1-2.1-2.3zM8.5 11V7a3.5 3.5 0 0 1 7 0v4',
  },
  cart: {
    line: 'M3 4h1.7a1.5 1.5 0 0 1 1.5 1.2l1.9 9.2a1.5 1.5 0 0 0 1.5 1.2h7.6a1.5 1.5 0 0 0 1.5-1.2L20.3 8H6.8',
    solid: circle(10, 19.6, 1.5) + circle(16.8, 19.6, 1.5),
  },

  // Time
  calendar: { line: `${calendar}${dot(8, 14)}${dot(12, 14)}${dot(16, 14)}` },
  calendarDay: { line: calendar, solid: box(12.7, 13, 4.3, 4.3, 1.2) },
  bell: { line: bell },
  bellRinging: {
    line: `${bell}M4.2 8.6a8 8 0 0 1 2.2-4.3M1.9 7.8a10 10 0 0 1 2.7-5.3M19.8 8.6a8 8 0 0 0-2.2-4.3M22.1 7.8a10 10 0 0 0-2.7-5.3`,
  },

  // People and places
  person: { line: `${circle(12, 8, 3.9)}M4.5 20.3a7.6 7.6 0 0 1 15 0` },
  people: {
    line: `${circle(8.7, 8.5, 3.2)}M2.8 19a6 6 0 0 1 11.8 0M15.2 5.6a3.2 3.2 0 0 1 0 5.8M17.3 14a6 6 0 0 1 3.9 5`,
  },
  smile: { line: `${ring}M8.3 14a4.5 4.5 0 0 0 7.4 0${dot(9, 9.5)}${dot(15, 9.5)}` },
  hello: { line: `${bubble}M8.7 10.3a4.3 4.3 0 0 0 6.6 0` },
  chat: { line: `${bubble}M8 8.5h8M8 12h5` },
  envelope: { line: `${box(3, 5.5, 18, 13)}M3.8 7.2l7 5.2a2 2 0 0 0 2.4 0l7-5.2` },
  headset: {
    line: `${box(3.5, 12.5, 4, 6, 1.8)}${box(16.5, 12.5, 4, 6, 1.8)}M4.5 13v-1.5a7.5 7.5 0 0 1 15 0V13M18.5 18.5a4 4 0 0 1-4 2.5h-2`,
  },
  lifebuoy: {
    line: `${ring}${circle(12, 12, 3.7)}M5.7 5.7l3.7 3.7M14.6 14.6l3.7 3.7M18.3 5.7l-3.7 3.7M9.4 14.6l-3.7 3.7`,
  },
  house: {
    line: 'M4 10.9l6.9-6.1a1.7 1.7 0 0 1 2.2 0L20 10.9V18a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 18zM9.5 20.5v-5.2a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1v5.2',
  },
  store: {
    line: 'M3.2 8.5L4.8 4h14.4l1.6 4.5a2.93 2.93 0 0 1-5.87 0 2.93 2.93 0 0 1-5.86 0 2.93 2.93 0 0 1-5.87 0zM4.8 12v6a2.5 2.5 0 0 0 2.5 2.5h9.4a2.5 2.5 0 0 0 2.5-2.5v-6',
  },
  graduate: {
    line: 'M12 5L2.5 9.5 12 14l9.5-4.5zM6.5 11.6v4.2c1.6 1.7 3.4 2.5 5.5 2.5s3.9-.8 5.5-2.5v-4.2M21.5 9.5v5',
  },
  pin: { line: pin + circle(12, 10, 2.6) },
  pinPerson: { line: `${pin}${circle(12, 8.2, 1.8)}M8.9 13.3a3.2 3.2 0 0 1 6.2 0` },
  pinQuestion: { line: `${pin}M10.2 8.4a1.9 1.9 0 1 1 2.8 1.7c-.6.4-1 .8-1 1.5${dot(12, 14)}` },
  trophy: {
    line: 'M8 4h8v6.5a4 4 0 0 1-8 0zM8 6H4.5v1.5A3.5 3.5 0 0 0 8 11M16 6h3.5v1.5A3.5 3.5 0 0 1 16 11M12 14.5v3M8.5 20.5h7c0-2-1.3-3-3.5-3s-3.5 1-3.5 3z',
  },
  reviews: {
    line: bubble,
    solid: 'M12 6.2l1.25 2.7 2.95.35-2.2 2 .6 2.9L12 12.7l-2.6 1.45.6-2.9-2.2-2 2.95-.35z',
  },
  cloudOff: {
    line: `M7 18.5a4.6 4.6 0 0 1-.5-9.2 6 6 0 0 1 11.6 1.2 4 4 0 0 1-.6 8zM12 9.5v3.2M12 15.9h.01`,
  },
} satisfies Record<string, Glyph>;

export type GlyphName = keyof typeof glyphs;
