/**
 * What the browser side of this layer keeps: a small IndexedDB store apart from local storage, which is the app's
 * key-value store and is emptied at sign-out. Where the browser refuses one, values last as long as the page.
 */
const STORE = 'values';
const memory = new Map<string, unknown>();

const opened = new Promise<IDBDatabase | null>((done) => {
  try {
    const request = indexedDB.open('platform', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => done(request.result);
    request.onerror = () => done(null);
  } catch {
    done(null);
  }
});

const settled = <Value>(request: IDBRequest<Value>) =>
  new Promise<Value>((done, fail) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => fail(request.error);
  });

const store = (database: IDBDatabase, mode: IDBTransactionMode) =>
  database.transaction(STORE, mode).objectStore(STORE);

export const vault = {
  async read<Value>(name: string): Promise<Value | undefined> {
    const database = await opened;
    return (database ? await settled(store(database, 'readonly').get(name)) : memory.get(name)) as Value;
  },

  async write(name: string, value: unknown): Promise<void> {
    const database = await opened;
    if (database) await settled(store(database, 'readwrite').put(value, name));
    else memory.set(name, value);
  },

  /** Writes the value unless one is there; answers the one that stands, so that two pages agree. */
  async writeOnce<Value>(name: string, value: Value): Promise<Value> {
    const database = await opened;
    if (!database) {
      if (!memory.has(name)) memory.set(name, value);
      return memory.get(name) as Value;
    }
    const values = store(database, 'readwrite');
    const known = await settled(values.get(name));
    if (known === undefined) await settled(values.put(value, name));
    return known ?? value;
  },

  async remove(name: string): Promise<void> {
    const database = await opened;
    if (database) await settled(store(database, 'readwrite').delete(name));
    else memory.delete(name);
  },
};
