import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { box, circle, glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { makeIcon } from './makeIcon';

/* Boxes and buttons that are on or off. */

const { tuvoraBlue: blue } = Theme.primaryColors;
const { fuschia: pink } = Theme.secondaryColors;
const { grey3: rim, grey4: pale } = Theme.monochromeColors;

const tick = 'M5.5 10.3l3 3 6-6.3';

export const CheckedSvg = makeIcon({
  viewBox: '0 0 20 20',
  width: 20,
  height: 20,
  testId: TEST_IDS.CHECKED_SVG_ICON,
  inputs: { color: pink },
  takes: 'nothing',
  draw: ({ color }) => drawGlyph({ solid: box(0, 0, 20, 20, 5), cut: tick }, { color, strokeWidth: 1.7 }),
});

export const UnCheckedSvg = makeIcon({
  viewBox: '0 0 20 20',
  width: 20,
  height: 20,
  testId: TEST_IDS.UN_CHECKED_SVG_ICON,
  takes: 'nothing',
  draw: () => {
    const square = box(0.5, 0.5, 19, 19, 4.5);
    return drawGlyph({ inset: square, line: square }, { color: rim, strokeWidth: 1 });
  },
});

export const TextApartCheckIcon = makeIcon({
  width: 24,
  height: 24,
  inputs: { backgroundColor: blue },
  draw: ({ backgroundColor }) =>
    drawGlyph(
      { solid: box(1, 1, 22, 22, 5), cut: glyphs.boxOn.cut },
      { color: backgroundColor, strokeWidth: 1.7 },
    ),
});

/** A disc with a dot: the chosen one. */
const radioOn = { solid: circle(12, 12, 11.5), inset: circle(12, 12, 4.8) };

export const RadioOnSvg = makeIcon({
  width: 20,
  height: 20,
  testId: TEST_IDS.RADIO_ON_SVG_ICON,
  inputs: { color: blue },
  draw: radioOn,
});

export const RadioOffSvg = makeIcon({
  width: 20,
  height: 20,
  testId: TEST_IDS.RADIO_OFF_SVG_ICON,
  draw: () => {
    const disc = circle(12, 12, 11);
    return drawGlyph({ inset: disc, line: disc }, { color: rim, ground: pale, strokeWidth: 1.2 });
  },
});

export const TextApartRadioOnIcon = makeIcon({
  width: 24,
  height: 24,
  testId: TEST_IDS.RADIO_OUTLINE_OFF_SVG_ICON,
  inputs: { rectColor: blue, circleColor: 'white' },
  draw: ({ rectColor, circleColor }) =>
    drawGlyph(radioOn, { color: rectColor, ground: circleColor, strokeWidth: 0 }),
});

const rounds = (dot: number) => ({ ring: circle(10, 10.5, 9.5), dot: circle(10, 10.5, dot) });

export const TextApartRadioOutlineOnIcon = makeIcon({
  viewBox: '0 0 20 21',
  width: 20,
  height: 21,
  testId: TEST_IDS.RADIO_OUTLINE_SVG_ICON,
  inputs: { color: pink },
  draw: ({ color }) => drawGlyph({ line: rounds(4).ring, solid: rounds(4).dot }, { color, strokeWidth: 1 }),
});

export const TextApartRadioOutlineOffIcon = makeIcon({
  viewBox: '0 0 20 21',
  width: 20,
  height: 21,
  testId: TEST_IDS.RADIO_OUTLINE_OFF_SVG_ICON,
  draw: () =>
    drawGlyph({ line: rounds(9).ring, inset: rounds(9).dot }, { color: rim, ground: pale, strokeWidth: 1 }),
});

/** A choice that can't be made. */
export const CircleSvgIcon = makeIcon({
  width: 24,
  height: 24,
  testId: 'circle-svg-icon',
  inputs: { fill: pale, stroke: pale },
  draw: ({ fill, stroke }) =>
    drawGlyph(
      { inset: circle(12, 12, 11.5), line: circle(12, 12, 11.5) },
      { color: stroke, ground: fill, strokeWidth: 1 },
    ),
});
