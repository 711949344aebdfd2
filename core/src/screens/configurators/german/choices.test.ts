import { offerById, toProductOffer } from '@sandbox/core/catalogue';
import { inCountry } from '@/common/config/fixtures';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import { dataChoices, durationOptions, lengthsToChoose, shortlist } from './choices';
import { currentPlanOf } from './currentPlan';

const offer = (id: string, changes?: Partial<ProductOffer>) => ({
  ...toProductOffer(offerById(id)!),
  ...changes,
});

test('the volumes of a length: on sale, of the customer’s kind, each once, the smallest first', () => {
  const offers = [
    offer('122050'),
    offer('122010', { isOfflinePlan: null }),
    offer('122050', { cost: 1 }),
    offer('122025', { isOfflinePlan: true }),
    offer('122100', { categories: null }),
    offer('122100', { categories: [{ name: null }] }),
    offer('122100', { allowances: [{ allowanceValue: 1024, account: null }] }),
    offer('121010'),
  ];
  const listed = (isOffline: boolean) =>
    dataChoices(offers, 24, isOffline).map(({ data, offer }) => [data, offer.cost]);
  expect(listed(false)).toEqual([
    [10, 799],
    [50, 1],
  ]);
  expect(listed(true)).toEqual([[25, 1399]]);
});

test.each([
  ['a new customer', false, undefined, [1, 24]],
  ['a monthly contract', true, 1, [1, 24]],
  ['a long contract', true, 24, undefined],
  ['a contract of unknown length', true, undefined, []],
])('lengths for %s', (_, hasContract, months, expected) => {
  expect(lengthsToChoose(durationOptions({}), hasContract, months)?.map(({ duration }) => duration)).toEqual(
    expected,
  );
});

test('a length that the content leaves out keeps its own words', () => {
  const durationRadioLabelList = [{ label1: 'Two years', label2: '24 months' }];
  expect(durationOptions({ durationRadioLabelList, yourOrderOneMonthLabel: 'A month' })).toEqual([
    { duration: 1, title: 'A month', description: 'Without Fixed term' },
    { duration: 24, title: 'Two years', description: '24 months' },
  ]);
});

test.each([
  [{ list: ['c', 'b'], limit: 1 }, false, 'b', true],
  [{ list: ['c', 'b'] }, true, 'abc', true],
  [{ list: ['x'] }, false, 'abc', false],
  [undefined, false, 'abc', false],
])('recommended %j, expanded %s: lists %s', (recommended, isExpanded, ids, hasButton) => {
  const offers = [...'abc'].map((offerId) => ({ offerId }));
  const { listed, canExpand } = shortlist(offers, recommended, isExpanded);
  expect([listed.map(({ offerId }) => offerId).join(''), canExpand]).toEqual([ids, hasButton]);
});

test.each([
  [undefined, 25, '13,99€'],
  [{ offerId: 122025, cost: 1099, allowanceData: '30GB' }, '30', '10,99€'],
  [
    { offerId: 122025, allowanceData: '30GB', appPromotionData: '40 GB', appPromotionPrice: '6,50' },
    '40',
    '6,50€',
  ],
])('the running plan with %j', (userPlan, data, price) => {
  inCountry('DE');
  expect(currentPlanOf(offer('122025'), userPlan, 'Flat')).toMatchObject({
    data,
    price,
    mins: 200,
    nationalMins: 'Flat',
  });
});
