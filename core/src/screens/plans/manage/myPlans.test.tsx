import { currentScreen, findScreen, openScreen, type Store, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/common/dates/dayjs';
import { toPaymentDetail } from '@/common/purchase/defaultMethod';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { API } from '@/gateway/graphql/API';
import { GET_CONTRACT_ENDING_DATE } from '@/gateway/graphql/documents/contracts';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import { DELETE_PAYMENT_METHOD } from '@/gateway/graphql/documents/paying';
import { setPlanAutoRenew } from '@/gateway/graphql/documents/plans';
import { ScreenMap } from '@/navigation/routes';
import { setPaymentMethodDefaultRequest } from '@/state/apiPurchase';
import { apiUserActions, getDashboardDataRequest } from '@/state/apiUser';
import { updatePaymentSuccess } from '@/state/minor';
import { customer } from '@/state/user/customer';
import { isRenewalFixed } from '../renewal/useAutoRenew';
import { currentPlanOf } from './planRules';

const open = (name: string, before?: (store: Store) => unknown) =>
  openScreen(name, ScreenMap.ActivePlansScreen, undefined, { before });
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const renewalSwitch = () => screen.findByRole('switch', { name: /^Renew automatically/ });
const SAVED = 'Your plan is up to date.';

/** Counts the actions of a type from now on. */
function count(store: Store, type: string) {
  const sent = jest.spyOn(store, 'dispatch');
  return () => sent.mock.calls.filter(([action]) => action.type === type).length;
}

describe('rules', () => {
  test.each([
    ['FR', 5.5, true, true],
    ['FR', 6.5, true, false],
    ['FR', -1.5, true, false],
    ['FR', 2, false, false],
    ['DE', 2, true, false],
  ])(
    'in %s, %d days before its end, a plan that renews (%s) is held: %s',
    (country, days, isAutoRenew, isHeld) => {
      const expiryDate = dayjs()
        .add(days * 24, 'hour')
        .toISOString();
      const plan = { isSimoPlus: true, recurring: { isAutoRenew, expiryDate } } as DashboardPlan;
      expect(isRenewalFixed(plan, country)).toBe(isHeld);
    },
  );

  test('the current plan is the one that renews, else the first of the newest', () => {
    const plan = (offerId: string, day: number, more = {}) =>
      ({ offerId, effectiveDate: `2026-01-0${day}`, ...more }) as DashboardPlan;
    const plans = [
      plan('old', 1),
      plan('first', 2),
      plan('second', 2),
      plan('abroad', 3, { isRoaming: true }),
    ];
    expect(currentPlanOf(plans)?.offerId).toBe('first');
    const renewing = plan('renews', 1, { recurring: { isAutoRenew: true, isRecurringAllowed: true } });
    expect(currentPlanOf([...plans, renewing])?.offerId).toBe('renews');
  });
});

describe('the renewal switch', () => {
  test('asks before it goes off, and asks for a review only once it is on and the dialog has gone', async () => {
    const store = await open('emma');
    const sent = jest.spyOn(store, 'dispatch');
    const reviews = () =>
      sent.mock.calls.filter(([action]) => action.type === updatePaymentSuccess(true).type);
    await fireEvent.press(await renewalSwitch());
    await press('Yes');
    await screen.findByText(SAVED);
    await press('Close');
    await waitFor(async () => expect(await renewalSwitch()).not.toBeChecked());
    await waitFor(() => expect(screen.queryByText(SAVED, { includeHiddenElements: true })).toBeNull());

    await fireEvent.press(await renewalSwitch());
    await screen.findByText(SAVED);
    expect(reviews()).toHaveLength(0);
    await press('Close');
    await waitFor(() => expect(reviews()).not.toHaveLength(0));
  });

  /** A customer whose card is stored, but not for renewals. */
  async function withoutDefaultMethod() {
    let card = '';
    const store = await open('louis', async ({ getState, dispatch }) => {
      const { crmId, phone: msisdn = '' } = getState().oldReducer.userDetails ?? {};
      card = `${crmId}-card`;
      await API.post(DELETE_PAYMENT_METHOD, { paymentDetailId: card, keepInSaved: true });
      dispatch(getDashboardDataRequest({ isPrepaid: true, variables: { msisdn, forceRefresh: true } }));
    });
    await fireEvent.press(await renewalSwitch());
    return { store, card, payment: await findScreen(ScreenMap.PaymentsScreen) };
  }

  test('is ordered exactly once when a method has been left, of which nothing stays in the store', async () => {
    const { store, payment } = await withoutDefaultMethod();
    expect(payment).toMatchObject({ amount: 0, saveCardForApp: true, autoRenewProductId: '140030' });
    const orders = count(store, 'SET_AUTO_PLAN_RENEW_REQUEST');
    await press('Pay');
    await screen.findByText(SAVED);
    await untilAnswered();
    expect(orders()).toBe(1);
    expect(store.getState().apiPurchase.defaultPaymentMethod.payload).toEqual({});
  });

  test('is not ordered by a later method when its payment was given up', async () => {
    const { store, card } = await withoutDefaultMethod();
    await fireEvent.press(await screen.findByTestId('iconCrossGray'));
    await findScreen(ScreenMap.ActivePlansScreen);
    expect(TemporaryMemory.getInstance().getRenewalType()._type).toBe('');
    await act(async () => {
      store.dispatch(setPaymentMethodDefaultRequest({ paymentDetail: toPaymentDetail({ id: card }) }));
    });
    await untilAnswered();
    expect(store.getState().apiMinor.autoPlan.payload).toEqual({});
    expect(await renewalSwitch()).not.toBeChecked();
  });

  test('a refusal is no success', async () => {
    const store = await open('louis');
    const { get } = API;
    jest
      .spyOn(API, 'get')
      .mockImplementation(async (document, ...rest) =>
        document === setPlanAutoRenew ? { setPlanAutoRenew: false } : get.call(API, document, ...rest),
      );
    await fireEvent.press(await renewalSwitch());
    await untilAnswered();
    expect(store.getState().apiMinor.autoPlan.payload).toMatchObject({ isAutoRenew: true });
    expect(screen.queryByText(SAVED)).toBeNull();
    jest.restoreAllMocks();
  });

  test('an answer that says nothing is one', async () => {
    await open('emma');
    await giveFault({ match: 'setPlanAutoRenew', kind: 'null' });
    await fireEvent.press(await renewalSwitch());
    await press('Yes');
    await screen.findByText(SAVED);
  });

  test('can’t be moved by a customer who may buy nothing', async () => {
    const store = await open('emma');
    await untilAnswered();
    expect(await renewalSwitch()).toBeEnabled();
    await act(() =>
      store.dispatch(apiUserActions.getPurchaseEligibilitySuccess({ data: { eligible: false } })),
    );
    expect(await renewalSwitch()).toBeDisabled();
  });

  test('says why a French plan can’t be stopped any more, and sends nothing', async () => {
    const store = await open('manon');
    await fireEvent.press(await renewalSwitch());
    await screen.findByText(/renews within five days/);
    expect(store.getState().apiMinor.autoPlan.payload).toEqual({});
    await press('Close');
    expect(await renewalSwitch()).toBeDisabled();
  });
});

test('a plan without a discount is changed without a warning', async () => {
  await open('mia');
  await press(/^Change my plan/);
  expect(await findScreen(ScreenMap.ChangePlanPrepaidScreen)).toMatchObject({
    currentPlan: { offerId: '120015' },
    planUrl: '/en/roveriri/manage/change-plan.html',
  });
});

test('a customer whose plan has run out finds all plans to change to', async () => {
  await open('isla');
  await press(/^Change my plan/);
  await screen.findByText('Plans to change to');
  expect(screen.getAllByTestId(/^buyPlanButtonBuyNow/)).not.toHaveLength(0);
});

test('an account without a number is led to one', async () => {
  await open('noah');
  await press('Add new number');
  // Another country would empty the basket.
  expect(await findScreen(ScreenMap.VerifyPhone)).toMatchObject({ currentCountry: 'GB' });
});

test('a plan to come that nothing is known of is not explained by an empty pop-up', async () => {
  await open('amelia', () => customer.numberSelected('447700900107'));
  const next = await screen.findByRole('link', { name: /Monthly 60GB/ });
  await giveFault({ match: 'roveriri.offer', kind: 'error' });
  await fireEvent.press(next);
  await screen.findByText('Something went wrong!');
});

test('a Dutch contract is changed, not ordered anew', async () => {
  await open('sanne');
  await press('Change plan');
  expect(await findScreen(ScreenMap.PostPaidScreenNL)).toMatchObject({
    offerId: '134016',
    isChangePlan: true,
  });
});

test('a failed switch shows nothing of the other contract, and picking the number again asks again', async () => {
  const store = await open('jonas');
  await screen.findByText(/^Your contract runs until/);
  const pickOffice = async () => {
    await fireEvent.press(screen.getAllByRole('button', { name: /1001000[12]/ })[0]!);
    await fireEvent.press(await screen.findByRole('radio', { name: /10010002/ }));
    await untilAnswered();
  };
  await giveFault({ match: 'getDashboardData', kind: 'error', status: 500, times: 1 });
  await pickOffice();
  expect(screen.getByRole('button', { name: 'Try again' })).toBeVisible();
  expect(screen.getByText('Something went wrong. Please try again.')).toBeVisible();
  expect(screen.queryByText('Your contract')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Change plan' })).toBeNull();

  await pickOffice();
  expect(screen.getByRole('button', { name: 'Your contract' })).toBeCollapsed();
  expect(store.getState().apiMinor.changePlanData.owner).toBe('4915510010002');
  await press('Change plan');
  await findScreen(ScreenMap.PostPaidScreen);
});

test('opening the page sends no code, even where the contract’s end takes one', async () => {
  const store = await open('jonas', () => API.get(GET_CONTRACT_ENDING_DATE, { msisdn: '4915510010001' }));
  await untilAnswered();
  expect(screen.getByRole('button', { name: 'End my contract' })).toBeVisible();
  expect(store.getState().apiMinor.smsOTP.payload).toEqual({});
  expect(currentScreen().name).toBe(ScreenMap.ActivePlansScreen);
  await press('Your contract');
  await press('Your contract');
  await findScreen(ScreenMap.AddressVerificationScreen);
});

test('the contact cards tell token and consent to the content site alone', async () => {
  await open('jonas');
  await screen.findByText(/^Your contract runs until/);
  await untilAnswered();
  const [view] = screen.root?.queryAll(({ props }) => props.injectedJavaScriptBeforeContentLoaded) ?? [];
  const runOn = (origin: string) => {
    const window = { addEventListener() {} };
    const document = { readyState: 'loading', addEventListener() {} };
    const script = view?.props.injectedJavaScriptBeforeContentLoaded;
    new Function('location', 'window', 'document', script)({ origin }, window, document);
    return ['OTExternalConsent' in window, 'cookie' in document];
  };
  expect(runOn(new URL(view?.props.source.uri).origin)).toEqual([true, true]);
  expect(runOn('https://elsewhere.example')).toEqual([false, false]);
});

test('a number that is given another name shows it at once', async () => {
  await open('emma');
  await untilAnswered();
  await fireEvent.press(screen.getAllByRole('button', { name: 'Your numbers' }).at(-1)!);
  await screen.findByRole('radio', { name: /Tablet/ });
  await fireEvent.press(screen.getAllByRole('button', { name: 'More information' })[1]!);
  await press('Change the name');
  await fireEvent.changeText(screen.getByDisplayValue('Tablet'), 'Garden');
  await press('Save');
  await screen.findByRole('radio', { name: /Garden/ });
});
