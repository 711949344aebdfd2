import { networkState } from '@/platform/network';

export const wait = (milliseconds: number): Promise<void> =>
  new Promise((done) => {
    setTimeout(done, milliseconds);
  });

/** Twice as long for each attempt, counted from 0, up to the largest delay. */
export const getExponentialBackoffDelay = (attempt: number, baseDelay: number, largestDelay: number) =>
  Math.min(baseDelay * 2 ** attempt, largestDelay);

/** False also while the phone doesn't know. */
export const isInternetAvailable = (): Promise<boolean> =>
  networkState().then(
    ({ isConnected }) => isConnected === true,
    () => false,
  );

/** What `read` answers, or, when that is nothing, what it answers a moment later: for settings on their way here. */
export async function readAgain<Value>(read: () => Value, afterMilliseconds = 3000): Promise<Value> {
  const first = read();
  if (first !== null && first !== undefined) return first;
  await wait(afterMilliseconds);
  return read();
}
