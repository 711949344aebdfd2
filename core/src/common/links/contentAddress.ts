import { Config } from '@/common/config/config';
import { getConfigJs } from '@/common/store/configJs';
import type { Dynamic } from '@/common/types/dynamic';
import { isUnder, toContentUrl } from './url';

/* The forms of a page's address: "/en/help/contact.html" in links, "/en/help/contact.model.json" for its content. */

/** The whole address of what the content links to. */
export const getCompleteUrl = (link?: string | null): string => toContentUrl(link) ?? '';

/** The whole address of a picture in the content, which may also bring its data along. */
export const getConfiguredURL = (source?: string | null): string =>
  source?.startsWith('data:image/') ? source : getCompleteUrl(source);

/** The path of a page on the country's own content site; other addresses stay whole. */
export function removeBaseUrlIfExist(address = ''): string {
  const site = Config.aemUrl;
  if (!site || !isUnder(address, site)) return address;
  const { pathname, search, hash } = new URL(address);
  return pathname.slice(new URL(site).pathname.replace(/\/$/, '').length) + search + hash;
}

export const removeDomainFromUrl = removeBaseUrlIfExist;

export const convertHtmlUrlToJson = (address: string): string => address.replaceAll('html', 'model.json');

/** "/en/shop/sim-only.html?tab=2" → "sim-only.html?tab=2". */
export const getUrlTitle = (address?: string | null): string =>
  (address ?? '').split('/').findLast((piece) => piece.includes('html')) ?? '';

/** "/en/shop/sim-only.html?tab=2" → "sim-only". */
export const getAemPageName = (address?: string | null): string =>
  (getUrlTitle(address).split('?')[0] ?? '').replace('.html', '');

/** The page name of an address that ends with it: "/en/shop/sim-only.html" → "sim-only". */
export const extractLinkFromurl = (address?: string | null): string | undefined =>
  /([^/]*)\.html$/.exec(address ?? '')?.[1];

/** The value of one parameter as it stands in the address, or null without it. */
export function getIdentifierFromUrl(name: string, address: unknown): string | null {
  const [, query] = typeof address === 'string' ? address.split('?') : [];
  for (const piece of query?.split('&') ?? []) {
    const [key, value] = piece.split('=');
    if (key === name && value !== undefined) return value;
  }
  return null;
}

/** The promotion that a link names, also behind its "#". Its code may hold a "=". */
export const extractPromoFromLink = (address: unknown): string | null =>
  typeof address === 'string' ? (/[?&]promo=([^&]*)/.exec(address)?.[1] ?? null) : null;

function journeyPages(): Dynamic {
  try {
    return JSON.parse(getConfigJs().journeyPages ?? '');
  } catch {
    return undefined;
  }
}

/** The path of a step of an order, under the name that the country's content has for it. */
export function getFinalPath(address: string | { pathname: string }): string {
  const path = typeof address === 'string' ? (address.split(/[?#]/)[0] ?? '') : address.pathname;
  return journeyPages()?.[path] || path;
}

/** The video that a YouTube link shows, or false. */
export function youtubeUrlParser(link: string): string | false {
  const id = /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/.exec(link)?.[1];
  return id?.length === 11 && id;
}

export const isImageURL = (value: unknown): boolean => typeof value === 'string' && /\.(png|jpg)/.test(value);
