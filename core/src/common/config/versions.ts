const partsOf = (version: string) => version.split('.').map(Number);

/**
 * Whether version `a`, such as "1.9.2", is older than `b`. Parts that are missing count as 0; those that are no
 * number decide nothing.
 */
export function compareVersions(a: string, b: string): boolean {
  const [older, newer] = [partsOf(a), partsOf(b)];
  for (let index = 0; index < Math.max(older.length, newer.length); index++) {
    const difference = (older[index] ?? 0) - (newer[index] ?? 0);
    if (difference) return difference < 0;
  }
  return false;
}
