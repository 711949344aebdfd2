import { useId } from 'react';
import { type JsxAST, parse, SvgAst, type SvgProps, type XmlAST } from 'react-native-svg';

/** Addresses that a drawing may take a picture from. */
const allowedAddress = /^(#|https?:|data:image\/)/i;

/**
 * Takes out what could run or load anything else, and gives the drawing's inner names a mark of their own: a
 * browser would find the colours of another drawing under the same name.
 */
function clean(element: XmlAST, mark: string): XmlAST {
  const own = (value: unknown): unknown =>
    typeof value === 'string' ? value.replace(/url\((['"]?)#/g, `url($1#${mark}`) : value;
  const { props } = element;
  for (const [name, value] of Object.entries(props)) {
    const isAddress = /href$/i.test(name);
    if (/^on/i.test(name) || (isAddress && !allowedAddress.test(String(value)))) delete props[name];
    else if (name === 'id') props.id = mark + value;
    else if (isAddress) props[name] = String(value).replace(/^#/, `#${mark}`);
    else if (name === 'style' && typeof value === 'object') {
      props.style = Object.fromEntries(Object.entries(value).map(([key, part]) => [key, String(own(part))]));
    } else props[name] = own(value) as string;
  }
  for (const child of element.children) if (typeof child === 'object') clean(child, mark);
  return element;
}

function read(xml: string, mark: string): JsxAST | null {
  try {
    return parse(xml, (root) => clean(root, mark));
  } catch {
    return null;
  }
}

/** Draws an SVG text with the app's own elements. What else it is given replaces what the text says of its root. */
export function SvgMarkup({ xml, ...root }: SvgProps & { xml: string }) {
  const mark = useId().replace(/\W/g, '');
  const drawing = read(xml, mark);
  const given = Object.fromEntries(Object.entries(root).filter(([, value]) => value !== undefined));
  return <SvgAst ast={drawing} override={given} />;
}
