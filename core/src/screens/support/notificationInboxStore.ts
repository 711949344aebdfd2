import type { UserDetails } from '@/gateway/store/oldState';

/** A message of the inbox, as the back end gives it. */
export interface NotificationMessage {
  id: number;
  /** The id that a push message names. */
  messageId?: string | number;
  /** The number that it is for. */
  msisdn?: string;
  title?: string;
  message?: string;
  createdDate: string;
  isRead?: boolean;
  expiryDate?: string | null;
  action?: { type?: string; link?: string; product?: string; messageId?: string } | null;
  /** How long ago it came, in copies made for display. */
  time?: string;
}

export async function loadMessagefromStorage(
  _msisdns: string[] | undefined,
  callback: (messages: NotificationMessage[]) => void,
): Promise<void> {
  callback([]);
}

export async function getLatestTimeStamp(
  messages: NotificationMessage[],
  callback: (createdDate: string | undefined) => void,
): Promise<void> {
  callback(messages[0]?.createdDate);
}

export async function updateLocalWithReadStatusDB(
  _id: number | string,
  _user: UserDetails | undefined,
): Promise<void> {}
