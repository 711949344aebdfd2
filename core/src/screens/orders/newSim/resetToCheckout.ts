import { getInitialTabScreenName } from '@/common/nav/routes';
import type { UserDetails } from '@/gateway/store/oldState';
import { type Entry, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

const orderSteps: string[] = [
  ScreenMap.SimPortChoiceScreen,
  ScreenMap.SimPortKeepExistingSimChoiceScreen,
  ScreenMap.PhoneNumberSelectionScreen,
  ScreenMap.PersonalDetailsScreen,
  ScreenMap.FreeSimDetailsScreen,
  ScreenMap.SimPortSimDetailsScreen,
  ScreenMap.OrderDetailScreen,
];

/** Opens the checkout in place of the steps that led to it: back from there is the page that the tab begins with. */
export function resetToCheckout(navigation: Navigation, userDetail?: UserDetails): void {
  const first = navigation.getState()?.routes[0];
  const below =
    first && !orderSteps.includes(first.name) ? (first as Entry) : { name: getInitialTabScreenName() };
  moveTo(navigation, 'reset', [
    below,
    { name: ScreenMap.OrderDetailScreen, ...(userDetail && { userDetail }) },
  ]);
}
