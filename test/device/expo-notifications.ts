import * as os from '@/platform/device/os';
import { phone } from './_phone';
import { runTask } from './expo-task-manager';

export enum AndroidImportance {
  DEFAULT = 5,
  HIGH = 6,
}

interface Content {
  title?: string;
  body?: string;
  data?: Record<string, string>;
}

interface Shown {
  request: { identifier: string; content: Omit<Content, 'data'> & { data?: unknown }; trigger: unknown };
}

const onReceived = new Set<(notification: Shown) => void>();
const onTapped = new Set<(response: { notification: Shown }) => void>();
let backgroundTask: string | undefined;

function listen<Event>(listeners: Set<(event: Event) => void>, listener: (event: Event) => void) {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
}

const isIPhone = () => os.phoneOS === 'ios';

const permission = () => {
  const granted = phone.granted.notifications;
  const status = granted === undefined ? 'undetermined' : granted ? 'granted' : 'denied';
  return {
    granted,
    status,
    ...(isIPhone() && { ios: { status: { undetermined: 0, denied: 1, granted: 2 }[status] } }),
  };
};

export const getPermissionsAsync = async () => permission();
export async function requestPermissionsAsync() {
  phone.granted.notifications ??= phone.user.allowsNotifications;
  return permission();
}
/** Firebase's on Android, Apple's on an iPhone. */
export const getDevicePushTokenAsync = async () => ({
  type: os.phoneOS,
  data: isIPhone() ? phone.appleToken : phone.pushToken,
});

export const setNotificationHandler = () => undefined;
export const setNotificationChannelAsync = async () => null;
export async function scheduleNotificationAsync(request: Shown['request']) {
  phone.handedOver.push({ to: 'notification', what: request.content });
  return request.identifier;
}

export const addNotificationReceivedListener = (listener: (notification: Shown) => void) =>
  listen(onReceived, listener);
export const addNotificationResponseReceivedListener = (
  listener: (response: { notification: Shown }) => void,
) => listen(onTapped, listener);
export const getLastNotificationResponse = () => phone.lastTap;
export async function registerTaskAsync(name: string) {
  backgroundTask = name;
}

function tap(notification: Shown) {
  phone.lastTap = { notification };
  for (const listener of onTapped) listener({ notification });
}

/** An iPhone has Apple's payload of a message, and leaves the content without data. */
function iPhoneMessage({ title, body, data }: Content) {
  const payload = { ...data, aps: { alert: { title, body }, sound: 'default' }, 'gcm.message_id': '1' };
  const trigger = { class: 'UNPushNotificationTrigger', type: 'push', repeats: false, payload };
  const notification = { request: { identifier: 'push', content: { title, body, data: null }, trigger } };
  const { aps, ...fields } = payload;
  return {
    received: notification,
    tapped: notification,
    task: { notification: aps.alert, aps, data: fields },
  };
}

/** Android shows a message itself while the app is away. Of a tap on that one the app gets the fields alone. */
function androidMessage({ title, body, data }: Content) {
  const fields = { ...data, dataString: data?.body ?? null };
  const remoteMessage = { data: fields, notification: { title, body, sound: null, channelId: null } };
  const extras = { ...data, from: '1', 'google.message_id': '1' };
  const request = {
    identifier: 'push',
    content: { title, body, data },
    trigger: { type: 'push', remoteMessage },
  };
  const shown = { content: { data: extras }, trigger: { type: 'push', channelId: null } };
  return {
    received: { request },
    tapped: { request: { ...request, ...shown } },
    task: { notification: null, data: fields },
  };
}

/** The back end sends a message to the phone. */
export function receivePush(content: Content, { tapped = false, inBackground = false } = {}) {
  const message = isIPhone() ? iPhoneMessage(content) : androidMessage(content);
  if (tapped) tap(message.tapped);
  else if (inBackground && backgroundTask) runTask(backgroundTask, message.task);
  else for (const listener of onReceived) listener(message.received);
}

/** The user taps a notification that the app put up itself. */
export const tapNotification = (content: Content) =>
  tap({ request: { identifier: '0', content, trigger: isIPhone() ? null : { channelId: 'tuvora' } } });
