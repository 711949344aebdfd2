import { phone } from '@test/device/_phone';
import { showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
// biome-ignore lint/correctness/useReactNativePlatformComponents: the phone of the tests has Android.
import { Linking, PermissionsAndroid } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { GET_APP_NOTIFICATION_MESSAGE, RAF } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { lastBanner, NotificationBanner } from './NotificationBanner';
import { NotificationBannerPopup } from './NotificationBannerPopup';
import { ReferAndEarnCard } from './ReferAndEarnCard';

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

  const show = async (onPressClose: () => void, registerRedirectionConfiguration?: () => void) =>
    showFor('emma', (page) => (
      <NotificationBannerPopup
        aemNotificationMessage={page[GET_APP_NOTIFICATION_MESSAGE]}
        onPressClose={onPressClose}
        registerRedirectionConfiguration={registerRedirectionConfiguration}
      />
    ));

  it('tells the back end where they reach the phone', async () => {
    const onClose = jest.fn();
    const register = jest.fn();
    const { store } = await show(onClose, register);
    screen.getByText('When a bill is due');
    await press('Good idea');
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    await waitFor(() => expect(register).toHaveBeenCalledTimes(1), { timeout: 3000 });
    await waitFor(() =>
      expect((store.getState().apiUser.userNotificationToken as Dynamic).payload).toMatchObject({
        token: phone.pushToken,
        country: 'GB',
      }),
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

describe('refer a friend', () => {
  const link = 'https://friends.tuvora.example/gb/crm-101';
  const details = { data: { getCustomerRAFDetails: { share: { link, email: link } } } };

  it('invites to take part', async () => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logRafPopup');
    const join = jest.fn();
    await showFor('emma', (page) => <ReferAndEarnCard aemData={page[RAF]} earnNowCTA={join} />);
    await press('Count me in');
    expect(join).toHaveBeenCalledTimes(1);
    expect(log.mock.calls).toEqual([['continue']]);
  });

  it('hands the link on', async () => {
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    await showFor('emma', (page) => (
      <ReferAndEarnCard
        aemData={{ ...page[RAF], emailShareMessage: undefined }}
        getCustomerRaf={{ data: { getCustomerRAF: true } }}
        getCustomerRafDetails={details}
        earnNowCTA={() => {}}
      />
    ));
    await press('Copy');
    await waitFor(() => screen.getByText('Copied'));
    expect(phone.handedOver).toEqual([{ to: 'clipboard', what: link }]);

    await press('E-mail');
    await press('Facebook');
    const [mail, facebook] = open.mock.calls.map(([address]) => decodeURIComponent(String(address)));
    expect(mail).toMatch(/^mailto:\?subject=50% discount.*\r\nYou can.*crm-101$/s);
    expect(facebook).toMatch(/Hi, \r\nYou can.*crm-101$/s);
  });
});
