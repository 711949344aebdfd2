import { type DomVisitorCallbacks, type Element, isDomElement, type Node } from '@native-html/render';
import { getConfiguredURL } from '@/common/links/contentAddress';
import { toContentUrl } from '@/common/links/url';

/*
 * What a text of the content may hold. Everything is drawn with the app's own elements; what is not named here
 * (scripts, frames, forms, styles of whole pages) is left out with all that it holds.
 */

const tags = new Set(
  [
    'html body article section aside header footer nav main address div',
    'h1 h2 h3 h4 h5 h6 hgroup p pre blockquote figure figcaption hr br wbr',
    'ul ol li dl dt dd dir menu',
    'table caption colgroup col thead tbody tfoot tr td th',
    'a span b strong i em u s strike del ins mark small big sub sup q cite abbr acronym dfn',
    'code kbd samp var tt time data bdi bdo ruby rt rp img picture font center',
  ].flatMap((line) => line.split(' ')),
);

const attributes = new Set(
  'id class style lang dir title href target rel src alt width height align start type reversed colspan rowspan'.split(
    ' ',
  ),
);

/** Leaves out elements that no text needs. Tags that the caller draws itself stay. */
export const leavesOut = (own: object) => (node: Node) =>
  isDomElement(node) && !tags.has(node.name) && !(node.name in own);

const bolder = /font-weight:\s*(bold|bolder|[6-9]00)/i;

/** Bold within a running text; headings are bold as they are. */
const isInBold = ({ name, attribs, parent }: Element): boolean =>
  (['b', 'strong', 'th'].includes(name) || bolder.test(attribs.style ?? '')) && !isInHeading(parent);

const isInHeading = (node: Node | null): boolean =>
  isDomElement(node) && (/^h[1-6]$/.test(node.name) || isInHeading(node.parent));

const addClass = (element: Element, name: string) => {
  element.attribs.class = `${element.attribs.class ?? ''} ${name}`;
};

const isEmptyText = (node: Node) => !isDomElement(node) && !('data' in node && /\S/.test(String(node.data)));

/**
 * Keeps the attributes that only describe, and addresses that the app may open. Names what styles can't: bold words,
 * and where the text begins and ends.
 */
export const cleanElements: DomVisitorCallbacks = {
  onDocument({ children }) {
    const nodes = children.filter((node) => !isEmptyText(node));
    const [first, last] = [nodes.at(0) ?? null, nodes.at(-1) ?? null];
    if (isDomElement(first)) addClass(first, 'firstBlock');
    if (isDomElement(last)) addClass(last, 'lastBlock');
  },
  onElement(element) {
    for (const name of Object.keys(element.attribs)) {
      if (!attributes.has(name)) delete element.attribs[name];
    }
    if (isInBold(element)) addClass(element, 'inBold');
    const { href, src } = element.attribs;
    if (href && !toContentUrl(href)) {
      delete element.attribs.href;
      element.name = 'span';
    }
    if (src) element.attribs.src = getConfiguredURL(src);
  },
};
