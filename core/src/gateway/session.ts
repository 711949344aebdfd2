import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { signOut } from '@/common/slots';
import { inKeyValueStore } from '@/common/storage/stored';
import { restartOtherTabs } from '@/platform/otherTabs';

/** Counts the sessions of this run. The cookie that holds one can't be read, and the same customer may sign in twice. */
let current = 0;

/** Somebody has signed in or out. The other tabs of a browser share the session, and start anew with it. */
export function sessionChanged() {
  current += 1;
  // A new session has taken the place of one that was still to be ended.
  void inKeyValueStore.remove(STORAGE_KEYS.SESSION_LEFT);
  restartOtherTabs();
}

/**
 * Notes which session a request is sent under. Answers what ends it once the back end says that it is over: by then
 * somebody may have signed in anew, and they stay.
 */
export function noteSession(): () => Promise<void> {
  const own = current;
  return async () => {
    if (own === current) await signOut();
  };
}
