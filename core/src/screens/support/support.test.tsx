import { phone } from '@test/device/_phone';
import { showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
// biome-ignore lint/correctness/useReactNativePlatformComponents: the phone of the tests has Android.
import { PermissionsAndroid } from 'react-native';
import { GET_APP_NOTIFICATION_MESSAGE } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { lastBanner } from './inbox/lastBanner';
import { NotificationBanner } from './inbox/NotificationBanner';
import { NotificationBannerPopup } from './inbox/NotificationBannerPopup';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a message opens its page, and is read from then on', async () => {
  const follow = jest.fn();
  followLink.fill(follow);
  const onClose = jest.fn();
  const banner = {
    title: 'Travelling soon?',
    message: 'Look it up before you go.',
    action: { link: '/roaming.html', type: 'roaming_add_ons', messageId: 'message-1' },
    id: 9000,
    isClicked: false,
  };
  await lastBanner.write(banner);
  const { store } = await showFor('emma', () => (
    <NotificationBanner notificationBannerData={banner} handleNotificationBannerClosed={onClose} />
  ));
  await press('Travelling soon? Look it up before you go.');
  await waitFor(() => expect(follow).toHaveBeenCalledTimes(1));
  expect(follow).toHaveBeenCalledWith(
    '/en/roaming.html',
    expect.objectContaining({ appNavigationLink: 'roaming_add_ons', isNotification: true }),
  );
  expect(onClose).toHaveBeenCalledTimes(1);
  await waitFor(() =>
    expect((store.getState().apiUser.updateNotificationMessages as Dynamic).status).toBe('success'),
  );
  expect((await lastBanner.read())?.isClicked).toBe(true);
});

describe('asking to send messages', () => {
  beforeEach(() =>
    jest
      .spyOn(PermissionsAndroid, 'request')
      .mockImplementation(async () => (phone.user.allowsNotifications ? 'granted' : 'denied')),
  );

  const show = async (onPressClose: () => void) =>
    showFor('emma', (page) => (
      <NotificationBannerPopup
        aemNotificationMessage={page[GET_APP_NOTIFICATION_MESSAGE]}
        onPressClose={onPressClose}
      />
    ));

  it('tells the back end where they reach the phone', async () => {
    const onClose = jest.fn();
    const { store } = await show(onClose);
    screen.getByText('When a bill is due');
    await press('Good idea');
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    await waitFor(
      () =>
        expect((store.getState().apiUser.userNotificationToken as Dynamic).payload).toMatchObject({
          token: phone.pushToken,
          country: 'GB',
        }),
      { timeout: 3000 },
    );
  });

  it.each([
    ['Good idea', 'true'],
    ['Not now', undefined],
  ])('does not ask again soon after "%s" came to nothing', async (answer, refused) => {
    phone.user.allowsNotifications = false;
    const onClose = jest.fn();
    await show(onClose);
    await press(answer);
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    await waitFor(() =>
      expect(phone.keyValues.get(STORAGE_KEYS.LATER_NOW_DATE)).toMatch(/^\d\d-\d\d-\d{4}$/),
    );
    expect(phone.keyValues.get(STORAGE_KEYS.IS_USER_CLICKED_DO_NOT_ALLOW)).toBe(refused);
  });
});
