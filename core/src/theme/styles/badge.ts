/*
 * Builds the style set of a badge from the theme's tokens: sizes, shared parts and colour
 * variants. A size or a variant is only a partial style, so a complete badge comes from layering
 * one of each over `common`. The builder keeps no state and reads only its input and the screen
 * scale behind `s`.
 */
import { centred, type Looks, type StyleGeneratorInput, s } from './generator';

export function getBadge({ typo, size, semanticColors, borderRadius, textStyles }: StyleGeneratorInput) {
  const { badge, bg, error, success, text, warning } = semanticColors;
  const sized = (height: number) => ({
    containerStyle: { height },
    textStyle: { fontSize: typo.fontSizes.xs },
  });
  // Uses the part names of `common`, container and badgeText, so that a variant can be merged over
  // it part by part. Neutral is written out because it also has a border, in the colour of its own
  // fill.
  const look = (backgroundColor: string, color: string) => ({
    container: { backgroundColor },
    badgeText: { color },
  });

  return {
    sizes: {
      big: sized(size['size-md']),
      medium: sized(size['size-md']),
      small: sized(size['size-xs']),
    },
    common: {
      container: {
        ...centred,
        alignSelf: 'center',
        borderRadius: borderRadius['radius-sm'],
        paddingHorizontal: s(8),
        paddingVertical: s(4),
      },
      isRounded: { borderRadius: borderRadius['radius-2xl'] },
      badgeText: textStyles['CAPTION Small'],
    },
    Strong: look(bg['bg-strong'], badge['badge-text']),
    Info: look(badge['badge-bg-highlight'], badge['badge-text']),
    Pink: look(badge['badge-bg-brand'], text['text-brand']),
    Warning: look(warning['bg-warning-strong'], text['text-strong']),
    Success: look(success['bg-success-subtle'], text['text-strong']),
    SuccessStrong: look(success['bg-success-strong'], text['text-brand']),
    Error: look(error['bg-error-strong'], badge['badge-text']),
    Neutral: {
      container: {
        backgroundColor: badge['badge-bg-weak'],
        borderWidth: s(1),
        borderColor: badge['badge-bg-weak'],
      },
      badgeText: { color: text['text-body'] },
    },
  } satisfies Looks;
}
