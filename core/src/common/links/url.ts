import { Config } from '@/common/config/config';
import { openLink } from '@/platform/links';

/** What a link from content, a message or the back end may open. */
const allowedSchemes = ['https', 'http', 'mailto', 'tel', 'sms'];

const schemeOf = (link: string) => /^([a-z][a-z\d+.-]*):/i.exec(link)?.[1]?.toLowerCase();

export const isUrl = (link: string) => /^https?:\/\//i.test(link);

/**
 * The address behind a link of a content page. A path gets the host of the country; a full address stays as it
 * is; an address that the app may not open answers null.
 */
export function toContentUrl(link: string | undefined | null): string | null {
  const target = (link ?? '').trim().replace(/^about:(\/\/)?/i, '');
  const scheme = schemeOf(target);
  if (scheme) return allowedSchemes.includes(scheme) ? target : null;
  const path = target.replace(/^\/+/, '');
  return path ? `${Config.aemUrl}/${path}` : (Config.aemUrl ?? null);
}

/** Adds a query such as "a=1&b=2" to a web address or a path, before its "#"; other links stay as they are. */
export function addQuery(url: string, query: string): string {
  const forWebsite = ['http', 'https', 'about', undefined].includes(schemeOf(url));
  if (!query || !forWebsite) return url;
  const [address = ''] = url.split('#', 1);
  return `${address}${address.includes('?') ? '&' : '?'}${query}${url.slice(address.length)}`;
}

/** `{ a: 'x y', b: undefined }` → "a=x%20y". */
export const toQuery = (values: Record<string, string | number | boolean | null | undefined>): string =>
  Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/**
 * A web address as `new URL` reads it. Judge and open this one where a secret goes along: the phones' own readers take
 * a backslash for something else, and may find another host in the text.
 */
export function asRead(address: string): string {
  try {
    return new URL(address).href;
  } catch {
    return address;
  }
}

/** Whether an address lies on a host, or below the path that `host` names. */
export function isUnder(url: string, host: string | undefined): boolean {
  if (!host) return false;
  try {
    const [address, base] = [new URL(url), new URL(host)];
    const basePath = base.pathname.replace(/\/$/, '');
    return (
      address.origin === base.origin &&
      (address.pathname === basePath || address.pathname.startsWith(`${basePath}/`))
    );
  } catch {
    return false;
  }
}

/** Whether two addresses name one page, whatever follows its path. */
export const isSamePage = (one: string, other = ''): boolean =>
  one.split(/[?#]/)[0] === other.split(/[?#]/)[0];

/** Opens a link outside the app. Answers false when it is none that the app may open, or nothing opens it. */
export async function openExternal(link: string): Promise<boolean> {
  const scheme = schemeOf(link.trim());
  if (!scheme || !allowedSchemes.includes(scheme)) return false;
  return openLink(link.trim());
}

/** Invoices, contracts and payment pages open only over https, or where the back end itself is. */
export function isSafeAddress(address: string | null | undefined): address is string {
  try {
    const { protocol, origin } = new URL(address ?? '');
    return protocol === 'https:' || origin === new URL(Config.epcUrl ?? '').origin;
  } catch {
    return false;
  }
}
