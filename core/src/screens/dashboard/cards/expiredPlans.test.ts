import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import type { PurchasedBundle } from '@/gateway/graphql/documents/dashboard';
import { describeExpiredPlans, pricesOf, promotionTextOf } from './expiredPlans';

const bundle = (fields: object) =>
  ({
    productId: '1',
    expiryDate: '2026-03-10T12:00:00Z',
    lostPromotionStartCycleValue: 1,
    lostPromotionRemainingCyclesValue: 3,
    ...fields,
  }) as PurchasedBundle;

const lost = (lostPromotionalDiscountType: unknown, lostPromotionalDiscount: number, more = {}) =>
  bundle({ lostPromotionalDiscountType, lostPromotionalDiscount, ...more });

test.each<
  [
    string,
    Country,
    object,
    PurchasedBundle[],
    amount: string,
    old: string | undefined,
    banner: string | undefined,
  ]
>([
  ['money off', 'GB', { cost: '9,99' }, [lost(1, 2)], '£7.99', '£9.99', '£7.99, 3'],
  ['per cent off', 'NL', { cost: '10,00' }, [lost(2, 15)], '€8,5', '€10,00', '15%, 3'],
  ['per cent off, in whole pennies', 'GB', { cost: '9.99' }, [lost(2, 15)], '£8.49', '£9.99', '15%, 3'],
  ['a price of its own', 'DE', { cost: 10 }, [lost(3, 4.5)], '4,50€', '10€', '4,50€, 3'],
  ['more off than it costs', 'GB', { cost: 5 }, [lost(1, 7)], '£0', '£5', '£0, 3'],
  ['a type given as a text', 'GB', { cost: 10 }, [lost('1', 2)], '£8', '£10', '£8, 3'],
  ['an unknown type', 'GB', { cost: 10 }, [lost(7, 2)], '£10', undefined, undefined],
  [
    'a discount without months left',
    'GB',
    { cost: 10 },
    [lost(1, 2, { lostPromotionRemainingCyclesValue: 0 })],
    '£8',
    '£10',
    undefined,
  ],
  [
    'no discount, a promotion',
    'GB',
    { cost: 10, appPromotionPrice: 6 },
    [lost(1, 0)],
    '£6',
    '£10',
    undefined,
  ],
  ['another plan’s discount', 'GB', { id: '2', cost: 10 }, [lost(1, 2)], '£10', undefined, undefined],
])('a plan that ran out, with %s', (_, country, offer, bundles, amount, promotionPrice, banner) => {
  inCountry(country);
  const [plan = {}] = describeExpiredPlans([{ id: '1', ...offer }], bundles);
  expect(pricesOf(plan)).toEqual({ amount, promotionPrice });
  expect(promotionTextOf(plan, '{0}, {1}')).toBe(banner);
});

test('a free plan tides over from the end of the plan, for two days at most', () => {
  const isGrace = (freePlanFrom: string) =>
    describeExpiredPlans([{ id: '1' }], [bundle({})], freePlanFrom)[0]?.isGracePeriodPlan;
  expect(['2026-03-12T11:00:00Z', '2026-03-12T13:00:00Z', '2026-03-10T11:00:00Z'].map(isGrace)).toEqual([
    true,
    false,
    false,
  ]);
});
