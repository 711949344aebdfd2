/*
 * Draws the marks of payment methods as vector cards: a rounded ground, at times a small glyph,
 * and a short word on top. A plan holds a card's word, colours, ground and space; mark binds it to
 * a component through makeIcon, and drawMark works out the sizes and returns the nodes when that
 * component draws. Plans and theme colours are read once, as the module loads. CreditCardSvg and
 * BankTransferDESvg carry no word and go to makeIcon directly.
 */
import type { ReactNode } from 'react';
import { Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { type Glyph, glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { drawWord } from './letters';
import { makeIcon } from './makeIcon';

/*
 * The marks of ways to pay: small cards that carry a name in letters of our own. The companies' logos are theirs;
 * where a contract grants one, it comes with the content.
 */

const { white, black, grey6: edge } = Theme.monochromeColors;
const { darkChambray: navy, tuvoraBlue, darkBlue } = Theme.primaryColors;

interface Mark {
  /**
   * Also names the card's gradient, so two marks that have a list for ground need different words.
   */
  word: string;
  /** Of the letters, one after the other; the last one for the rest. */
  colors: string[];
  /** The card's colour, or its colours from corner to corner. */
  ground?: string | string[];
  /** Left, top, width and height of the drawing's space. */
  space?: [number, number, number, number];
  /** A small drawing before the word. */
  glyph?: Glyph;
}

/** The width of the small drawing on a card that is 26 high. */
const glyphWidth = 11;

/**
 * Nodes paint in order: card, glyph, word. A list for ground needs at least two colours, since
 * each offset divides by the length less one: three colours land at 0, 0.5 and 1. The colours must
 * differ too, as each is the key of its stop.
 */
function drawMark({ word, colors, ground = white, space = [0, 0, 40, 26], glyph }: Mark): ReactNode {
  const [left, top, width, height] = space;
  const shades = typeof ground === 'string' ? [] : ground;
  // A 26th of the height: 1 on the usual card, about 8.15 on one that is 212 high. The card sits
  // half a unit inside its space so that an edge one unit wide is not cut off.
  const unit = height / 26;
  // The glyph and a gap of one unit. The word is centred in the rest: with 12 of 40 taken, its x
  // is (40 + 12) / 2 = 26.
  const taken = glyph ? (glyphWidth + 1) * unit : 0;
  // The smaller of two limits: 42% of the card's height, or the height at which the letters,
  // reckoned at 0.86 of it each, fit the width less 7 units. On a 40 by 26 card SEPA gets 33 /
  // 3.44 = 9.59, below the 10.92 of the first limit.
  const letterHeight = Math.min(height * 0.42, (width - taken - 7 * unit) / (word.length * 0.86));
  const middle = top + height / 2;
  return (
    <>
      {shades.length > 0 && (
        <Defs>
          <LinearGradient id={`mark${word}`} x1="0" y1="0" x2="1" y2="1">
            {shades.map((color, place) => (
              <Stop key={color} offset={place / (shades.length - 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
      )}
      <Rect
        x={left + unit / 2}
        y={top + unit / 2}
        width={width - unit}
        height={height - unit}
        rx={3.5 * unit}
        fill={typeof ground === 'string' ? ground : `url(#mark${word})`}
        stroke={ground === white ? edge : 'none'}
        strokeWidth={unit}
      />
      {glyph && (
        <G
          transform={`translate(${left + 3 * unit} ${middle - (glyphWidth * unit) / 2}) scale(${(glyphWidth * unit) / 24})`}
        >
          {drawGlyph(glyph, { color: colors[0] ?? navy, strokeWidth: 2.4 })}
        </G>
      )}
      {drawWord(word, {
        colors,
        x: left + (width + taken) / 2,
        y: middle,
        height: letterHeight,
        strokeWidth: letterHeight * 0.21,
      })}
    </>
  );
}

/** A mark with its size; without one it fills what its caller gives. */
const mark = (testId: string | undefined, plan: Mark, width?: number, height?: number) =>
  makeIcon({
    viewBox: (plan.space ?? [0, 0, 40, 26]).join(' '),
    width,
    height,
    testId,
    // Takes nothing from makeIcon, so the colours stay those of the plan. The viewBox fallback
    // above must equal the default of space in drawMark, or card and box no longer match.
    draw: () => drawMark(plan),
  });

// Cards
export const VisaSvg = mark(
  TEST_IDS.VISA_SVG_ICON,
  { word: 'VISA', colors: ['#1C3FAA'], space: [0, 0, 40, 23] },
  25,
  23,
);
export const MCSvg = mark(
  TEST_IDS.MC_SVG_ICON,
  { word: 'MC', colors: ['#D7263D', '#F08A24'], space: [1, 1, 35, 23] },
  35,
  23,
);
export const AmexSvg = mark(
  TEST_IDS.AMEX_SVG_ICON,
  { word: 'AMEX', colors: [white], ground: '#016FD0' },
  40,
  40,
);
export const MaestroSvg = mark(
  TEST_IDS.MAESTRO_SVG_ICON,
  { word: 'MS', colors: ['#D7263D', '#2E6FD9'], space: [1, 1, 35, 23] },
  35,
  23,
);
export const DankortSvg = mark(TEST_IDS.DANKORT_SVG_ICON, {
  word: 'DK',
  colors: ['#C8102E'],
  space: [0, 0, 38, 24],
});
export const CarteBancaireSvg = mark(
  TEST_IDS.CARTE_BANCAIRE_SVG_ICON,
  { word: 'CB', colors: [white], ground: ['#2E9E6B', '#1F7FBF', '#14336B'], space: [0, 0, 35, 23] },
  35,
  23,
);
export const VisaDankortMark = mark(undefined, { word: 'VDK', colors: ['#1C3FAA', '#C8102E'] });
export const BancontactMark = mark(undefined, { word: 'BCMC', colors: ['#1E5AA8', '#1E5AA8', '#C99700'] });
export const CreditCardSvg = makeIcon({
  viewBox: '2 0 33 26',
  width: 33,
  height: 26,
  testId: TEST_IDS.CREDIT_CARD_SVG_ICON,
  // The box starts at x 2, so a card from 3 to 34 keeps a margin of 1 on both sides. The white
  // bars come after the navy card because later shapes cover earlier ones.
  draw: () => (
    <>
      <Rect x={3} y={2.5} width={31} height={21} rx={3.5} fill={navy} />
      <Rect x={3} y={7} width={31} height={4.5} fill={white} />
      <Rect x={6.5} y={16.5} width={8} height={2.2} rx={1.1} fill={white} />
    </>
  ),
});

// Wallets
export const ApplePaySvg = mark(
  TEST_IDS.AMEX_SVG_ICON,
  { word: 'PAY', colors: [black], glyph: glyphs.phone },
  40,
  26,
);
export const PaySafeCard = mark(
  TEST_IDS.PAY_SAFE_CARD_SVG_ICON,
  { word: 'PAYSAFE', colors: ['#14336B'] },
  40,
  26,
);
export const GooglePayMark = mark(undefined, {
  word: 'GPAY',
  colors: ['#2E6FD9', '#535353'],
});
/**
 * Six letters are held by the width, so the space is 46 wide: 39 / 5.16 gives letters 7.56 high,
 * where 40 would give 6.40.
 */
export const PayPalMark = mark(undefined, {
  word: 'PAYPAL',
  colors: ['#14336B', '#14336B', '#14336B', '#1F7FBF'],
  space: [0, 0, 46, 26],
});
export const PhonePeMark = mark(undefined, { word: 'PHONEPE', colors: ['#5F259F'], space: [0, 0, 52, 26] });

// Bank accounts
export const SepaMark = mark(undefined, { word: 'SEPA', colors: [darkBlue] });
export const IdealSvg = mark(
  TEST_IDS.IDEAL_SVG_ICON,
  { word: 'IDEAL', colors: ['#C6186D', navy], space: [0, 0, 40, 26] },
  40,
  26,
);
export const SofortSvg = mark(TEST_IDS.SOFORT_SVG_ICON, { word: 'SOFORT', colors: ['#EF5A5A'] }, 40, 26);
export const KlarnaPaynowSvg = mark(
  TEST_IDS.KLARNA_PAYNOW_SVG_ICON,
  { word: 'KLARNA', colors: [navy], ground: '#FFC9DC' },
  40,
  26,
);
export const GiroPaySvg = mark(
  TEST_IDS.GIRO_PAY_SVG_ICON,
  { word: 'GIRO', colors: ['#14336B', '#14336B', tuvoraBlue] },
  40,
  26,
);
export const BlikSvg = mark(
  TEST_IDS.BLIK_SVG_ICON,
  { word: 'BLIK', colors: [white], ground: '#1B1B1F', space: [0, 0, 448, 212] },
  448,
  212,
);
export const OnlineBankingPLSvg = mark(TEST_IDS.ONLINE_BANKING_PL_SVG_ICON, {
  word: 'BANKPL',
  colors: ['#D7263D', '#D7263D', '#D7263D', '#D7263D', '#969696'],
  space: [0, 0, 1920, 672],
});
export const ElvSvg = mark(
  TEST_IDS.ELV_SVG_ICON,
  { word: 'ELV', colors: [darkBlue, '#D7263D', black] },
  40,
  26,
);
export const BankTransferDESvg = makeIcon({
  viewBox: '0 0 40 26',
  width: 40,
  height: 26,
  testId: TEST_IDS.BANK_TRANSFER_DE_SVG_ICON,
  inputs: { color: navy, strokeWidth: 1.6 },
  draw: glyphs.bank,
});
