import { phone } from './_phone';

type Task = (body: { data: unknown; error: null }) => Promise<unknown>;

const tasks = new Map<string, Task>();

export const defineTask = (name: string, task: Task) => void tasks.set(name, task);

/** The system runs a task of the app while the app is away. */
export const runTask = (name: string, data: unknown = {}) => tasks.get(name)?.({ data, error: null });

export const isTaskRegisteredAsync = async (name: string) => phone.tasks.has(name);
export async function unregisterTaskAsync(name: string) {
  if (!phone.tasks.delete(name)) throw new Error(`Task '${name}' not found for app ID 'mainApplication'.`);
}

/** The app's own module in `modules/`. */
Object.assign(globalThis.expo.modules, {
  SignificantMoves: { startAsync: async (name: string) => void phone.tasks.add(name) },
});
