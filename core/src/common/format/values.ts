import type { Dynamic } from '@/common/types/dynamic';

/** Whether a value is a text that says something. */
export const isStringNotEmpty = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

export const isString = (value: unknown): value is string => typeof value === 'string';

/** Not-a-number is of this type too. */
export const isNumber = (value: unknown): value is number => typeof value === 'number';

export const isNullOrUndefined = (value: unknown): value is null | undefined =>
  value === null || value === undefined;

/** Whether a value is a record. A list is none. */
export const isObject = (value: unknown): value is Record<string, Dynamic> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a record holds nothing, or there is none. */
export const isObjEmpty = (value: Dynamic): boolean =>
  isNullOrUndefined(value) || Object.keys(value).length === 0;
export const isEmpty = isObjEmpty;

/** Whether there is a record or a list, and nothing in it. */
export const isEmptyObject = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && isObjEmpty(value);

export const hasSingleItem = (value: unknown): boolean => Array.isArray(value) && value.length === 1;

/** A list as it is; a record as a list of one. */
export function checkToArray(value: Dynamic): Dynamic[] {
  if (Array.isArray(value)) return value;
  return isObject(value) ? [value] : [];
}

export const removeNullItemsFromArray = <Item>(
  list: readonly Item[] | null | undefined,
): NonNullable<Item>[] | undefined => list?.filter((item) => !isNullOrUndefined(item)) as NonNullable<Item>[];

/** The entries of a list whose title holds the text that was searched for. */
export const filterByValue = <Item extends { title_text?: string | null }>(
  list: readonly Item[] | null | undefined,
  query: string | null | undefined,
): Item[] =>
  (list ?? []).filter(({ title_text }) => title_text?.toLowerCase().includes((query ?? '').toLowerCase()));

export const getObjValue = (record: Dynamic, key: string): Dynamic =>
  !isNullOrUndefined(record) && Object.hasOwn(record, key) ? record[key] : undefined;

/** "Yes" and "no" of the back end; null for any other text. */
export function yesNoToBoolean(text: string | null | undefined): boolean | null {
  const answer = text?.toLowerCase();
  if (answer === 'yes') return true;
  return answer === 'no' ? false : null;
}

/** A function that works out each of its answers once. */
export function memoize<Argument, Result>(work: (argument: Argument) => Result) {
  const results = new Map<string, Result>();
  return (argument: Argument): Result => {
    const key = String(argument);
    if (!results.has(key)) results.set(key, work(argument));
    return results.get(key) as Result;
  };
}
