import type { TextStyle } from 'react-native';
import { type PhoneOS, phoneOS } from '@/platform/device/os';
import { primitiveColorTokens, semanticColorTokens } from './colorTokens';
import type { typographyTokens } from './typographyTokens';

/** Turns token data, as the design tool exports it, into colours, numbers and styles. */

type Tree = Record<string, unknown>;
type Group = Record<string, string>;

type TypeTokens = typeof typographyTokens;
type FontWeight = 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900;

export interface ConvertedTypography {
  fonts: Record<keyof TypeTokens['font-family'], string>;
  fontWeights: Record<keyof TypeTokens['font-weight'], FontWeight>;
  lineHeights: Record<keyof TypeTokens['line-height'], number>;
  fontSizes: Record<keyof TypeTokens['font-size'], number>;
}

/** `textDecoration` is the design tool's word: phones ignore it, a browser would lose underlines over it. */
export type ConvertedTextStyle = TextStyle & { textDecoration?: string };

const isGroup = (value: unknown): value is Tree => typeof value === 'object' && value !== null;
const isLeaf = (value: unknown): value is { $value: unknown } => isGroup(value) && '$value' in value;

const leavesOf = (group: unknown) =>
  Object.entries((group ?? {}) as Tree).flatMap(([key, leaf]) =>
    isLeaf(leaf) ? [[key, leaf.$value] as const] : [],
  );

const mapLeaves = <Value, Key extends string>(group: unknown, convert: (value: unknown) => Value) =>
  Object.fromEntries(leavesOf(group).map(([key, value]) => [key, convert(value)])) as Record<Key, Value>;

/** "12px" or 12 → the bare number. */
const toNumber = (value: unknown) =>
  typeof value === 'number' ? value : Number(String(value).replace(/px$/i, ''));
/** A letter's spacing may be given in per cent, too. */
const withoutUnit = (value: unknown) =>
  typeof value === 'number' ? value : toNumber(String(value).replace(/px$/i, '').replace(/%$/, ''));

/** The inside of a reference, "{font-size.md}" → "font-size.md"; nothing for any other text. */
const referenceIn = (text: string) => /^\{([^}]+)\}$/.exec(text)?.[1];

/** Every token of a tree by its own name, whatever group it stands in. */
export function convertFigmaTokens(tree: Tree): Group {
  return Object.fromEntries(
    Object.entries(tree).flatMap(([key, value]) => {
      if (isLeaf(value)) return [[key, String(value.$value)]];
      return isGroup(value) ? Object.entries(convertFigmaTokens(value)) : [];
    }),
  );
}

export const convertTypographyTokens = (data: Tree): ConvertedTypography => ({
  fonts: mapLeaves(data['font-family'], String),
  fontWeights: mapLeaves(data['font-weight'], toNumber as (value: unknown) => FontWeight),
  lineHeights: mapLeaves(data['line-height'], toNumber),
  fontSizes: mapLeaves(data['font-size'], toNumber),
});

/** The category of a typography reference, and where its values lie. */
const categories = {
  'font-family': 'fonts',
  'font-size': 'fontSizes',
  'line-height': 'lineHeights',
  'font-weight': 'fontWeights',
} as const;

/** What a reference into the typography stands for; any other text is its own value. */
export function resolveRef(text: string, typography: ConvertedTypography): string | number | undefined {
  const reference = referenceIn(text);
  if (!reference) return text;
  const [category, key = ''] = reference.split('.');
  const values: Record<string, string | number> | undefined =
    typography[categories[category as keyof typeof categories]];
  return values?.[key];
}

/** Files of the body font, each with the heaviest weight that it draws. */
const bodyFiles: [weight: number, file: string][] = [
  [150, 'VidododEzez-Thin'],
  [250, 'VidododEzez-ExtraLight'],
  [350, 'VidododEzez-Light'],
  [450, 'VidododEzez-Regular'],
  [550, 'VidododEzez-Medium'],
  [650, 'VidododEzez-SemiBold'],
  [750, 'VidododEzez-Bold'],
  [Number.POSITIVE_INFINITY, 'VidododEzez-Black'],
];

const namesWeight = (family: string) =>
  /[-_](thin|extralight|light|regular|medium|semibold|bold|black)/i.test(family);

/** Android knows each font file as a family of its own, so a style names the file of its weight. */
export function resolveAndroidFontFamily(family: string, weight = 400, style?: unknown): string {
  if (namesWeight(family)) return family;
  const key = family.trim().toLowerCase().replace(/\s+/g, ' ');
  if (key === 'tuvora sans' || key === 'tuvorasans') return 'TuvoraSans-Bold';
  if (key !== 'vanilla sans' && key !== 'vidododezez') return family;
  const file = bodyFiles.find(([heaviest]) => weight <= heaviest)?.[1];
  return `${file}${String(style).toLowerCase() === 'italic' ? 'Italic' : ''}`;
}

function weightNumber(weight: unknown): number | undefined {
  const number = typeof weight === 'string' ? Number(weight.trim()) : weight;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

function convertTextStyle(value: Tree, typography: ConvertedTypography, os: PhoneOS): ConvertedTextStyle {
  const resolve = (field: unknown) =>
    typeof field === 'string' ? (resolveRef(field, typography) ?? field) : field;
  const style: Tree = {};
  const fields: [name: string, convert: (field: unknown) => unknown][] = [
    ['fontFamily', (field) => (typeof field === 'string' ? resolveRef(field, typography) : String(field))],
    ['fontSize', (field) => withoutUnit(resolve(field))],
    ['fontWeight', resolve],
    ['fontStyle', (field) => (String(field).toLowerCase() === 'italic' ? 'italic' : 'normal')],
    ['letterSpacing', withoutUnit],
    ['lineHeight', (field) => withoutUnit(resolve(field))],
    ['textTransform', (field) => field],
    ['textDecoration', (field) => field],
  ];
  for (const [name, convert] of fields) {
    const converted = value[name] == null ? undefined : convert(value[name]);
    if (converted !== undefined) style[name] = converted;
  }
  if (os === 'android' && typeof style.fontFamily === 'string') {
    const { fontFamily, fontWeight, fontStyle, ...rest } = style;
    const family = resolveAndroidFontFamily(style.fontFamily, weightNumber(fontWeight), fontStyle);
    // The file already has its weight; naming it again would make Android thicken the letters.
    return namesWeight(family) ? { fontFamily: family, ...rest } : { ...style, fontFamily: family };
  }
  return style;
}

export const convertTextStyleTokens = <Name extends string>(
  data: Record<Name, unknown>,
  typography: ConvertedTypography,
  os: PhoneOS = phoneOS,
) =>
  mapLeaves<ConvertedTextStyle, Name>(data, (value) =>
    convertTextStyle((value ?? {}) as Tree, typography, os),
  );

/** A reference that leads nowhere stays as it is written. */
function resolveColor(color: string, primitives: Group): string {
  const name = referenceIn(color)?.split('.').at(-1);
  const found = name && primitives[name];
  return found ? resolveColor(found, primitives) : color;
}

/** The colours of each group by token name. A token outside the groups is left out. */
export function convertSemanticColorTokens(data: Tree, primitives: Group): Record<string, Group> {
  const groups = Object.entries((data.semantic ?? data) as Tree).map(
    ([name, group]) => [name, mapLeaves(group, (value) => resolveColor(String(value), primitives))] as const,
  );
  return Object.fromEntries(groups.filter(([, colors]) => Object.keys(colors).length));
}

type SemanticTokens = Omit<typeof semanticColorTokens, 'divider'>;

/** The colours of the refreshed look by what they are for: group, then token name. */
export type SemanticColorValues = { [G in keyof SemanticTokens]: Record<keyof SemanticTokens[G], string> };

const primitives = convertFigmaTokens(primitiveColorTokens);
const semantic = convertSemanticColorTokens(semanticColorTokens, primitives) as SemanticColorValues;

export const buildConfig = () => ({
  colors: { primitives: { ...primitives }, semantic: { ...semantic } },
});
