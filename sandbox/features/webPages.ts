import type { Feature } from '../core/feature';
import { escapeHtml, languageOfCall, servicePage } from './servicePage';

interface Node {
  text?: unknown;
  ':items'?: Record<string, Node>;
  ':itemsOrder'?: string[];
}

const textsOf = (node: Node): string[] => [
  ...(typeof node.text === 'string' ? [node.text] : []),
  ...(node[':itemsOrder'] ?? []).flatMap((name) => textsOf(node[':items']?.[name] ?? {})),
];

/**
 * The content site's pages as a website shows them, for web views in the browser: there the page's own address opens
 * the app. "/services/pages/de/de/hilfe.html" is the page "/de/de/hilfe.html".
 */
export const webPages: Feature = {
  services(app) {
    app.get('/pages/*', async (context) => {
      const { origin, pathname } = new URL(context.req.url);
      const path = pathname.replace(/^\/services\/pages/, '').replace(/\.html$/, '.model.json');
      const answer = await fetch(origin + path, { headers: { cookie: context.req.header('cookie') ?? '' } });
      if (!answer.ok) return context.notFound();
      const page = (await answer.json()) as Node & { title?: string };
      const title = page.title ?? 'Tuvora';
      const body = `<h1>${escapeHtml(title)}</h1>${textsOf(page).join('\n')}`;
      return servicePage(context, { title, language: languageOfCall(path.split('/')[2]), body });
    });
  },
};
