import { toContentUrl } from '@/common/links/url';

/** A link as it was meant. Messages put the language before every one, also before a whole address: "/enhttps://…". */
export const withoutLanguage = (link: string | null | undefined): string =>
  (link ?? '').trim().replace(/^\/[a-z]{2}(?=https?:\/\/)/i, '');

/** The web address that a link means. Empty for what is no page. */
export function addressOf(link: string | undefined): string {
  const target = withoutLanguage(link);
  return (target && toContentUrl(target)) || '';
}
