import type { ContentNode } from './feature';

/** A component of the app's own. `type` is its path below "tuvora/components/". */
export const component = (type: string, fields: ContentNode = {}): ContentNode => ({
  ...fields,
  ':type': `tuvora/components/${type}`,
});

/** A component that holds others, in their order. */
export function container(
  type: string,
  items: Record<string, ContentNode>,
  fields: ContentNode = {},
): ContentNode {
  return { ...fields, ':type': type, ':items': items, ':itemsOrder': Object.keys(items) };
}

/** A page with its components in order; each may be given a name, else it gets one from its type. */
export function page(
  title: string,
  components: (ContentNode | false | undefined)[],
  fields: ContentNode = {},
): ContentNode {
  const items: Record<string, ContentNode> = {};
  for (const item of components) {
    if (!item) continue;
    const base = String(item[':type']).split('/').pop() ?? 'item';
    let name = base;
    for (let copy = 2; name in items; copy += 1) name = `${base}_${copy}`;
    items[name] = item;
  }
  const grid = container('wcm/foundation/components/responsivegrid', items);
  return {
    title,
    appTitle: title,
    ...fields,
    ...container('tuvora/components/structure/page', { root: grid }),
  };
}
