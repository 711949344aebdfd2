import type { ReplacementCategory } from '../journey/replacementData';
import { chosenAmong, obstacleOf, reasonsFor } from './replacementRules';

it.each<[ReplacementCategory | undefined, string[]]>([
  [undefined, ['any', 'plain']],
  ['DEFAULT', ['any', 'plain', 'both']],
  ['FMVNO_SIM', ['both']],
  ['FMVNO_eSIM', ['phone']],
])('offers a number of the category %s the reasons %j', (category, offered) => {
  const simReplacementReasonsV2 = [
    { value: 'any' },
    { value: 'plain', category: ['DEFAULT'] },
    { value: 'both', category: ['DEFAULT', 'FMVNO_SIM'] },
    { value: 'phone', category: ['FMVNO_eSIM'] },
    { value: 'other', category: ['ESIM'] },
  ];
  expect(reasonsFor({ simReplacementReasonsV2 }, category).map(({ value }) => value)).toEqual(offered);
});

it('takes the older list of reasons where the newer one is empty', () => {
  const simReplacementReasons = [{ value: 'any' }, { value: 'phone', category: 'FMVNO_eSIM' }];
  expect(reasonsFor({ simReplacementReasonsV2: [], simReplacementReasons }, 'DEFAULT')).toEqual([
    { value: 'any', category: ['DEFAULT'] },
  ]);
});

it.each<[listed: string[], wanted: string | number | undefined, chosen: string | undefined]>([
  [['1'], '2', '1'],
  [['1', '2'], 2, '2'],
  [['1', '2'], '3', undefined],
  [['1', '2'], undefined, undefined],
])('chooses among %j for %s', (listed, wanted, chosen) => {
  const options = listed.map((msisdn) => ({ msisdn }));
  expect(chosenAmong(options, wanted)?.msisdn).toBe(chosen);
});

it.each([
  [true, false, [{ msisdn: '1' }], 'esimUnsupportedReplacementErrorMessage'],
  [true, true, [{ msisdn: 1 }], 'simReplacementAlreadyRequestedErrorMessage'],
  [false, false, [{ msisdn: '2' }], undefined],
])('eSIM %s, replaceable %s, pending %j: %s', (isEsim, mayReplaceESim, pending, obstacle) => {
  expect(obstacleOf({ msisdn: '1', isEsim }, mayReplaceESim, pending)).toBe(obstacle);
});
