import { questionOnWebsite } from '@sandbox/features/services/consent';
import { escapeHtml, ownPage } from '@sandbox/features/services/servicePage';
import type { Context } from 'hono';

interface ClubPage {
  title: string;
  /** HTML under the title. */
  body: string;
  /** The site's own head, which it leaves out inside the app. */
  head?: string;
}

/** A page of one of the brand's clubs, which only Britain has. */
export const clubPage = (context: Context, { title, body, head = '' }: ClubPage) =>
  ownPage(context, {
    title,
    head,
    body: `<h1>${escapeHtml(title)}</h1>${body}${questionOnWebsite('en')}`,
  });

/** A card that leads to another page of the club. */
export const card = (link: string, title: string, text: string) =>
  `<a class="card" href="${escapeHtml(link)}"><div>${escapeHtml(title)}${text && `<p>${escapeHtml(text)}</p>`}</div></a>`;
