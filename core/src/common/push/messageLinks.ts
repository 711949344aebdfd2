import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { isUrl } from '@/common/links/url';
import { getContentLanguage } from '@/common/locales/language';
import { followLink, type LinkDetails } from '@/common/slots';
import { inKeyValueStore, storedJson } from '@/common/storage/stored';
import { getConfigJs } from '@/common/store/configJs';

/** What a message leads to. */
export interface MessageAction {
  /** Content path of a page, without its language, or a whole web address. */
  link?: string | null;
  /** The link value: it picks the page of the app. */
  type?: string | null;
}

/** Where a message leads: a page in the customer's language, or just the web address that it names. */
async function targetOf({ link }: MessageAction): Promise<string> {
  const target = link?.trim() ?? '';
  return !target || isUrl(target) ? target : `/${await getContentLanguage()}${target}`;
}

/** Opens what a message is about, and answers its link. A type that names no page of the app opens nothing. */
export async function followMessage(action: MessageAction | null | undefined, details?: LinkDetails) {
  const target = await targetOf(action ?? {});
  followLink(target, { ...details, appNavigationLink: action?.type ?? '', isNotification: true });
  return target;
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
