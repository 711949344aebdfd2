import { inCountry, withConfigJs } from '@/common/config/fixtures';
import { dayjs } from '@/common/dates/dayjs';
import { FilterAction } from '@/common/enums/display';
import {
  addNewMessages,
  getConfigureDataSource,
  getLatestTimeStamp,
  getTotalMessages,
  getValidatedMobileNo,
  loadMessagefromStorage,
  type NotificationMessage,
  updateLocalWithReadStatusDB,
} from './notificationInboxStore';

const [mine, other] = ['447700900101', '447700900999'];
const now = dayjs();
const message = (id: number, daysAgo: number, more: Partial<NotificationMessage> = {}) => ({
  id,
  msisdn: mine,
  createdDate: now.subtract(daysAgo, 'day').add(1, 'minute').toISOString(),
  isRead: false,
  ...more,
});
const held = async () => {
  let ids: number[] = [];
  await loadMessagefromStorage([mine], (messages) => {
    ids = messages.map(({ id }) => id);
  });
  return ids;
};

const keep = (messages: NotificationMessage[]) => addNewMessages([], messages, () => undefined);

beforeEach(() => void withConfigJs({}));

test('keeps what is worth keeping, and hands out what is the customer’s', async () => {
  expect(await held()).toEqual([]);
  const today = dayjs().endOf('day').toISOString();
  keep([
    message(1, 60),
    message(2, 61),
    message(3, 1, { expiryDate: today }),
    message(4, 1, { expiryDate: today, isRead: true }),
    message(5, 1, { msisdn: other }),
    message(6, 1, { createdDate: 'soon' }),
    message(7, 1, { expiryDate: 'soon' }),
  ]);
  expect(await held()).toEqual([4, 7, 1]);
  expect(await getTotalMessages()).toBe(4);

  await updateLocalWithReadStatusDB(7, { msisdns: [mine] });
  let read: number[] = [];
  await loadMessagefromStorage([mine, other], (messages) =>
    getConfigureDataSource(messages, FilterAction.read, (shown) => {
      read = shown.map(({ id }) => id);
    }),
  );
  expect(read).toEqual([4, 7]);
  expect(await getTotalMessages()).toBe(3);
});

test('adds new messages to the fifty newest, each once', async () => {
  const old = Array.from({ length: 50 }, (_, index) => message(index, index + 1));
  let merged: NotificationMessage[] = [];
  addNewMessages(old, [message(100, 0), message(0, 1, { isRead: true })], (messages) => {
    merged = messages;
  });
  expect(merged.map(({ id }) => id)).toEqual([100, ...old.slice(0, 49).map(({ id }) => id)]);
  expect(merged[1]?.isRead).toBe(true);

  // The dashboard takes the first of the list that it had sorted.
  const list = [message(1, 5), message(2, 3)];
  const newest = list[1]?.createdDate;
  await getLatestTimeStamp(list, (date) => expect(date).toBe(newest));
  expect(list[0]?.id).toBe(2);
});

test('a read mark and new messages at one time lose nothing of each other', async () => {
  keep([message(1, 2)]);
  await held();
  updateLocalWithReadStatusDB(1, { msisdns: [mine] });
  addNewMessages([message(1, 2)], [message(2, 1)], () => undefined);
  await loadMessagefromStorage([mine], (messages) =>
    expect(messages.map(({ id, isRead }) => [id, isRead])).toEqual([
      [2, false],
      [1, true],
    ]),
  );
});

test.each([
  ['DK', '4520100101', '20100101'],
  ['GB', '447700900101', '07700900101'],
] as const)('writes numbers as in %s', (country, msisdn, shown) => {
  inCountry(country);
  expect(getValidatedMobileNo(msisdn)).toBe(shown);
});
