import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { isRefusal } from '@/common/errors/failureKind';
import { inKeyValueStore } from '@/common/storage/stored';
import { logoutRequest } from '@/state/apiUser';
import { ask } from '@/state/requests/ask';

/**
 * Ends the session of somebody who has left the phone because the start couldn't let them in. The back end may be in no
 * state to do it; then the next start tries again.
 */
export async function endLeftSession(): Promise<void> {
  await inKeyValueStore.write(STORAGE_KEYS.SESSION_LEFT, 'true');
  const answer = await ask(logoutRequest);
  const hasEnded = answer?.status === 'success' ? answer.data.logout : isRefusal(answer?.kind);
  if (hasEnded) await inKeyValueStore.remove(STORAGE_KEYS.SESSION_LEFT);
}
