import { Config } from '@/common/config/config';
import type { ContentPage } from './useContentPage';

interface Origin {
  /** Every country has its own content host. */
  host: string | undefined;
  /** It names the language. */
  path: string;
}

/** Where each page has come from. */
const origins = new WeakMap<object, Origin>();

export function noteOrigin<Fields extends { data: unknown }>(fields: Fields, origin: Origin): Fields {
  if (fields.data && typeof fields.data === 'object') origins.set(fields.data, origin);
  return fields;
}

/** Whether a page came from this path, and from the country of now. */
export function cameFrom(data: object, path: string | undefined): boolean {
  const origin = origins.get(data);
  return origin !== undefined && origin.path === path && origin.host === Config.aemUrl;
}

/**
 * For a page that sells: it may stay while it is asked for again, and where that fails, but not in another country,
 * where its plans aren't sold and its prices would show in the wrong currency.
 */
export function ofThisCountry<Page extends ContentPage>(page: Page): Page {
  const { data, status } = page;
  const origin = data && origins.get(data);
  if (!origin || origin.host === Config.aemUrl) return page;
  return { ...page, data: undefined, status: status === 'success' ? 'loading' : status };
}
