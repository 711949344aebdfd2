import { showBanner } from '../browser/notificationBanner';
import type * as phone from './localNotifications';
import { push } from './push.web';

let handler: ((event: phone.NotificationEvent) => void) | undefined;

/** Shown as a phone does: a banner at the top of the page that can be tapped. */
export const localNotifications: typeof phone.localNotifications = {
  async register(onToken) {
    const permission = await push.requestPermission();
    if (permission > 0) onToken(await push.token());
  },
  onNotification(listener) {
    handler = listener;
    return () => {
      if (handler === listener) handler = undefined;
    };
  },
  createChannel: async () => undefined,
  async show({ title = '', message = '', pictureUrl, data }) {
    if ((await push.permission()) <= 0) return;
    showBanner({ title, message, pictureUrl, onTap: () => handler?.({ userInteraction: true, data }) });
  },
};
