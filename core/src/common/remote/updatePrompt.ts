import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { storeVersionCount } from '@/common/storage/marks';
import { inKeyValueStore, isRecord, parseValueFromStorage } from '@/common/storage/stored';
import { openLink } from '@/platform/links';
import { ConfigManager } from './ConfigManager';

/** How often the customer has put off the update to a version. Another version starts anew. */
export async function getSkipCountForVersion(version: string): Promise<number> {
  const kept = parseValueFromStorage((await inKeyValueStore.read(STORAGE_KEYS.STORED_VERSION_COUNT)) ?? '');
  if (isRecord(kept) && kept.version === version) return Number(kept.count) || 0;
  await storeVersionCount(version, 0);
  return 0;
}

/** Opens the app's page in this phone's store, or says that it can't: some updates leave no other way. */
export async function openStorePage(): Promise<void> {
  const page = ConfigManager.getInstance().downloadLink();
  if (!page || !(await openLink(page))) showToast(i18n.t('somethingWentWrongPleaseTryAgain'));
}
