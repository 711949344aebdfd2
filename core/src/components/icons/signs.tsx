/*
 * Defines the icons for states and warnings as components that makeIcon builds once, as the module
 * loads. Where draw is a ready glyph, it is handed over as it is; where it is a function, it gets
 * the values listed under inputs and returns nodes, with drawGlyph turning path strings and an ink
 * of colour and stroke width into shapes. Paths written here use the units of the icon's viewBox,
 * so a path and its viewBox have to change together. Theme colours are read at load, and the icons
 * share no other state.
 */
import { Rect } from 'react-native-svg';
import { START_TEST_IDS } from '@/components/startTestIds';
import { Theme } from '@/theme/palette';
import { circle, glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { makeIcon } from './makeIcon';

/* What went well, what went wrong, what to know: ticks, crosses, triangles and clocks. */

const { darkBlue, darkChambray: navy, tuvoraChambray: chambray } = Theme.primaryColors;
const { fuschia: pink, green, darkGreen, red, saffron } = Theme.secondaryColors;
const { white, black } = Theme.monochromeColors;

// Crosses
export const CrossCircleSvg = makeIcon({
  width: 30,
  height: 30,
  testId: START_TEST_IDS.CROSS_CIRCLE_SVG_ICON,
  inputs: { stroke: '#fff', strokeWidth: 1.4 },
  draw: glyphs.crossRing,
});

export const CrossSVG = makeIcon({
  viewBox: null,
  width: 18,
  height: 18,
  testId: START_TEST_IDS.CROSS_SVG_ICON,
  inputs: { color: '#000', strokeWidth: 2.5 },
  // With no viewBox the path is written for the 18 by 18 size itself: both strokes run from 3 to
  // 15 and cross at 9, the middle. Another default size would need another path.
  draw: (ink) => drawGlyph({ line: 'M3 3l12 12M15 3L3 15' }, ink),
});

export const CloseSvg = makeIcon({
  viewBox: '0 0 16 17',
  width: 16,
  height: 17,
  inputs: { color: white },
  takes: 'size',
  // The box is one unit higher than wide, so the strokes run from 3 to 13 across but from 3.5 to
  // 13.5 down, which puts the crossing at (8, 8.5). Only the colour comes from inputs; the stroke
  // width is fixed.
  draw: ({ color }) => drawGlyph({ line: 'M3 3.5l10 10M13 3.5l-10 10' }, { color, strokeWidth: 1.8 }),
});

export const SimpleCrossSvg = makeIcon({
  viewBox: '0 0 22 22',
  width: 22,
  height: 22,
  testId: START_TEST_IDS.SIMPLE_CROSS_SVG_ICON,
  inputs: { stroke: white, strokeWidth: 1.2 },
  draw: glyphs.cross,
});

export const CrossSmallIconSVG = makeIcon({
  viewBox: '0 0 12 12',
  width: 12,
  height: 12,
  testId: START_TEST_IDS.CROSS_SMALL_SVG_ICON,
  takes: 'size',
  // Has no inputs: colour and width are set here. The strokes run from 1.5 to 10.5 and cross at 6,
  // the middle of the box.
  draw: () => drawGlyph({ line: 'M1.5 1.5l9 9M10.5 1.5l-9 9' }, { color: black, strokeWidth: 0.8 }),
});

export const CrossCircleSvgBg = makeIcon({
  width: 20,
  height: 20,
  testId: START_TEST_IDS.CROSS_CIRCLE_BG_ICON_SVG,
  draw: () => drawGlyph(glyphs.crossDisc, { color: red, strokeWidth: 1.6 }),
});

// Ticks
export const CheckSvgIcon = makeIcon({
  width: 24,
  height: 24,
  testId: START_TEST_IDS.CHECK_SVG_ICON,
  inputs: { color: darkGreen },
  draw: glyphs.check,
});

export const TickSmallIconSvg = makeIcon({
  width: 17,
  height: 17,
  testId: START_TEST_IDS.ERROR_ICON_SVG,
  inputs: { color: green },
  draw: glyphs.check,
});

export const TickSvgIcon = makeIcon({
  viewBox: '0 0 13 13',
  width: 13,
  height: 13,
  testId: START_TEST_IDS.TICK_SVG_ICON,
  inputs: { color: green, strokeWidth: 1.44 },
  draw: glyphs.check,
});

export const SuccessTick = makeIcon({
  viewBox: '0 0 23 17',
  width: 23,
  height: 17,
  testId: START_TEST_IDS.SUCCESS_TICK_ICON,
  inputs: { color: '#4FCD19', strokeWidth: 2 },
  // The relative step puts the corner at (9, 14.5). The ends at (3, 9) and (20, 2.5) leave room
  // for half the stroke width inside the 23 by 17 box.
  draw: (ink) => drawGlyph({ line: 'M3 9l6 5.5L20 2.5' }, ink),
});

/** A tick in a ring; callers give the size. */
export const SuccessCircleSVG = makeIcon({
  viewBox: '0 0 145 145',
  testId: START_TEST_IDS.SUCCESS_CIRCLE_SVG_ICON,
  inputs: { color: '#fff' },
  draw: glyphs.checkRing,
});

export const SuccessTickIconSvg = makeIcon({
  width: 45,
  height: 45,
  testId: START_TEST_IDS.SUCCESS_TICK_ICON_SVG,
  inputs: { color: green },
  draw: glyphs.checkDisc,
});

export const TickCircleIconSvg = makeIcon({
  viewBox: '0 0 47 47',
  width: 47,
  height: 47,
  testId: START_TEST_IDS.TICK_CIRCLE_ICON,
  // The ring's radius of 22 and half its stroke, 1.25, reach 23.25 of the 23.5 from the centre to
  // the side. A thicker stroke needs a smaller radius, or the box cuts the ring.
  draw: () =>
    drawGlyph(
      { line: `${circle(23.5, 23.5, 22)}M14.5 24.5l6.5 6.5 12-13.5` },
      { color: green, strokeWidth: 2.5 },
    ),
});

export const BlueCheckPink = makeIcon({
  width: 23,
  height: 23,
  inputs: { circleColor: chambray, checkColor: pink, strokeWidth: 1.5 },
  takes: 'size',
  // One drawGlyph call has one colour, so ring and tick are two calls. The tick borrows the path
  // that checkDisc cuts out of its disc and draws it as a line; a change to that glyph changes
  // this icon too. The ring comes first so that the tick lies on top.
  draw: ({ circleColor, checkColor, strokeWidth }) => (
    <>
      {drawGlyph({ line: circle(12, 12, 9) }, { color: circleColor, strokeWidth })}
      {drawGlyph({ line: glyphs.checkDisc.cut }, { color: checkColor, strokeWidth })}
    </>
  ),
});

/** A disc with a tick, and a ring around it. */
export const BlueCheckMarkSvg = makeIcon({
  width: 16,
  height: 16,
  testId: START_TEST_IDS.BLUE_CHECKMARK_SVG_ICON,
  inputs: { color: '#13357A' },
  // The ring's stroke covers the radii from 10 to 11.6, which keeps it apart from the disc of
  // radius 8.2 and within 12 of the centre. Radius and stroke width have to change together to
  // keep that gap.
  draw: ({ color }) =>
    drawGlyph(
      { solid: circle(12, 12, 8.2), line: circle(12, 12, 10.8), cut: glyphs.checkDisc.cut },
      { color, strokeWidth: 1.6 },
    ),
});

export const BulletPointIconSvg = makeIcon({
  viewBox: '0 0 17 17',
  width: 17,
  height: 17,
  testId: START_TEST_IDS.ERROR_ICON_SVG,
  inputs: { color: 'black' },
  // The dot spans 5 to 12 of the 17 units, so a list gets its spacing from the icon's own margin.
  // There is no line to draw, hence a stroke width of 0.
  draw: ({ color }) => drawGlyph({ solid: circle(8.5, 8.5, 3.5) }, { color, strokeWidth: 0 }),
});

// Information
export const InfoIconSVG = makeIcon({
  viewBox: '0 0 22 22',
  width: 13,
  height: 13,
  testId: START_TEST_IDS.INFO_ICON_SVG,
  inputs: { stroke: pink, strokeWidth: 2 },
  draw: glyphs.info,
});

export const InfoFillIconSVG = makeIcon({
  width: 15,
  height: 15,
  testId: START_TEST_IDS.INFO_FILL_ICON_SVG,
  inputs: { fill: darkBlue },
  draw: glyphs.infoHole,
});

// Warnings
export const WarningIconSvg = makeIcon({
  viewBox: '0 0 52 52',
  width: 52,
  height: 52,
  testId: START_TEST_IDS.WARNING_ICON_SVG,
  inputs: { color: '#fff', strokeWidth: 2 },
  draw: glyphs.warning,
});

export const InfoAlertTriangle = makeIcon({
  width: 17,
  height: 18,
  testId: START_TEST_IDS.INFO_ALERT_TRIANGLE_ICON,
  inputs: { color: '#FFC800' },
  draw: glyphs.warning,
});

export const ErrorIconSvg = makeIcon({
  width: 17,
  height: 17,
  testId: START_TEST_IDS.ERROR_ICON_SVG,
  // A white sign needs another colour for its mark.
  inputs: { color: red, markColor: white },
  // What callers know as markColor goes to drawGlyph as ground, the colour of the mark within the
  // filled sign.
  draw: ({ color, markColor }) =>
    drawGlyph(glyphs.warningFull, { color, ground: markColor, strokeWidth: 1.9 }),
});

export const RoamingDisabledInfoIconSVG = makeIcon({
  width: 18,
  height: 19,
  testId: START_TEST_IDS.ROAMING_DISABLED_INFO_SVG_ICON,
  inputs: { color: navy },
  draw: glyphs.warningFull,
});

/** A triangle on a square of a colour of its own. */
export const WarningIcon = makeIcon({
  viewBox: '0 0 19 20',
  width: 19,
  height: 20,
  testId: START_TEST_IDS.WARNING_ICON,
  inputs: { fill: saffron, backgroundColor: '#fff' },
  // The square has to come first, or it would cover the triangle. The last piece of the path,
  // h.01, is nearly without length: SVG shows such a piece as a dot only by its round or square
  // line caps, and here it is the point of the exclamation mark at x 9.5, the triangle's axis.
  draw: ({ fill, backgroundColor }) => (
    <>
      <Rect width={19} height={20} fill={backgroundColor} />
      {drawGlyph(
        {
          line: 'M8.1 3.9L2.3 14a1.65 1.65 0 0 0 1.4 2.5h11.6a1.65 1.65 0 0 0 1.4-2.5L10.9 3.9a1.65 1.65 0 0 0-2.8 0zM9.5 7.9v3.3M9.5 13.7h.01',
        },
        { color: fill, strokeWidth: 1.5 },
      )}
    </>
  ),
});

// Clocks
/** An hour that is half over: the ring behind the hands is dashed. */
export const UpdateIcon = makeIcon({
  width: 34,
  height: 34,
  testId: START_TEST_IDS.UPDATE_ICON_SVG,
  // Dashes hold for a whole path, so the ring is two half circles of radius 9: the right one solid
  // and drawn with the hands, the left one dashed. Each half is about 28.3 long, and a pattern of
  // 2 on and 4 off puts five dashes on the left.
  draw: () => {
    // Shared by both halves so that they match in colour and width; the second adds only its
    // dashes.
    const ink = { color: white, strokeWidth: 1.4 };
    return (
      <>
        {drawGlyph({ line: 'M12 3a9 9 0 0 1 0 18M12 7v5l3.5 3.5' }, ink)}
        {drawGlyph({ line: 'M12 21a9 9 0 0 1 0-18' }, { ...ink, dashes: '2 4' })}
      </>
    );
  },
});

export const ProgressPopupIcon = makeIcon({
  viewBox: '0 0 50 51',
  width: 50,
  height: 51,
  testId: START_TEST_IDS.PROGRESS_POPUP_ICON,
  takes: 'nothing',
  // The long arc runs anticlockwise around (25, 25.5), where the hands meet too, and ends at (6.2,
  // 30.5). The arrowhead has its corner at that same point: .9 + 5.3 and 26.2 + 4.3. Move the
  // arc's end and the arrowhead must follow.
  draw: () =>
    drawGlyph(
      {
        line: 'M18.3 43.8A19.5 19.5 0 1 0 6.2 30.5M.9 26.2l5.3 4.3 4-5.7M25 14.5v11l7.5 7.5',
      },
      { color: white, strokeWidth: 2 },
    ),
});

/** A number that is blocked. */
export const SVGComponent = makeIcon({
  width: 24,
  height: 24,
  testId: START_TEST_IDS.BLOCKED_SIM_SVG_ICON,
  // Radius 11.25 and half the stroke, 0.7, make 11.95, just within 12 of the centre. The bar runs
  // from 7.5 to 16.5, even on both sides.
  draw: () => drawGlyph({ line: `${circle(12, 12, 11.25)}M7.5 12h9` }, { color: red, strokeWidth: 1.4 }),
});
