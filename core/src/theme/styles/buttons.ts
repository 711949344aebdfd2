/*
 * Builds the style sets of the buttons: one look per variant and pressed state, three sizes, and a
 * few shared icon styles. The looks come from small helpers that end in `look`, which lays a
 * variant's own container over the common pill. Only the link is written out by hand, since it has
 * no pill. A pressed look is a full set under the variant's name plus '-pressed', not a difference
 * to be merged.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { centred, type Looks, row, type StyleGeneratorInput, s, square, txt } from './generator';

export function getButtons({
  typo,
  spacing,
  borderRadius,
  buttonColors: c,
  textStyles,
}: StyleGeneratorInput) {
  // The base of the filled and outlined looks. Its height is the one of the big size, 64, so
  // another size has to be applied after the look to take effect.
  const pill = {
    height: s(64),
    paddingHorizontal: spacing['spacing-2xl'],
    gap: s(8),
    borderRadius: borderRadius['radius-2xl'],
    alignSelf: 'center',
    ...row,
    ...centred,
  } satisfies ViewStyle;

  // The variant's container comes last and so wins over the pill. The casts give the looks one
  // common type, whichever optional keys they set.
  const look = (text: string, container: ViewStyle) => ({
    container: { ...pill, ...container } as ViewStyle,
    text: txt(textStyles['Button (brand CTA)'], text) as TextStyle,
  });
  const filled = (text: string, backgroundColor: string) => look(text, { backgroundColor });
  // The fill is transparent unless given, so a resting outline shows what lies behind it, while
  // its pressed form passes a hover colour. The on-dark outline differs: its pressed form is a
  // filled look and has no border.
  const outlined = (
    text: string,
    borderWidth: number,
    borderColor: string,
    backgroundColor = 'transparent',
  ) => look(text, { borderWidth, borderColor, backgroundColor });

  // Height and arrow are design sizes and are scaled here, whereas the font size is used as it
  // comes. The arrow disc is smaller than the button, which leaves a rim when it is centred: (64 -
  // 54) / 2 = 5 for big, (48 - 40) / 2 = 4 for medium.
  const size = (height: number, fontSize: number | undefined, arrow: number) => ({
    containerSizeStyle: { height: s(height) },
    textSizeStyle: { fontSize },
    arrowContainer: square(s(arrow)),
  });

  /** The disc at the end of a main button; it reaches into the button's own inner space. */
  const arrowContainer = {
    ...square(s(54)),
    ...centred,
    borderRadius: borderRadius['radius-2xl'],
    marginRight: -spacing['spacing-xl'],
    backgroundColor: c['button-primary-icon-bg'],
  } satisfies ViewStyle;

  // Both primary looks carry `arrowContainer`. Its negative right margin takes back part of the
  // pill's side padding: with a padding of 24 and a margin of -20, the disc ends 4 from the edge.
  // A change to either spacing moves the disc.
  return {
    sizes: {
      big: size(64, typo.fontSizes.md, 54),
      medium: size(48, typo.fontSizes.base, 40),
      small: size(36, typo.fontSizes.base, 28),
    },
    common: {
      arrow: square(s(22)),
      icon: square(s(16)),
      onlyIcon: square(s(32)),
      pressed: {},
    },
    'button-primary': { ...filled(c['button-primary-text'], c['button-primary-bg']), arrowContainer },
    'button-primary-pressed': {
      ...filled(c['button-primary-text'], c['button-primary-bg-hover']),
      arrowContainer,
    },
    'button-secondary': filled(c['button-secondary-text'], c['button-secondary-bg']),
    'button-secondary-pressed': filled(c['button-secondary-text'], c['button-secondary-bg-hover']),
    'button-accent': filled(c['button-accent-primary-text'], c['button-accent-primary-bg']),
    'button-accent-pressed': filled(c['button-accent-primary-text'], c['button-accent-primary-bg-hover']),
    'button-outline-primary': outlined(
      c['button-outline-primary-text'],
      s(2),
      c['button-outline-primary-border'],
    ),
    'button-outline-primary-pressed': outlined(
      c['button-outline-text-hover'],
      s(2),
      c['button-outline-primary-border'],
      c['button-outline-primary-bg-hover'],
    ),
    'button-outline-secondary': outlined(
      c['button-outline-secondary-border'],
      s(2),
      c['button-outline-secondary-border'],
    ),
    'button-outline-secondary-pressed': outlined(
      c['button-outline-text-hover'],
      s(2),
      c['button-outline-secondary-border'],
      c['button-outline-secondary-bg-hover'],
    ),
    'button-outline-accent': outlined(c['button-accent-primary-text'], s(1), c['button-accent-primary-text']),
    'button-outline-accent-pressed': outlined(
      c['button-accent-primary-text'],
      s(2),
      c['button-accent-primary-text'],
      c['button-accent-primary-bg-hover'],
    ),
    'button-filled-ondark': filled(c['button-ondark-text'], c['button-ondark-bg']),
    'button-filled-ondark-pressed': filled(c['button-ondark-text'], c['button-ondark-bg-hover']),
    'button-outline-ondark': outlined(
      c['button-outline-ondark-text'],
      s(1),
      c['button-outline-ondark-border'],
    ),
    'button-outline-ondark-pressed': filled(
      c['button-outline-ondark-text-hover'],
      c['button-outline-ondark-bg-hover'],
    ),
    'button-link': {
      container: {
        backgroundColor: 'transparent',
        gap: spacing['spacing-2xs'],
        alignSelf: 'center',
        ...row,
        ...centred,
      } as ViewStyle,
      text: txt(textStyles['Button (brand CTA)'], c['button-link-text'], {
        textDecorationLine: 'underline',
      }) as TextStyle,
    },
  } satisfies Looks;
}
