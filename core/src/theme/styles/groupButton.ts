/*
 * Builds the style set of a segmented selector, in a light and a dark form that share one track.
 * The pill is positioned absolutely, so it takes no room in the row and can move under the
 * options. Options have a `zIndex` of 1, which keeps their labels above it.
 */
import { type Looks, middleRow, type StyleGeneratorInput, s, txt } from './generator';

/** A selector in segments: a track, and a pill that slides behind the chosen option. */
export function getGroupButtons({
  typo,
  size,
  semanticColors,
  borderRadius,
  textStyles,
}: StyleGeneratorInput) {
  const { bg, button } = semanticColors;
  // The padding of 4 must equal the pill's top and bottom offsets. Absolute offsets count from
  // inside the border, so equal numbers make the pill as tall as the space for the options.
  const track = {
    ...middleRow,
    borderRadius: borderRadius['radius-2xl'],
    borderWidth: s(1),
    borderColor: button['button-outline-ondark-bg-hover'],
    padding: 4,
  } as const;
  const sized = (height: number, fontSize: number) => ({
    containerSizeStyle: { height: s(height) },
    textSizeStyle: { fontSize },
  });

  return {
    sizes: {
      big: sized(size['size-4xl'], typo.fontSizes.md),
      medium: sized(size['size-3xl'], typo.fontSizes.base),
      small: sized(36, typo.fontSizes.base),
    },
    container: { ...track, backgroundColor: button['button-ondark-bg'], alignSelf: 'center' },
    containerDark: { ...track, height: s(size['size-4xl']), backgroundColor: 'transparent' },
    pill: {
      position: 'absolute',
      left: 0,
      top: 4,
      bottom: 4,
      borderRadius: borderRadius['radius-2xl'],
      backgroundColor: button['button-outline-ondark-bg-hover'],
    },
    item: { ...middleRow, justifyContent: 'center', paddingHorizontal: s(20), gap: s(8), zIndex: 1 },
    label: txt(textStyles['Button (Base)'], button['button-ondark-text']),
    labelDark: txt(textStyles['Button (Base)'], button['button-outline-ondark-text']),
    badge: { backgroundColor: bg['bg-brand'] },
  } satisfies Looks;
}
