/*
 * Builds the style sets of four page banners from the theme's tokens. Each function stands alone:
 * it takes the generator input, picks the colours it needs and returns named styles, with no state
 * shared between them. The carousel also reads the screen width, because its result holds a
 * computed width next to the styles. `satisfies Looks` checks the shape but keeps the exact keys
 * and value types for callers.
 */
import { dimension } from '@/common/screen/scale';
import { type Looks, row, type StyleGeneratorInput, s, txt } from './generator';

/** The picture at the head of a page, with its rating, title and description above it. */
export function getHeroBanner({ semanticColors: { bg }, borderRadius, spacing }: StyleGeneratorInput) {
  return {
    container: {
      width: '100%',
      height: 'auto',
      alignSelf: 'center',
      backgroundColor: bg['bg-highlight'],
      paddingHorizontal: spacing['spacing-l'],
      paddingBottom: spacing['spacing-l'],
    },
    image: { borderRadius: borderRadius['radius-l'] },
    mainContainer: { backgroundColor: bg['bg-highlight'] },
    trustPilotContainer: {
      alignItems: 'flex-start',
      justifyContent: 'center',
      paddingVertical: s(16),
      paddingHorizontal: s(20),
      gap: s(16),
    },
  } satisfies Looks;
}

/** Beside styles it holds plain values, which the carousel takes as inputs. */
export function getBannerCarousel({
  semanticColors: { carousel },
  borderRadius,
  spacing,
  textStyles,
}: StyleGeneratorInput) {
  // The styles are checked against `Looks` in an inner object and then spread, because `Looks`
  // admits no bare strings or numbers and the values after them are just that. `carouselWidth`
  // takes one side margin off each edge of the screen, the same `spacing-xl` that the title uses:
  // a screen 375 wide with a margin of 24 gives 375 - 48 = 327. It is worked out when this
  // function runs.
  return {
    ...({
      container: {
        alignSelf: 'center',
        marginTop: spacing['spacing-l'],
        marginBottom: spacing['spacing-4xl'],
      },
      title: {
        ...textStyles['Large Body'],
        marginTop: spacing['spacing-l'],
        marginHorizontal: spacing['spacing-xl'],
      },
      card: { overflow: 'hidden', marginRight: spacing['spacing-sm'] },
      image: { width: '100%', height: '100%', resizeMode: 'contain' },
      dotsContainer: {
        ...row,
        justifyContent: 'center',
        marginTop: spacing['spacing-md'],
        gap: spacing['spacing-sm'],
      },
    } satisfies Looks),
    dotsActiveColor: carousel['bg-on-light'],
    dotsInactiveColor: carousel['bg-on-neutral-disabled'],
    dotsActiveBorderRadius: borderRadius['radius-sm'],
    dotsInactiveBorderRadius: borderRadius['radius-xs'],
    carouselWidth: dimension.width - 2 * spacing['spacing-xl'],
  };
}

/**
 * The bubble is held to the right by `alignSelf` in a column parent, and its 35% limit is measured
 * against that parent's width.
 */
export function getDashboardBanner({ spacing }: StyleGeneratorInput) {
  return {
    backgroundImage: { width: '100%', justifyContent: 'center' },
    promoBubbleContainer: {
      alignSelf: 'flex-end',
      maxWidth: '35%',
      marginHorizontal: spacing['spacing-l'],
      marginVertical: spacing['spacing-md'],
    },
  } satisfies Looks;
}

export function getSocialProof({ spacing, textStyles, semanticColors }: StyleGeneratorInput) {
  // Both texts take the badge text colour, to stand on the strong brand surface set below.
  const { badge, surface } = semanticColors;

  return {
    container: {
      width: '100%',
      justifyContent: 'center',
      paddingVertical: s(spacing['spacing-5xl']),
      gap: s(48),
      backgroundColor: surface['surface-brand-strong'],
    },
    content: { flexDirection: 'column', alignItems: 'center', gap: s(8) },
    title: txt(textStyles.H3, badge['badge-text']),
    subtitle: txt(textStyles['Title Section'], badge['badge-text']),
  } satisfies Looks;
}
