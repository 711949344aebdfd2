import { inCountry } from '@/common/config/fixtures';
import { POSTPAID } from '@/common/constants/contentTypes';
import type { Dynamic } from '@/common/types/dynamic';
import { formatMonthsAmount, getPurchaseSummary, type SelectedProduct } from './purchaseSummary';
import { calculateTotal, isExpiredBundlePromotionCheck } from './totalRules';

const labels = {
  yourOrdersimPlanLabel: 'plan',
  yourOrderContractdurationLabel: 'length',
  yourOrderOneMonthLabel: 'short',
  yourOrderTwentyFourMonthsLabel: 'long',
  yourOrderDataLabel: 'data',
  yourOrderInternationalMinLabel: 'abroad',
  yourOrderMinutesInGermany: 'home',
  yourOrderMinutesInGermanyValue: 'flat',
  yourOrderPerMonthOrderTotalLabel: 'monthly',
  yourOrderPromotionFeeLabel: 'promotion',
  yourOrderOneTimeActivationFeeLabel: 'fee',
  yourOrderOneTimeActivationFeeValue: '29,99',
  boltOnLabel: 'extras',
};

interface Case {
  offer?: object;
  product?: object;
  selected?: SelectedProduct;
  user?: object;
  plans?: object[];
}

const stateOf = ({ offer, product, user, plans }: Case): Dynamic => ({
  apiPurchase: {
    cart: {
      data: {
        offerDetails: [{ offerType: 'postpaid', planName: 'Smart', cost: '13', ...offer }],
        items: [{ product: { price: { regularPrice: { amount: { value: 13 } } }, ...product } }],
      },
    },
  },
  aemOffers: { postpaidDetails: { data: { [POSTPAID]: labels } } },
  oldReducer: { userDetails: user },
  apiUser: { dashboard: { data: { getDashboardData: { plans } } } },
});

const rowsOf = (given: Case) =>
  Object.fromEntries(
    getPurchaseSummary(labels, given.selected, stateOf(given)).map(({ title, amount }) => [title, amount]),
  );

const allowance = (name: string, allowanceValue: number, abbreviation: string) => ({
  allowanceValue,
  account: { name: `DE_Postpaid_${name}`, unit: { abbreviation } },
});
const listed = (value: string) => ({ name: 'DE_Postpaid_Intl_Mins', value, formatedValue: '200 Min' });

beforeEach(() => inCountry('DE'));

test.each([
  [null, ''],
  [13, '13€'],
  ['9,99', '9,99€'],
  ['12,5', '12,5€'],
])('a monthly cost of %j reads "%s"', (cost, text) => {
  expect(formatMonthsAmount(cost)).toBe(text);
});

test.each<[Case, object]>([
  [{}, { plan: 'Smart', length: 'short', data: '', monthly: '13€', fee: '29,99€' }],
  [{ offer: { planName: 'Smart (24M)' } }, { length: 'long' }],
  [{ product: { bundleSetting: { contractDuration: 24 } } }, { length: 'long' }],
  [{ product: { ppActivationFeeDiscount: 5 } }, { fee: '5€' }],
  [{ offer: { appPromotionPrice: '6,50' } }, { promotion: '13€' }],
  [{ offer: { allowances: [allowance('Data', 50, 'GB')] } }, { data: '50 GB' }],
  [
    { offer: { allowanceList: [listed('200')], extraMinutes: { extraMinutesValue: 100 } } },
    { abroad: '300 Min' },
  ],
  [
    {
      selected: {
        addOns: [{ allowances: [{ allowanceValue: 5 }] }, {}, { allowances: [{ allowanceValue: 10 }] }],
      },
    },
    { extras: '15' },
  ],
  [{ offer: { offerType: 'prepaid' } }, { plan: '', monthly: '' }],
])('%j gives the rows %j', (given, rows) => {
  expect(rowsOf(given)).toMatchObject(rows);
});

test.each([
  ['DE', { allowanceList: [listed('')] }, 'plan length data home monthly fee'],
  [
    'DE',
    { allowanceList: [listed('200')], appPromotionPrice: 6 },
    'plan length data abroad home promotion fee',
  ],
  ['NL', { appPromotionPrice: 6 }, 'plan length data home monthly promotion fee'],
] as const)('in %s, %j has the rows: %s', (country, offer, titles) => {
  inCountry(country);
  expect(Object.keys(rowsOf({ offer })).join(' ')).toBe(titles);
});

test.each<[Case, number]>([
  [{}, 42.99],
  [{ product: { priceAfterDiscount: 0, ppActivationFeeDiscount: 5 } }, 5],
  [{ user: { type: 'registeredUser' }, plans: [] }, 42.99],
  [{ user: { type: 'registeredUser', planType: 'prepaid' }, plans: [{}] }, 42.99],
  [{ user: { type: 'registeredUser' }, plans: [{}] }, 13],
])('%j adds up to %d', (given, total) => {
  expect(calculateTotal(stateOf(given))).toBeCloseTo(total);
});

test.each([
  [{}, true],
  [{ recurring: false }, false],
  [{ promotionRemainingCyclesValue: null }, false],
  [{ product: { discountType: 2, discount: 0 } }, false],
])('a promoted line with %j keeps vouchers away: %s', (change, isKept) => {
  const line: Dynamic = {
    recurring: true,
    promotionRemainingCyclesValue: 3,
    product: { discountType: 2, discount: 5 },
    ...change,
  };
  expect(isExpiredBundlePromotionCheck([line])).toBe(isKept);
});
