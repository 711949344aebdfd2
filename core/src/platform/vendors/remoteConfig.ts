import { buildValues } from '../buildValues';
import { keep, recall } from '../storage/keptState';

type Values = Record<string, string>;
interface Fetched {
  at: number;
  values: Values;
}

const KEPT_AS = 'remote-config';
const HOUR = 3600;

let defaults: Values = {};
let fetched: Fetched | undefined;
let active: Values = {};

/** Switches that change without a new app: named texts from one address, kept for a while. */
export const remoteConfig = {
  setDefaults(values: Values) {
    defaults = values;
  },

  /** Gets the values unless the kept ones are young enough. Fails when the service does and none are kept. */
  async fetch(maxAgeSeconds = HOUR): Promise<void> {
    fetched ??= await recall<Fetched>(KEPT_AS);
    const age = fetched ? (Date.now() - fetched.at) / 1000 : Infinity;
    if (age >= 0 && age < maxAgeSeconds) return;
    try {
      const response = await fetch(buildValues.remoteConfigUrl ?? '');
      if (!response.ok) throw new Error(`Remote configuration answered ${response.status}.`);
      fetched = { at: Date.now(), values: (await response.json()) as Values };
      await keep(KEPT_AS, fetched);
    } catch (error) {
      if (!fetched) throw error;
    }
  },

  /** Makes the newest values count. */
  async fetchAndActivate(): Promise<void> {
    await remoteConfig.fetch();
    active = fetched?.values ?? {};
  },

  /** A value as text, empty when nobody set it. */
  getValue: (name: string): string => active[name] ?? defaults[name] ?? '',
};
