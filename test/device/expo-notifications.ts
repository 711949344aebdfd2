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
  request: { identifier: string; content: Content; trigger: unknown };
}

const onReceived = new Set<(notification: Shown) => void>();
const onTapped = new Set<(response: { notification: Shown }) => void>();
let backgroundTask: string | undefined;

function listen<Event>(listeners: Set<(event: Event) => void>, listener: (event: Event) => void) {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
}

const permission = () => {
  const granted = phone.granted.notifications;
  return { granted, status: granted === undefined ? 'undetermined' : granted ? 'granted' : 'denied' };
};

export const getPermissionsAsync = async () => permission();
export async function requestPermissionsAsync() {
  phone.granted.notifications ??= phone.user.allowsNotifications;
  return permission();
}
export const getDevicePushTokenAsync = async () => ({ type: 'android', data: phone.pushToken });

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
export const getLastNotificationResponseAsync = async () => null;
export async function registerTaskAsync(name: string) {
  backgroundTask = name;
}

/** The back end sends a message to the phone. */
export function receivePush(content: Content, { tapped = false, inBackground = false } = {}) {
  const trigger = { type: 'push', remoteMessage: { data: content.data, notification: null } };
  const notification = { request: { identifier: 'push', content, trigger } };
  if (tapped) for (const listener of onTapped) listener({ notification });
  else if (inBackground && backgroundTask)
    runTask(backgroundTask, { notification: null, data: content.data });
  else for (const listener of onReceived) listener(notification);
}

/** The user taps a notification that the app put up itself. */
export function tapNotification(content: Content) {
  const notification = { request: { identifier: '0', content, trigger: null } };
  for (const listener of onTapped) listener({ notification });
}
