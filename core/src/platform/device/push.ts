import * as system from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { PushPermission } from './pushPermission';

/** A message as the messaging service delivers it. */
export interface PushMessage {
  notification?: {
    title?: string;
    body?: string;
    sound?: string;
    android?: { imageUrl?: string; sound?: string; channelId?: string };
  };
  data?: Record<string, string>;
}

const fromIos: PushPermission[] = [-1, 0, 1, 2, 3];

const readPermission = ({ status, ios }: system.NotificationPermissionsStatus): PushPermission => {
  if (ios) return fromIos[ios.status] ?? -1;
  if (status === 'undetermined') return -1;
  return status === 'granted' ? 1 : 0;
};

/** A message of the back end, or undefined for a notification that the app itself put up. */
export function readPushMessage({ request }: system.Notification): PushMessage | undefined {
  const { trigger, content } = request;
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const remote = trigger.remoteMessage;
  const android = remote?.notification;
  return {
    notification: {
      title: content.title ?? undefined,
      body: content.body ?? undefined,
      sound: typeof content.sound === 'string' ? content.sound : undefined,
      android: android
        ? {
            imageUrl: android.imageUrl ?? undefined,
            sound: android.sound ?? undefined,
            channelId: android.channelId ?? undefined,
          }
        : undefined,
    },
    data: remote?.data ?? (content.data as Record<string, string> | undefined),
  };
}

const tapped = (response: system.NotificationResponse | null) =>
  response ? readPushMessage(response.notification) : undefined;

const BACKGROUND = 'BackgroundPushMessages';
let backgroundListener: ((message: PushMessage) => void) | undefined;

defineTask<system.NotificationTaskPayload>(BACKGROUND, async ({ data: payload }) => {
  if ('actionIdentifier' in payload || AppState.currentState === 'active') return;
  const { dataString, ...data } = payload.data;
  backgroundListener?.({ data: dataString ? JSON.parse(dataString) : data });
});

/** Messages from the back end. */
export const push = {
  permission: (): Promise<PushPermission> => system.getPermissionsAsync().then(readPermission),

  /** Asks the user; the system does so only once. */
  requestPermission: (): Promise<PushPermission> => system.requestPermissionsAsync().then(readPermission),

  /** The address of this phone at the messaging service. Registers it there when needed. */
  token: (): Promise<string> => system.getDevicePushTokenAsync().then(({ data }) => String(data)),

  /** Messages that arrive while the app is open. Answers how to stop. */
  onMessage(listener: (message: PushMessage) => void): () => void {
    const subscription = system.addNotificationReceivedListener((notification) => {
      const message = readPushMessage(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },

  /** Taps on a message that bring the running app to the front. Answers how to stop. */
  onOpened(listener: (message: PushMessage) => void): () => void {
    const subscription = system.addNotificationResponseReceivedListener((response) => {
      const message = tapped(response);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },

  /** The message whose tap started the app, if one did. */
  openingMessage: async (): Promise<PushMessage | undefined> =>
    tapped(await system.getLastNotificationResponseAsync()),

  /** Messages that arrive while the app is in the background. Set once, when the app loads. */
  onBackgroundMessage(listener: (message: PushMessage) => void): void {
    backgroundListener = listener;
    system.registerTaskAsync(BACKGROUND).catch(() => undefined);
  },
};
