import { type ComponentType, isValidElement, type ReactElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { isSvgXml } from '@/common/html/clean';
import { toContentUrl } from '@/common/links/url';
import type { Dynamic } from '@/common/types/dynamic';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { SvgMarkup } from '@/components/images/SvgMarkup';

type Drawing = ComponentType<Dynamic>;

/**
 * A drawing in any form that code or content has: a component, a loaded module, markup, an address or a path. One
 * that is drawn already keeps its own size and colours.
 */
export type SvgSource = Drawing | ReactElement | string | { uri?: string } | { default?: Drawing } | null;

export interface DynamicSvgProps extends Omit<SvgProps, 'style'> {
  source?: SvgSource;
  style?: StyleProp<ImageStyle>;
  /** Colours and other inputs of the drawing. */
  [input: string]: Dynamic;
}

export function DynamicSvg({ source, width, height, style, ...inputs }: DynamicSvgProps) {
  if (!source) return null;
  if (isValidElement(source)) return source;
  const own = StyleSheet.flatten(style);
  const drawn: Dynamic = { ...inputs, width: width ?? own?.width, height: height ?? own?.height, style };

  if (typeof source === 'string' && isSvgXml(source)) return <SvgMarkup xml={source} {...drawn} />;
  const address = typeof source === 'string' ? source : (source as { uri?: string }).uri;
  if (address) return <CachedSvgUri uri={toContentUrl(address) ?? undefined} drawsAll {...drawn} />;

  const Drawing = typeof source === 'function' ? source : (source as { default?: Drawing }).default;
  return Drawing ? <Drawing {...drawn} /> : null;
}
