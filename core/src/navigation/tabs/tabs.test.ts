import { i18n } from '@/common/locales/i18n';
import type { NavigationItem, UserFacts } from '@/navigation/userFacts';
import { faceOf } from './tabLooks';
import { tabsFor } from './tabRules';

const guest = { isLoggedIn: false, isPrepaid: false, planCount: 0 };
const prepaid = { isLoggedIn: true, isPrepaid: true, billingType: 'PREPAID', planCount: 1 };
const withoutPlan = { ...prepaid, planCount: 0 };
const contract = { isLoggedIn: true, isPrepaid: false, billingType: 'POSTPAID', planCount: 1 };
/** The dashboard hasn't answered yet. */
const unknown = { isLoggedIn: true, isPrepaid: false, planCount: 0 };

type Row = [country: string, customer: Omit<UserFacts, 'country'>, ...second: string[]];

const rows: Row[] = [
  ['GB', guest, 'REWARDS'],
  ['GB', prepaid, 'REWARDS'],
  ['GB', contract, 'USAGEHISTORY', 'REWARDS'],
  ['DE', guest, 'SIMONLY'],
  ['DE', prepaid, 'ROAMINGRATEFINDER'],
  ['DE', unknown, 'ROAMINGRATEFINDER'],
  ['DE', contract, 'BILLSSCREEN'],
  ['NL', guest, 'SIMONLY'],
  ['NL', prepaid, 'SIMONLY'],
  ['NL', contract, 'INVOICES'],
  ['NL', { ...unknown, planCount: 1 }, 'ACTIVEPLANS'],
  ['FR', guest, 'TOPUP'],
  ['DK', contract, 'PROFILE'],
  ['IE', guest, 'SIMONLY'],
  ['IE', withoutPlan, 'ADDONS'],
  ['IE', contract, 'USAGEHISTORY'],
];

test.each(rows)('the second tab in %s for %j', (country, customer, ...second) => {
  expect(tabsFor({ country, ...customer })).toEqual(['ROVERIRI', ...second, 'QUICKTOOL', 'HELP', 'MORE']);
});

test('the content chooses the second and the fourth tab', () => {
  const tabs = (...links: string[]) =>
    tabsFor(
      { country: 'GB', ...guest },
      links.map((appNavigationLink) => ({ appNavigationLink })),
    );
  expect(tabs('', 'feedback')).toEqual(['ROVERIRI', 'FEEDBACK', 'QUICKTOOL', 'HELP', 'MORE']);
  expect(tabs('', 'phones_page', 'refer_and_earn')[1]).toBe('PHONESSCREEN');
  expect(tabs('refer_and_earn')).toContain('REFERANDEARN');
  expect(tabs('refer_and_earn', '', '', 'feedback')).toContain('FEEDBACK1');
});

test('British tabs go by the content alone, once there is any', () => {
  const textIn = (country: string, item?: NavigationItem) => faceOf('MORE', item, country, i18n.t).text;
  expect(textIn('GB', { bottomNavigation: [] })).toBeUndefined();
  expect([textIn('GB'), textIn('DE', {})]).toEqual(['More', 'More']);
});
