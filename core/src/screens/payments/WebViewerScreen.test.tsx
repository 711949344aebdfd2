import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, history, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { SheetManager } from 'react-native-actions-sheet';
import { Config } from '@/common/config/config';
import { CHANGE_SEPA_TO_SEPA_PAYMENT_URL } from '@/common/constants/aggregatorPaths';
import { ThreeDSAuth } from '@/common/constants/sheetsAndEvents';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { consentManager } from '@/platform/vendors/consentManager';
import { aggregator } from '@/state/requests/gatewayCalls';

const { WebViewerScreen, DashboardScreen, PaymentConfirmationScreen } = ScreenMap;
const bank = { item: 'https://bank.example/pay', isPaymentView: true };

const findPage = async () => (await screen.findByTestId('web-view')).props;

/** Answers whether the page may go to each of the addresses. */
async function goTo(...addresses: string[]): Promise<boolean[]> {
  const { mayLoad } = await findPage();
  return act(async () => addresses.map((url) => mayLoad(url)));
}

test('a path is a page of the content host, and shows without a consent script', async () => {
  jest.spyOn(consentManager, 'webViewScript').mockRejectedValue(new Error('No answer'));
  await openScreen('emma', WebViewerScreen, { item: '//other.example/http-help.html' });
  expect((await findPage()).source.uri).toBe(`${Config.aemUrl}/other.example/http-help.html`);
  expect(screen.getByText('IAP Browser')).toBeOnTheScreen();
});

test('the first return of a bank counts, and nothing loads in the clear', async () => {
  const paymentCallback = jest.fn();
  await openScreen('emma', WebViewerScreen, { ...bank, paymentCallback });
  expect(await findPage()).toMatchObject({
    injectedJavaScriptBeforeContentLoaded: '',
    cacheEnabled: false,
    originWhitelist: expect.arrayContaining(['tuvora-payment://', 'ruzuvezivid-adyencheckout://']),
  });
  expect(await goTo('https://bank.example/2', 'http://bank.example/2')).toEqual([true, false]);
  const returns = ['first', 'second'].map((result) => `tuvora-payment://?redirectResult=${result}`);
  expect(await goTo(...returns)).toEqual([false, false]);
  await waitFor(() => expect(paymentCallback.mock.calls).toEqual([['first']]));
  expect(history()).toEqual([DashboardScreen]);
});

test('a page that the system ends while the customer is in their bank’s app comes back', async () => {
  await openScreen('emma', WebViewerScreen, bank);
  const view = await screen.findByTestId('web-view');
  await fireEvent(view, 'navigationStateChange', { url: 'https://bank.example/agree', loading: false });
  await fireEvent(view, 'contentProcessDidTerminate', { nativeEvent: {} });
  expect(phone.handedOver).toEqual([{ to: 'page', what: 'reload' }]);
  await fireEvent(view, 'renderProcessGone', { nativeEvent: { didCrash: false } });
  expect(view).not.toBeOnTheScreen();
  expect((await findPage()).source.uri).toBe('https://bank.example/agree');
});

test('a page of a bank opens the bank’s app, or the page that stands in for it, and nothing else', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const opened = jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
    if (!address.startsWith('tulpbank:')) throw new Error('No app');
  });
  await openScreen('emma', WebViewerScreen, bank);
  const intent = (scheme: string, fallback: string) =>
    `intent://pay?id=1#Intent;scheme=${scheme};S.browser_fallback_url=${encodeURIComponent(fallback)};end`;
  const asked = [
    'tulpbank://pay',
    intent('tulpbank', 'https://bank.example/without'),
    intent('polder', 'https://bank.example/app'),
    intent('polder', 'http://bank.example/clear'),
    intent('file', 'javascript:alert()'),
    'file:///data/secrets',
    'data:text/html,x',
  ];
  expect(new Set(await goTo(...asked))).toEqual(new Set([false]));
  await untilAnswered();
  expect(opened.mock.calls.flat()).toEqual([
    'tulpbank://pay',
    'tulpbank://pay?id=1',
    'polder://pay?id=1',
    'polder://pay?id=1',
  ]);
  expect(phone.handedOver).toEqual([
    { to: 'page', what: expect.stringContaining('https://bank.example/app') },
  ]);
});

describe('a change of account', () => {
  const change = {
    ...bank,
    isPaymentMethodUpdate: true,
    orderRef: '1',
    successCtaLink: '/yes',
    errorCtaLink: '/no',
  };

  test.each(['refused', 'lost'])(
    'that is %s shows the failure, whatever an earlier one left',
    async (fate) => {
      await openScreen('jonas', WebViewerScreen, change, {
        async before({ dispatch }) {
          dispatch({ type: 'FETCH_PAYMENT_METHOD_UPDATE_SUCCESS', payload: { data: { status: 'success' } } });
          if (fate === 'lost') await giveFault({ match: 'pm-update', kind: 'error' });
        },
      });
      await findPage();
      expect(currentScreen().name).toBe(WebViewerScreen);
      await goTo('tuvora-payment://?redirectResult=unknown');
      expect(await findScreen(PaymentConfirmationScreen)).toEqual({
        orderId: 'CHANGEPAYMENTMETHOD',
        successCtaLink: '/no',
      });
      expect(history()).toEqual([DashboardScreen, PaymentConfirmationScreen]);
    },
  );

  test('that fails without a page for that is no thank-you', async () => {
    await openScreen('jonas', WebViewerScreen, { ...change, errorCtaLink: undefined });
    await findPage();
    await goTo('tuvora-payment://?redirectResult=unknown');
    expect(await findScreen(PaymentConfirmationScreen)).toEqual({ orderId: 'PAYMENT_UNSUCCESSFUL' });
  });

  test('that the bank agrees to shows the success', async () => {
    await openScreen('sanne', WebViewerScreen, change);
    const { action } = await aggregator.post<{ action: { url: string } }>(CHANGE_SEPA_TO_SEPA_PAYMENT_URL, {
      paymentDetails: { paymentMethod: { type: 'ideal' } },
      redirects: { returnUrlApp: 'tuvora-payment://' },
    });
    const [, agreed = ''] = /href="([^"]+)">Pay</.exec(await (await fetch(action.url)).text()) ?? [];
    await goTo(agreed);
    expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ successCtaLink: '/yes' });
  });

  test('whose answer says nothing leaves the page open, with a word', async () => {
    const toasts = jest.spyOn(toast, 'show').mockReturnValue(undefined);
    await openScreen('jonas', WebViewerScreen, change, {
      before: () => giveFault({ match: 'pm-update', kind: 'null' }),
    });
    await goTo('tuvora-payment://?redirectResult=unknown');
    await waitFor(() => expect(toasts).toHaveBeenCalled());
    expect(currentScreen().name).toBe(WebViewerScreen);
  });

  test('that is cancelled goes back', async () => {
    await openScreen('jonas', WebViewerScreen, change);
    await goTo('tuvora-payment://?resultCode=cancelled');
    await findScreen(DashboardScreen);
  });
});

test.each([
  ['redirectResult=yes', 'yes'],
  ['resultCode=cancelled', undefined],
])('the sheet of a card check closes on %s', async (query, result) => {
  await openScreen('emma', DashboardScreen);
  const closed = jest.fn();
  await act(async () => void SheetManager.show(ThreeDSAuth, { payload: bank.item }).then(closed));
  await goTo(`tuvora-payment://?${query}`);
  await waitFor(() => expect(closed).toHaveBeenCalledWith(result));
});
