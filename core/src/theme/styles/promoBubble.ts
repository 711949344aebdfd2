/*
 * Builds the styles of promotion bubbles: the main pair, and a secondary card with its pre-title
 * and title. The functions for the secondary card return the same four keys, primary to
 * quaternary, so one key picks a background and the text colour that goes with it. Helpers for the
 * corners and the text colours keep these sets alike. A new look has to be added to both the card
 * and `textColors`.
 */
import { type Looks, type StyleGeneratorInput, s, txt } from './generator';

/** Bubbles with two opposite corners rounded, like a speech bubble. */
const bubbleCorners = (radius: number) => ({ borderTopRightRadius: radius, borderBottomLeftRadius: radius });

export function getPromoBubble({ spacing, semanticColors, borderRadius, textStyles }: StyleGeneratorInput) {
  const { bubble } = semanticColors;
  const corners = bubbleCorners(borderRadius['radius-l']);
  // With no colour given, `txt` leaves the key out altogether, so `darkText` or `lightText`
  // decides it. The same object serves `mainTitleText` and `title`.
  const title = txt(textStyles.H4, undefined, { textAlign: 'center' });

  // A percentage margin is measured against the parent's width, so the pull of -25% grows with the
  // width and not with the height. `top` and `left` shift a bubble from its place without moving
  // its neighbours.
  return {
    mainContainer: { ...corners, alignItems: 'center', padding: s(spacing['spacing-l']) },
    secondaryView: { ...corners, padding: s(spacing['spacing-l']) },
    mainTitleText: title,
    primaryContainer: { backgroundColor: bubble['bubble-bg'] },
    secondaryContainer: { backgroundColor: bubble['bubble-bg-eSim'] },
    tertiaryContainer: { backgroundColor: bubble['bubble-bg-brand'] },
    darkText: { color: bubble['bubble-text-on-light'] },
    lightText: { color: bubble['bubble-text-on-dark'] },
    title,
    item: txt(textStyles['Default Body (Base)'], bubble['bubble-text-on-dark'], { textAlign: 'center' }),
    /** The pair of bubbles overlaps the block above it. */
    promoBubbleContainer: {
      width: '40%',
      flexGrow: 1,
      alignSelf: 'flex-start',
      marginTop: '-25%',
      marginBottom: s(20),
    },
    alignment: { top: '10%', zIndex: 2 },
    bubbleMargin: { left: '80%' },
    noMargin: { left: 0 },
  } satisfies Looks;
}

/** Text colours by the look of the secondary promotion card that they stand on. */
const textColors = (dark: string, light: string) => ({
  primary: { textColor: { color: dark } },
  secondary: { textColor: { color: dark } },
  tertiary: { textColor: { color: light } },
  quaternary: { textColor: { color: light } },
});

export function getPromoBubblePreTitle({ spacing, semanticColors, textStyles }: StyleGeneratorInput) {
  const { bubble } = semanticColors;

  // `text` starts with the colour for dark grounds; the `textColor` of a look has to be applied
  // after it to replace that, as primary and secondary do with the dark colour.
  return {
    text: txt(textStyles['Small Body'], bubble['bubble-text-on-dark'], {
      marginBottom: spacing['spacing-sm'],
      textAlign: 'left',
    }),
    ...textColors(bubble['bubble-text-on-light'], bubble['bubble-text-on-dark']),
  } satisfies Looks;
}

export function getPromoBubbleTitle({ semanticColors: { bubble }, textStyles }: StyleGeneratorInput) {
  return {
    text: txt(textStyles.H5, bubble['bubble-text-on-dark'], { textAlign: 'left' }),
    ...textColors(bubble['bubble-text-on-light'], bubble['bubble-text-on-dark']),
  } satisfies Looks;
}

export function getBubblePromoSecondaryCard({ spacing, semanticColors, borderRadius }: StyleGeneratorInput) {
  const { bubble } = semanticColors;
  // Holds only the background, so it goes over `container`, whose own fill is the one of
  // quaternary.
  const look = (backgroundColor: string) => ({ containerBackground: { backgroundColor } });

  return {
    container: {
      ...bubbleCorners(borderRadius['radius-l']),
      paddingHorizontal: spacing['spacing-md'],
      paddingVertical: spacing['spacing-2xl'],
      backgroundColor: bubble['bubble-bg'],
    },
    primary: look(bubble['bubble-bg-sale']),
    secondary: look(bubble['bubble-bg-eSim']),
    tertiary: look(bubble['bubble-bg-brand']),
    quaternary: look(bubble['bubble-bg']),
  } satisfies Looks;
}
