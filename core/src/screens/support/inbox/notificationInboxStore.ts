import { Config } from '@/common/config/config';
import { NOTIFICATION_FILTERS } from '@/common/constants/analyticsValues';
import { DK } from '@/common/constants/countries';
import { MAX_INBOX_MESSAGE_COUNT, NOTIFICATIONS_OLDER_DATE } from '@/common/constants/limits';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { dayjs } from '@/common/dates/dayjs';
import { calculateDurationValues } from '@/common/dates/differences';
import { FilterAction } from '@/common/enums/display';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import { followMessage, type MessageAction } from '@/common/push/messageLinks';
import { inKeyValueStore, storedJson } from '@/common/storage/stored';
import { getConfigJs } from '@/common/store/configJs';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import type { UserDetails } from '@/gateway/store/oldState';
import type { Navigation } from '@/navigation/moveTo';

/* The messages of the inbox that this phone keeps, so that it opens at once and asks only for newer ones. */

/** A message of the inbox, as the back end gives it. */
export interface NotificationMessage {
  id: number;
  /** The id that a push message names. */
  messageId?: string | number | null;
  /** The number that it is for. */
  msisdn?: string | null;
  title?: string;
  message?: string;
  createdDate: string;
  isRead?: boolean;
  expiryDate?: string | null;
  action?: (MessageAction & { product?: string | null; messageId?: string }) | null;
  /** How long ago it came, in copies made for display. */
  time?: string;
}

type Tell<Value> = (value: Value) => void;

const kept = storedJson<NotificationMessage[]>(
  inKeyValueStore,
  STORAGE_KEYS.NOTIFICATION_INBOX_MESSAGES,
  [],
  Array.isArray,
);

/** Days that a message is kept. */
export const daysToKeep = (): number => getConfigJs().appDaysToKeepNotification || NOTIFICATIONS_OLDER_DATE;

const timeOf = ({ createdDate }: NotificationMessage) => dayjs(createdDate).valueOf();

/** Puts the newest first, in the list itself. */
export const sortedArrayBasedOnTimeStamp = (messages: NotificationMessage[]) =>
  messages.sort((one, other) => timeOf(other) - timeOf(one));

function validateMessageItem(messages: NotificationMessage[]) {
  const oldest = dayjs().subtract(daysToKeep(), 'day').valueOf();
  return messages.filter((message) => timeOf(message) >= oldest);
}

/** An offer that ends today is no news any more. What was read stays. */
export function removeExpiredMessages(messages: NotificationMessage[] | null | undefined) {
  const tomorrow = dayjs().startOf('day').add(1, 'day');
  return (Array.isArray(messages) ? messages : []).filter(
    ({ isRead, expiryDate }) => isRead || !expiryDate || !dayjs(expiryDate).isBefore(tomorrow),
  );
}

const retained = (messages: NotificationMessage[]) => removeExpiredMessages(validateMessageItem(messages));

const ofNumbers = (messages: NotificationMessage[], msisdns: readonly string[] | undefined) =>
  messages.filter(({ msisdn }) => msisdns?.some((own) => String(own) === String(msisdn)));

/** Changes what is kept. Changes run one after another, so that none undoes another. */
const storeInBoxMessages = (change: (messages: NotificationMessage[]) => NotificationMessage[]) =>
  kept.update((messages) => retained(change(messages)));

/** Hands over the kept messages of these numbers. */
export async function loadMessagefromStorage(
  msisdns: string[] | undefined,
  callback: Tell<NotificationMessage[]>,
): Promise<void> {
  callback(ofNumbers(await kept.read(), msisdns));
}

/** The newest of all. A message that came again is as it came last. */
function merge(held: NotificationMessage[], fetched: NotificationMessage[]) {
  const known = new Set(fetched.map(({ id }) => id));
  const all = [...fetched, ...held.filter(({ id }) => !known.has(id))];
  return sortedArrayBasedOnTimeStamp(validateMessageItem(all)).slice(0, MAX_INBOX_MESSAGE_COUNT);
}

/** Adds what the back end has sent: to what is kept, and to the held messages, which it hands over. */
export function addNewMessages(
  held: NotificationMessage[],
  fetched: NotificationMessage[],
  callback: Tell<NotificationMessage[]>,
): void {
  storeInBoxMessages((messages) => merge(messages, fetched));
  callback(merge(held, fetched));
}

const customiseDataSet = (messages: NotificationMessage[]) =>
  sortedArrayBasedOnTimeStamp(validateMessageItem(messages)).map((message) => ({
    ...message,
    time: calculateDurationValues(message.createdDate),
  }));

export type Filter = (typeof FilterAction)[keyof typeof FilterAction];

/** Hands over what the inbox shows: all, what was read, or what wasn't. */
export function getConfigureDataSource(
  messages: NotificationMessage[],
  filter: Filter,
  callback: Tell<NotificationMessage[]>,
): void {
  const shown = customiseDataSet(messages);
  if (filter === FilterAction.read) callback(shown.filter(({ isRead }) => isRead === true));
  else if (filter === FilterAction.unRead) callback(shown.filter(({ isRead }) => isRead === false));
  else callback(shown);
}

export const filteredBasedOnSelectedMobileNo = (
  messages: NotificationMessage[],
  msisdns: string[],
  callback: Tell<NotificationMessage[]>,
): void => callback(customiseDataSet(ofNumbers(messages, msisdns)));

/** Puts the newest first, in the list itself, and hands over when it came: newer ones are to be asked for. */
export async function getLatestTimeStamp(
  messages: NotificationMessage[],
  callback: Tell<string | undefined>,
): Promise<void> {
  callback(sortedArrayBasedOnTimeStamp(messages)[0]?.createdDate);
}

export const getNumberOfUnreadCount = (messages: NotificationMessage[], callback: Tell<number>): void =>
  callback(messages.filter(({ isRead }) => isRead === false).length);

/** Of all numbers. */
export const getTotalMessages = async (): Promise<number> => (await kept.read()).length;

/** Notes on the phone that a message was read. Those of numbers that the customer no longer has go. */
export const updateLocalWithReadStatusDB = (
  id: number | string,
  user: UserDetails | undefined,
): Promise<void> =>
  storeInBoxMessages((messages) =>
    ofNumbers(messages, user?.msisdns).map((message) =>
      String(message.id) === String(id) ? { ...message, isRead: true } : message,
    ),
  );

/** The number of a message as people of the country write it. */
export const getValidatedMobileNo = (msisdn: string | null | undefined): string =>
  (Config.countryCode === DK
    ? formatPhoneNumberByCountry(msisdn, DK)
    : validateCountryCode(msisdn, Config.countryCode)) ?? '';

/** Opens what a message is about. */
export const navigateToURL = (
  { action, title }: NotificationMessage,
  navigation: Navigation,
  totalCount: string,
  unreadCount: number,
): Promise<string> =>
  followMessage(action, {
    navigation,
    analyticsData: {
      totalCount,
      unreadCount,
      messageTitle: title,
      messageSource: NOTIFICATION_FILTERS.NotificationInboxScreen,
    },
  });
