import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createAppStore } from '@test/store';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { i18n } from '@/common/locales/i18n';
import { followLink } from '@/common/slots';
import type { Action } from '@/common/store/stateAccess';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import {
  customerNotEligible,
  updateGlobalModal,
  updateQueuePlanErrorModal,
  updateQueuePlanModal,
  updateUser,
} from '@/gateway/store/oldActions';
import { followContentLink } from '@/navigation/links/AEMNavigationManager';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { GlobalModals } from './GlobalModals';

const Stack = createNativeStackNavigator();
const names = new Set([...Object.values(ScreenMap), TabMapping.RoVeririScreen]);

/** The app on its login page, with the texts of the country or before they are here. */
async function openApp(country: Country, { hasContent = true } = {}) {
  inCountry(country);
  await i18n.changeLanguage('en');
  const store = createAppStore();
  if (hasContent) {
    store.dispatch(fetchConfigContentRequest());
    await waitFor(() => expect(store.getState().aemOffers.configJs.status).toBe('success'));
  }
  await render(
    <Provider store={store}>
      <ThemeProvider>
        <NavigationContainer ref={navigationRef}>
          <GlobalModals />
          <Stack.Navigator initialRouteName={ScreenMap.LoginScreen}>
            {[...names].map((name) => (
              <Stack.Screen key={name} name={name}>
                {() => null}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeProvider>
    </Provider>,
  );
  return store;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const page = () => navigationRef.getCurrentRoute();

beforeEach(() => followLink.fill(followContentLink));

test.each<[Country, string, Action, title: string, button: string, opens: string]>([
  [
    'DE',
    'a plan for others',
    updateGlobalModal(true),
    'This plan isn’t available for your number',
    'Go to My Tuvora',
    'ROVERIRI',
  ],
  [
    'DE',
    'a blocked customer',
    updateGlobalModal(true, { code: 'purchase_blocked_loss_making' }),
    'We can’t sell you this right now',
    'Contact us',
    'CONTACTUSSCREEN',
  ],
  [
    'DE',
    'an add-on that is there',
    updateGlobalModal(true, { code: 'already_subscribed_to_this_addon', flow: 'renewableAddonFlow' }),
    'You already have this one',
    'OK',
    'LOGIN',
  ],
  [
    'GB',
    'no way to pay later',
    updateQueuePlanErrorModal({ visible: true, code: 'CPA_NOT_ENABLED' }),
    'This change isn’t possible yet',
    'Add a payment method',
    'UserViewManagePaymentMethodScreen',
  ],
  [
    'FR',
    'an offer for new customers',
    customerNotEligible(true),
    'For new customers only',
    'See my offers',
    'ADDON',
  ],
])('in %s, %s is told, and the button leads on', async (country, _, action, title, button, opens) => {
  const store = await openApp(country);
  await act(async () => store.dispatch(action));
  await screen.findByText(title);
  await press(button);
  await waitFor(() => expect(page()?.name).toBe(opens));
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
});

test('in Britain the help pages explain why a plan is for others', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  const store = await openApp('GB', { hasContent: false });
  await act(async () => store.dispatch(updateGlobalModal(true)));
  // Without texts there is no button, but a way out.
  await fireEvent.press(await screen.findByRole('button', { name: i18n.t('close') }));
  expect(store.getState().oldReducer.globalModalVisible).toBe(false);

  await act(async () => {
    store.dispatch(fetchConfigContentRequest());
    store.dispatch(updateGlobalModal(true));
  });
  await fireEvent.press(await screen.findByText('Get help'));
  expect(opened).toHaveBeenCalledWith(`${Config.aemUrl}/en/help.html`);
  opened.mockRestore();
});

test('a plan that can’t wait is told also before the texts are here', async () => {
  const store = await openApp('DE', { hasContent: false });
  await act(async () => store.dispatch(updateQueuePlanErrorModal({ visible: true, code: 'NOT_QUEUEABLE' })));
  await screen.findByText('Tariff change not possible!');
  await press('Go to dashboard');
  await waitFor(() => expect(page()?.name).toBe('DASHBOARDSCREEN'));
});

test('the next plan is queued once the customer agrees', async () => {
  const store = await openApp('GB');
  const answer = await fetch('http://localhost:4400/sandbox/sign-in', {
    method: 'POST',
    body: JSON.stringify({ name: 'ella' }),
  });
  const { numbers } = (await answer.json()) as { numbers: { msisdn: string }[] };
  await act(async () => {
    store.dispatch(updateUser({ type: 'registeredUser', phone: numbers[0]?.msisdn }));
    const queueProduct = { id: '110015', planName: 'Smart 15 GB' };
    store.dispatch(updateQueuePlanModal({ queueProduct, queueAfter: '2027-01-31' }));
  });
  await screen.findByText(/runs until 31.01.2027. Smart 15 GB starts right after/);
  await press('Confirm');
  expect(page()?.name).toBe('LOGIN');
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Confirm');
  await waitFor(() => expect(page()?.name).toBe('PAYMENTCONFIRMATION'));
  expect(page()?.params).toMatchObject({ orderId: expect.any(String), queuePlanFlow: true });
  expect(store.getState().oldReducer.queuePlanProductDetails).toBeUndefined();
});
