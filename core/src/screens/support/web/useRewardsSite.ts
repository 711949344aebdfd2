import { type RefObject, useRef } from 'react';
import { RewardsUrls } from '@/common/enums/rewards';
import { useLater } from '@/common/hooks/timers';
import { addAppParam } from '@/common/links/linkParameters';
import { isSafeAddress, openExternal } from '@/common/links/url';
import type { WebPageHandle } from '@/platform/screen/WebPage';
import { isHomePage, isOnRewardsSite, isProfilePage } from './rewardsAddresses';

/** The site's home page finds its feet first, in milliseconds. */
const UNTIL_SETTLED = 100;

/**
 * Tells the rewards site that it is inside the app. Signing in ends on its home page; from there the customer goes on
 * to the `target` that a message named, and once more after a new member has filled in the profile.
 */
export function useRewardsSite(page: RefObject<WebPageHandle | null>, target: string | null) {
  const isMarked = useRef(false);
  const hasGoneOn = useRef(false);
  const { later } = useLater();

  const onAddress = (address: string, isLoading: boolean) => {
    if (isLoading) return;
    if (!isMarked.current && isOnRewardsSite(address) && !address.includes('?app&')) {
      isMarked.current = true;
      page.current?.goTo(addAppParam(address), { replaces: true });
    }
    if (isProfilePage(address)) hasGoneOn.current = false;
    if (target && !hasGoneOn.current && isHomePage(address)) {
      hasGoneOn.current = true;
      later(UNTIL_SETTLED, () => page.current?.goTo(target));
    }
  };

  const mayGo = (address: string) => {
    if (!isSafeAddress(address)) {
      void openExternal(address);
      return false;
    }
    // Signing in again would lead away from the target.
    return !(hasGoneOn.current && address.includes(RewardsUrls.authUrl));
  };
  /** "Try again" begins with signing in. */
  const onError = () => {
    isMarked.current = false;
    hasGoneOn.current = false;
  };
  return { onAddress, mayGo, onError };
}
