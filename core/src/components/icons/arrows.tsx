import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { makeIcon } from './makeIcon';

/* Arrows and the angles that open and close things. */

const { fuschia: pink } = Theme.secondaryColors;
const { grey1, grey2 } = Theme.monochromeColors;

export const UpArrowSvg = makeIcon({
  viewBox: '0 0 22 13',
  width: 20,
  height: 11,
  testId: TEST_IDS.UP_ARROW_SVG_ICON,
  inputs: { color: pink, stokeWidth: 1.8 },
  draw: ({ color, stokeWidth }) =>
    drawGlyph({ line: 'M2.5 11L11 2.5l8.5 8.5' }, { color, strokeWidth: stokeWidth }),
});

/** Keeps its size in a larger space unless its caller gives a view box. */
export const DownArrowSvg = makeIcon({
  viewBox: null,
  width: 20,
  height: 11,
  testId: TEST_IDS.DOWN_ARROW_SVG_ICON,
  inputs: { color: pink },
  draw: ({ color }) => drawGlyph({ line: 'M2 1.5l8 8 8-8' }, { color, strokeWidth: 1.8 }),
});

export const RightArrowSvg = makeIcon({
  viewBox: '0 0 18 19',
  width: 18,
  height: 19,
  testId: TEST_IDS.RIGHT_ARROW_SVG_ICON,
  inputs: { color: grey1 },
  draw: ({ color }) => drawGlyph({ line: 'M6.5 4l5.5 5.5L6.5 15' }, { color, strokeWidth: 1.5 }),
});

export const RightArrowBoldSvg = makeIcon({
  viewBox: '0 0 8 14',
  width: 8,
  height: 14,
  testId: TEST_IDS.RIGHT_ARROW_BOLD_SVG_ICON,
  inputs: { stroke: '#000' },
  draw: ({ stroke }) => drawGlyph({ line: 'M1.5 2l5 5-5 5' }, { color: stroke, strokeWidth: 2 }),
});

export const RowRightIcon = makeIcon({
  width: 18,
  height: 18,
  inputs: { color: pink },
  takes: 'size',
  draw: glyphs.arrowRight,
});

export const DownIconSvg = makeIcon({
  viewBox: '0 0 99 99',
  width: 99,
  height: 99,
  testId: TEST_IDS.DOWN_ICON_SVG,
  inputs: { color: '#463C3C' },
  draw: ({ color }) => drawGlyph({ line: 'M11 33l38.5 38.5L88 33' }, { color, strokeWidth: 14 }),
});

export const ExpandArrowSvg = makeIcon({
  viewBox: '0 0 13 8',
  width: 13,
  height: 8,
  testId: TEST_IDS.EXPAND_ARROW_SVG_ICON,
  draw: () => drawGlyph({ line: 'M1.5 6.5l5-5 5 5' }, { color: grey1, strokeWidth: 1.8 }),
});

export const CollapseArrowSvg = makeIcon({
  viewBox: '0 0 13 9',
  width: 13,
  height: 9,
  testId: TEST_IDS.COLLAPSE_ARROW_SVG_ICON,
  draw: () => drawGlyph({ line: 'M1.5 2l5 5 5-5' }, { color: grey1, strokeWidth: 1.8 }),
});

export const ChevronRightLightSVG = makeIcon({
  viewBox: '0 0 9 16',
  width: 9,
  height: 16,
  testId: TEST_IDS.MENU_RIGHT_ICON,
  takes: 'nothing',
  draw: () => drawGlyph({ line: 'M1.5 1.5L8 8l-6.5 6.5' }, { color: grey2, strokeWidth: 1.4 }),
});
