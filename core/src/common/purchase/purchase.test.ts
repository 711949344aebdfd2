import { withConfigJs, withState } from '@/common/config/fixtures';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { getIconForAddon, renderShowRoamingCountryUsageHistory } from '../format/usageLabels';
import { isNotificationBannerPopUpApplicable } from '../push/notificationPrompt';
import { checkCallCreditCondition } from './callCredit';
import { pickMethodToDefault } from './defaultMethod';
import { getDiscountByCalculationType } from './discounts';
import { getPaymentMethodData, isCreditOrDebitCard } from './methodDisplay';
import {
  filterRecommendedProducts,
  getFilteredDashboardPlans,
  getFreeDashboardPlans,
  getPlansUsageRemaining,
} from './planLists';
import { isPurchaseBlocked, showPurchaseBlockedModal } from './purchaseBlocked';
import { setAddressForGB } from './splitAddress';
import { getSurveyFlow } from './surveyFlow';

test.each([
  [{ address1: '1 Park Row', address2: null, city: 'Leeds' }, '1 Park Row, Leeds'],
  [null, ''],
])('the British address %j reads "%s"', (address, fullFormattedAddress) => {
  expect(setAddressForGB(address)).toMatchObject({ addition: '', fullFormattedAddress });
});

test('payment methods', () => {
  expect(getPaymentMethodData('mc')).toMatchObject({ img: '', disclaimerKey: 'directDebitCheckboxText' });
  expect(getPaymentMethodData('cash')).toBeUndefined();
  expect(['scheme', '', null, 'paypal', 'applepay_token', 'blik'].map(isCreditOrDebitCard)).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
});

test.each([
  [10, 25, 1, 7.5],
  [6.99, 20, 1, 5.59],
  [10, 2.5, 0, 7.5],
  [10, 6, 2, 6],
  [10, 6, 7, 10],
  [10, null, 2, 10],
])('%p with a discount of %p, kind %p, costs %p', (price, amount, kind, discounted) => {
  expect(getDiscountByCalculationType(price, amount, kind)).toBe(discounted);
});

describe('paying with the credit on the SIM', () => {
  const cart = (offer: object, discount = 0) => ({
    offerDetails: [offer],
    items: [{}, { product: { discount } }],
  });
  const balance = { mainBalance: [{ currentAmount: 5 }] };
  const verdict = (...question: Parameters<typeof checkCallCreditCondition>) =>
    Object.values(checkCallCreditCondition(...question))
      .map(Number)
      .join('');

  test.each([
    ['a prepaid plan for all of the balance', cart({ offerType: 'prepaid' }), balance, 5, '000'],
    ['a price above the balance', cart({ offerType: 'prepaid' }), balance, 5.01, '010'],
    ['an unknown balance', cart({ offerType: 'prepaid' }), {}, 1, '010'],
    ['a discounted plan', cart({ offerType: 'prepaid' }, 2), balance, 1, '110'],
    ['a top-up', cart({ offerType: 'topUp' }), balance, 1, '110'],
    ['a promotion of the app', cart({ offerType: 'bolton', appPromotionID: 'A1' }), balance, 1, '110'],
    ['a contract', cart({ offerType: 'postpaid' }), balance, 1, '001'],
    [
      'roaming for a contract',
      cart({ offerType: 'addOn', allowanceList: [{ name: 'DE_Postpaid_Roaming_Data' }] }),
      balance,
      1,
      '001',
    ],
    ['nothing', undefined, balance, 0, '000'],
  ])('%s', (_, offers, dashboard, price, expected) => {
    expect(verdict(offers, dashboard, price, true)).toBe(expected);
  });

  test('is for prepaid customers', () => {
    expect(verdict(cart({ offerType: 'prepaid' }), balance, 1, false)).toBe('001');
  });
});

test('only a prepaid customer whom the back end refuses is blocked', () => {
  const state = (planType: string, eligible?: boolean, enabled = true) => ({
    aemOffers: { configJs: { data: { applicationConfigs: { purchaseEligibilityConfig: { enabled } } } } },
    oldReducer: { userDetails: { planType } },
    apiUser: { purchaseEligibility: { data: { eligible } } },
  });
  const states = [
    state('prepaid', false),
    state('prepaid'),
    state('postpaid', false),
    state('prepaid', false, false),
    {},
  ];
  expect(
    states.map((given) => {
      withState(given);
      return isPurchaseBlocked();
    }),
  ).toEqual([true, false, false, false, false]);
});

test('the pop-up about a blocked purchase comes a moment later', () => {
  jest.useFakeTimers();
  const actions = withState({});
  showPurchaseBlockedModal();
  expect(actions).toEqual([]);
  jest.advanceTimersByTime(400);
  expect(actions).toMatchObject([
    { payload: { visible: true, error: { code: 'purchase_blocked_loss_making' } } },
  ]);
  jest.useRealTimers();
});

test('lists of plans', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((offerId) => ({ offerId }));
  const plans = [a, b, c] as { offerId: string }[];
  const heard: boolean[] = [];
  const recommend = (recommended: object | undefined, showAll = false) =>
    filterRecommendedProducts(plans, recommended, showAll, (answer) => heard.push(answer));
  expect(recommend({ list: ['c', 'a'], limit: 1 })).toEqual([a]);
  expect(recommend({ list: ['a'], limit: 0 })).toBe(plans);
  expect(recommend({ list: ['a'] }, true)).toBe(plans);
  expect(filterRecommendedProducts(null, { list: ['a'] }, false)).toEqual([]);
  expect(recommend(undefined)).toBe(plans);
  expect(heard).toEqual([true, false]);

  expect(getFilteredDashboardPlans(plans, ['b'], [{}])).toEqual([a, c]);
  expect(getFilteredDashboardPlans(plans, ['b'], [])).toBe(plans);
  expect(getFreeDashboardPlans(plans, { enabled: true, productIds: ['b'] })).toEqual([b]);
  expect(getFreeDashboardPlans(plans, null)).toEqual([]);
  expect(getFreeDashboardPlans(plans, { productIds: ['b'] })).toEqual([]);

  const left = (data_left?: number | null, total_data?: number) => ({ data_left, total_data });
  expect(
    getPlansUsageRemaining([
      left(29.9, 100),
      left(30, 100),
      left(70, 100),
      left(5),
      left(null, 9),
      left(1, 0),
    ]),
  ).toEqual(['Low', 'Medium', 'High', undefined, undefined, 'High']);
});

test('labels of what was used and bought', () => {
  expect(['Sms', 'GB', 'Money'].map(getIconForAddon)).toEqual(['smsIcon', 'dataIcon', 'internationalIcon']);
  const abroad = { roaming: true, roamingCountry: { name: 'France' } };
  withConfigJs({ applicationConfigs: { showRoamingLabel: true, fromLabel: 'from' } });
  expect([abroad, {}].map((usage) => renderShowRoamingCountryUsageHistory(usage, 'Data'))).toEqual([
    'Data (from France)',
    'Data',
  ]);
  const bought = { billingType: 'PREPAID', type: 'BOLTON' };
  expect([{ isTopUpFlow: true }, bought, { ...bought, isSimOnlyPlan: true }].map(getSurveyFlow)).toEqual([
    'AppTopUp',
    'AppAddOns',
    undefined,
  ]);
});

test('the question about notifications comes once, and again when it was put off long ago', async () => {
  const ask = async () => {
    const answers: boolean[] = [];
    await isNotificationBannerPopUpApplicable(7, (answer) => answers.push(answer));
    return answers;
  };
  const putOff = (date: string) => keyValueStore.setItem(STORAGE_KEYS.LATER_NOW_DATE, date);
  await putOff('01-01-2025');
  jest.useFakeTimers({
    now: new Date('2025-01-08T12:00:00'),
    doNotFake: ['setTimeout', 'nextTick', 'queueMicrotask'],
  });
  expect(await ask()).toEqual([true]);
  expect(await ask()).toEqual([false]);
  jest.setSystemTime(new Date('2025-01-09T12:00:00'));
  expect(await ask()).toEqual([true]);
  await putOff('some day');
  expect(await ask()).toEqual([false]);
  jest.useRealTimers();
});

test.each([
  [{ type: 'scheme', reference: 'second' }, 'second'],
  [{ type: 'scheme', reference: 'unsaved' }, undefined],
  [{ type: 'scheme' }, undefined],
  [{ type: 'paypal' }, 'wallet'],
  [{ reference: 'first' }, undefined],
])('after the payment %j, the method that becomes the default is %s', (payment, id) => {
  const saved = [
    { id: 'first', type: 'scheme' },
    { id: 'wallet', type: 'paypal' },
    { id: 'second', type: 'scheme' },
  ];
  expect(pickMethodToDefault(saved, payment)?.id).toBe(id);
});
