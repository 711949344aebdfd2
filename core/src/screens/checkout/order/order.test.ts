import { createAppStore } from '@test/store';
import { Config } from '@/common/config/config';
import { i18n } from '@/common/locales/i18n';
import { freeSimBody } from '@/common/purchase/freeSimOrder';
import type { Dynamic } from '@/common/types/dynamic';
import { startingCreditAfter } from '../basket/topUps';
import { toAmountList, toDutchAmountList } from '../basket/useTopUpAmounts';
import { checkoutReducer, stateAtOpening } from '../checkoutState';
import { payButtonLabel } from '../parts/OrderButtons';
import { callCreditBody } from '../paying/directBodies';
import { resultOf, resultOfFailure } from '../paying/orderResult';
import { contractParams, freeSimBuyer, shopParams } from '../paying/paymentParams';
import { contractRefusal, stopBeforePayment, wayToOrder } from '../paying/ways';
import { toOrderAddress } from '../useBuyerProfile';
import { contractSummaryPath } from './contractSummary';
import { lineToDrop, readOrder } from './order';
import { selectOrderFacts } from './orderFacts';
import { buildSummaryRow, expiredBundleLabelOf } from './summary';

/** A line of the cart: what the gateway says of it, and the offer that shows it. */
const line = (
  offerType: string,
  price: number,
  { id = offerType, product, item, ...offer }: Dynamic = {},
) => ({
  offer: { id, offerType, cost: String(price), ...offer },
  item: {
    product: { sku: id, name: id, price: { regularPrice: { amount: { value: price } } }, ...product },
    ...item,
  },
});

const plan = line('prepaid', 10, { id: '110030' });
const contract = line('postpaid', 15);
const freeSim = line('freeSim', 0, { id: '99999999' });
const topUp = line('topUp', 10, { product: { name: 'Top-up10' } });
const renewing = { item: { boltonSetting: { renewablePurchaseAllowed: true } } };

const customer = { type: 'registeredUser', phone: '4915510010003', planType: 'prepaid' };
const onContract = { ...customer, planType: 'postpaid' };
const withoutNumber = { ...customer, phone: 'NO NUMBER' };
const newCustomer = { type: 'newUser', firstName: 'Ada' };
const guestLogin = { msisdn: '07700900101', emailId: 'guest@example.org' };
const address = { address1: 'Lindenstraße', address2: '8', postcode: '10969', city: 'Berlin' };

function orderOf(lines: ReturnType<typeof line>[], { route = {}, ...facts }: Dynamic = {}) {
  const cart = { items: lines.map(({ item }) => item), offerDetails: lines.map(({ offer }) => offer) };
  const config = { applicationConfigs: { enableRenewableBoltonPurchase: true } };
  const atStart = selectOrderFacts(store.getState());
  return readOrder({ ...atStart, country: 'DE', config, user: customer, cart, ...facts }, route);
}

let store: ReturnType<typeof createAppStore>;
beforeEach(() => {
  store = createAppStore();
});

describe('what is paid', () => {
  test.each([
    [[line('a', 9.99, { product: { discount: 1 } }), line('b', 5)], 14.99, 1],
    [[line('a', 0.1), line('b', 0.2)], 0.3, 0],
    [[line('a', 5, { product: { priceAfterDiscount: 0, discount: 5 } })], 0, 5],
    [[line('a', 5, { product: { priceAfterDiscount: '4.5' } }), line('b', 1)], 5.5, 0],
  ])('case %# adds up to the cent', (lines, grandTotal, discount) => {
    expect(orderOf(lines)).toMatchObject({ grandTotal, discount });
  });

  const reduced = line('postpaid', 15, { product: { ppActivationFeeDiscount: 4.99 } });
  const data = { getDashboardData: { plans: [{}] } };
  const hasPlan = { user: onContract, dataOfSelected: { owner: onContract.phone, data } };
  test.each([
    ['19,99 €', contract, { user: {} }, 34.99, 19.99],
    ['€ 19,99', contract, {}, 34.99, 19.99],
    ['19,99 €', reduced, {}, 19.99, 4.99],
    ['0,00 €', contract, {}, 15, 15],
    ['19,99 €', contract, hasPlan, 15, 15],
  ])('a contract with the fee "%s", case %#', (fee, bought, buyer, grandTotal, amount) => {
    store.dispatch({ type: 'FETCH_CONFIG_CONTENT_SUCCESS', payload: { data: { currencySymbol: '€' } } });
    const order = orderOf([bought], { contractTexts: { yourOrderOneTimeActivationFeeValue: fee }, ...buyer });
    expect(order.grandTotal).toBe(grandTotal);
    const journeyType = amount === 15 ? null : 'NUMBER_TO_KEEP';
    expect(contractParams(order)).toMatchObject({ amount, journeyType, method: 'sepadirectdebit' });
  });

  test('a replacement SIM has its price before the cart is fetched', () => {
    const simSwap = { addSimSwapProduct: { items: [line('sim', 4.99).item] }, selectedSimType: 'eSIM' };
    const body = callCreditBody(orderOf([], { simSwap }));
    expect(body).toMatchObject({ amount: { value: 499 }, simType: 'eSIM' });
    // Another phone has ordered it: its number is not the one that works.
    expect(body.msisdn).toBeUndefined();
    expect(body).not.toHaveProperty('paymentMethod');
  });
});

describe('the way of an order', () => {
  const asks = { contractSwitch: { enablePopup: true } };
  const checks = { texts: { duplicatePurchaseWarningModel: { enabled: true } } };
  const [one, other] = [line('bolton', 5, renewing), line('bolton', 3, { id: 'other', ...renewing })];
  test.each([
    ['payment', [plan], {}, {}],
    ['duplicateCheck', [plan], checks, {}],
    ['contractSwitch', [contract], { ...asks, ...checks }, {}],
    ['payment', [contract], { ...asks, ...checks }, { hasAgreed: true }],
    ['payment', [contract], { ...asks, user: withoutNumber }, {}],
    ['deliveryDetails', [freeSim, plan], {}, { lacksDelivery: true }],
    ['payment', [plan], {}, { lacksDelivery: true }],
    ['freeSim', [freeSim], {}, {}],
    ['payment', [freeSim, line('bolton', 3)], { user: { ...withoutNumber, firstName: 'Ada' } }, {}],
    ['buyerDetails', [freeSim], { user: withoutNumber }, {}],
    ['buyerDetails', [freeSim, plan], { user: {} }, { lacksDelivery: true }],
    ['freeSim', [freeSim], { user: { ...withoutNumber, firstName: 'Ada' } }, {}],
    ['freeBolton', [line('bolton', 0)], checks, {}],
    ['renewableBolton', [one, other], { user: onContract, ...checks }, {}],
    ['payment', [one, line('bolton', 3)], { user: onContract }, {}],
    ['payment', [one], {}, {}],
  ])('is %s in case %#', (way, lines, facts, known) => {
    expect(wayToOrder(orderOf(lines, facts), { lacksDelivery: false, ...known })).toBe(way);
  });

  const [ownExtra, otherExtra, otherPlan] = [
    line('bolton', 3, { phone: onContract.phone }),
    line('bolton', 3, { id: 'other', phone: '4915510010004' }),
    line('prepaid', 10, { phone: '4915510010004' }),
  ];
  test.each([
    [true, [ownExtra]],
    [false, [ownExtra, otherExtra]],
    [false, [otherPlan, ownExtra]],
  ])('may end on the next bill: %s, case %#', (isOffered, lines) => {
    const user = { ...onContract, msisdns: [onContract.phone, '4915510010004'] };
    const texts = { payWithNextInvoice: { enabled: true } };
    expect(orderOf(lines, { user, texts }).offersInvoice).toBe(isOffered);
  });

  test.each([
    ['payment', [topUp], {}],
    ['payment', [topUp], { addresses: [address] }],
    ['payment', [plan, freeSim], { user: { ...newCustomer, password: 'Secret1!' } }],
    // Another order's form has asked for neither a password nor a birth date.
    ['numberChoice', [plan, freeSim], { user: newCustomer }],
    ['numberChoice', [contract], { user: newCustomer }],
    ['numberChoice', [plan], { user: newCustomer }],
    ['numberChoice', [plan], { user: withoutNumber, addresses: [address] }],
    ['signIn', [topUp], { user: newCustomer }],
    ['payment', [topUp], { user: { type: 'guest' }, route: { guestLogin } }],
    ['numberChoice', [plan], { user: {} }],
    ['numberChoice', [plan], { user: withoutNumber }],
    ['keepNumber', [freeSim], { user: withoutNumber }],
    ['home', [topUp], { user: withoutNumber }],
    ['signIn', [topUp], { user: {} }],
  ])('leads the buyer to %s in case %#', (stop, lines, facts) => {
    const order = orderOf(lines, facts);
    expect([true, false].map((canGoBack) => stopBeforePayment(order, canGoBack))).toEqual([stop, stop]);
  });

  test.each([
    [undefined, [address], 'INCOMPLETE_USER_DETAILS'],
    ['1990-01-01', [{ address1: ' ', city: '' }], 'INCOMPLETE_USER_DETAILS'],
    ['1990-01-01', [{ ...address, address2: '' }], undefined],
    [`${new Date().getFullYear() - 16}-01-01`, [address], 'POSTPAID_AGE_VALIDATION'],
    ['1990-01-01', [address], undefined],
  ])('a contract for somebody born %s, case %#', (born, addresses, refusal) => {
    expect(contractRefusal(orderOf([contract], { addresses }), born)).toBe(refusal);
  });

  test.each([
    ['paid', [line('bolton', 0), line('addOn', 3, { id: 'paid' })], {}],
    ['second', [line('bolton', 0), line('bolton', 0, { id: 'second' })], {}],
    ['99999999', [plan, freeSim], { route: { guestLogin } }],
    ['freeSimWithTopUp', [freeSim, line('freeSimWithTopUp', 5)], {}],
    ['topUp', [topUp, plan, freeSim], { user: {} }],
    [undefined, [freeSim, line('freeSimWithTopUp', 5)], { user: {} }],
    [undefined, [line('bolton', 0)], {}],
  ])('the line %s has to leave in case %#', (id, lines, facts) => {
    expect(lineToDrop(orderOf(lines, facts))?.id).toBe(id);
  });

  const texts = { paymentButtonLabel: 'Pay', ctaContinueLabel: 'Next', freeOrderLabel: 'For free' };
  test.each([
    ['PAY', [plan], { texts }],
    ['Pay', [plan], { texts, country: 'NL' }],
    ['NEXT', [plan], { texts, user: withoutNumber }],
    ['CONTINUE', [plan], { user: {} }],
    ['PROCEED TO PAYMENT', [plan], { user: {}, route: { guestLogin } }],
    ['For free', [line('bolton', 0)], { texts }],
    ['Next', [one], { texts, user: onContract }],
  ])('its button says %s', (label, lines, facts) => {
    expect(payButtonLabel(orderOf(lines, facts), i18n.t)).toBe(label);
  });
});

describe('what the payment is told', () => {
  test('a password travels in its own field only', () => {
    const order = orderOf([plan], {
      user: { type: 'newUser', emailId: 'a@example.org', password: 'Secret1!' },
    });
    const { password, ...others } = shopParams(order);
    expect(password).toBe('Secret1!');
    const all = [others, contractParams(order), callCreditBody(order), freeSimBody(freeSimBuyer(order), '')];
    expect(JSON.stringify(all)).not.toContain('Secret1!');
  });

  test('a number to port is only for a buyer without one', () => {
    const portIn = { msisdn: '015510010099' };
    const told = [customer, withoutNumber, {}].map(
      (user) => shopParams(orderOf([plan], { user, portIn })).portIn,
    );
    expect(told).toEqual([undefined, portIn, portIn]);
  });

  const renews = line('prepaid', 10, { item: { recurring: true } });
  test.each([
    [true, [plan], {}],
    [false, [plan], { route: { guestLogin } }],
    [false, [renews], {}],
    [true, [renews], { country: 'NL' }],
    [false, [line('topUp', 10, { recurring: true })], {}],
  ])('storing the method is offered: %s, case %#', (isOffered, lines, facts) => {
    expect(shopParams(orderOf(lines, facts)).showsStorePaymentMethodField).toBe(isOffered);
  });

  test('an address ends in the customer’s own country, without gaps', () => {
    const known = {
      street: 'Vestergade',
      city: 'Aarhus',
      postCode: null,
      houseNumber: null,
      additionalInformation: null,
    };
    expect(toOrderAddress(known, 'DK').fullFormattedAddress).toBe('Vestergade, Aarhus, Denmark');
  });
});

const indian = {
  resultCode: 'Refused',
  additionalData: { cardIssuingCountry: 'IN', refusalReasonRaw: '93 : No' },
};
const showsDeclines = { config: { paymentMessages: { paymentFail: { bankDecline: {} } } } };
test.each([
  [{ result: { bankDecline: true } }, showsDeclines, { bankDeclinedPayment: true }],
  [{ result: { bankDecline: true }, showFailure: true }, {}, {}],
  [{ result: indian }, { country: 'GB' }, { refused: true }],
  [{ result: indian, showFailure: true }, {}, {}],
  [{ errorText: 'An email_regex_error' }, {}, { error: 'email_regex_error' }],
  [{ errorText: 'POSTPAID_CREDIT_CHECK_FAIL' }, {}, { error: 'POSTPAID_CREDIT_CHECK_FAIL' }],
])('a failure has its own result, case %#', (failure, facts, marks) => {
  const { orderId, bankDeclinedPayment, refused, error } =
    resultOfFailure(orderOf([plan], facts), failure) ?? {};
  expect({ orderId, bankDeclinedPayment, refused, error }).toEqual({
    orderId: 'PAYMENT_UNSUCCESSFUL',
    ...marks,
  });
});

test.each([
  [[plan, freeSim], true],
  [[plan], false],
])('only the order of a free SIM ends on an eSIM, case %#', (lines, isESIMSelected) => {
  expect(resultOf(orderOf(lines, { isESIMSelected: true }), 'A17')).toMatchObject({ isESIMSelected });
});

test('each row of the price table has the name of its own line', () => {
  const addOn = line('bolton', 5, { planName: 'World minutes' });
  const credit = line('PAY_AS_YOU_GO', 20, { id: 'TUVORAONE_20', product: { name: 'Free Sim Top Up|20' } });
  const order = orderOf([addOn, credit], { country: 'NL', texts: { topUpCreditLabel: 'Credit' } });
  expect(order.items.map((item) => buildSummaryRow(item, order).title)).toEqual(['World minutes', 'Credit']);
});

test('a free SIM that came before the texts is called the same in the basket and in the result', () => {
  const early = line('freeSim', 0, { id: freeSim.offer.id, planName: 'Free Sim' });
  const order = orderOf([early], { texts: { overriddenPlanNameForFreeSim: 'Kostenlose SIM-Karte' } });
  expect(order.offers[0]?.planName).toBe('Kostenlose SIM-Karte');
  expect(resultOf(order, 'A17').cartDetails).toMatchObject({
    offerDetails: [{ orderConfirmationPlanName: 'Kostenlose SIM-Karte' }],
  });
});

test('a row shows what its line is charged, also where the new price is missing', () => {
  const order = orderOf([line('prepaid', 10, { product: { discount: 2, priceAfterDiscount: null } })]);
  expect(order.items.map((item) => buildSummaryRow(item, order).priceAfterDiscount)).toEqual([10]);
});

const promoted = line('prepaid', 10, { appPromotionID: 'p', appPromotionPrice: 5 });
test.each([
  ['GB', [[promoted], [plan]], false, false],
  ['DE', [[promoted]], true, false],
  ['FR', [[contract]], false, false],
  ['DE', [[contract], [plan]], true, true],
  ['GB', [[freeSim]], false, false],
  ['GB', [[freeSim], [freeSim, plan]], true, false],
  ['NL', [[freeSim], [line('bolton', 3)]], true, false],
])('the voucher entry in %s, case %#', (country, carts, allowsVoucher, namesVoucher) => {
  const state = carts.reduce(
    (before, lines) => checkoutReducer(before, { type: 'cartChanged', order: orderOf(lines, { country }) }),
    stateAtOpening(orderOf([])),
  );
  expect(state).toMatchObject({ allowsVoucher, namesVoucher });
});

test('a discount that ends says how much and how long', () => {
  Object.assign(Config, { countryCode: 'GB', countryCurrencySymbol: '£' });
  const labelOf = (product: object) =>
    expiredBundleLabelOf(line('a', 10, { product, item: { promotionRemainingCyclesValue: 3 } }).item, {
      expiredPromotionLabel: '{0} for {1} months',
    });
  expect(labelOf({ discountType: 2, percentageDiscount: 50 })).toBe('50% for 3 months');
  expect(labelOf({ discountType: 1, priceAfterDiscount: 7.5 })).toBe('£7.50 for 3 months');
});

const simCard = line('freeSim', 0, { product: { name: 'Free SIM card' } });
test.each([
  [[topUp], '/root/with-sim/free_sim_30eur.pdf'],
  [[line('topUp', 15, { product: { name: 'Top-up15' } })], '/root/with-sim/free_sim_3eur.pdf'],
  [[topUp, plan], '/root/without-sim/110030.pdf'],
  [[simCard, line('simOnly', 5, { id: '7' })], '/root/with-sim/7.pdf'],
  [[simCard], '/PIB_Prepaid-Produkte_VolltarifM_26032020_compressed.pdf'],
  [[line('bolton', 5, { id: '../x?y' })], '/root/without-sim/..%2Fx%3Fy.pdf'],
  [[], undefined],
])('the contract summary of case %# has its document', (lines, path) => {
  expect(contractSummaryPath(orderOf(lines, { texts: { contractSummaryPdfRootPath: '/root' } }))).toBe(path);
});

test('amounts to choose from', () => {
  expect(toAmountList(['0', '5', '10']).map(({ amount }) => amount)).toEqual([5, 10]);
  const offers = [
    ['TUVORAONE_20', '20'],
    ['PAYG_10', '€10'],
    ['tuvoraone_5', '5'],
  ];
  expect(toDutchAmountList(offers.map(([offerId, name]) => ({ offerId, name })))).toEqual([
    { id: 'tuvoraone_5', amount: 5 },
    { id: 'TUVORAONE_20', amount: 20 },
  ]);
});

test('the credit of a free SIM goes when its amount is chosen once more', () => {
  const after = (amount: number) =>
    startingCreditAfter(
      { topUpValue: amount, autoTopUpFlag: false, deSelectData: { amount } },
      { id: '', amount: '10' },
    );
  expect([after(20).cost, after(10).cost]).toEqual([20, 0]);
});
