import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { keyValueStore } from '@/platform/storage/keyValueStore';

let reading: Promise<string> | undefined;

async function read() {
  const stored = (await keyValueStore.getItem(STORAGE_KEYS.COUNTRY_CODE).catch(() => null)) ?? '';
  if (stored) Config.countryCode = stored;
  return stored;
}

/**
 * The country that the customer settled in an earlier run becomes the current one; answers it, or the empty
 * text. Read once per run: from then on whoever stores a country also sets `Config.countryCode`, and a country
 * that was picked but not stored yet must hold.
 */
export const countryCodeFromStorage = (): Promise<string> => {
  reading ??= read();
  return reading;
};
