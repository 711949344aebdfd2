/*
 * Stores each named value in the browser's vault under a `state:` prefix; a failed write is
 * swallowed.
 */
import { vault } from '../browser/vault';

export const recall = <Value>(name: string): Promise<Value | undefined> => vault.read<Value>(`state:${name}`);

export const keep = (name: string, value: unknown): Promise<void> =>
  vault.write(`state:${name}`, value).catch(() => undefined);
