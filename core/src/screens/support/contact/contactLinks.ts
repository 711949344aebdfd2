import { isUrl, toContentUrl } from '@/common/links/url';

/** The address that a card's button opens outside the app; none for a link that leads nowhere. */
export function contactAddress(ctaLink: unknown, isExternal: unknown): string | null {
  const link = String(ctaLink ?? '').trim();
  if (isExternal !== true) {
    const page = /^[^?#]*\.html($|[?#])/.test(link) ? toContentUrl(link) : null;
    return page && isUrl(page) ? page : null;
  }
  if (/^mailto:/i.test(link)) return link.includes('?') ? link : `${link}?subject=&body=`;
  return isUrl(link) || /^tel:/i.test(link) ? link : null;
}
