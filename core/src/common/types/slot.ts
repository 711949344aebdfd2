/**
 * A place that lower code owns and higher code fills at start: a client that signs the customer out, a widget
 * that follows a link. Calling an empty slot answers `fallback`.
 */
export function slot<Args extends unknown[], Result>(fallback: Result) {
  let filled: ((...args: Args) => Result) | undefined;
  const call = (...args: Args): Result => (filled ? filled(...args) : fallback);
  return Object.assign(call, {
    fill(filler: (...args: Args) => Result) {
      filled = filler;
    },
  });
}
