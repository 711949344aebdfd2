import { removeBaseUrlIfExist } from '@/common/links/contentAddress';
import type { Dynamic } from '@/common/types/dynamic';

/**
 * The link value of a page of the website, or null when the app has none for it.
 * @param pages Link values by path. All paths are of one language, whichever the address is of.
 */
export async function extractScreenTypeFromURL(
  address: string | undefined | null,
  pages: Record<string, string> | undefined | null,
): Promise<string | null | undefined> {
  const [firstPath] = Object.keys(pages ?? {});
  if (!pages || !firstPath) return undefined;
  const language = firstPath.slice(0, 4);
  const page = removeBaseUrlIfExist(address ?? '')
    .replace(/^\/[a-z]{2}\//, '')
    .replace(/(\.html)[?#].*$/, '$1');
  return pages[language + page] || null;
}

/** Where the website of another country sells: its page in a language, else in English. */
export function getNavigationUrl(
  countries: Dynamic[] | undefined,
  country: string,
  language: string,
): string | null {
  const pages: Dynamic[] = countries?.find(({ code }) => code === country)?.localesList ?? [];
  const page = pages.find(({ code }) => code === language) ?? pages.find(({ code }) => code === 'en');
  return page?.navigationUrl ?? null;
}
