import { phone } from '@test/device/_phone';
import { receivePush } from '@test/device/expo-notifications';
import { NotificationRedirector } from './NotificationRedirector';
import { configureChannelAndToken } from './pushMessages';

const held = () => [NotificationRedirector.notificationData, NotificationRedirector.shouldNavigate];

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
