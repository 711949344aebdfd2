import { compareVersions } from '@/common/config/versions';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { SoftUpdateActionSheet } from '@/common/constants/sheetsAndEvents';
import { loadCode } from '@/common/device/loadCode';
import { wait } from '@/common/device/retries';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { getSkipCountForVersion } from '@/common/remote/updatePrompt';
import { storeVersionCount } from '@/common/storage/marks';
import { device } from '@/platform/device/device';
import type { DashboardModel } from '../model/DashboardModel';

/** The remote configuration may still be on its way. */
const UNTIL_LOADED = 3000;
const NONE = '0.0.0';

/** Finds out whether a newer version is offered, or demanded. */
export async function checkSoftAndHardVerion({ set }: DashboardModel) {
  const remote = ConfigManager.getInstance();
  if (!remote.softVersion()) await wait(UNTIL_LOADED);
  const [soft, hard] = [remote.softVersion(), remote.hardVersion()];
  if (!soft || !hard || soft === NONE || hard === NONE) return;
  if (compareVersions(device.appVersion, hard)) set({ hardUpdateVisible: true });
  else if (compareVersions(device.appVersion, soft)) set({ softUpdateAvailable: true });
}

/** An open sheet has to be gone before it can come with other texts. */
const UNTIL_CLOSED = 300;

/** Offers the newer version in a sheet, once for each version; after that a line on the page does. */
export async function getStoredVersionInfo({ latest, set }: DashboardModel) {
  const texts = latest().configJs.appUpdateAlerts?.softUpdate;
  if (!texts || !latest().softUpdateAvailable) return;
  const count = await getSkipCountForVersion(device.appVersion);
  const limit = texts.appUpdateReminderCount || APP_CONSTANTS.DefaultUpdateSkipCount;
  if (count >= limit || latest().softUpdateSheetOnce) {
    // An open sheet says so itself, when it closes.
    if (latest().softUpdateSheetState === null) set({ softUpdateSheetState: false });
    return;
  }
  set({ softUpdateSheetOnce: true, softUpdateSheetState: true });
  const { SheetManager } = await loadCode(() => import('react-native-actions-sheet'));
  const { showSheet } = await loadCode(() => import('@/components/sheets/showSheet'));
  if (SheetManager.get(SoftUpdateActionSheet)?.current?.isOpen()) {
    await SheetManager.hide(SoftUpdateActionSheet);
    await wait(UNTIL_CLOSED);
  }
  showSheet(SoftUpdateActionSheet, {
    payload: {
      aemData: texts,
      onSkipPress: () => SheetManager.hide(SoftUpdateActionSheet),
      onCloseSheet: () => {
        void storeVersionCount(device.appVersion, count + 1);
        set({ softUpdateSheetState: false });
      },
    },
  });
}
