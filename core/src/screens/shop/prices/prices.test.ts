/*
 * Pins down how cents become price texts, how summary rows and totals are built, how offers are
 * reduced, filtered and ordered, and how rewards turn into rows, badges and prices. The country
 * sits in the shared Config object, which is written before each test and read by the code under
 * test. Small builders fill in the facts a case doesn't care about, so a table row shows just the
 * ones that decide its result. Tests that depend on today's date freeze the clock, and the real
 * one is put back after each test.
 */
import { Config } from '@/common/config/config';
import type { OfferAllowance } from '@/gateway/graphql/documents/offers';
import * as prices from './offerPriceUtils';
import * as rewards from './offerRewardUtils';
import type { PricedOffer, Reward, SummaryRow } from './priceRecords';

/**
 * The Danish entry is an ending for whole amounts: 500 cents read "5,-", while 450 read "4,50
 * kr.", so the symbol alone does not settle the text.
 */
const symbols = { GB: '£', NL: '€', DE: '€', FR: '€', DK: ',-' };

/**
 * Writes into the one Config object in place, so modules that already imported it see the new
 * country. The change lasts until the next call.
 */
function beIn(country: keyof typeof symbols) {
  Object.assign(Config, { countryCode: country, countryCurrencySymbol: symbols[country] });
}

// Runs before each test, so a test that calls beIn itself changes the country for its own duration
// only.
beforeEach(() => beIn('NL'));
afterEach(() => jest.useRealTimers());

/**
 * The one name serves as both account and group, so code that looks at either finds the allowance.
 * Leaving out the last argument gives a threshold of 1000; null must be passed on purpose to have
 * none.
 */
const allowance = (
  group: string,
  allowanceValue: number,
  unit: string,
  unlimitedValue: number | null = 1000,
) =>
  ({
    allowanceValue,
    account: { name: group, unlimitedValue, group: { name: group }, unit: { abbreviation: unit } },
  }) satisfies OfferAllowance;

/**
 * The facts are spread last, so a case can replace the cost of 999 as well as add to it.
 */
const offer = (facts: Partial<PricedOffer> = {}): PricedOffer => ({ cost: 999, ...facts });
const named = (...names: string[]) => names.map((name) => ({ name }));
/**
 * The cycle of 6 differs from the 3 months of the promotion used further down, so a result shows
 * which of the two its duration came from.
 */
const priceReward = (value: Reward['value'], type = 'BILLS_DISCOUNT'): Reward => ({ type, value, cycle: 6 });

describe('prices as texts', () => {
  test.each([
    ['GB', ['£9.99', '£4.5', '£5', '£0.01']],
    ['NL', ['€9,99', '€4,5', '€5', '€0,01']],
    ['DE', ['9,99€', '4,5€', '5€', '0,01€']],
    ['FR', ['9.99€', '4.5€', '5€', '0.01€']],
    ['DK', ['9,99 kr.', '4,50 kr.', '5,-', '0,01 kr.']],
  ] as const)('in %s', (country, texts) => {
    // Has to come before the prices are worked out, as it replaces the country that beforeEach has
    // set.
    beIn(country);
    // The four amounts cover two decimals, a trailing zero, a whole amount and a single cent. The
    // zero is dropped everywhere but in Denmark: 450 is "4.5" in GB and "4,50 kr." there.
    expect([999, 450, 500, 1].map((cents) => prices.calculateCost(cents).finalPrice)).toEqual(texts);
  });

  // The rounding has to happen on cents, before the division: 267.5 becomes 268 and then "2.68".
  // Dividing first gives 2.675, which a binary fraction holds slightly too low, so toFixed(2)
  // would return "2.67".
  test('half a cent counts as one, whatever the price', () => {
    expect([749.5, 999.5, 267.5].map(prices.costOptimize)).toEqual(['7.5', '10', '2.68']);
  });

  // An add-on has a second text only if its price really fell: 500 before and 500 now leaves it
  // empty. Without an earlier price, the cost itself is the listed one, even when it is 0.
  test.each([
    [450, undefined, '€4,5', ''],
    [0, undefined, '€0', ''],
    [0, 500, '€5', '€0'],
    [450, 500, '€5', '€4,5'],
    [500, 500, '€5', ''],
  ])('an add-on for %p, before %p, shows %p and %p', (cost, before, listed, reduced) => {
    const summary = prices.calculateCost(cost, before);
    // A cost of 0 has the word "free" as its final price, yet the two add-on texts below must
    // still show it as "€0".
    expect(summary.finalPrice === 'free').toBe(cost === 0);
    expect(prices.showRightTextAddOns(summary, true)).toBe(listed);
    expect(prices.showRightTextDiscountAddOns(summary)).toBe(reduced);
  });
});

describe('rows of a summary', () => {
  // The list price stays a number in cents while the reduced one is a text in major units: 300 to
  // 150 gives amount 300 and "1.5". An unchanged price leaves the row as it was, and "free" is
  // written as "0" with an extra flag.
  test.each<[number | 'free', SummaryRow]>([
    [300, {}],
    [150, { discount: true, amount: 300, priceAfterDiscount: '1.5' }],
    ['free', { discount: true, amount: 300, priceAfterDiscount: '0', showFullPriceOnly: true }],
  ])('of a renewal from 300 to %p', (price, expected) => {
    // The function fills the row it is handed, so the test looks at this object and not at a
    // return value.
    const row = {};
    prices.addAdditionalParamInData(row, 300, price, true);
    expect(row).toEqual(expected);
  });

  // With a promotion for the plan alone, the add-on's own cost joins the promotional total: 1000 +
  // 20 = 1020. Otherwise its list price does, 1000 + 300 = 1300, and the row carries both prices.
  test.each([
    [false, { amount: 300, discount: true, priceAfterDiscount: '0.2' }, 1300],
    [true, { amount: '€0,2' }, 1020],
  ])('where the promotion is for the plan alone: %p', (isPlanOnlyBundle, row, promoTotalAmountItem) => {
    // The first total is in cents, the second in major units. Adding 20 cents to 0.1 must give
    // exactly 0.3, whereas plain floating-point addition gives 0.30000000000000004 and would fail
    // the comparison.
    const totals = { promoTotalAmount: 1000, grandTotalAmount: 0.1 };
    expect(
      prices.handleItemCost({
        title: 'Speed',
        item: { cost: 20, oldCost: 300 },
        isPlanOnlyBundle,
        ...totals,
      }),
    ).toEqual({
      data: { title: 'Speed', ...row },
      promoTotalAmountItem,
      grandTotalAmountItem: 0.3,
    });
  });
});

const data = allowance('Data Allowance', 512, 'MB');
/**
 * Null takes the threshold away. Leaving the argument out passes undefined, which falls back to
 * the default of 1000.
 */
const minutes = (value: number, from?: null) => allowance('National Allowances', value, 'Min', from);
const texts = (value: number) => allowance('National SMS', value, 'SMS');
const abroad = (value: number) => allowance('International Allowances', value, 'Min');

// Here an allowance equal to its threshold is already unlimited, whereas getAllowanceValueUtil
// asks for more than the threshold. One group short of it is enough to list both as numbers: 999
// minutes bring back the 1000 SMS too. The spaces around each entry are part of the expected text.
test.each<[string, OfferAllowance[], boolean, string]>([
  ['lists all but data', [data, minutes(100), texts(50)], false, ' + 100 Min  + 50 SMS '],
  ['is unlimited from the threshold on', [minutes(1000), texts(1000)], false, 'No limits'],
  ['is not just below it', [minutes(999), texts(1000)], false, ' + 999 Min  + 1000 SMS '],
  ['is not without a threshold', [minutes(5, null), texts(1000)], false, ' + 5 Min  + 1000 SMS '],
  ['names the last minutes abroad', [abroad(50), abroad(100), texts(1)], true, '100 '],
  ['names unlimited ones', [{ ...abroad(50), isUnlimited: true }], true, 'Unlimited'],
  ['is empty without them', [minutes(5)], true, ''],
  [
    'passes over what belongs to no account',
    [{ allowanceValue: 7, account: null }, texts(50)],
    false,
    ' + 50 SMS ',
  ],
])('a description %s', (_, allowances, isInternational, expected) => {
  // The text for unlimited offers is handed in, so "No limits" in a result shows that the argument
  // was used.
  const [described] = prices.mapWithDescription([offer({ allowances })], 'No limits', isInternational);
  expect(described?.description).toBe(expected);
});

describe('offers for a configurator', () => {
  // These values must lose to a price reward: 7.99 against 999 cents is a cut of 200, or about 20
  // per cent, for the reward's 6 months and not 50 per cent for 3.
  const promotion = { promotionDiscount: 50, promoDuration: 3 };

  // Number(' ') is 0, so a blank reward would make an offer free if blanks were not ruled out
  // first; a real 0 does make it free. An offer whose list price of 1200 is already above its cost
  // of 999 keeps both, and its discounted amount is not applied on top.
  test.each<[string, Partial<PricedOffer>, Partial<PricedOffer>]>([
    [
      'take the price of a reward',
      { ...promotion, rewardsList: [priceReward('7.99')] },
      { cost: 799, oldCost: 999, discountedAmount: 799, promoDuration: 6, promotionDiscount: 20 },
    ],
    ['may be free for a while', { rewardsList: [priceReward(0)] }, { cost: 0, promotionDiscount: 100 }],
    [
      'take their own reduced price',
      { ...promotion, discountedAmount: 500 },
      { cost: 500, promoDuration: 3 },
    ],
    ['keep their price when a promotion names none', { ...promotion, discountedAmount: null }, { cost: 999 }],
    ['are not free for a blank reward', { rewardsList: [priceReward(' ')] }, { cost: 999, oldCost: 999 }],
    ['are reduced without a length', { discountedAmount: 500 }, { cost: 500, oldCost: 999 }],
    ['are not reduced twice', { discountedAmount: 500, oldCost: 1200 }, { cost: 999, oldCost: 1200 }],
  ])('%s', (_, facts, expected) => {
    // toMatchObject compares just the fields that a case names; the others may hold anything.
    expect(prices.prepareOffersForConfigurator([offer(facts)])).toMatchObject([expected]);
  });

  // With the default country, a reward of 5 would bring the cost down to 500 cents. In Germany the
  // offer comes back with its cost of 999, and just an empty description is added.
  test('keep their prices in Germany', () => {
    beIn('DE');
    const given = offer({ rewardsList: [priceReward(5)] });
    expect(prices.prepareOffersForConfigurator([given])).toEqual([{ ...given, description: '' }]);
  });

  // The plan costs half its list price, so an add-on of 300 is halved to 150. A PLAN_DISCOUNT
  // reward switches this off, and a plan without a reduction puts an add-on of 150 back to its
  // list price of 300.
  const halved = { cost: 400, oldCost: 800, discountedAmount: 400 };
  test.each<[Partial<PricedOffer>, PricedOffer, PricedOffer]>([
    [halved, { cost: 300 }, { cost: 150, oldCost: 300, discountedAmount: 150 }],
    [{ ...halved, rewardsList: [priceReward(4, 'PLAN_DISCOUNT')] }, { cost: 300 }, { cost: 300 }],
    [{}, { cost: 150, oldCost: 300 }, { cost: 300, oldCost: 300, discountedAmount: 0 }],
  ])('an add-on follows the plan %j', (plan, addOn, expected) => {
    expect(prices.addDiscountByPlan(addOn, offer(plan))).toEqual(expected);
  });

  // The kept offer passes although it is hidden and runs for 24 months where 1 is asked for. The
  // other hidden offer has the right length and is still dropped.
  test('are listed by their length, and the kept one under each', () => {
    const hidden = { hiddenFromPostPayConfigurator: true };
    const offers = [
      offer({ offerId: 'kept', contractDurationInMonths: 24, ...hidden }),
      offer({ offerId: 'hidden', contractDurationInMonths: 1, ...hidden }),
      offer({ offerId: 'long', contractDurationInMonths: 24 }),
      offer({ offerId: 'short', contractDurationInMonths: 1 }),
    ];
    expect(prices.filterBundlesByDuration(offers, 1, 'kept').map(({ offerId }) => offerId)).toEqual([
      'kept',
      'short',
    ]);
  });
});

describe('a discount on 15 March', () => {
  // Months count from 0 here, so 2 is March. The date is built in local time, as are the end dates
  // below, which carry no offset, so the cases don't hinge on the time zone of the machine.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 15, 12) }));
  const plan = (offerId: string, cost: number, facts?: Partial<PricedOffer>) =>
    offer({ offerId, cost, contractDurationInMonths: 24, categories: named('ChangePlan', 'V5'), ...facts });
  // Just "small" and "large" can be changed to: the others are the current plan itself, one of
  // another category, one of another length and a hidden one. They are given dearest first, so the
  // expected order shows that the result is sorted by cost.
  const offers = [
    plan('large', 2000),
    plan('current', 1500),
    plan('small', 1000),
    plan('older', 900, { categories: named('ChangePlan', 'V4') }),
    plan('shorter', 900, { contractDurationInMonths: 1 }),
    plan('hidden', 900, { hiddenFromPostPayConfigurator: true }),
  ];

  // Seen from 15 March, an end on 16 April is more than a month away and the 10 per cent count:
  // 1000 becomes 900. An end on 14 April, or none at all, leaves the full price.
  test.each([
    ['2025-04-16T00:00', 900, 1800],
    ['2025-04-14T00:00', 1000, 2000],
    [null, 1000, 2000],
  ])('that ends on %p makes the other plans cost %p and %p', (endsOn, small, large) => {
    const discount = { isDiscountExist: true, calculationType: 1, amount: 10, endsOn };
    expect(prices.getOffersForPlanChange(offers, discount, offers[1])).toMatchObject([
      { offerId: 'small', cost: small, oldCost: 1000 },
      { offerId: 'large', cost: large, oldCost: 2000 },
    ]);
  });

  // The calendar month decides, not the number of days: one minute separates the first two cases.
  // A text that is no date counts as not outlasting the month.
  test.each([
    ['2025-03-31T23:59', false],
    ['2025-04-01T00:00', true],
    ['soon', false],
  ])('that ends on %p outlasts the month: %p', (endsOn, expected) => {
    expect(prices.getIsPromoEndingNextMonth({ endsOn })).toBe(expected);
  });
});

test('look-ups', () => {
  const small = offer({
    type: 'BUNDLE',
    billingType: 'POSTPAID',
    allowances: [data],
    categories: named('Data speed'),
  });
  // The category is matched by a part of its name and by case: "speed" is found in "Data speed",
  // "Speed" is not. An offer given twice comes back once, and no match gives undefined instead of
  // an empty list.
  expect(prices.getOfferByCategory([offer(), small, small], 'speed')).toEqual([small]);
  expect(prices.getOfferByCategory([small], 'Speed')).toBeUndefined();
  expect([small, { ...small, type: 'BOLTON' }].map(prices.checkIsFiveHundredMbPLan)).toEqual([true, false]);
  const last = { promotionDiscount: 50, promoDuration: 6 };
  const next = [last, { ...last, promoDuration: 3 }, { promoDuration: 3 }];
  // Only the second counts as a change, as its duration differs. The third has another duration
  // too, but no percentage, so there is no promotion to compare.
  expect(next.map((one) => prices.isBundlePromoChange(last, one))).toEqual([false, true, false]);
});

describe('rewards', () => {
  const credit: Reward = { type: 'CREDIT', value: 25 };
  const gift: Reward = { type: 'ONE_TIME_OFFER', offer: { offerId: '1', name: 'Gift', allowances: null } };
  const monthly = (cycle: number, value = 5): Reward => ({
    type: 'RECURRING_OFFER_REWARD',
    cycle,
    offer: {
      offerId: '2',
      allowances: { nationalData: { value, unit: 'GB', type: null }, nationalMins: null },
    },
  });
  const heading = { euroCreditBonusHeading: '€{0} for you' };
  const recurringRewardPromotion = {
    limitedOffer: { label: '{nationalData} GB for {cycle} months' },
    unlimitedOffer: { label: '{nationalData} GB for good' },
  };

  // A credit pushes out the gift only if the content has a heading for it and its value is not 0.
  // Recurring rewards get rows but don't count as priced, and 24 months is still limited while 25
  // is not.
  test.each<[Reward[], rewards.RewardTexts, string[], boolean]>([
    [[gift, credit], heading, ['€25 for you'], true],
    [[gift, credit], {}, ['Gift'], true],
    [[gift, { ...credit, value: 0 }], heading, ['Gift'], true],
    [
      [monthly(24), monthly(25)],
      { recurringRewardPromotion },
      ['5 GB for 24 months', '5 GB for good'],
      false,
    ],
    [[monthly(24)], {}, [], false],
  ])('make rows, case %#', (rewardsList, orderSummary, titles, isPriced) => {
    const { rows, hasPriceReward } = rewards.getRetentionRewardRows({ rewardsList, orderSummary });
    expect([rows.map(({ title }) => title), hasPriceReward]).toEqual([titles, isPriced]);
  });

  test('give the first price that can be read, with halves upwards', () => {
    // The first two are passed over, as "x" is no number and null is blank. In floating point
    // 1.005 * 100 falls just short of 100.5, so rounding it uncorrected would give 100 and not
    // 101.
    const list = [priceReward('x'), priceReward(null), priceReward('1.005', 'PLAN_DISCOUNT')];
    expect(rewards.getBundlePriceDiscount(list)).toEqual({ amount: 101, duration: 6 });
  });

  test('make badges of extra data', () => {
    // The second reward holds 0 GB and the gift is not a recurring one, so a single badge is left.
    const rewardsList = [monthly(6), monthly(6, 0), gift];
    expect(rewards.getExtraDataRewardLabels({ rewardsList })).toEqual(['+5GB']);
    expect(rewards.getExtraDataRewardLabels({ rewardsList, badgeLabel: '{nationalData} more' })).toEqual([
      '5GB more',
    ]);
  });

  // Only more than the threshold is unlimited: 100 against 99 is, 100 against 100 is not and gives
  // 100 / 2 = 50. A null threshold turns into 0 and is ignored.
  test.each([
    [99, 'Unlimited'],
    [100, 50],
    [null, 50],
  ])('100 with the threshold %p, halved, reads %p', (threshold, expected) => {
    const allowances = [allowance('Minutes', 100, 'Min', threshold)];
    expect(rewards.getAllowanceValueUtil({ allowances, name: 'Minutes', divisor: 2 })).toBe(expected);
  });
});
