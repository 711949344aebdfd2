/*
 * Builds the styles of three review parts: testimonial cards, star ratings and a summary line. The
 * functions do not call each other and share only the generator's helpers. Testimonials and the
 * summary line take their colours from the theme, while the stars use fixed ones and need no input
 * beyond the screen scale.
 */
import {
  centred,
  fill,
  type Looks,
  middleRow,
  row,
  type StyleGeneratorInput,
  s,
  square,
  txt,
} from './generator';

/** Cards of customers' reviews, light and dark in turn. */
export function getTestimonials({ spacing, semanticColors, borderRadius, textStyles }: StyleGeneratorInput) {
  const { bg, container, text } = semanticColors;

  // Cards have a fixed size, so that they match however long their texts are, and `space-between`
  // spreads the spare height between their parts. `contentText` and `dateText` add no colour here;
  // the light and dark text styles supply it and must match the card's background.
  return {
    container: { backgroundColor: container['container-bg'], paddingBottom: 20 },
    trustpilot: { marginTop: 16 },
    content: { paddingHorizontal: spacing['spacing-xl'], gap: s(spacing['spacing-2xl']) },
    titleText: txt(textStyles.H3, text['text-highlight'], {
      alignSelf: 'center',
      textAlign: 'center',
      marginVertical: s(16),
      paddingHorizontal: s(spacing['spacing-2xl']),
    }),
    cardBase: {
      width: s(315),
      height: s(392),
      paddingHorizontal: s(spacing['spacing-l']),
      paddingVertical: spacing['spacing-5xl'],
      borderRadius: borderRadius['radius-l'],
      justifyContent: 'space-between',
    },
    textContainer: { marginVertical: s(40), justifyContent: 'center' },
    /** Named after its texts: light ones, on a dark card. */
    cardLight: { backgroundColor: bg['bg-brand-strong'] },
    cardDark: { backgroundColor: bg['bg-highlight'] },
    textLight: { color: text['text-on-dark'] },
    textDark: { color: text['text-strong'] },
    dateTextLight: { color: text['text-placeholder'] },
    dateTextDark: { color: text['text-weak'] },
    ratingBox: { alignItems: 'flex-start' },
    ratingText: txt(textStyles['Button (Base)'], text['text-body']),
    contentText: textStyles['Default Body (Base)'],
    footer: { gap: s(8) },
    authorText: txt(textStyles['Default Body (Base)'], text['text-on-dark']),
    dateText: textStyles['Small Body'],
    carouselContainer: { ...centred, marginTop: s(spacing['spacing-2xl']) },
  } satisfies Looks;
}

/** Stars: the colour of a cell shows through the outline drawn over it. */
export function getRatings() {
  // One colour for full and half stars, so that they cannot drift apart.
  const full = { backgroundColor: '#219653' };
  const sized = (cell: number, icon: number) => ({
    cellStyle: square(s(cell)),
    iconStyle: square(s(icon)),
  });

  // A cell is a stack: `cellBg` covers it in grey, a fill covers that, and the icon lies on top.
  // `fillHalf` names its edges itself, without `right`, and takes its extent from the 50% width:
  // in a medium cell of 20 it colours the left 10. The cell is the positioned parent that these
  // layers measure against, and it clips what runs over.
  return {
    sizeVariants: { small: sized(16, 10), medium: sized(20, 13.5) },
    container: { ...row, gap: s(1.5) },
    cell: { ...centred, overflow: 'hidden', position: 'relative' },
    cellBg: { ...fill, backgroundColor: '#dbdbdc' },
    fillFull: { ...fill, ...full },
    fillHalf: { position: 'absolute', top: 0, left: 0, bottom: 0, width: '50%', ...full },
    icon: square(s(13.5)),
  } satisfies Looks;
}

/** The summary line of the review service. */
export function getTrustPilot({ semanticColors: { text }, textStyles }: StyleGeneratorInput) {
  // Goes in as an extra, after the caption style, so it overrides any change of case set there.
  const asWritten = { textTransform: 'none' } as const;

  // The stars do not shrink, so a narrow screen wraps the bottom row instead of squeezing them.
  // The heading has a fixed height of 18 and sits at its lower edge.
  return {
    container: { ...row, justifyContent: 'center' },
    topRow: { ...middleRow, gap: s(6) },
    bottomRow: { ...middleRow, flexWrap: 'wrap' },
    ratingsWrap: { flexShrink: 0, marginRight: s(6) },
    icon: { ...square(s(16)), marginLeft: s(4), marginRight: s(2) },
    leftText: txt(textStyles['CAPTION Small'], text['text-body'], asWritten),
    labelText: txt(textStyles['CAPTION Small'], text['text-body'], { fontWeight: '400', ...asWritten }),
    headingContainer: { height: s(18), justifyContent: 'flex-end' },
    headingText: txt(textStyles['CAPTION Small'], text['text-strong'], asWritten),
  } satisfies Looks;
}
