import type { SemanticColor, TextStyleName } from './designTokens';

/** What a widget asks of `useReskinStyle`: a style of the refreshed look, or a flag about it. */
export const ReskinTypes = {
  bg: 'bg',
  font: 'font',
  border: 'border',
  color: 'color',
  general: 'general',
  disabled: 'disabled',
  tagStyles: 'tagStyles',
  isEnabled: 'isEnabled',
  isGBReskinEnabled: 'isGBReskinEnabled',
  reskinSecondaryVariant: 'reskinSecondaryVariant',
  reskinDefaultVariant: 'reskinDefaultVariant',
} as const;

/** In a style list it changes nothing. */
export const EMPTY_STYLE = [] as const;

/** The refreshed look of one element; style sheets hold these beside the classic styles. */
export interface ReskinSpec {
  color?: SemanticColor;
  text?: TextStyleName;
  /** Shown in the classic look: a colour, or the tag styles of HTML. */
  old?: unknown;
  /** The tag styles of HTML in the refreshed look. */
  reskin?: unknown;
  borderWidth?: number;
  borderRadius?: number;
  borderTopWidth?: number;
  borderRightWidth?: number;
  borderBottomWidth?: number;
  borderLeftWidth?: number;
}
