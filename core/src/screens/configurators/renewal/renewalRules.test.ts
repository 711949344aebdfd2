import { offerById, toProductOffer } from '@sandbox/core/catalogue';
import { inCountry } from '@/common/config/fixtures';
import type { BundleReward, RetentionDetails, RetentionOffer } from '@/gateway/graphql/documents/contracts';
import type { RetentionBlock } from './renewalContent';
import { type Pressed, renewalChoices } from './renewalOffers';
import { renewalLines, renewalRows } from './renewalRows';

beforeEach(() => inCountry('DE'));

const offer = (id: string, changes?: Partial<RetentionOffer>) =>
  ({ ...toProductOffer(offerById(id)!), ...changes }) as RetentionOffer;

const durationConfig = { '1_months': {} };
const recommendedProducts = { list: ['122025', '122100'] };
const long = ['122100', '122010', '122025'];

test.each<[string, string[], RetentionBlock, Partial<Pressed>, string | undefined]>([
  ['the popular plan', long, { popularPlan: '122100' }, {}, '122100'],
  ['the first of the recommended', long, { recommendedProducts, popularPlan: '122010' }, {}, '122025'],
  ['else the second', ['122100', '122010'], { recommendedProducts }, { isListExpanded: true }, '122100'],
  ['not a single one', ['122010'], {}, {}, undefined],
  ['what was pressed', long, { popularPlan: '122100' }, { offerId: '122010' }, '122010'],
  ['but not once it is hidden', long, { recommendedProducts }, { offerId: '122010' }, '122025'],
  ['one of the running length', [...long, '121010', '121050'], { durationConfig }, {}, '121050'],
  [
    'one of the chosen length',
    [...long, '121010'],
    { durationConfig },
    { months: 24, offerId: '121010' },
    '122025',
  ],
])('a renewal marks %s', (_, ids, texts, pressed, marked) => {
  const details = {
    current: { durationInMonths: 1 },
    offers: ids.map((id) => offer(id)),
  } as RetentionDetails;
  expect(renewalChoices(details, texts, { isListExpanded: false, ...pressed }).offer?.offerId).toBe(marked);
});

const texts = {
  initialDiscountHeaderLabel: 'First {0}',
  afterDiscountLabel: 'Then',
  totalLabel: 'Monthly',
  euroCreditBonusHeading: '{0} credit',
};
const reward = (type: string, value: number, cycle: number | null = null): BundleReward[] => [
  { type, value, cycle, unit: null, offer: null },
];

test.each<[string, Partial<RetentionOffer>, string[], string[]]>([
  ['nothing', {}, ['25GB', 'Monthly'], ['Monthly 13,99€']],
  [
    'a price',
    { rewardsList: reward('PLAN_DISCOUNT', 5, 6), promoDuration: 3, discountedAmount: 1 },
    ['25GB', 'First 6', 'Then'],
    ['Then 13,99€', 'First 6 13,99€ 5€'],
  ],
  [
    'a promotion',
    { promotionDiscount: 100, promoDuration: 3, discountedAmount: 0 },
    ['25GB', 'First 3', 'Then'],
    ['Then 13,99€', 'First 3 13,99€ 0€'],
  ],
  ['a promotion without months', { promotionDiscount: 50 }, ['25GB', 'Monthly'], ['Monthly 13,99€']],
  ['credit', { rewardsList: reward('CREDIT', 20) }, ['25GB', '20 credit', 'Then'], ['Then 13,99€']],
])('table and bar of an offer with %s', (_, changes, titles, bar) => {
  const rows = renewalRows(offer('122025', changes), texts);
  expect(rows.map(({ title }) => title)).toEqual(titles);
  expect(
    renewalLines(rows).map(({ label, oldPrice, price }) =>
      [label, oldPrice, price].filter(Boolean).join(' '),
    ),
  ).toEqual(bar);
});
