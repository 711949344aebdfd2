import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { i18n } from '@/common/locales/i18n';
import type { Action, RootState } from '@/common/store/stateAccess';
import { aemMinorActionTypes, aemMinorTasks } from '@/content/aemMinor';
import { aemOffersActionTypes, aemOffersRequestTasks } from '@/content/aemOffers';
import { aemPurchaseActionTypes, aemPurchaseTasks } from '@/content/aemPurchase';
import { aemUserActionTypes, aemUserTasks } from '@/content/aemUser';
import { CLEAR_ALL } from '@/gateway/store/oldActionTypes';
import * as minor from './apiMinor';
import { apiOffersActionTypes, apiOffersTasks, fetchRecurringPromotionsDataRequest } from './apiOffers';
import * as purchase from './apiPurchase';
import * as user from './apiUser';
import type { RequestRecord } from './requests/requestRecords';

it('gives every request types of its own', () => {
  const types = [
    user.apiUserActionTypes,
    minor.apiMinorActionTypes,
    purchase.apiPurchaseActionTypes,
    apiOffersActionTypes,
    aemMinorActionTypes,
    aemOffersActionTypes,
    aemUserActionTypes,
    aemPurchaseActionTypes,
  ]
    .flatMap((own) => Object.values<string>(own))
    .filter((type) => /_(REQUEST|SUCCESS|FAILURE|IDLE)$/.test(type));
  const requests = [
    user.apiUserTasks,
    minor.apiMinorTasks,
    purchase.apiPurchaseTasks,
    apiOffersTasks,
    aemMinorTasks,
    aemOffersRequestTasks(),
    aemUserTasks,
    aemPurchaseTasks,
  ].flat();
  // A type that two records shared would drive both.
  expect(new Set(types).size).toBe(4 * requests.length);
});

describe('what is asked of the back end', () => {
  /** Answers each call, and keeps it. */
  function listen() {
    const calls: { address: string; method?: string; body?: string; headers: Headers }[] = [];
    global.fetch = async (input, init) => {
      const [, address = ''] = /\/gateway(.*)/.exec(String(input)) ?? [];
      calls.push({
        address,
        method: init?.method,
        body: init?.body as string,
        headers: new Headers(init?.headers),
      });
      return Response.json({ ok: true });
    };
    return calls;
  }

  it.each<[Action, string, string?]>([
    [user.fetchContractInformationRequest({ msisdn: '+44 7' }), '/user/contracts/ui-info?msisdn=%2B44%207'],
    [user.fetchContractInformationRequest({ msisdn: '' }), '/user/contracts/ui-info'],
    [user.getUserCurrentPlanRequest({ msisdn: '+447' }), '/api/v1/user/current-plan?msisdn=%2B447'],
    [
      user.getUsageHistorySettingsRequest({ all: true, protect: false }),
      '/api/v1/user/usage-history/settings?all=true',
    ],
    [
      user.getUsageHistorySettingsRequest({ protect: false }),
      '/api/v1/user/usage-history/settings?protect=false',
    ],
    [user.getUsageHistorySettingsRequest(), '/api/v1/user/usage-history/settings'],
    [user.fetchInboxMessageNotificationsRequest(''), '/api/v1/notifications?lastCreatedDate='],
    [
      user.verifyPurchaseSubscriptionRequest({ all: true }),
      '/api/v1/user/verify/purchase-subscription?all=true',
    ],
    [
      user.blockSimRequest('447'),
      '/api/v1/sim-replacement/update-claim-lost?msisdn=447',
      '{"claimLost":true}',
    ],
    [user.submitRenewableBoltonOrderRequest(), '/payment/boltons/recurring/submit'],
    [
      minor.getActivityHistoryRequest({ startDate: '2026-01-01T00:00:00.000Z', msisdn: '07&x=1' }),
      '/api/v1/user/activity-history?startDate=2026-01-01T00%3A00%3A00.000Z&msisdn=07%26x%3D1',
    ],
    [purchase.payWithInvoiceRequest('447'), '/payment/pay-with-invoice/submit?msisdn=447'],
    [purchase.checkPayWithInvoiceRequest(), '/payment/pay-with-invoice/validate'],
    [
      purchase.fetchPaymentMethodUpdateRequest(
        '/api/v1/shopper-redirect/pm-update?orderRef=1&redirectResult=a%2B',
      ),
      '/api/v1/shopper-redirect/pm-update?orderRef=1&redirectResult=a%2B',
    ],
    [fetchRecurringPromotionsDataRequest(), '/user/promotion/getRecurringPendingPromotionsDetails'],
  ])('%j', async (action, address, body = undefined) => {
    const calls = listen();
    createAppStore().dispatch(action);
    await waitFor(() => expect(calls).toHaveLength(1));
    expect(calls[0]).toMatchObject({ address, ...(body && { body }) });
    expect(calls[0]?.headers.get('country')).toBe('GB');
  });

  it('names the language that the app shows', async () => {
    const calls = listen();
    await i18n.changeLanguage('de');
    createAppStore().dispatch(user.getUserPostpaidStatusRequest());
    await waitFor(() => expect(calls[0]?.headers.get('locale')).toBe('de'));
    await i18n.changeLanguage('en');
  });

  it.each([
    ['<!DOCTYPE html><title>Hotel Wi-Fi</title>', { status: 'failure' }],
    ['null', { status: 'success', data: [] }],
    ['{"lines":[null,{"id":null}]}', { status: 'success', data: { lines: [{ id: null }] } }],
  ])('takes the answer %s to an order for %j', async (body, record) => {
    global.fetch = async () => new Response(body);
    const store = createAppStore();
    store.dispatch(user.submitFreeOrderRequest());
    await waitFor(() => expect(store.getState().apiUser.submitFreeOrder).toMatchObject(record));
  });

  it.each([
    [true, 'success'],
    [false, 'failure'],
    [null, 'success'],
  ])('takes the answer %s to the removal of a card for a %s', async (removePaymentDetails, status) => {
    global.fetch = async () => Response.json({ data: { removePaymentDetails } });
    const store = createAppStore();
    store.dispatch(purchase.deletePaymentMethodRequest({ paymentDetailId: '1' }));
    await waitFor(() => expect(store.getState().apiPurchase.deletePaymentMethod.status).toBe(status));
  });

  it('follows no address from outside for a payment method', async () => {
    const calls = listen();
    const store = createAppStore();
    store.dispatch(purchase.fetchPaymentMethodUpdateRequest('@evil.example/pm-update?orderRef=1'));
    await waitFor(() => expect(store.getState().apiPurchase.fetchPaymentMethodUpdate.status).toBe('failure'));
    expect(calls).toHaveLength(0);
  });
});

describe('a customer', () => {
  const email = 'emma@tuvora.example';

  async function signIn() {
    const store = createAppStore();
    const ended = (select: (state: RootState) => RequestRecord) =>
      waitFor(() => expect(['success', 'failure']).toContain(select(store.getState()).status));
    store.dispatch(user.loginRequest({ email, password: 'Sandbox1!', captcha: '' }));
    await ended((state) => state.apiUser.login);
    return { store, ended };
  }

  it('signs in, and leaves nothing behind', async () => {
    const { store, ended } = await signIn();
    const { login } = store.getState().apiUser;
    expect(login).toMatchObject({ status: 'success', data: { authenticateUserSPS: { email } } });
    expect(JSON.stringify(store.getState())).not.toContain('Sandbox1!');

    const msisdn = login.data.authenticateUserSPS?.msisdn?.[0] ?? '';
    store.dispatch(
      user.getDashboardDataRequest({ isPrepaid: true, variables: { msisdn, forceRefresh: false } }),
    );
    store.dispatch(purchase.getPaymentMethodsRequest());
    await ended((state) => state.apiUser.dashboard);
    expect(store.getState().apiUser.dashboard.data.getDashboardData?.userBillingType).toBe('PREPAID');

    store.dispatch(minor.getContractEndingDateRequest({ msisdn }));
    store.dispatch({ type: CLEAR_ALL });
    await new Promise((done) => setTimeout(done, 100));
    const fresh = createAppStore().getState();
    for (const slice of ['apiUser', 'apiMinor', 'apiPurchase', 'apiOffers'] as const)
      expect(store.getState()[slice]).toEqual(fresh[slice]);
  });
});
