import { useId } from 'react';
import { View } from 'react-native';
import { camelCase, type JsxAST, parse, SvgAst, type SvgProps, type XmlAST } from 'react-native-svg';

type Declarations = Record<string, string>;

/** What drawing programs write into a style sheet: ".cls-1{fill:#fff}", by class. */
function readClasses(xml: string): Record<string, Declarations> {
  const classes: Record<string, Declarations> = {};
  const sheet = /<style[^>]*>(.*?)<\/style>/is.exec(xml)?.[1] ?? '';
  for (const [, selectors = '', body = ''] of sheet.matchAll(/([^{}]+)\{([^}]*)\}/g)) {
    const declarations = [...body.matchAll(/([\w-]+)\s*:\s*([^;]+)/g)].map(([, name = '', value = '']) => [
      camelCase(name),
      value.trim(),
    ]);
    for (const [, name = ''] of selectors.matchAll(/\.([\w-]+)\s*(?:,|$)/g)) {
      classes[name] = { ...classes[name], ...Object.fromEntries(declarations) };
    }
  }
  return classes;
}

/** Addresses that a drawing may take a picture from. */
const allowedAddress = /^(#|https?:|data:image\/)/i;

/**
 * Takes out what could run or load anything else, and gives the drawing's inner names a mark of their own: a
 * browser would find the colours of another drawing under the same name.
 */
function clean(element: XmlAST, mark: string, classes: Record<string, Declarations>): XmlAST {
  const own = (value: unknown): unknown =>
    typeof value === 'string' ? value.replace(/url\((['"]?)#/g, `url($1#${mark}`) : value;
  const { props } = element;
  for (const name of String(props.class ?? '').split(/\s+/)) Object.assign(props, classes[name]);
  delete props.class;
  for (const [name, value] of Object.entries(props)) {
    const isAddress = /href$/i.test(name);
    if (/^on/i.test(name) || (isAddress && !allowedAddress.test(String(value)))) delete props[name];
    else if (name === 'id') props.id = mark + value;
    else if (isAddress) props[name] = String(value).replace(/^#/, `#${mark}`);
    else if (name === 'style' && typeof value === 'object') {
      props.style = Object.fromEntries(Object.entries(value).map(([key, part]) => [key, String(own(part))]));
    } else props[name] = own(value) as string;
  }
  for (const child of element.children) if (typeof child === 'object') clean(child, mark, classes);
  return element;
}

function read(xml: string, mark: string): JsxAST | null {
  try {
    return parse(xml, (root) => clean(root, mark, readClasses(xml)));
  } catch {
    return null;
  }
}

/** How large the text says that its drawing is. */
function sizeOf({ width, height, viewBox }: XmlAST['props']) {
  const [, , across, along] = String(viewBox ?? '').split(/[\s,]+/);
  return {
    width: Number.parseFloat(String(width ?? across)),
    height: Number.parseFloat(String(height ?? along)),
  };
}

export interface SvgMarkupProps extends SvgProps {
  xml: string;
  /** In its own size, or as large as its parent is wide. */
  isFitted?: boolean;
}

/** Draws an SVG text with the app's own elements. What else it is given replaces what the text says of its root. */
export function SvgMarkup({ xml, isFitted, ...root }: SvgMarkupProps) {
  const mark = useId().replace(/\W/g, '');
  const drawing = read(xml, mark);
  if (!drawing) return null;
  const given = Object.fromEntries(Object.entries(root).filter(([, value]) => value !== undefined));
  const { width, height } = sizeOf(drawing.props);
  if (!isFitted || !width || !height) return <SvgAst ast={drawing} override={given} />;
  return (
    <View style={{ width, maxWidth: '100%', aspectRatio: width / height }}>
      <SvgAst ast={drawing} override={{ ...given, width: '100%', height: '100%' }} />
    </View>
  );
}
