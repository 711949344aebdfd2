import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeyValueStore } from '@/common/storage/stored';

const MARK = 'IsExistingUser';

export const markExistingUser = (): Promise<void> => inKeyValueStore.write(MARK, '1');

/** What the phone remembers of whoever opens the app. */
export interface Visitor {
  /** Somebody has begun to use the app here: the slides at the start are for the others. */
  isKnown: boolean;
  /** Signed in when the app was last open. */
  wasSignedIn: boolean;
}

export async function recogniseVisitor(): Promise<Visitor> {
  const [mark, loginMark] = await Promise.all([
    inKeyValueStore.read(MARK),
    inKeyValueStore.read(STORAGE_KEYS.IS_USER_LOGIN),
  ]);
  return { isKnown: mark === '1', wasSignedIn: loginMark === 'true' };
}
