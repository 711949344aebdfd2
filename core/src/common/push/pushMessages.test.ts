import { phone } from '@test/device/_phone';
import { receivePush, tapNotification } from '@test/device/expo-notifications';
import { NotificationRedirector } from './NotificationRedirector';
import { configureChannelAndToken } from './pushMessages';

const held = () => [NotificationRedirector.notificationData, NotificationRedirector.shouldNavigate];

beforeEach(() => {
  NotificationRedirector.shouldNavigate = false;
});

test('a message is shown when it comes, and opened when it is tapped', async () => {
  await configureChannelAndToken();
  await configureChannelAndToken();

  receivePush({ title: 'Your bill', data: { type: 'postpaid-bills' } });
  expect(phone.handedOver).toMatchObject([{ to: 'notification', what: { title: 'Your bill' } }]);
  expect(held()).toEqual([{ type: 'postpaid-bills' }, false]);

  receivePush({ title: 'News', data: { type: 'help' } }, { tapped: true });
  expect(held()).toEqual([{ type: 'help' }, true]);
  NotificationRedirector.shouldNavigate = false;

  // This offer opens by itself.
  receivePush({ title: 'For you', data: { type: 'retention-promo' } });
  expect(held()).toEqual([{ type: 'retention-promo' }, true]);
  expect(phone.keychain.get('FCM_TOKEN')?.password).toBe(phone.pushToken);
});

test('of several messages the tapped one opens', async () => {
  receivePush({ title: 'Your bill', data: { type: 'postpaid-bills' } });
  receivePush({ title: 'News', data: { type: 'help' } });
  tapNotification({ title: 'Your bill', data: { type: 'postpaid-bills' } });
  expect(held()).toEqual([{ type: 'postpaid-bills' }, true]);

  receivePush({ title: 'For you', data: { type: 'retention-promo' } });
  tapNotification({ title: 'Without data' });
  expect(held()).toEqual([{ type: 'postpaid-bills' }, true]);
});
