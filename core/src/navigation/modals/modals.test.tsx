import { currentScreen, findScreen, openScreen, type Visitor } from '@test/openScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { i18n } from '@/common/locales/i18n';
import type { Action } from '@/common/store/stateAccess';
import { aemOffersActions, fetchConfigContentRequest } from '@/content/aemOffers';
import {
  customerNotEligible,
  updateGlobalModal,
  updateQueuePlanErrorModal,
  updateQueuePlanModal,
} from '@/gateway/store/oldActions';
import type { RouteName } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

const page = ScreenMap.CallSupportScreen;

/** Some page of the app, with the texts of the country or before they are here. */
const open = (who: Visitor, { hasContent = true } = {}) =>
  openScreen(who, page, undefined, {
    before: ({ dispatch }) =>
      hasContent || dispatch(aemOffersActions.fetchConfigContentSuccess({ data: {} })),
  });

const press = (text: string) => fireEvent.press(screen.getByText(text));

test.each<[string, string, Action, title: string, button: string, opens: RouteName]>([
  [
    'mia',
    'a plan for others',
    updateGlobalModal(true),
    'This plan isn’t available for your number',
    'Go to My Tuvora',
    'DASHBOARDSCREEN',
  ],
  [
    'mia',
    'a blocked customer',
    updateGlobalModal(true, { code: 'purchase_blocked_loss_making' }),
    'We can’t sell you this right now',
    'Contact us',
    'CONTACTUSSCREEN',
  ],
  [
    'mia',
    'a refusal without a text of its own',
    updateGlobalModal(true, { code: 'unheard_of' }),
    'Your number can’t take this plan right now. On your dashboard you’ll find the plans that it can take.',
    'Go to My Tuvora',
    'DASHBOARDSCREEN',
  ],
  [
    'mia',
    'an add-on that is there',
    updateGlobalModal(true, { code: 'already_subscribed_to_this_addon', flow: 'renewableAddonFlow' }),
    'You already have this one',
    'OK',
    page,
  ],
  [
    'emma',
    'no way to pay later',
    updateQueuePlanErrorModal({ visible: true, code: 'CPA_NOT_ENABLED' }),
    'This change isn’t possible yet',
    'Add a payment method',
    'UserViewManagePaymentMethodScreen',
  ],
  [
    'louis',
    'an offer for new customers',
    customerNotEligible(true),
    'For new customers only',
    'See my offers',
    'ADDON',
  ],
])('for %s, %s is told, and the button leads on', async (name, _, action, title, button, opens) => {
  const store = await open(name);
  await act(async () => store.dispatch(action));
  await screen.findByText(title);
  await press(button);
  await findScreen(opens);
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
});

test('in Britain the help pages explain why a plan is for others', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  const store = await open('emma', { hasContent: false });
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

test.each<[Visitor, RouteName]>([
  ['mia', 'DASHBOARDSCREEN'],
  [{ guestIn: 'DE' }, 'HOME'],
])('%j is told that a plan can’t wait also before the texts are here, and goes home', async (who, home) => {
  const store = await open(who, { hasContent: false });
  await act(async () => store.dispatch(updateQueuePlanErrorModal({ visible: true, code: 'NOT_QUEUEABLE' })));
  await screen.findByText('Tariff change not possible!');
  await press('Go to dashboard');
  await findScreen(home);
});

test('the next plan is queued once the customer agrees', async () => {
  const store = await open('paul');
  await act(async () => {
    const queueProduct = { id: '120015', planName: 'Prepaid M' };
    store.dispatch(updateQueuePlanModal({ queueProduct, queueAfter: '2027-01-31' }));
  });
  await screen.findByText(/runs until 31.01.2027. Prepaid M starts right after/);
  await press('Confirm');
  expect(currentScreen().name).toBe(page);
  for (const box of screen.getAllByRole('checkbox')) await fireEvent.press(box);
  await press('Confirm');
  expect(await findScreen('PAYMENTCONFIRMATION')).toMatchObject({
    orderId: expect.any(String),
    queuePlanFlow: true,
  });
  expect(store.getState().oldReducer.queuePlanProductDetails).toBeUndefined();
});
