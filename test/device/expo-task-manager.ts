type Task = (body: { data: unknown; error: null }) => Promise<unknown>;

const tasks = new Map<string, Task>();

export const defineTask = (name: string, task: Task) => void tasks.set(name, task);

/** The system runs a task of the app while the app is away. */
export const runTask = (name: string, data: unknown = {}) => tasks.get(name)?.({ data, error: null });
