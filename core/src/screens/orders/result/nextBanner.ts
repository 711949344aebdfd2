import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { filterBanner } from '@/common/content/audience';
import { inKeyValueStore, isRecord, storedJson } from '@/common/storage/stored';
import type { UserDetails } from '@/gateway/store/oldState';
import type { Banner } from './resultContent';

/** Each order of an e-mail address shows the banner after that of its last order, and then the first again. */
export async function findNextBanner(
  all: Banner[],
  user: UserDetails | undefined,
): Promise<Banner | undefined> {
  const banners = filterBanner(all, user?.showfor).sort(
    (a, b) => Number(a.appSequence) - Number(b.appSequence),
  );
  const key = STORAGE_KEYS.ORDER_CONFIRMATION_TRANSACTION_BANNER + (user?.emailId ?? '');
  const lastShown = storedJson<Banner>(inKeyValueStore, key, {}, isRecord);
  const last = await lastShown.read();
  const place = banners.findIndex(
    ({ appSequence, bannerType }) => appSequence === last.appSequence && bannerType === last.bannerType,
  );
  const next = banners[place + 1] ?? banners[0];
  if (next) await lastShown.write({ appSequence: next.appSequence, bannerType: next.bannerType });
  return next;
}
