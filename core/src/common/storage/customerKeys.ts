import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/* Keys that exist once for each customer. Both fail when the phone can't be read. */

const keysFrom = async (start: string): Promise<string[]> =>
  (await keyValueStore.getAllKeys()).filter((key) => key.startsWith(start));

export const getOrderConfirmationTransactionStorageKeys = () =>
  keysFrom(STORAGE_KEYS.ORDER_CONFIRMATION_TRANSACTION_BANNER);

export const getSurveyMonkeyStorageKeys = () => keysFrom(STORAGE_KEYS.SURVEY_COMPLETED_FLOWS);
