import { questionOnWebsite } from '@sandbox/features/services/consent';
import { escapeHtml, servicePage } from '@sandbox/features/services/servicePage';
import type { Context } from 'hono';

const style = `body{padding:0;color:#24243d;background:#f5f5fb}main{padding:24px 20px 48px}
header{display:flex;justify-content:space-between;align-items:center;padding:12px 20px;color:#fff;background:#24243d}
header a{color:#e7f9ae}main a{color:#24243d;font-weight:600}h1{font-size:28px;line-height:34px}
.card{display:block;margin:0 0 12px;padding:16px;border-radius:16px;background:#fff;text-decoration:none}
.card p{margin:4px 0 0;font-weight:400}.picture{display:block;width:100%;border-radius:16px;margin:0 0 20px}
.button{display:inline-block;margin:8px 0;padding:12px 24px;border-radius:24px;color:#fff!important;background:#24243d;text-decoration:none}
.quiet{color:#5b5b75}`;

interface ClubPage {
  title: string;
  /** HTML under the title. */
  body: string;
  /** The site's own head, which it leaves out inside the app. */
  head?: string;
}

/** A page of one of the brand's clubs, which only Britain has. */
export const clubPage = (context: Context, { title, body, head = '' }: ClubPage) =>
  servicePage(context, {
    title,
    style,
    body: `${head && `<header>${head}</header>`}<main><h1>${escapeHtml(title)}</h1>${body}</main>${questionOnWebsite('en')}`,
  });

/** A card that leads to another page of the club. */
export const card = (link: string, title: string, text: string) =>
  `<a class="card" href="${escapeHtml(link)}">${escapeHtml(title)}<p>${escapeHtml(text)}</p></a>`;
