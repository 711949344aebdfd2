import { phone } from '../_phone';

type Pair = [key: string, value: string | null];

/** The phone's key-value store. */
const store = {
  getItem: async (key: string) => phone.keyValues.get(key) ?? null,
  setItem: async (key: string, value: string) => void phone.keyValues.set(key, String(value)),
  removeItem: async (key: string) => void phone.keyValues.delete(key),
  getAllKeys: async () => [...phone.keyValues.keys()],
  multiGet: async (keys: string[]): Promise<Pair[]> =>
    keys.map((key) => [key, phone.keyValues.get(key) ?? null]),
  multiSet: async (pairs: [string, string][]) => {
    for (const [key, value] of pairs) phone.keyValues.set(key, value);
  },
  multiRemove: async (keys: string[]) => {
    for (const key of keys) phone.keyValues.delete(key);
  },
  clear: async () => phone.keyValues.clear(),
};

export default store;
