import { phone } from '@test/device/_phone';
import { startApp } from '@test/openScreen';
import { signInAs, world } from '@test/phone';
import { waitFor } from '@testing-library/react-native';
import { consentManager } from '@/platform/vendors/consentManager';

const reported = () => world().part('push token reports', (): { token: string }[] => []);

// On its own: only the first start of a file waits for its first page, as a phone does.
test('the back end hears of a new phone’s push token, though the start asks for it after the dashboard', async () => {
  await signInAs('emma');
  consentManager.saveConsent('bannerRejectAll');
  await startApp();
  await waitFor(() => expect(reported()).toMatchObject([{ token: phone.pushToken }]));
});
