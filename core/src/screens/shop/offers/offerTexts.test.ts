import { Config } from '@/common/config/config';
import type { OfferDetail } from '@/content/offerDetails';
import { type OfferProfile, offerTexts } from './offerTexts';

const plan: OfferDetail = {
  cost: '10',
  unlimitedLabel: 'Endless',
  allowanceList: [
    { name: 'Data', formatedValue: '5GB' },
    { unit: 'Mins', formatedValue: '100' },
  ],
};
const cheaper = { appPromotionPrice: '7', hideAppStrikeoutPrice: true };
const larger = { appPromotionData: '9GB' };
const quietlyLarger = { ...larger, hideAppStrikeoutData: true };
const labels = { minutes: { app: 'Talk on' } };

beforeEach(() => Object.assign(Config, { countryCode: 'GB', countryCurrencySymbol: '£' }));

/** Struck texts stand in brackets. */
test.each<[OfferProfile, OfferDetail, string]>([
  ['listCard', { appPromotionPrice: '7' }, '5GB £7 (£10)'],
  ['listCard', cheaper, '5GB £7'],
  ['planPopup', cheaper, '5GB £7 (£10)'],
  ['currentPlan', { ...cheaper, ...larger }, '5GB £7 (£10)'],
  ['upsellPopup', { ...cheaper, ...larger }, '5GB £10'],
  ['listCard', { cost: undefined }, '5GB'],
  ['listCard', larger, '9GB (5GB) £10'],
  ['planPopup', larger, '9GB (5GB) £10'],
  ['listCard', quietlyLarger, '9GB £10'],
  ['planPopup', quietlyLarger, '5GB £10'],
  ['listCard', { isUnlimited: true }, 'Endless £10'],
  ['planPopup', { isUnlimited: true }, '5GB £10'],
  ['upsellCard', { isUnlimited: true, ...larger }, 'Endless (5GB) £10'],
  ['listCard', { isUnlimited: true, isUnlimitedMinutes: true }, 'Talk on £10'],
  ['listCard', { displayPlanAndMinutes: true }, '5GB | 100 £10'],
  ['upsellCard', { displayPlanAndMinutes: true, isUnlimitedMinutes: true }, '5GB £10'],
])('the %s of %j reads %p', (profile, facts, expected) => {
  const { data, struckData, price, struckPrice } = offerTexts({ ...plan, ...facts }, profile, labels);
  const struck = (text?: string) => text && `(${text})`;
  expect([data, struck(struckData), price, struck(struckPrice)].filter(Boolean).join(' ')).toBe(expected);
});
