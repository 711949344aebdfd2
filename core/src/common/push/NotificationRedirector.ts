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

const listeners = new Set<() => void>();
let isToBeOpened = false;

/** Holds a push message until the dashboard opens its page: the last one that was tapped, else the last that came. */
export class NotificationRedirector {
  private static instance: NotificationRedirector | undefined;

  static notificationData: PushData | null | undefined;

  /** Nobody has tapped the message: it opens once the customer is at the dashboard, and interrupts nothing. */
  static opensByItself = false;

  /** Whether the message is to be opened, not just received. */
  static get shouldNavigate(): boolean {
    return isToBeOpened;
  }
  static set shouldNavigate(value: boolean) {
    isToBeOpened = value;
    if (value) for (const listener of listeners) listener();
  }

  /** Hears of each message that is to be opened. Answers how to stop. */
  static onTapped(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }

  static getInstance(): NotificationRedirector {
    NotificationRedirector.instance ??= new NotificationRedirector();
    return NotificationRedirector.instance;
  }

  setData(data: PushData | null | undefined): void {
    NotificationRedirector.notificationData = data;
    NotificationRedirector.opensByItself = false;
  }

  /** Holds a message that merely came. One that was tapped stays until its page opens. */
  receive(data: PushData | undefined): void {
    if (!isToBeOpened) this.setData(data);
  }

  /** Holds a message that opens without a tap, unless a tapped one waits. */
  offer(data: PushData): void {
    if (isToBeOpened && !NotificationRedirector.opensByItself) return;
    this.setData(data);
    NotificationRedirector.opensByItself = true;
    NotificationRedirector.shouldNavigate = true;
  }

  /** It was meant for the customer who signs out. */
  forgetOffer(): void {
    if (!NotificationRedirector.opensByItself) return;
    this.setData(null);
    NotificationRedirector.shouldNavigate = false;
  }

  /** Holds a message that was tapped. One without data leads nowhere. */
  open(data: PushData | undefined): void {
    if (!data) return;
    this.setData(data);
    NotificationRedirector.shouldNavigate = true;
  }
}
