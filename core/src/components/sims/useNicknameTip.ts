import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { GET_APP_NOTIFICATION_MESSAGE } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { wait } from '@/common/device/retries';
import { isNotificationBannerPopUpApplicable } from '@/common/push/notificationPrompt';
import { locationPopupEnabledFromCountry } from '@/common/remote/locationGates';
import { isAndroid } from '@/common/screen/platform';
import { inKeychain, inKeyValueStore, storedJson } from '@/common/storage/stored';
import type { RootState } from '@/common/store/stateAccess';
import { device } from '@/platform/device/device';
import { push } from '@/platform/device/push';
import { areMessagesAllowed } from '@/platform/device/pushPermission';
import { useCustomer } from '@/state/user/useCustomer';

/** What else the dashboard shows or waits for. */
export interface TipSurroundings {
  /** True once the dashboard has finished loading. */
  isDashboardLoading?: boolean;
  notificationPopUpVisible?: boolean;
  showLocationAccessPopup?: boolean;
  addPaymentOverlayVisible?: boolean;
  /** An overlay has closed that the tip had to wait for. */
  showToolTipAfterPopup?: boolean;
}

/** E-mail addresses of the accounts that closed the tip on this phone. */
const closedBy = storedJson<string[]>(inKeychain, STORAGE_KEYS.NICKNAME_TOOLTIP_CLOSE, [], Array.isArray);

/** Until Android 12 the location is asked for first, and messages need no permission. */
const asksForLocationFirst = () => isAndroid() && !(Number.parseInt(device.systemVersion, 10) > 12);

/** After an overlay has closed, in milliseconds. */
const UNTIL_SETTLED = 1000;

/** Whether the tip that numbers can have names is open, and how it is closed for good. */
export function useNicknameTip(
  { isDashboardLoading: isLoaded, showToolTipAfterPopup, ...around }: TipSurroundings,
  hasNickname: boolean,
) {
  const { notificationPopUpVisible, showLocationAccessPopup, addPaymentOverlayVisible } = around;
  const email = useCustomer(({ email }) => email);
  const messageTexts = useSelector(
    ({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[GET_APP_NOTIFICATION_MESSAGE],
  );
  const [isOpen, setOpen] = useState(false);
  const hidden =
    addPaymentOverlayVisible || notificationPopUpVisible || hasNickname || showLocationAccessPopup;

  /** Runs `steps` until the surroundings change. */
  const whileCurrent = (steps: (decide: () => Promise<void>, isCurrent: () => boolean) => void) => {
    let isCurrent = true;
    const decide = async () => {
      const accounts = await closedBy.read();
      if (isCurrent && !(email && accounts.includes(email))) setOpen(!hidden);
    };
    if (isLoaded) steps(decide, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  };

  useEffect(() => {
    return whileCurrent(async (decide, isCurrent) => {
      if (!messageTexts) return decide();
      const permission = await push.permission().catch(() => -1 as const);
      if (areMessagesAllowed(permission)) return asksForLocationFirst() ? undefined : decide();
      isNotificationBannerPopUpApplicable(messageTexts.notificationDuration, (isDue) => {
        if (!isCurrent()) return;
        if (isDue) setOpen(false);
        else decide();
      });
    });
  }, [messageTexts, isLoaded, hidden, email]);

  useEffect(() => {
    if (!asksForLocationFirst()) return;
    return whileCurrent(async (decide) => {
      if (showToolTipAfterPopup) {
        await wait(UNTIL_SETTLED);
        return decide();
      }
      const wasAsked = (await inKeyValueStore.read(STORAGE_KEYS.IS_LOCATION_POPUP_ONCE_CLOSED)) === 'true';
      if (wasAsked || !(await locationPopupEnabledFromCountry())) decide();
    });
  }, [showToolTipAfterPopup, isLoaded, hidden, email]);

  const close = () => {
    setOpen(false);
    if (email) closedBy.update((accounts) => (accounts.includes(email) ? accounts : [...accounts, email]));
  };
  return { isOpen, close };
}
