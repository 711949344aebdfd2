import { ALL, CHANNEL } from '@/common/constants/countries';
import type { Dynamic } from '@/common/types/dynamic';

const placesOfApp = [CHANNEL, ALL].map((place) => place.toLowerCase());

/** The buttons of a product card that the app shows; others are for the website alone. */
export const filterProductCardCtas = (ctas?: Dynamic): Dynamic[] =>
  Array.isArray(ctas)
    ? ctas.filter((cta) =>
        [cta?.button?.platform?.display].flat().some((place) => placesOfApp.includes(place)),
      )
    : [];

const solid = {
  'primary-dark': 'button-filled-ondark',
  secondary: 'button-secondary',
  accent: 'button-accent',
} as const;

const outline = {
  primary: 'button-outline-primary',
  light: 'button-outline-primary',
  'primary-dark': 'button-outline-ondark',
  ondark: 'button-outline-ondark',
  secondary: 'button-outline-secondary',
  accent: 'button-outline-accent',
} as const;

/** What the kit calls a button that the content describes by its kind and its style. */
export function mapButtonVariant(kind?: string, style?: string) {
  if (kind === 'plain') return 'button-link';
  const styles: Partial<Record<string, Outline | Solid>> =
    kind === 'outline' ? outline : kind === 'solid' ? solid : {};
  return styles[style ?? ''] ?? 'button-primary';
}

type Solid = (typeof solid)[keyof typeof solid];
type Outline = (typeof outline)[keyof typeof outline];

/** The properties of the kit's button for a button of the content; none for one that may not show. */
export function mapAemCtaToBrfButton(cta: Dynamic, overrides: Record<string, Dynamic> = {}): Dynamic {
  if (!cta?.label || cta.valid === false) return {};
  return {
    children: cta.label,
    variant: mapButtonVariant(cta.variant, cta.styleVariant),
    withArrow: cta.icon?.position === 'end',
    onPress: () => undefined,
    ...overrides,
  };
}
