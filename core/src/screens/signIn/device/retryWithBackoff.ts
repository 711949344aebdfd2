import {
  PLAY_INTEGRITY_BACKOFF_INITIAL_DELAY_MS,
  PLAY_INTEGRITY_BACKOFF_MAX_DELAY_MS,
} from '@/common/constants/attestation';
import { getExponentialBackoffDelay, wait } from '@/common/device/retries';

interface Retries {
  /** Whether a failure may pass by itself, or by what `beforeRetry` does. */
  isRetryable(error: unknown): boolean;
  maxRetries: number;
  /** Runs after the wait. When it fails, so does the whole. */
  beforeRetry?(error: unknown): Promise<void>;
}

/** Tries again what failed, each time after a longer wait. */
export async function retryWithBackoff<Result>(
  run: () => Promise<Result>,
  { isRetryable, maxRetries, beforeRetry }: Retries,
): Promise<Result> {
  for (let attempt = 0; ; attempt += 1) {
    try {
      return await run();
    } catch (error) {
      if (attempt >= maxRetries || !isRetryable(error)) throw error;
      await wait(
        getExponentialBackoffDelay(
          attempt,
          PLAY_INTEGRITY_BACKOFF_INITIAL_DELAY_MS,
          PLAY_INTEGRITY_BACKOFF_MAX_DELAY_MS,
        ),
      );
      await beforeRetry?.(error);
    }
  }
}
