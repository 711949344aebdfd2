import type { Dynamic } from '@/common/types/dynamic';

export interface NotificationBannerPopupProps {
  aemNotificationMessage?: Dynamic;
  onPressClose(): void;
  /** Lets the dashboard follow tapped messages, once they may be sent. */
  registerRedirectionConfiguration?(): void;
}

export function NotificationBannerPopup(_props: NotificationBannerPopupProps) {
  return null;
}
