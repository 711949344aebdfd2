import { useContext, useSyncExternalStore } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { ReactReduxContext } from 'react-redux';
import { Config } from '@/common/config/config';
import { GB } from '@/common/constants/countries';
import { DEFAULT_VARIANT, SECONDARY_VARIANT } from '@/common/constants/styling';
import type { Dynamic } from '@/common/types/dynamic';
import type { SemanticColorValues } from './convertTokens';
import type { TextStyleName } from './designTokens';
import { FONTS } from './fontTable';
import { EMPTY_STYLE, type ReskinSpec, ReskinTypes } from './reskinTypes';
import { type ThemeRecord, useTheme } from './ThemeProvider';

/** The brand's font files, which HTML texts may name. */
export const reskinFonts: string[] = [
  FONTS.TuvoraSans,
  FONTS.VidododEzezBlack,
  FONTS.VidododEzezBold,
  FONTS.VidododEzezExtraLight,
  FONTS.VidododEzezLight,
  FONTS.VidododEzezMedium,
  FONTS.VidododEzezRegular,
  FONTS.VidododEzezSemiBold,
  FONTS.VidododEzezThin,
];

/** Which look the country's content asks for. */
interface ReskinSwitch {
  isOn: boolean;
  country?: string;
  defaultButtonVariant?: string;
  variant?: string;
}

const OFF: ReskinSwitch = { isOn: false };

let lastConfigs: Dynamic;
let lastSwitch = OFF;

/**
 * Reads the switch from the store. The same settings give the same record, also after a reload of the content,
 * so that nothing is drawn again without need.
 */
function readSwitch(state: Dynamic): ReskinSwitch {
  const configs = state?.aemOffers?.configJs?.data?.applicationConfigs;
  const country = Config.countryCode;
  if (configs === lastConfigs && country === lastSwitch.country) return lastSwitch;
  lastConfigs = configs;
  const { isEnabled, defaultButtonVariant, variant } = configs?.reskinConfigs ?? {};
  const isOn = Boolean(isEnabled ?? configs?.isReskinEnabled);
  const isSame =
    lastSwitch.isOn === isOn &&
    lastSwitch.country === country &&
    lastSwitch.defaultButtonVariant === defaultButtonVariant &&
    lastSwitch.variant === variant;
  if (!isSame) lastSwitch = { isOn, country, defaultButtonVariant, variant };
  return lastSwitch;
}

const neverChanges = () => () => {};

export function resolveSemanticColor(
  semantic: SemanticColorValues | undefined,
  name: string | undefined,
): string | undefined {
  if (!semantic || !name) return undefined;
  const own = (semantic as Record<string, unknown>)[name];
  if (typeof own === 'string') return own;
  const groups: Record<string, string>[] = Object.values(semantic);
  return groups.find((group) => group[name])?.[name];
}

const borderParts = [
  'borderWidth',
  'borderRadius',
  'borderTopWidth',
  'borderRightWidth',
  'borderBottomWidth',
  'borderLeftWidth',
] as const;

const orEmpty = (style: object) => (Object.keys(style).length ? style : EMPTY_STYLE);

type Answer = (spec: Dynamic, theme: ThemeRecord, state: ReskinSwitch) => unknown;

/** Answers in the refreshed look. */
const answers: Record<string, Answer> = {
  [ReskinTypes.bg](spec: ReskinSpec, { colors }) {
    const backgroundColor = resolveSemanticColor(colors.semantic, spec?.color);
    return backgroundColor ? { backgroundColor } : EMPTY_STYLE;
  },
  [ReskinTypes.border](spec: ReskinSpec, { colors }) {
    const borderColor = resolveSemanticColor(colors.semantic, spec?.color);
    const given = borderParts.filter((part) => spec?.[part] != null).map((part) => [part, spec[part]]);
    return orEmpty({ ...(borderColor ? { borderColor } : {}), ...Object.fromEntries(given) });
  },
  /** The widget keeps its own size and line height. */
  [ReskinTypes.font](spec: ReskinSpec, { colors, components }) {
    const style = components.text[spec?.text as TextStyleName];
    if (!style) return EMPTY_STYLE;
    const { fontSize, lineHeight, ...font } = style;
    const color = resolveSemanticColor(colors.semantic, spec.color);
    return color ? { ...font, color } : font;
  },
  [ReskinTypes.color]: (spec, { colors }) => resolveSemanticColor(colors.semantic, spec?.color),
  [ReskinTypes.general]: (spec) => spec,
  [ReskinTypes.disabled]: () => ({ opacity: 0.6 }),
  [ReskinTypes.tagStyles]: (spec) => spec?.reskin,
  [ReskinTypes.isEnabled]: () => true,
  [ReskinTypes.isGBReskinEnabled]: (_, __, state) => state.country === GB,
  [ReskinTypes.reskinSecondaryVariant]: (_, __, state) => state.defaultButtonVariant === SECONDARY_VARIANT,
  [ReskinTypes.reskinDefaultVariant]: (_, __, state) => state.variant === DEFAULT_VARIANT,
};

/** Answers in the classic look. Every other kind adds nothing to a widget's styles. */
const classicAnswers: Record<string, (spec: Dynamic) => unknown> = {
  [ReskinTypes.tagStyles]: (spec) => spec?.old ?? EMPTY_STYLE,
  [ReskinTypes.color]: (spec) => spec?.old,
  [ReskinTypes.isEnabled]: () => false,
  [ReskinTypes.isGBReskinEnabled]: () => false,
  [ReskinTypes.reskinSecondaryVariant]: () => false,
  [ReskinTypes.reskinDefaultVariant]: () => false,
};

type Flag = 'isEnabled' | 'isGBReskinEnabled' | 'reskinSecondaryVariant' | 'reskinDefaultVariant';

/** Answers what the refreshed look adds to an element. Put a style it answers last in the element's list. */
export interface ReskinResolver {
  (kind: 'bg' | 'border', spec: ReskinSpec): ViewStyle;
  (kind: 'disabled'): ViewStyle;
  (kind: 'font', spec: ReskinSpec): TextStyle;
  <Style extends object>(kind: 'general', spec: Style): Style;
  (kind: 'color', spec: ReskinSpec & { old: string }): string;
  (kind: 'color', spec: ReskinSpec): string | undefined;
  <Tags extends object>(kind: 'tagStyles', spec: { old?: Tags; reskin?: Tags }): Tags;
  (kind: Flag): boolean;
}

const makeResolver = (theme: ThemeRecord, state: ReskinSwitch) =>
  ((kind: string, spec?: unknown) => {
    const answer = state.isOn ? answers[kind] : classicAnswers[kind];
    return answer ? answer(spec, theme, state) : EMPTY_STYLE;
  }) as ReskinResolver;

/**
 * The one reader of the switch between the classic and the refreshed look. A widget that calls it is drawn again
 * when the switch turns, and only then. Without a store, or when disabled, the look is the classic one.
 */
export function useReskinStyle(isReskinDisabled?: boolean): ReskinResolver {
  const theme = useTheme();
  const store = useContext(ReactReduxContext)?.store;
  const isRead = store && !isReskinDisabled;
  const state = useSyncExternalStore(isRead ? store.subscribe : neverChanges, () =>
    isRead ? readSwitch(store.getState()) : OFF,
  );
  return makeResolver(theme, state);
}
