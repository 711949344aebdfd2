/*
 * Builds the styles of a carousel's two arrow buttons: a shared row, two sizes and one colour look
 * per background. A size sets only dimensions and a look only colours, so the two combine freely
 * over the common `button`.
 */
import { centred, type Looks, middleRow, type StyleGeneratorInput, s, square } from './generator';

/** The pair of arrows that moves a carousel, by the background it stands on. */
export function getCarouselArrows({ spacing, semanticColors: { carousel: c } }: StyleGeneratorInput) {
  // The radius exceeds half of either button's side, 24 or 16 before scaling, so the square
  // becomes a circle.
  const sized = (button: number, icon: number) => ({
    buttonSizeStyle: { ...square(s(button)), borderRadius: s(100) },
    iconSizeStyle: square(s(icon)),
  });
  const look = (button: string, buttonDisabled: string, icon: string, iconDisabled: string) => ({
    button: { backgroundColor: button },
    buttonDisabled: { backgroundColor: buttonDisabled },
    icon: { color: icon },
    iconDisabled: { color: iconDisabled },
  });
  // The looks for dark backgrounds differ only in the colour of the active icon; their fills and
  // their disabled icon are the same.
  const onDark = (icon: string) =>
    look(c['bg-on-dark'], c['bg-on-dark-disabled'], icon, c['icon-on-dark-disabled']);

  return {
    container: { ...middleRow, gap: spacing['spacing-l'] },
    button: centred,
    sizes: { big: sized(48, 22), small: sized(32, 16) },
    NEUTRAL: look(
      c['bg-on-light'],
      c['bg-on-neutral-disabled'],
      c['icon-on-dark'],
      c['icon-on-neutral-disabled'],
    ),
    LIGHT_BACKGROUND: look(
      c['bg-on-light'],
      c['bg-on-light-disabled'],
      c['icon-on-dark'],
      c['icon-on-light-disabled'],
    ),
    BRAND_BG: onDark(c['icon-on-light']),
    BRAND_BG_STRONG: onDark(c['bg-on-light']),
    PINK_BACKGROUND: onDark(c['icon-on-light']),
    BG_HIGHLIGHT: onDark(c['icon-on-light']),
  } satisfies Looks;
}
