import { LogsManager } from '@/analytics/LogsManager';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/** The parameters of a page that messages lead to. */
export interface MessagePageParams {
  /** The content page. */
  offerUrl?: string;
  /** Opened by a message. */
  isNotification?: boolean;
  /** That message is in the inbox, which the header's back button then opens. */
  isInboxNotification?: boolean;
}

export function leaveMessagePage(navigation: Navigation) {
  moveTo(navigation, 'back');
  // Reports know every way back from these pages by this name.
  LogsManager.getInstance().logBackButtonPress(ScreenMap.NotificationInboxScreen);
}
