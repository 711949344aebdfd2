import { File, Paths } from 'expo-file-system';
import * as system from 'expo-notifications';
import { phoneOS } from './os';
import { push, readPushMessage } from './push';

export interface NotificationChannel {
  id: string;
  name: string;
  sound?: string;
  importance: 'default' | 'high';
  vibrate: boolean;
}

export interface LocalNotification {
  /** One with the id of a shown notification takes its place. */
  id: number;
  title?: string;
  message?: string;
  data?: Record<string, string>;
  channelId?: string;
  sound?: string;
  color?: string;
  /** Address of a picture to show with it. */
  pictureUrl?: string;
}

/** A tap on a notification that the app put up. */
export interface NotificationEvent {
  userInteraction: boolean;
  data?: Record<string, string>;
}

type Handler = (event: NotificationEvent) => void;
let handler: Handler | undefined;

const shown = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true, shouldSetBadge: false };
const silent = {
  shouldShowBanner: false,
  shouldShowList: false,
  shouldPlaySound: false,
  shouldSetBadge: false,
};

// While the app is open it draws the back end's messages itself, as notifications of its own.
system.setNotificationHandler({
  handleNotification: async (notification) => (readPushMessage(notification) ? silent : shown),
});

system.addNotificationResponseReceivedListener(({ notification }) => {
  if (readPushMessage(notification)) return;
  const data = notification.request.content.data as Record<string, string> | undefined;
  handler?.({ userInteraction: true, data });
});

/** The system shows pictures of the phone only. Without one the message is shown all the same. */
const fetchPicture = (address: string): Promise<string | undefined> =>
  File.downloadFileAsync(address, Paths.cache, { idempotent: true }).then(
    ({ uri }) => uri,
    () => undefined,
  );

/** Notifications that the app puts up itself. */
export const localNotifications = {
  /** Asks for permission, then tells the phone's push token. */
  async register(onToken: (token: string) => void): Promise<void> {
    const permission = await push.requestPermission();
    if (permission > 0) onToken(await push.token());
  },

  /** There is one handler of taps: the latest. Answers how to take it back. */
  onNotification(listener: Handler): () => void {
    handler = listener;
    return () => {
      if (handler === listener) handler = undefined;
    };
  },

  async createChannel({ id, name, sound, importance, vibrate }: NotificationChannel): Promise<void> {
    if (phoneOS !== 'android') return;
    await system.setNotificationChannelAsync(id, {
      name,
      sound,
      importance: importance === 'high' ? system.AndroidImportance.HIGH : system.AndroidImportance.DEFAULT,
      enableVibrate: vibrate,
    });
  },

  async show({ id, title, message, data, channelId, sound, color, pictureUrl }: LocalNotification) {
    const image = pictureUrl && (await fetchPicture(pictureUrl));
    await system.scheduleNotificationAsync({
      identifier: String(id),
      content: {
        title,
        body: message,
        data,
        sound: sound ?? 'default',
        color,
        priority: 'high',
        ...(image ? { image } : {}),
      },
      trigger: channelId && phoneOS === 'android' ? { channelId } : null,
    });
  },
};
