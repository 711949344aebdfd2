import * as system from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import { firebase } from '../vendors/firebase';
import { phoneOS } from './os';
import type { AuthorizationStatus } from './pushPermission';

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

const fromIos: AuthorizationStatus[] = [-1, 0, 1, 2, 3];

const readPermission = ({ status, ios }: system.NotificationPermissionsStatus): AuthorizationStatus => {
  if (ios) return fromIos[ios.status] ?? -1;
  if (status === 'undetermined') return -1;
  return status === 'granted' ? 1 : 0;
};

/** The back end's own fields, without Apple's and the copy that Expo makes of one. */
const ownFields = ({ aps, dataString, ...fields }: Record<string, unknown>) =>
  fields as Record<string, string>;

/** A message of the back end, or undefined for a notification that the app itself put up. */
export function readPushMessage({ request }: system.Notification): PushMessage | undefined {
  const { trigger, content } = request;
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const { payload, remoteMessage } = trigger;
  const android = remoteMessage?.notification;
  const apple = payload?.aps as { sound?: unknown } | undefined;
  return {
    notification: {
      title: content.title ?? undefined,
      body: content.body ?? undefined,
      sound: typeof apple?.sound === 'string' ? apple.sound : undefined,
      android: android
        ? {
            imageUrl: android.imageUrl ?? undefined,
            sound: android.sound ?? undefined,
            channelId: android.channelId ?? undefined,
          }
        : undefined,
    },
    // An iPhone has a payload, Android a message. Of one that Android itself showed only the content is left.
    data: ownFields(payload ?? remoteMessage?.data ?? content.data ?? {}),
  };
}

const BACKGROUND = 'BackgroundPushMessages';
let backgroundListener: ((message: PushMessage) => void) | undefined;

defineTask<system.NotificationTaskPayload>(BACKGROUND, async ({ data: payload }) => {
  if ('actionIdentifier' in payload || AppState.currentState === 'active') return;
  backgroundListener?.({ data: ownFields(payload.data) });
});

/** Messages from the back end. */
export const push = {
  permission: (): Promise<AuthorizationStatus> => system.getPermissionsAsync().then(readPermission),

  /** Asks the user; the system does so only once. */
  requestPermission: (): Promise<AuthorizationStatus> =>
    system.requestPermissionsAsync().then(readPermission),

  /** The address of this phone at the messaging service, empty when it has none. Registers it there when needed. */
  async token(): Promise<string> {
    const token = String((await system.getDevicePushTokenAsync()).data);
    return phoneOS === 'ios' ? firebase.tokenFor(token) : token;
  },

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
      const message = readPushMessage(response.notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },

  /** The message whose tap started the app, if one did. It may have come while the app was last open. */
  async openingMessage(): Promise<PushMessage | undefined> {
    const notification = system.getLastNotificationResponse()?.notification;
    if (!notification) return undefined;
    const ownData = notification.request.content.data as PushMessage['data'];
    return readPushMessage(notification) ?? { data: ownData };
  },

  /** Messages that arrive while the app is in the background. Set once, when the app loads. */
  onBackgroundMessage(listener: (message: PushMessage) => void): void {
    backgroundListener = listener;
    system.registerTaskAsync(BACKGROUND).catch(() => undefined);
  },
};
