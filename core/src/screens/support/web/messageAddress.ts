import { toContentUrl } from '@/common/links/url';

/**
 * The web address that a link means. Messages put the language before every link, also before one that is whole:
 * "/enhttps://…". Empty for what is no page.
 */
export const addressOf = (link: string | undefined): string =>
  (link?.trim() && toContentUrl(link.replace(/^\/[a-z]{2}(?=https?:\/\/)/i, ''))) || '';
