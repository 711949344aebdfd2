import { keyValueStore } from '@/platform/storage/keyValueStore';
import { KeychainManager } from './KeychainManager';

/** The value that a JSON text denotes, or the text itself when it is none. */
export function parseValueFromStorage(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Where a kept value lies. Reading answers null and writing does nothing when the phone fails. */
interface Place {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export const inKeyValueStore: Place = {
  read: (key) => keyValueStore.getItem(key).catch(() => null),
  write: (key, value) => keyValueStore.setItem(key, value).catch(() => undefined),
  remove: (key) => keyValueStore.removeItem(key).catch(() => undefined),
};

export const inKeychain: Place = {
  read: (key) => KeychainManager.getInstance().getItem(key),
  write: (key, value) => KeychainManager.getInstance().setItem(key, value),
  remove: (key) => KeychainManager.getInstance().removeItem(key),
};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * A list or record kept as JSON. A text that isn't one counts as `empty`. Changes run one after another, so that two
 * at a time lose nothing.
 */
export function storedJson<Value>(
  place: Place,
  key: string,
  empty: Value,
  isValid: (value: unknown) => boolean,
) {
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = <Result>(run: () => Promise<Result>): Promise<Result> => {
    const result = last.then(run);
    last = result.catch(() => undefined);
    return result;
  };
  const read = async (): Promise<Value> => {
    const value = parseValueFromStorage((await place.read(key)) ?? '');
    return isValid(value) ? value : empty;
  };
  return {
    read: () => inTurn(read),
    write: (value: Value) => inTurn(() => place.write(key, JSON.stringify(value))),
    remove: () => inTurn(() => place.remove(key)),
    update: (change: (value: Value) => Value) =>
      inTurn(async () => place.write(key, JSON.stringify(change(await read())))),
  };
}
