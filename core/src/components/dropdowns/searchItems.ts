import { GB } from '@/common/constants/countries';
import { home_search } from '@/common/constants/markers';
import type { Dynamic } from '@/common/types/dynamic';

/** The list of an address service, which has done the searching. */
export const ADDRESS_SEARCH = 'address_search';

/** An entry of a search list. */
export interface SearchItem {
  id: string;
  title_text?: string;
  /** The caller's own record. */
  full_object: Dynamic;
}

/** Which fields of a record name it and show it. */
function fieldsOf(list: string | undefined, country: string | undefined) {
  if (list === home_search) return ['path', 'title'] as const;
  if (list !== ADDRESS_SEARCH) return ['key', 'name'] as const;
  return country === GB ? (['moniker', 'partialAddress'] as const) : (['place_id', 'description'] as const);
}

export function getMappedObject(
  record: Dynamic,
  list: string | undefined,
  country: string | undefined,
): SearchItem {
  const [id, title] = fieldsOf(list, country);
  return { id: String(record?.[id]), title_text: record?.[title], full_object: record };
}
