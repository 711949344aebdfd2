import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { storeVersionCount } from '@/common/storage/marks';
import { inKeyValueStore, isRecord, parseValueFromStorage } from '@/common/storage/stored';

/** How often the customer has put off the update to a version. Another version starts anew. */
export async function getSkipCountForVersion(version: string): Promise<number> {
  const kept = parseValueFromStorage((await inKeyValueStore.read(STORAGE_KEYS.STORED_VERSION_COUNT)) ?? '');
  if (isRecord(kept) && kept.version === version) return Number(kept.count) || 0;
  await storeVersionCount(version, 0);
  return 0;
}
