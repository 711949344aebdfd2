/** What a push message carries beside its words. */
export interface PushData {
  /** Content path of the target page, without its language. */
  link?: string;
  /** The link value: it picks the page of the app. */
  type?: string;
  /** Of the inbox message behind it. */
  messageId?: string;
  [field: string]: unknown;
}

/** Holds the last push message until the dashboard opens its page. */
export class NotificationRedirector {
  private static instance: NotificationRedirector | undefined;

  static notificationData: PushData | null | undefined;
  /** Whether the message is to be opened: it was tapped, not just received. */
  static shouldNavigate = false;

  static getInstance(): NotificationRedirector {
    NotificationRedirector.instance ??= new NotificationRedirector();
    return NotificationRedirector.instance;
  }

  setData(data: PushData | null | undefined): void {
    NotificationRedirector.notificationData = data;
  }
}
