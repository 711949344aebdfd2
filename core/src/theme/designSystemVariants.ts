import type { TextStyleName } from './designTokens';

/** The looks that widgets and content choose from: the keys of the theme's style sets. */

export const ButtonVariants = {
  BUTTON_PRIMARY: 'button-primary',
  BUTTON_SECONDARY: 'button-secondary',
  BUTTON_ACCENT: 'button-accent',
  BUTTON_OUTLINE_PRIMARY: 'button-outline-primary',
  BUTTON_OUTLINE_SECONDARY: 'button-outline-secondary',
  BUTTON_OUTLINE_ACCENT: 'button-outline-accent',
  BUTTON_FILLED_ONDARK: 'button-filled-ondark',
  BUTTON_OUTLINE_ONDARK: 'button-outline-ondark',
  BUTTON_LINK: 'button-link',
} as const;
export type ButtonVariants = (typeof ButtonVariants)[keyof typeof ButtonVariants];

/** The same looks, by the names that screens and pop-ups have for them. */
export const ButtonVariant = {
  Primary: ButtonVariants.BUTTON_PRIMARY,
  Secondary: ButtonVariants.BUTTON_SECONDARY,
  Accent: ButtonVariants.BUTTON_ACCENT,
  OutlinePrimary: ButtonVariants.BUTTON_OUTLINE_PRIMARY,
  OutlineSecondary: ButtonVariants.BUTTON_OUTLINE_SECONDARY,
  OutlineAccent: ButtonVariants.BUTTON_OUTLINE_ACCENT,
  FilledOnDark: ButtonVariants.BUTTON_FILLED_ONDARK,
  OutlineOnDark: ButtonVariants.BUTTON_OUTLINE_ONDARK,
  Link: ButtonVariants.BUTTON_LINK,
} as const;

export const TextVariants = {
  H1: 'H1',
  H2: 'H2',
  H3: 'H3',
  H4: 'H4',
  H5: 'H5',
  TitleScreen: 'Title Screen',
  TitleSection: 'Title Section',
  TitleSubsection: 'Title Subsection',
  TitleBody: 'Title body',
  SmallBody: 'Small Body',
  DefaultBodyBase: 'Default Body (Base)',
  LargeBody: 'Large Body',
  ButtonBrandCTA: 'Button (brand CTA)',
  ButtonBase: 'Button (Base)',
  SmallLinks: 'Small links',
  CaptionDefault: 'CAPTION Default',
  CaptionSmall: 'CAPTION Small',
  LabelDefault: 'Label Default',
  LabelSmall: 'Label Small',
} as const satisfies Record<string, TextStyleName>;
export type TextVariants = (typeof TextVariants)[keyof typeof TextVariants];

export const CarouselVariants = {
  NEUTRAL: 'NEUTRAL',
  LIGHT_BACKGROUND: 'LIGHT_BACKGROUND',
  BRAND_BG: 'BRAND_BG',
  BRAND_BG_STRONG: 'BRAND_BG_STRONG',
  PINK_BACKGROUND: 'PINK_BACKGROUND',
  BG_HIGHLIGHT: 'BG_HIGHLIGHT',
} as const;
export type CarouselVariants = keyof typeof CarouselVariants;

/** The kind of a content button. */
export const ButtonFillVariant = { SOLID: 'solid', OUTLINED: 'outline', LINK: 'plain' } as const;

/** The colour style of a content button. */
export const ButtonStyleVariant = {
  PRIMARY: 'primary',
  PRIMARY_DARK: 'primary-dark',
  ON_DARK: 'ondark',
  SECONDARY: 'secondary',
  ACCENT: 'accent',
  LIGHT: 'light',
} as const;

export const PromoBubbleVariant = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERTIARY: 'tertiary',
} as const;
export type PromoBubbleVariant = (typeof PromoBubbleVariant)[keyof typeof PromoBubbleVariant];

/** The tone of an alert. */
export const AlertVariant = {
  NEUTRAL: 'NEUTRAL',
  WARNING: 'WARNING',
  SUCCESS: 'SUCCESS',
  HIGHLIGHT: 'HIGHLIGHT',
  ERROR: 'ERROR',
} as const;
export type AlertVariant = keyof typeof AlertVariant;
