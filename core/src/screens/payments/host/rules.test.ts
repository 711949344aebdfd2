import { giveFault } from '@test/phone';
import { renderHook } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { inCountry, withState } from '@/common/config/fixtures';
import type { Dynamic } from '@/common/types/dynamic';
import { ScreenMap } from '@/navigation/routes';
import * as os from '@/platform/device/os';
import type { PaymentsScreenParams as Params } from '../paymentsScreenParams';
import { notesOf } from '../sheet/methodNotes';
import { narrowMethods } from './offeredMethods';
import { createPayment } from './payment';
import { buildPaymentRequest, type PaidWith, redirectDetailsRequest } from './paymentRequests';
import { getMerchantIDandName, useAddressLookup } from './paymentSupport';

const configJs = {
  currencyConversions: { euroToPlnRate: 4.3 },
  appFeatureFlags: { enablePaypalForPostpaid: true },
  paymentMessages: { applePay: { isRecurringTopupEnable: true, merchantID: 'merchant' } },
};
const customer = { type: 'registeredUser', phone: '4915510010003' } as const;

const given = (userDetails?: object, config?: object) =>
  withState({
    aemOffers: { configJs: { data: { ...configJs, ...config } } },
    oldReducer: { userDetails, eSIMConfigs: {} },
    apiMinor: { addSimSwapProduct: { data: {} } },
  });

beforeEach(() => {
  given(customer);
  inCountry('DE');
});

describe('the methods', () => {
  const types = 'sepadirectdebit scheme paypal klarna_paynow blik applepay';
  const reply = {
    paymentMethods: types.split(' ').map((type) => ({ type })),
    storedPaymentMethods: [{ id: 'card', type: 'scheme' }],
  };
  const offered = (params: Params, hasApplePay = true) => {
    const { paymentMethods = [], storedPaymentMethods } = narrowMethods(reply, params, hasApplePay);
    return [...paymentMethods.map(({ type }) => type), ...(storedPaymentMethods ? ['stored'] : [])].join(' ');
  };

  test.each<[Params, string]>([
    [{}, `${types} stored`],
    [{ method: 'sepadirectdebit' }, 'paypal sepadirectdebit'],
    [{ method: 'sepadirectdebit', isChangeAccount: true }, 'sepadirectdebit'],
    [{ method: 'klarna_paynow' }, 'klarna_paynow'],
    [{ screenIdentifier: ScreenMap.OrderHistoryScreen }, 'scheme paypal klarna_paynow stored'],
    [{ shouldHideBlik: true, autoRenewProductId: '1' }, 'sepadirectdebit scheme paypal klarna_paynow stored'],
  ])('for %j are: %s', (params, expected) => expect(offered(params)).toBe(expected));

  test('leave out what the phone or the configuration cannot do', () => {
    const capped = { topupRenewObject: { topUpCap: 30 } };
    const system = jest.replaceProperty(os, 'phoneOS', 'ios');
    expect(offered(capped)).toContain('applepay');
    expect(offered({}, false)).not.toContain('applepay');
    system.replaceValue('android');
    expect(offered(capped)).not.toContain('applepay');
    given(customer, { currencyConversions: undefined });
    expect(offered({})).not.toContain('blik');
  });

  test.each([
    [false, false, { agreement: 'Agree', disclaimer: 'Mind' }],
    [true, true, { agreement: 'Agree' }],
    [true, false, { agreement: '' }],
  ])(
    'show their notes (form stores: %s, recurring: %s)',
    (showStorePaymentField, isRecurringPayment, shown) => {
      const messages = { sepadirectdebit: 'Agree', directDebitCheckboxText: 'Mind' };
      const occasion = { showStorePaymentField, isRecurringPayment, buysNothing: false };
      const { agreement, disclaimer, hasAny } = notesOf({ type: 'sepadirectdebit' }, messages, occasion);
      expect({ agreement, disclaimer, hasAny }).toEqual({ ...shown, hasAny: true });
    },
  );
});

describe('the request', () => {
  const entered = (type = 'scheme'): PaidWith => ({
    entered: { paymentMethod: { type }, returnUrl: 'back://', billingAddress: { city: 'Berlin' } },
  });
  const bodyOf = (params: Params, paidWith = entered()): Dynamic => buildPaymentRequest(params, paidWith, '');
  const portIn = { msisdn: '4915123456789' };

  test.each<[string, object | undefined, Params, boolean]>([
    ['a guest', undefined, { portIn }, true],
    ['a customer', customer, { portIn, userDetails: customer }, false],
    ['a customer who repays', customer, { portIn, screenIdentifier: ScreenMap.OrderHistoryScreen }, true],
    ['an account without a number, with a free SIM', { ...customer, phone: 'NO NUMBER' }, { portIn }, true],
    ['a guest without a number', undefined, { portIn: { msisdn: 'NO NUMBER' } }, false],
  ])('of %s', (_, user, params, namesNumber) => {
    given(user);
    expect(JSON.parse(bodyOf(params).additional_body_data.portIn)).toEqual(namesNumber ? portIn : {});
  });

  test('has the password in its own field alone', () => {
    const body = bodyOf({ password: 'Secret1!', userDetails: { firstName: 'Ada', password: 'Secret1!' } });
    expect(body.additional_body_data).toMatchObject({
      password: 'Secret1!',
      personalDetails: '{"firstName":"Ada"}',
    });
  });

  test('of a contract says who needs a SIM', () => {
    const params = { orderItems: [{ bundleId: '1' }], pre2postMsisdn: customer.phone, amount: 9.99 };
    expect(bodyOf(params)).toMatchObject({
      amount: { value: 999, currency: 'EUR' },
      orderItems: [{ bundleId: '1', freeSim: false }],
      journeyType: 'PORTIN',
      pre2postMsisdn: '015510010003',
      billingAddress: undefined,
    });
    given();
    expect(bodyOf(params)).toMatchObject({
      orderItems: [{ freeSim: true }],
      journeyType: 'NEW_NUMBER',
      msisdn: null,
    });
  });

  test('by BLIK is in złoty', () => {
    expect(bodyOf({ amount: 10 }, entered('blik')).amount).toEqual({ value: 4300, currency: 'PLN' });
  });

  test('of a renewal names the plan for a stored card or a retention offer, and keeps the cart', () => {
    const params = {
      autoRenewProductId: '7',
      renew_msisdn: '49',
      saveCardForApp: true,
      userDetails: customer,
    };
    expect(bodyOf(params).autoRenewProductId).toBeUndefined();
    expect(bodyOf({ ...params, screenIdentifier: ScreenMap.RetentionPromoScreen })).toMatchObject({
      autoRenewProductId: '7',
      msisdn: '49',
    });
    expect(bodyOf(params, { stored: { id: 'c', type: 'scheme', brand: 'visa' } })).toMatchObject({
      autoRenewProductId: '7',
      msisdn: customer.phone,
      paymentMethod: { storedPaymentMethodId: 'c', brand: 'visa' },
      additional_body_data: { saveCardForApp: false },
    });
    expect([params, {}].map((one) => redirectDetailsRequest(one, 'r').cleanUpTheCart)).toEqual([
      false,
      undefined,
    ]);
  });
});

test('the merchant has an id only where Apple knows it', () => {
  expect(getMerchantIDandName('GB')).toEqual({ merchantID: '', merchantName: 'TuvoraUK' });
  jest.replaceProperty(Config, 'environment', 'PROD');
  expect(getMerchantIDandName('DE')).toEqual({ merchantID: 'merchant', merchantName: 'TuvoraDE' });
});

test('the address search shows the answer to the latest text, and bears failures', async () => {
  inCountry('GB');
  const { onAddressLookup, onAddressSelected } = (await renderHook(useAddressLookup)).result.current;
  const form = { update: jest.fn(), confirm: jest.fn() };
  await Promise.all([onAddressLookup('Baker', form), onAddressLookup('Ba', form)]);
  expect(form.update.mock.calls).toEqual([[[]]]);

  await giveFault({ match: 'Address', kind: 'error' });
  await onAddressLookup('Baker', form);
  await onAddressSelected({ id: 'x', address: {} }, form);
  expect([form.update.mock.lastCall, form.confirm.mock.lastCall]).toEqual([[[]], [{}]]);
});

test('whoever waits for the end of a payment hears of it, even if its answer leads to an error', () => {
  const host = { show() {}, isOpen: () => true, navigationBack() {}, dropIn: () => null };
  const onEnd = jest.fn();
  const onError = () => {
    throw new Error('The next page is broken.');
  };
  const payment = createPayment({ onError, onEnd }, { ...host, showBankPage: async () => undefined });
  expect(payment.leave).toThrow('The next page is broken.');
  expect(onEnd).toHaveBeenCalledTimes(1);
});
