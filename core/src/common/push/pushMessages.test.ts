import { phone } from '@test/device/_phone';
import { receivePush, tapNotification } from '@test/device/expo-notifications';
import { waitFor } from '@testing-library/react-native';
import * as os from '@/platform/device/os';
import { push } from '@/platform/device/push';
import { firebase } from '@/platform/vendors/firebase';
import { NotificationRedirector } from './NotificationRedirector';
import { configureChannelAndToken } from './pushMessages';

const held = () => [NotificationRedirector.notificationData, NotificationRedirector.shouldNavigate];

beforeEach(() => {
  NotificationRedirector.shouldNavigate = false;
});
afterEach(() => jest.restoreAllMocks());

test('the message whose tap started the app opens, also one that came while the app was last open', async () => {
  tapNotification({ title: 'Your bill', data: { type: 'postpaid-bills' } });
  await configureChannelAndToken();
  expect(held()).toEqual([{ type: 'postpaid-bills' }, true]);
});

describe.each(['android', 'ios'] as const)('on %s', (system) => {
  beforeEach(() => {
    jest.replaceProperty(os, 'phoneOS', system);
    jest.spyOn(firebase, 'tokenFor').mockImplementation(async (token) => `firebase:${token}`);
  });

  test('a message is shown when it comes, and opened when it is tapped', async () => {
    await configureChannelAndToken();
    await configureChannelAndToken();

    receivePush({ title: 'Your bill', data: { type: 'postpaid-bills' } });
    expect(phone.handedOver).toMatchObject([{ to: 'notification', what: { title: 'Your bill' } }]);
    expect(held()).toMatchObject([{ type: 'postpaid-bills' }, false]);

    receivePush({ title: 'News', data: { type: 'help' } }, { tapped: true });
    expect(held()).toMatchObject([{ type: 'help' }, true]);
    expect(await push.openingMessage()).toMatchObject({ data: { type: 'help' } });
    NotificationRedirector.shouldNavigate = false;

    // This offer opens by itself.
    receivePush({ title: 'For you', data: { type: 'retention-promo' } });
    expect(held()).toMatchObject([{ type: 'retention-promo' }, true]);
    // The back end sends through Firebase, on both systems.
    const token = system === 'ios' ? `firebase:${phone.appleToken}` : phone.pushToken;
    await waitFor(() => expect(phone.keychain.get('FCM_TOKEN')?.password).toBe(token));
  });

  test('a message that comes while the app is away waits for its tap', async () => {
    push.onBackgroundMessage(({ data }) => NotificationRedirector.getInstance().receive(data));
    receivePush({ data: { type: 'help', body: 'in words' } }, { inBackground: true });
    expect(held()).toMatchObject([{ type: 'help', body: 'in words' }, false]);
  });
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
