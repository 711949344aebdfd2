import { box, circle } from '@/components/icons/glyphs';
import { drawGlyph } from '@/components/icons/Icon';
import { makeIcon } from '@/components/icons/makeIcon';
import { TEST_IDS } from '@/components/testIds';
import { COLORS } from '@/theme/palette';

const suitcase = `${box(2, 8, 12, 13)}M5.5 8V4.5A1.5 1.5 0 0 1 7 3h2a1.5 1.5 0 0 1 1.5 1.5V8M5.5 11.5v6M10.5 11.5v6`;
const globe = `${circle(25, 14, 7)}M18 14h14M25 7c2.4 2 3.4 4.3 3.4 7s-1 5-3.4 7c-2.4-2-3.4-4.3-3.4-7s1-5 3.4-7z`;

/** A suitcase, and the world. */
export const TravelIcon = makeIcon({
  viewBox: '0 0 34 24',
  width: 102,
  height: 72,
  testId: TEST_IDS.ROAMING_FINDER_ICON_SVG,
  inputs: { color: COLORS.tuvoraWhite },
  draw: ({ color }) => drawGlyph({ line: suitcase + globe }, { color, strokeWidth: 1 }),
});
