import { inKeyValueStore } from '@/common/storage/stored';

const MARK = 'IsExistingUser';

/** Whether somebody has begun to use the app on this phone: the slides at the start are for the others. */
export const isExistingUser = async (): Promise<boolean> => (await inKeyValueStore.read(MARK)) === '1';

export const markExistingUser = (): Promise<void> => inKeyValueStore.write(MARK, '1');
