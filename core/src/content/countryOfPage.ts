import { Config } from '@/common/config/config';
import type { ContentPage } from './useContentPage';

/** The content host that each page has come from. Every country has its own. */
const hosts = new WeakMap<object, string | undefined>();

export function noteHost<Fields extends { data: unknown }>(fields: Fields, host: string | undefined): Fields {
  if (fields.data && typeof fields.data === 'object') hosts.set(fields.data, host);
  return fields;
}

/**
 * For a page that sells: it may stay while it is asked for again, and where that fails, but not in another country,
 * where its plans aren't sold and its prices would show in the wrong currency.
 */
export function ofThisCountry<Page extends ContentPage>(page: Page): Page {
  const { data, status } = page;
  if (!data || !hosts.has(data) || hosts.get(data) === Config.aemUrl) return page;
  return { ...page, data: undefined, status: status === 'success' ? 'loading' : status };
}
