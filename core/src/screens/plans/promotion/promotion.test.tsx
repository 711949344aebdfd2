import type { Customer } from '@sandbox/core/customers';
import { keepMethod } from '@sandbox/core/wallet';
import { currentScreen, findScreen, goBack, goTo, openScreen } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import type { RecurringPromotions } from '@/state/apiOffers';
import {
  determineSegment,
  filterPaymentMethods,
  getDiscount,
  getPromotionalPrice,
  offerTexts,
} from './promotionRules';

const { RetentionPromoScreen, PaymentsScreen, DashboardScreen } = ScreenMap;
const THANKS = /off for 3 renewals of/;
const confirm = () => screen.getByRole('button', { name: /Yes, please/i });
const switchOn = async () =>
  fireEvent.press(await screen.findByRole('switch', { name: /renew automatically/ }));

describe('the rules', () => {
  test.each([
    [{ promotionExists: true, isAutoRenew: true, isCpaSet: true }, 'A'],
    [{ promotionExists: true, isAutoRenew: false, isCpaSet: false }, 'B'],
    [{ promotionExists: true, isAutoRenew: false, isCpaSet: true }, 'C'],
    [{ promotionExists: true, isAutoRenew: true, isCpaSet: false }, 'D'],
    [{ promotionExists: true, isAutoRenew: true }, undefined],
    [{ promotionExists: false, isAutoRenew: true, isCpaSet: true }, undefined],
  ])('%j is segment %s', (promotion, segment) => expect(determineSegment(promotion)).toBe(segment));

  test.each([
    [{ discountType: 2, value: 25 }, '25%', '7.50'],
    [{ discountType: 1, value: 25 }, 25, '10.00'],
    [{ discountType: 2, value: null }, undefined, '10.00'],
    [undefined, undefined, '10.00'],
  ])('the discount %j reads %j, and leaves %s of 10', (discount, text, price) => {
    expect([getDiscount(discount), getPromotionalPrice(10, discount)]).toEqual([text, price]);
  });

  test('a cost with a comma is a price, and keeps its decimals', () => {
    const cycle = { discount: { discountType: 2, value: 50 } };
    const pending = {
      promotion: { rewards: [{ recurringOfferDiscountRewards: [cycle] }] },
    } as RecurringPromotions;
    expect(offerTexts(pending, { cost: '9,98' }).price).toMatch(/4[.,]99/);
    expect(offerTexts(pending, { cost: '12.50' }).fullPrice).toMatch(/12[.,]50/);
  });

  test.each([
    ['GB', {}, undefined, ['scheme', 'paypal']],
    ['NL', { hideKlarnaPayNow: true }, undefined, ['paypal', 'scheme']],
    ['DE', { hideKlarnaPay: false }, undefined, ['paypal', 'scheme', 'directEbanking']],
    ['DK', { hideKlarnaPayNow: false }, ['klarna_paynow', 'paypal'], ['paypal', 'klarna_paynow']],
    ['FR', {}, [], []],
  ])('%s with %j and %j allowed offers %j', (country, texts, allowed, methods) => {
    expect(filterPaymentMethods(country, texts, allowed)).toEqual(methods);
  });
});

test('who has done both steps is asked for nothing', async () => {
  await openScreen('emma', RetentionPromoScreen);
  await screen.findByText(/You needn’t do anything/);
  expect(screen.queryByRole('button', { name: /Yes, please/i })).toBeNull();
});

test('who has no such discount is sent back to the dashboard', async () => {
  await openScreen('jonas', DashboardScreen);
  await giveFault({ match: 'getRecurringPendingPromotionsDetails', kind: 'slow', ms: 2000 });
  await goTo(RetentionPromoScreen);
  expect(currentScreen().name).toBe(RetentionPromoScreen);
  await findScreen(DashboardScreen);
});

test.each([{ kind: 'error' }, { kind: 'changed', values: { setPlanAutoRenew: false } }] as const)(
  'a renewal that isn’t switched on (%j) is no success, and can be tried again',
  async (fault) => {
    await openScreen('mia', RetentionPromoScreen);
    await screen.findByText('Renewal is off');
    expect(confirm()).toBeDisabled();
    await switchOn();
    await giveFault({ ...fault, match: 'setPlanAutoRenew', times: 1 });
    await fireEvent.press(confirm());
    await screen.findByText(/Something went wrong/i);
    expect(screen.queryByText(THANKS)).toBeNull();
    expect(screen.getByRole('switch', { name: /renew automatically/ })).toBeChecked();

    const hideToast = jest.spyOn(toast, 'hide');
    await fireEvent.press(confirm());
    await screen.findByText(THANKS);
    expect(hideToast).toHaveBeenCalled();
  },
);

test.each([
  [1, THANKS],
  [2, 'That wasn’t saved'],
])('a method that %i lists of the saved ones lack ends with "%s"', async (times, told) => {
  await openScreen('fleur', RetentionPromoScreen);
  expect(await screen.findByRole('button', { name: /PayPal/ })).toBeDisabled();
  await switchOn();
  await fireEvent.press(screen.getByRole('button', { name: /PayPal/ }));
  const payment = await findScreen(PaymentsScreen);
  expect(payment).toMatchObject({ amount: 0, method: 'paypal', renew_msisdn: '31612345006' });
  const buyer = world().customers.find(({ firstName }) => firstName === 'Fleur') as Customer;
  const { id } = keepMethod(world(), buyer, { type: 'paypal' });
  const values = { savedPaymentMethods: [], defaultPaymentMethod: null };
  await giveFault({ match: 'user/payment-methods', kind: 'changed', values, times });
  await act(async () =>
    payment.onSuccess?.({
      resultCode: 'Authorised',
      additionalData: { 'recurring.recurringDetailReference': id },
    }),
  );
  await goBack();
  await screen.findByText(told, undefined, { timeout: 5000 });
  expect(screen.queryAllByText(THANKS)).toHaveLength(told === THANKS ? 1 : 0);
});

test('the page doesn’t wait for what it can do without', async () => {
  await openScreen('mia', RetentionPromoScreen, undefined, {
    async before() {
      for (const match of ['payment-method.model', 'roveriri.offer'])
        await giveFault({ match, kind: 'silent' });
    },
  });
  await screen.findByText('Renewal is off', undefined, { timeout: 5000 });
});

test('a failed request says so, and closes the page', async () => {
  await openScreen('mia', RetentionPromoScreen, undefined, {
    before: () => giveFault({ match: 'getRecurringPendingPromotionsDetails', kind: 'error' }),
  });
  await waitFor(() => expect(currentScreen().name).toBe(DashboardScreen), { timeout: 10_000 });
});
