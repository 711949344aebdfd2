import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { fetchLoginModuleContentRequest } from '@/content/aemUser';
import * as locale from '@/platform/device/locale';
import { InternetConnectivityScreen } from './InternetConnectivityScreen';
import { ServerConnectivityScreen } from './ServerConnectivityScreen';

test.each([
  ['nl', /^Geen internet/, /geen actieve internetverbinding/, 'Opnieuw proberen'],
  // The app has no other Polish texts.
  ['pl', /^Brak połączenia z/, /Nie masz aktywnego/, 'Spróbuj ponownie'],
  ['es', /^No internet/, /It seems like you dont have/, 'Retry'],
])(
  'a phone in "%s" that was never online says what is wrong',
  async (language, title, description, button) => {
    jest.spyOn(locale, 'localeIdentifier').mockReturnValue(language);
    const tryAgain = jest.fn();
    await show(<InternetConnectivityScreen onTryAgainPress={tryAgain} />);
    await screen.findByText(title);
    screen.getByText(description);
    await fireEvent.press(screen.getByRole('button', { name: button }));
    expect(tryAgain).toHaveBeenCalledTimes(1);
  },
);

test('the notice that the phone is offline needs no picture from the network', async () => {
  inCountry('GB');
  const store = createAppStore();
  store.dispatch(fetchConfigContentRequest());
  await waitFor(() => expect(store.getState().aemOffers.configJs.status).toBe('success'));
  jest.spyOn(Image, 'prefetch').mockRejectedValue(new Error('Offline'));
  await show(<InternetConnectivityScreen onTryAgainPress={jest.fn()} />, store);
  await screen.findByText('You’re offline');
  await screen.findByTestId('noInternetSvgIcon', { includeHiddenElements: true });
});

test('a server that doesn’t answer is told in a title and what to do', async () => {
  inCountry('GB');
  const store = createAppStore();
  await show(<ServerConnectivityScreen onTryAgain={jest.fn()} />, store);
  screen.getByRole('heading', { name: 'Unable to connect to the server' });
  screen.getByText('Please check your internet connection and try again.');

  await act(async () => store.dispatch(fetchLoginModuleContentRequest()));
  await screen.findByRole('heading', { name: 'We can’t reach our server' });
  screen.getByText('Please check your connection.');
});
