import {
  type DomVisitorCallbacks,
  defaultHTMLElementModels,
  type Element,
  HTMLContentModel,
  isDomElement,
  type Node,
} from '@native-html/render';
import { getConfiguredURL } from '@/common/links/contentAddress';
import { toContentUrl } from '@/common/links/url';

/*
 * What a text of the content may hold. Everything is drawn with the app's own elements, and the words of a tag that
 * has none are drawn like those around them.
 */

const setOf = (names: string) => new Set(names.split(/\s+/));

/** What runs, embeds, takes input or describes a whole page. It is left out with all that it holds. */
const unwanted = setOf(
  `script noscript template style head title base meta link
  iframe frame frameset noframes object embed noembed applet param audio video track source canvas svg math map area
  form input button select option optgroup datalist textarea
  colgroup col`,
);

const boxes = setOf('center caption details summary dialog fieldset legend search');

const models: Partial<Record<string, { contentModel: HTMLContentModel }>> = defaultHTMLElementModels;
const canBeDrawn = (name: string) =>
  (models[name]?.contentModel ?? HTMLContentModel.none) !== HTMLContentModel.none;

const attributes = new Set(
  'id class style lang dir title href target rel src alt width height align start type reversed colspan rowspan'.split(
    ' ',
  ),
);

/** Leaves out elements that no text needs. Tags that the caller draws itself stay. */
export const leavesOut = (own: object) => (node: Node) =>
  isDomElement(node) && unwanted.has(node.name) && !(node.name in own);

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
    // An unwanted one that is here is drawn by the caller.
    if (!unwanted.has(element.name) && !canBeDrawn(element.name))
      element.name = boxes.has(element.name) ? 'div' : 'span';
    if (isInBold(element)) addClass(element, 'inBold');
    const { href, src } = element.attribs;
    if (href && !toContentUrl(href)) {
      delete element.attribs.href;
      element.name = 'span';
    }
    if (src) element.attribs.src = getConfiguredURL(src);
  },
};
