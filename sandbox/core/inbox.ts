import type { InboxMessage } from '@/gateway/graphql/documents/engagement';
import { appLanguage } from './appLanguage';
import type { Customer, Language } from './customers';
import { dayOf, daysFromNow } from './dates';
import { type WrittenMessage, writtenMessages } from './inboxTexts';
import { textIn } from './texts';
import type { World } from './world';

/** What a customer's inbox holds beyond what everybody was written. */
interface Inbox {
  sent: InboxMessage[];
  /** By the id of the message. */
  readMarks: Map<number, boolean>;
}

const NEWEST_ID = 9000;

const keptOf = (world: World, { crmId }: Customer) =>
  world.part(`inbox of ${crmId}`, (): Inbox => ({ sent: [], readMarks: new Map() }));

/** The same moment however often it is asked for: the app asks for what came after its newest message. */
const morning = (daysAgo: number) => `${dayOf(daysFromNow(-daysAgo))}T07:30:00.000Z`;

const concerns = ({ country, numbers }: Customer, { countries, isForSecondNumber }: WrittenMessage) =>
  (!countries || countries.includes(country)) && (!isForSecondNumber || numbers.length > 1);

function writeTo(
  { numbers }: Customer,
  written: WrittenMessage,
  language: Language,
  origin: string,
): InboxMessage {
  const id = NEWEST_ID - writtenMessages.indexOf(written);
  const { age, lasts = 60, opens, path } = written;
  return {
    id,
    messageId: `message-${id}`,
    msisdn: numbers[written.isForSecondNumber ? 1 : 0]?.msisdn ?? null,
    title: textIn(language, written.title),
    message: textIn(language, written.message),
    createdDate: morning(age),
    isRead: !written.isUnread,
    expiryDate: morning(age - lasts),
    action: opens ? { type: opens, product: null, link: path?.replace('{sandbox}', origin) ?? null } : null,
  };
}

/**
 * The messages of a customer, newest first, in the language that their app speaks now. `origin` is the sandbox's own
 * address.
 */
export function inboxOf(world: World, customer: Customer, origin = ''): InboxMessage[] {
  const { sent, readMarks } = keptOf(world, customer);
  const language = appLanguage(world, customer.country);
  const written = writtenMessages
    .filter((message) => concerns(customer, message))
    .map((message) => writeTo(customer, message, language, origin));
  return [...sent, ...written].map((message) => ({
    ...message,
    isRead: readMarks.get(message.id) ?? message.isRead,
  }));
}

export const markMessage = (world: World, customer: Customer, id: number, isRead: boolean) =>
  keptOf(world, customer).readMarks.set(id, isRead);

/** Puts a message of just now into a customer's inbox. */
export function sendTo(
  world: World,
  customer: Customer,
  { title, message, action }: Pick<InboxMessage, 'title' | 'message' | 'action'>,
): InboxMessage {
  const { sent } = keptOf(world, customer);
  const id = NEWEST_ID + sent.length + 1;
  sent.unshift({
    id,
    messageId: `message-${id}`,
    msisdn: customer.numbers[0]?.msisdn ?? null,
    title,
    message,
    createdDate: new Date().toISOString(),
    isRead: false,
    expiryDate: daysFromNow(60).toISOString(),
    action,
  });
  return sent[0] as InboxMessage;
}

/** What is over by now bothers nobody any more. */
export const unreadMessages = (world: World, customer: Customer) =>
  inboxOf(world, customer).filter(
    ({ isRead, expiryDate }) => !isRead && new Date(expiryDate ?? 0) > new Date(),
  ).length;
