import { File, Paths } from 'expo-file-system';

/**
 * What this layer itself remembers, such as the consent given: apart from the key-value store, which is emptied
 * when a customer signs out.
 */
const file = () => new File(Paths.document, 'platform-state.json');

let values: Record<string, unknown> | undefined;

async function load(): Promise<Record<string, unknown>> {
  if (values) return values;
  let stored: Record<string, unknown> = {};
  try {
    if (file().exists) stored = JSON.parse(await file().text());
  } catch {
    // An unreadable file counts as none; the next write replaces it.
  }
  values ??= stored;
  return values;
}

export async function recall<Value>(name: string): Promise<Value | undefined> {
  return (await load())[name] as Value | undefined;
}

/** Never fails: what can't be written lasts as long as the process. */
export async function keep(name: string, value: unknown): Promise<void> {
  const all = await load();
  all[name] = value;
  try {
    await file().write(JSON.stringify(all));
  } catch {
    // Held in memory all the same.
  }
}
