import type { Feature } from '@sandbox/core/feature';
import { questionOnWebsite } from '@sandbox/features/services/consent';
import { escapeHtml, languageOfCall, ownPage } from '@sandbox/features/services/servicePage';
import { sitemap } from '@sandbox/features/site/sitemap';

interface Node {
  text?: unknown;
  /** Questions, with a title over them. */
  options?: { question?: string; answer?: string }[];
  title?: unknown;
  /** The ways to reach us. */
  supportList?: Record<'title' | 'body' | 'ctaLink' | 'ctaLinkLabel', string>[];
  ':items'?: Record<string, Node>;
  ':itemsOrder'?: string[];
}

const questionsOf = ({ title, options }: Node) =>
  options?.every(({ answer }) => answer)
    ? [
        `<h2>${escapeHtml(title)}</h2>`,
        ...options.map(
          ({ question, answer }) => `<details><summary>${escapeHtml(question)}</summary>${answer}</details>`,
        ),
      ]
    : [];

const contactsOf = ({ supportList = [] }: Node) =>
  supportList.map(
    ({ title, body, ctaLink, ctaLinkLabel }) =>
      `<div class="card"><h2>${escapeHtml(title)}</h2>${body}
<p><a href="${escapeHtml(ctaLink)}">${escapeHtml(ctaLinkLabel)}</a></p></div>`,
  );

const textsOf = (node: Node): string[] => [
  ...(typeof node.text === 'string' ? [node.text] : []),
  ...questionsOf(node),
  ...contactsOf(node),
  ...(node[':itemsOrder'] ?? []).flatMap((name) => textsOf(node[':items']?.[name] ?? {})),
];

/** Whoever reads these needn't agree to anything first. */
const isLegal = (path: string) =>
  [sitemap.terms, sitemap.privacy, sitemap.legalNotice].some(([page]) => path.includes(page));

/**
 * The content site's pages as a website shows them, for web views in the browser: there the page's own address opens
 * the app. "/services/pages/de/de/hilfe.html" is the page "/de/de/hilfe.html".
 */
export const webPages: Feature = {
  services(app) {
    app.get('/pages/*', async (context) => {
      const { origin, pathname, search } = new URL(context.req.url);
      const path = pathname.replace(/^\/services\/pages/, '').replace(/\.html$/, '.model.json');
      const answer = await fetch(origin + path + search, {
        headers: { cookie: context.req.header('cookie') ?? '' },
      });
      if (!answer.ok) return context.notFound();
      const page = (await answer.json()) as Node & { title?: string };
      const title = page.title ?? 'Tuvora';
      const [, site, name] = path.replace('/content/experience-fragments/tuvora/de', '').split('/');
      const language = languageOfCall(name);
      // Links of the content start at the country's site.
      const text = textsOf(page).join('\n').replaceAll('href="/', `href="/services/pages/${site}/`);
      const question = isLegal(path) ? '' : questionOnWebsite(language);
      const body = `<h1>${escapeHtml(title)}</h1>${text}${question}`;
      return ownPage(context, { title, language, body });
    });
  },
};
