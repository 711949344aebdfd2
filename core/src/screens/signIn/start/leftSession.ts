import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { isRefusal } from '@/common/errors/failureKind';
import { inKeyValueStore } from '@/common/storage/stored';
import { API, type ApiError } from '@/gateway/graphql/API';
import { LOGOUT_USER } from '@/gateway/graphql/documents/session';

/**
 * Ends the session of somebody who has left the phone because the start couldn't let them in. The back end may be in no
 * state to do it; then the next start tries again. It goes out at once, as the next customer may be about to log in:
 * the log-out of the menus first waits for the push messages.
 */
export async function endLeftSession(): Promise<void> {
  await inKeyValueStore.write(STORAGE_KEYS.SESSION_LEFT, 'true');
  const hasEnded = await API.get(LOGOUT_USER).then(
    (answer) => answer?.logout,
    ({ kind }: ApiError) => isRefusal(kind),
  );
  if (hasEnded) await inKeyValueStore.remove(STORAGE_KEYS.SESSION_LEFT);
}
