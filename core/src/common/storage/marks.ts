import { usageAnimationDaysOfMonth } from '@/common/constants/limits';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { dayjs } from '@/common/dates/dayjs';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { inKeyValueStore, isRecord, storedJson } from './stored';

/** Writes without waiting; a failure goes unnoticed. */
export function storeInPreferences(key: string, value: string): void {
  inKeyValueStore.write(key, value);
}

/* Questions that were put off */

/** Notes that the question about notifications was put off today. */
export const saveCurrentDate = async (): Promise<void> =>
  storeInPreferences(STORAGE_KEYS.LATER_NOW_DATE, dayjs().format('DD-MM-YYYY'));

/** Tells whether the customer has refused notifications before. Fails when the phone can't be read. */
export async function isUserDeniedPermissionEarlier(tell: (denied: boolean) => void): Promise<void> {
  tell(Boolean(await keyValueStore.getItem(STORAGE_KEYS.IS_USER_CLICKED_DO_NOT_ALLOW)));
}

/** Notes how often the update to a version was put off. */
export const storeVersionCount = async (version: string, count: number): Promise<void> =>
  storeInPreferences(STORAGE_KEYS.STORED_VERSION_COUNT, JSON.stringify({ version, count }));

/* The usage animation, shown once at the beginning of a month */

const shownMonths = storedJson<Record<string, unknown>>(
  inKeyValueStore,
  STORAGE_KEYS.USAGE_ANIMATIONS_DATA,
  {},
  isRecord,
);
const thisMonth = () => dayjs().format('MM-YYYY');

/** True as well when the month is too old for it. */
export async function hasUsageAnimationShownForThisMonth(): Promise<boolean> {
  if (dayjs().date() > usageAnimationDaysOfMonth) return true;
  return Boolean((await shownMonths.read())[thisMonth()]);
}

export const markUsageAnimationAsShown = (): Promise<void> => shownMonths.write({ [thisMonth()]: true });
