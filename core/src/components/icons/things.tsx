/*
 * Defines the icons for SIMs, messages, top-ups, bills and addresses as components that makeIcon
 * builds at load from a size, a viewBox, inputs and a draw. Simple ones hand over a glyph from the
 * shared set; the others have a function that takes the inputs and lays paths, circles or scaled
 * groups over one another, where the order decides what covers what. Input names such as
 * simBgColor or iconColor are mapped to drawGlyph's color inside draw. UnlimitedIcon is a plain
 * component that wraps one of these icons to tie its height to its width.
 */
import { Circle, G } from 'react-native-svg';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { circle, glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { makeIcon } from './makeIcon';

/* Things of a customer: numbers and SIMs, bills and money, places and dates. */

const { tuvoraBlue: blue, tuvoraChambray: chambray, darkChambray: navy } = Theme.primaryColors;
const { fuschia: pink, green, red } = Theme.secondaryColors;
const { white, black, grey4: pale } = Theme.monochromeColors;

// SIM cards
export const MemoryCardSvg = makeIcon({
  viewBox: '2 1 20 22',
  width: 24,
  height: 24,
  testId: TEST_IDS.MEMORY_CARD_SVG_ICON,
  inputs: { color: pink, strokeWidth: 1.4 },
  // The viewBox leaves out 2 units left and right and 1 above and below of the glyph's 24, so the
  // card looks larger than at the same size with the full box.
  draw: (ink) => drawGlyph(glyphs.sim, ink),
});

/** A phone that gets a text message. */
export const VerifyPhone = makeIcon({
  width: 64,
  height: 64,
  testId: TEST_IDS.VERIFY_MOBILE_ICON,
  inputs: { color: pink },
  // The phone's right side is left open from y 4.5 to 15.8, where the speech bubble lies over it,
  // so no line runs through the bubble. The three dots are filled circles around (15.5, 10), the
  // bubble's middle; joining their paths makes them one solid.
  draw: ({ color }) =>
    drawGlyph(
      {
        line: 'M14 4.5v-.7A1.8 1.8 0 0 0 12.2 2H4.8A1.8 1.8 0 0 0 3 3.8v16.4A1.8 1.8 0 0 0 4.8 22h7.4a1.8 1.8 0 0 0 1.8-1.8v-4.4M7.3 19.3h2.4M10.5 6.5h10A1.5 1.5 0 0 1 22 8v4a1.5 1.5 0 0 1-1.5 1.5h-7.7L10.5 16v-2.5A1.5 1.5 0 0 1 9 12V8a1.5 1.5 0 0 1 1.5-1.5z',
        solid: [12.5, 15.5, 18.5].map((x) => circle(x, 10, 0.8)).join(''),
      },
      { color, strokeWidth: 1.1 },
    ),
});

export const SimIconSvg = makeIcon({
  width: 20,
  height: 20,
  testId: TEST_IDS.ROAMING_DISABLED_INFO_SVG_ICON,
  inputs: { color: chambray },
  draw: glyphs.sim,
});

export const AttachSimIcon = makeIcon({
  width: 40,
  height: 40,
  testId: TEST_IDS.ATTACH_SIM_ICON,
  inputs: { color: chambray },
  // The order matters: the white disc wipes out part of the SIM, then the smaller coloured disc
  // goes on top. The radii 5.6 and 4.38 leave a white rim of 1.22 between badge and card. The plus
  // is centred on the same point, (16.85, 19.62), so all three shapes move together.
  draw: ({ color }) => (
    <>
      {drawGlyph(glyphs.sim, { color, strokeWidth: 1.4 })}
      <Circle cx={16.85} cy={19.62} r={5.6} fill={white} />
      {drawGlyph(
        { solid: circle(16.85, 19.62, 4.38), cut: 'M14.91 19.62h3.88M16.85 17.74v3.76' },
        { color, strokeWidth: 1.4 },
      )}
    </>
  ),
});

/** The card's outline alone, its lower right corner cut off, as the ground of a price. */
export const SimSVG = makeIcon({
  viewBox: '0 0 100 69',
  width: 100,
  height: 69,
  testId: TEST_IDS.SIM_SVG,
  inputs: { simBgColor: blue },
  // The shape fills the box from edge to edge, so it is a solid with a stroke width of 0; a stroke
  // would be cut off at the sides. The cut corner runs from about (97.1, 51.9) to (82.9, 66.1),
  // which is 14.2 both ways and so an even slant.
  draw: ({ simBgColor }) =>
    drawGlyph(
      {
        solid:
          'M10 0h80a10 10 0 0 1 10 10v34.9a10 10 0 0 1-2.9 7L82.9 66.1a10 10 0 0 1-7 2.9H10A10 10 0 0 1 0 59V10A10 10 0 0 1 10 0z',
      },
      { color: simBgColor, strokeWidth: 0 },
    ),
});

/** A tag that points to the right. */
export const HeroRibbonSVG = makeIcon({
  viewBox: '0 0 122 38',
  width: 122,
  height: 38,
  testId: TEST_IDS.HERO_RIBBON_SVG,
  inputs: { bgColor: pink },
  // Mirrored about y 19, half the height: the slants run 13.5 units down from 3 to 16.5 and from
  // 21.5 to 35, with a rounded tip between them.
  draw: ({ bgColor }) =>
    drawGlyph(
      {
        solid:
          'M6 0h97a8 8 0 0 1 6.2 3l11.2 13.5a4 4 0 0 1 0 5L109.2 35a8 8 0 0 1-6.2 3H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z',
      },
      { color: bgColor, strokeWidth: 0 },
    ),
});

// Messages and help
export const NotificationSvg = makeIcon({
  width: 24,
  height: 24,
  testId: TEST_IDS.NOTIFICATION_SVG_ICON,
  inputs: { stroke: white, strokeWidth: 1.5 },
  draw: glyphs.bell,
});

export const AlarmBellRingIcon = makeIcon({
  width: 20,
  height: 20,
  testId: TEST_IDS.ALARM_BELL_RING_ICON,
  inputs: { stroke: black },
  draw: glyphs.bellRinging,
});

/** Someone who listens. */
export const HelpIconSvg = makeIcon({
  viewBox: '0 0 64 64',
  width: 64,
  height: 64,
  testId: TEST_IDS.HELP_ICON_SVG,
  inputs: { stroke: chambray, strokeWidth: 3 },
  // The pieces are joined without a separator, which works because each starts with an absolute M
  // and so does not depend on where the one before it ended. In order: headband, ear cups,
  // microphone arm, then eyes and mouth. The tiny h.1 is the microphone's dot.
  draw: ({ stroke, strokeWidth }) =>
    drawGlyph(
      {
        line: [
          'M13 31v-4a19 19 0 0 1 38 0v4',
          'M13 28H10.5A4.5 4.5 0 0 0 6 32.5v5A4.5 4.5 0 0 0 10.5 42H13zM51 28h2.5a4.5 4.5 0 0 1 4.5 4.5v5a4.5 4.5 0 0 1-4.5 4.5H51z',
          'M51 42v2a10 10 0 0 1-10 10h-5M32 54h.1',
          'M26 27v3M38 27v3M24.5 37a9 9 0 0 0 15 0',
        ].join(''),
      },
      { color: stroke, strokeWidth },
    ),
});

// Top-up, promotions, money
export const TopupIconSvg = makeIcon({
  viewBox: '0 0 34 42',
  width: 37,
  height: 37,
  testId: TEST_IDS.TOPUP_ICON,
  inputs: { stroke: blue },
  // The phone's outline is open at its upper right: it starts at x 15 on the top and ends at y 21
  // on the side. That leaves a gap around the circle, which spans 16 to 32 across and 2 to 18
  // down. A larger circle would run into the phone's ends.
  draw: ({ stroke }) =>
    drawGlyph(
      {
        line: `M15 5H7.5A4.5 4.5 0 0 0 3 9.5v26A4.5 4.5 0 0 0 7.5 40h14a4.5 4.5 0 0 0 4.5-4.5V21M12 34.5h5${circle(24, 10, 8)}M24 6.5v7M20.5 10h7`,
      },
      { color: stroke, strokeWidth: 2 },
    ),
});

/** A box with a lid and a plus on its face. */
export const AutoTopUpSvg = makeIcon({
  viewBox: '0 0 57 57',
  width: 57,
  height: 57,
  testId: TEST_IDS.AUTO_TOP_UP_ICON,
  inputs: { color: blue, strokeWidth: 2 },
  draw: glyphs.autoTopUp,
});

export const ElectricityIconSVG = makeIcon({
  viewBox: '0 0 66 66',
  width: 50,
  height: 50,
  testId: TEST_IDS.ELECTRICITY_ICON_SVG,
  inputs: { color: chambray, strokeWidth: 2 },
  draw: glyphs.lightning,
});

export const TieredPromotionIcon = makeIcon({
  viewBox: '0 0 36 37',
  width: 36,
  height: 37,
  testId: TEST_IDS.TIERED_PROMOTION_ICON,
  inputs: { color: pink, strokeWidth: 2 },
  draw: glyphs.percent,
});

/** A phone beside a gift. */
export const RetentionPromoIconSvg = makeIcon({
  viewBox: '0 0 25 25',
  width: 25,
  height: 25,
  testId: TEST_IDS.RETENTION_PROMO_ICON_SVG,
  inputs: { stroke: '#fefcfc', strokeWidth: 1.5 },
  // The phone's outline stops at (13, 7) and (9, 23) to leave room for the gift. Lid, box, ribbon
  // and bow share the axis x 17.25, so they have to be moved as one.
  draw: ({ stroke, strokeWidth }) =>
    drawGlyph(
      {
        line: [
          'M13 7V4.5A2.5 2.5 0 0 0 10.5 2h-6A2.5 2.5 0 0 0 2 4.5v16A2.5 2.5 0 0 0 4.5 23H9M6.5 5.5h2',
          'M11.5 13.5h11.5v3H11.5zM12.5 16.5h9.5V23h-9.5zM17.25 13.5V23',
          'M17.25 13.5c-1.7 0-3.5-.6-3.5-2.1 0-2 3.1-1.8 3.5 2.1.4-3.9 3.5-4.1 3.5-2.1 0 1.5-1.8 2.1-3.5 2.1z',
        ].join(''),
      },
      { color: stroke, strokeWidth },
    ),
});

export const MoneyIcon = makeIcon({
  viewBox: '0 0 22 16',
  width: 22,
  height: 16,
  testId: TEST_IDS.MONEY_ICONS_ICON,
  inputs: { color: chambray },
  // The outline lies 1 unit inside the box, which leaves room for half of the 1.3 stroke. Within
  // it are an open arc with two bars as a euro sign, and two pieces of length .01 as dots, at 4
  // and 18, equally far from the middle at 11.
  draw: ({ color }) =>
    drawGlyph(
      {
        line: 'M3.5 1h15A2.5 2.5 0 0 1 21 3.5v9a2.5 2.5 0 0 1-2.5 2.5h-15A2.5 2.5 0 0 1 1 12.5v-9A2.5 2.5 0 0 1 3.5 1zM13.2 5.4a3.2 3.2 0 1 0 0 5.2M8 7.2h3.6M8 8.9h3.6M4 8h.01M18 8h.01',
      },
      { color, strokeWidth: 1.3 },
    ),
});

/** Two people, and what one earns by the other. */
export const ReferAndEarnSvg = makeIcon({
  viewBox: '0 0 26 26',
  width: 24,
  height: 24,
  testId: TEST_IDS.REFER_AND_EARN_SVG_ICON,
  inputs: { stroke: navy },
  // The two people mirror each other about x 13, half the box: heads at 5.5 and 20.5, arrowheads
  // at 5.8 and 20.2. A change on one side needs its counterpart on the other.
  draw: ({ stroke }) =>
    drawGlyph(
      {
        line: [
          `${circle(5.5, 14.3, 2.3)}M1.5 23.5a4 4 0 0 1 8 0`,
          `${circle(20.5, 14.3, 2.3)}M16.5 23.5a4 4 0 0 1 8 0`,
          'M6 8.5a8.5 8.5 0 0 1 14 0M5.8 5.3v3.3h3.3M20.2 5.3v3.3h-3.3',
          'M14.6 10.8a1.5 1.5 0 0 0-2.9.5c0 1.5.6 2.3-.5 3.9h3.6M11 13.1h2.8',
        ].join(''),
      },
      { color: stroke, strokeWidth: 1.4 },
    ),
});

/** As wide as its size and half as high. */
export const UnlimitedIcon = ({ size = 16, color }: { size?: number; color?: string }) => (
  <Endless width={size} height={size / 2} color={color} />
);
/**
 * Declared after UnlimitedIcon, which works because that function reads it only when it renders,
 * once the module has loaded. The box is 21 by 10.5, two to one like the size UnlimitedIcon
 * passes, so 16 by 8 is filled without empty margins. It is centred on (12, 12).
 */
const Endless = makeIcon({
  viewBox: '1.5 6.75 21 10.5',
  inputs: { color: green },
  draw: ({ color }) => drawGlyph(glyphs.infinity, { color, strokeWidth: 2.2 }),
});

// Bills, contracts, dates
export const InvoiceSvgIcon = makeIcon({
  width: 16,
  height: 16,
  testId: TEST_IDS.INVOICE_SVG_ICON,
  inputs: { color: chambray },
  draw: glyphs.invoice,
});

export const BillOverviewBarsSvgIcon = makeIcon({
  viewBox: '0 0 17 20',
  width: 17,
  height: 20,
  testId: TEST_IDS.BILL_OVERVIEW_BARS_SVG_ICON,
  inputs: { color: chambray },
  // The bars are thick strokes that all start at y 15.5, with tops at 11.5, 2.5 and 7.5. The
  // opacity sits on their group alone, so the base line at y 19 keeps its full colour.
  draw: ({ color }) => (
    <>
      {drawGlyph({ line: 'M1 19h15' }, { color, strokeWidth: 1.4 })}
      <G opacity={0.7}>
        {drawGlyph({ line: 'M3.5 15.5v-4M8.5 15.5v-13M13.5 15.5v-8' }, { color, strokeWidth: 2.6 })}
      </G>
    </>
  ),
});

export const ContractEndingSVG = makeIcon({
  viewBox: '0 0 20 20',
  width: 20,
  height: 20,
  testId: TEST_IDS.CONTRACT_ENDING_SVG_ICON,
  inputs: { color: chambray, strokeWidth: 1.4 },
  // The slanted corner goes from (11.5, 1.5) to (16.5, 6.5), and the fold is a second piece
  // between the same two points. Both have to change together or the fold comes loose from the
  // page.
  draw: (ink) =>
    drawGlyph(
      {
        line: 'M5.5 1.5h6l5 5V16a2.5 2.5 0 0 1-2.5 2.5H5.5A2.5 2.5 0 0 1 3 16V4a2.5 2.5 0 0 1 2.5-2.5zM11.5 1.5V5A1.5 1.5 0 0 0 13 6.5h3.5M6.5 9.5h6.5v3.3H6.5zM6.5 15.5h4',
      },
      ink,
    ),
});

export const CalendarIconSvg = makeIcon({
  width: 20,
  height: 21,
  testId: TEST_IDS.INFO_FILL_ICON_SVG,
  takes: 'size',
  // Colour and stroke width are fixed here, as there are no inputs to take them from.
  draw: () => drawGlyph(glyphs.calendar, { color: navy, strokeWidth: 1.4 }),
});

/** An outlined star: the number that is the customer's own by default has it. */
export const StartIcon = makeIcon({
  width: 17,
  height: 16,
  testId: TEST_IDS.START_ICON,
  inputs: { stroke: black },
  draw: glyphs.star,
});

// Addresses
export const LocationSvg = makeIcon({
  viewBox: '0 0 35 36',
  width: 35,
  height: 36,
  inputs: { backgroundColor: pale, iconColor: pink },
  takes: 'size',
  // At 0.92 the glyph's 24 units become 22.08, so a shift of 6.5 and 7 puts its middle at about
  // (17.5, 18), the disc's centre. The scale also thins the stroke, from 1.6 to about 1.47.
  draw: ({ backgroundColor, iconColor }) => (
    <>
      <Circle cx={17.5} cy={18} r={17.5} fill={backgroundColor} />
      <G transform="translate(6.5 7) scale(0.92)">
        {drawGlyph(glyphs.pinPerson, { color: iconColor, strokeWidth: 1.6 })}
      </G>
    </>
  ),
});

export const NoAddressSvg = makeIcon({
  viewBox: '0 0 35 35',
  width: 35,
  height: 35,
  inputs: { backgroundColor: red, backgroundOpacity: 0.25, iconColor: red },
  takes: 'size',
  // Disc and pin have the same red by default, and only the disc's opacity of 0.25 sets them
  // apart. It is a fillOpacity on the circle, so the pin stays in full colour. The box is square
  // here, hence a shift of 6.5 both ways.
  draw: ({ backgroundColor, backgroundOpacity, iconColor }) => (
    <>
      <Circle cx={17.5} cy={17.5} r={17.5} fill={backgroundColor} fillOpacity={backgroundOpacity} />
      <G transform="translate(6.5 6.5) scale(0.92)">
        {drawGlyph(glyphs.pinQuestion, { color: iconColor, strokeWidth: 1.6 })}
      </G>
    </>
  ),
});

export const LocationIconSvg = makeIcon({
  width: 15,
  height: 15,
  testId: TEST_IDS.LOCATION_ICON_SVG,
  inputs: { color: black },
  draw: glyphs.pin,
});
