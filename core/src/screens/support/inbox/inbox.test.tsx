import { phone } from '@test/device/_phone';
import { findScreen, goBack, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';

const INBOX = ScreenMap.NotificationInboxScreen;
const openInbox = () => openScreen('emma', INBOX, { unReadNotification: 3 });
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const titles = () =>
  screen
    .queryAllByTestId(TEST_IDS.NOTIFIATION_INBOX_MESSAGE_HEADER_TITLE_TEXT)
    .map(({ props }) => props.children);
const unread = () => screen.queryAllByLabelText('Unread').length;

test('messages come eight at a time, and those that are over not at all', async () => {
  await openInbox();
  await press('Older messages');
  expect(titles().length).toBeGreaterThan(8);
  expect(titles()).not.toContain('Double data this weekend');
  expect(screen.queryByText('Older messages')).toBeNull();
});

test('what was read is told one after another, here and from elsewhere', async () => {
  phone.keyValues.set(
    STORAGE_KEYS.NOTIFICATION_READ_MESSAGE_IDS,
    JSON.stringify([{ messageId: 'message-8999' }, { messageId: 'message-1' }]),
  );
  await openInbox();
  await waitFor(() => expect(unread()).toBe(2));
  await press(/Your app got faster/);
  await press(/Travelling soon/);
  await waitFor(() => expect(unread()).toBe(0));
  screen.getByText('0');
  await waitFor(() =>
    expect(phone.keyValues.get(STORAGE_KEYS.NOTIFICATION_READ_MESSAGE_IDS)).toBe(
      '[{"messageId":"message-1"}]',
    ),
  );
  const kept = JSON.parse(phone.keyValues.get(STORAGE_KEYS.NOTIFICATION_INBOX_MESSAGES) ?? '[]');
  expect(kept.every(({ isRead }: { isRead: boolean }) => isRead)).toBe(true);
});

test('without the back end, the inbox keeps what it has', async () => {
  const tell = jest.spyOn(toast, 'show').mockReturnValue(undefined);
  await giveFault({ match: 'getNotificationMessages', kind: 'error', status: 500, times: 1 });
  await openInbox();
  await press('Try again');
  await screen.findByText('Your app got faster');
  await goBack();

  await giveFault({ match: 'otificationMessage', kind: 'error', status: 500 });
  await openInbox();
  await press(/Your app got faster/);
  // One for each request that failed.
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(3));
  expect(unread()).toBe(3);
});

test('from a push message’s page, the way back goes on home', async () => {
  await openScreen('emma', INBOX, { isNotification: true });
  await press('Back');
  await findScreen(ScreenMap.DashboardScreen);
});
