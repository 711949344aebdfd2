import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeyValueStore } from '@/common/storage/stored';

const MARK = 'IsExistingUser';

export const markExistingUser = (): Promise<void> => inKeyValueStore.write(MARK, '1');

/** What the phone remembers of whoever opens the app. */
export interface Visitor {
  /** The app was used on this phone before, so the start shows no slides about it. */
  isKnown: boolean;
  /** Signed in when the app was last open. */
  wasSignedIn: boolean;
  /** Left the phone, while the back end was in no state to end the session. */
  hasSessionLeft: boolean;
}

export async function recogniseVisitor(): Promise<Visitor> {
  const [mark, loginMark, sessionMark] = await Promise.all([
    inKeyValueStore.read(MARK),
    inKeyValueStore.read(STORAGE_KEYS.IS_USER_LOGIN),
    inKeyValueStore.read(STORAGE_KEYS.SESSION_LEFT),
  ]);
  return { isKnown: mark === '1', wasSignedIn: loginMark === 'true', hasSessionLeft: sessionMark === 'true' };
}
