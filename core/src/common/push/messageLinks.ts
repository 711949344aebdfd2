import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { getContentLanguage } from '@/common/locales/language';
import { followLink, type LinkDetails } from '@/common/slots';
import { inKeyValueStore, storedJson } from '@/common/storage/stored';
import { getConfigJs } from '@/common/store/configJs';

/** What a message leads to. */
export interface MessageAction {
  /** Content path of a page, without its language. */
  link?: string | null;
  /** The link value: it picks the page of the app. */
  type?: string | null;
}

/** Opens what a message is about, and answers its path. A type that names no page of the app opens nothing. */
export async function followMessage(action: MessageAction | null | undefined, details?: LinkDetails) {
  const path = action?.link ? `/${await getContentLanguage()}${action.link}` : '';
  followLink(path, { ...details, appNavigationLink: action?.type ?? '', isNotification: true });
  return path;
}

/** Messages that were opened outside the inbox. The inbox tells the back end of them, and forgets them here. */
export const openedMessages = storedJson<{ messageId: string }[]>(
  inKeyValueStore,
  STORAGE_KEYS.NOTIFICATION_READ_MESSAGE_IDS,
  [],
  Array.isArray,
);

/** Notes that a message was opened, where the country keeps account of it. */
export async function storeNotificationMessageIds(messageId: string | null | undefined): Promise<void> {
  if (!messageId || !getConfigJs().enablePushNotificationForNonLoggedIn) return;
  await openedMessages.update((messages) => [...messages, { messageId }]);
}
