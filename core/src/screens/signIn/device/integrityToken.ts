import { Config } from '@/common/config/config';
import {
  PLAY_INTEGRITY_BACKOFF_MAX_RETRIES,
  PLAY_INTEGRITY_ERROR_CODES,
  PLAY_INTEGRITY_RETRYABLE_ERROR_CODES,
} from '@/common/constants/attestation';
import { isInternetAvailable } from '@/common/device/retries';
import type { SecureEnclave } from '@/platform/storage/deviceKeys';
import { retryWithBackoff } from './retryWithBackoff';

const { INTEGRITY_TOKEN_PROVIDER_INVALID, NETWORK_ERROR } = PLAY_INTEGRITY_ERROR_CODES;

const codeOf = (error: unknown) => String((error as { code?: unknown } | null)?.code ?? '');

let isProviderReady = false;

/** Google's word that the real app on a real phone asks, made for one text of the back end. */
export const requestIntegrityToken = (enclave: SecureEnclave, text: string): Promise<string> =>
  retryWithBackoff(
    async () => {
      if (!isProviderReady) {
        await enclave.prepareIntegrityTokenAndroid(Config.androidPlayIntegrityProjectNumber ?? '');
        isProviderReady = true;
      }
      return enclave.requestIntegrityTokenAndroid(text);
    },
    {
      isRetryable: (error) => PLAY_INTEGRITY_RETRYABLE_ERROR_CODES.includes(codeOf(error)),
      maxRetries: PLAY_INTEGRITY_BACKOFF_MAX_RETRIES,
      async beforeRetry(error) {
        if (codeOf(error) === INTEGRITY_TOKEN_PROVIDER_INVALID) isProviderReady = false;
        if (codeOf(error) === NETWORK_ERROR && !(await isInternetAvailable())) throw error;
      },
    },
  );
