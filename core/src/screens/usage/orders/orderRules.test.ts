/*
 * Checks the rules of the order history as plain function calls, without rendering: how orders are
 * grouped and named, what is asked of the gateway, and which repayment an order allows. The number
 * and repayment rules read Config when they are called, so a test that depends on the country runs
 * inCountry first. The orders are fragments that carry just the fields under test.
 */
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { hasInvoice, sectionMonths, titleOf } from './orderEntries';
import { firstNumber, hasPeriod, numberOptions, toVariables } from './orderQuery';
import { debtOf, type RepaymentMode, repaymentModeOf } from './repayment';

/**
 * The values are unknown so that a test can pass what the type may not allow, such as the text
 * 'true' for a flag. Fields that aren't given stay undefined.
 */
const entry = (fields: Partial<Record<keyof OrderHistoryEntry, unknown>>) => fields as OrderHistoryEntry;

beforeEach(() => withConfigJs({}));

test('months and their orders keep the order of the answer', () => {
  const [tenth, fifth, first, undated] = ['2025-03-10', '2025-02-05', '2025-03-01', null].map((createdOn) =>
    entry({ createdOn }),
  );
  // March leads because its order of the 10th came first. The one of the 1st joins it although
  // February stands between them, and the order without a date is left out.
  expect(sectionMonths([tenth, fifth, undated, first] as OrderHistoryEntry[])).toEqual([
    { title: 'Mar 2025', data: [tenth, first] },
    { title: 'Feb 2025', data: [fifth] },
  ]);
});

// The first title is the one with content, the second the one without. A comma doesn't always part
// two products: 'sim, free sim' is looked up as a whole, while the last named product only gains a
// blank after its comma.
test.each([
  ['TOPUP', 'Credit', 'TOPUP'],
  ['FMVNO_Sim', 'A SIM', 'Free SIM'],
  ['sim, free sim', 'SIM and postage', 'sim, free sim'],
  ['payments for  your Contract.', 'Bill', 'payments for  your Contract.'],
  ['Top-up 10,Monthly 5GB', 'Top-up 10, Monthly 5GB', 'Top-up 10, Monthly 5GB'],
  [null, '', ''],
])('the product %s is called "%s", and without content "%s"', (productName, ...titles) => {
  const texts = {
    topup: 'Credit',
    freeSimLabel: 'A SIM',
    simNameWithShippingCost: 'SIM and postage',
    sepaPaymentsForYourContractLabel: 'Bill',
  };
  expect([texts, {}].map((known) => titleOf(entry({ productName }), known))).toEqual(titles);
});

test('an invoice is offered for a flag that comes as a text, too', () => {
  const flags = [true, 'true', 'false', null];
  expect(flags.map((flag) => hasInvoice(entry({ downloadableVatReport: flag })))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

// The last column is what the gateway gets. Only France sends the national form: 33639980002 goes
// out as 0639980002. Germany offers no "All", since an account there holds a single number.
test.each<[Country, string, string[], string]>([
  ['GB', '447700900101', ['All', '07700900101'], '447700900101'],
  ['FR', '33639980002', ['All', '0639980002'], '0639980002'],
  ['DK', '4520123401', ['All', '20123401'], '4520123401'],
  ['DE', '4915510010003', ['015510010003'], '4915510010003'],
])('in %s, %s is offered as %j and asked for as %s', (country, msisdn, names, sent) => {
  inCountry(country);
  const options = numberOptions({ phone: msisdn, msisdns: [msisdn] }, 'All', false);
  expect(options.map(({ name }) => name)).toEqual(names);
  expect(options.at(-1)?.msisdn).toBe(msisdn);
  expect(toVariables({ msisdn })).toEqual({ msisdn: sent });
});

// The details stand in the opposite order to the numbers, so a lookup by position would give
// 'Work' to 331. The first undefined belongs to "All".
test('a nickname goes with its number, wherever that stands', () => {
  inCountry('FR');
  const details = [{ msisdn: '332', nickname: 'Work' }, { msisdn: '331' }];
  const options = numberOptions({ msisdns: ['331', '332'], details }, 'All', false);
  expect(options.map(({ nickname }) => nickname)).toEqual([undefined, undefined, 'Work']);
});

// The second argument is a real number on purpose: where an account holds one number, the selected
// one is ignored and NO_NUMBER counts as none.
test('an account that may hold one number, and has none yet, asks for all its orders', () => {
  inCountry('DE');
  expect(firstNumber(NO_NUMBER, '4915510010003')).toBeUndefined();
});

// Days written year first compare correctly as texts. A period of a single day is valid, because
// its end is moved to 23:59:59.
test('a period needs both days, in their order, and covers all of them', () => {
  const startDate = '2025-03-05';
  const ends = [undefined, '2025-03-04', '2025-03-05'];
  expect(ends.map((endDate) => hasPeriod({ startDate, endDate }))).toEqual([false, false, true]);
  expect(toVariables({ startDate, endDate: startDate })).toEqual({
    startDate: '03/05/2025 00:00:00',
    endDate: '03/05/2025 23:59:59',
  });
});

test.each<[Country, boolean, boolean, RepaymentMode]>([
  ['DE', true, false, 'germanPrepaid'],
  ['DE', false, true, 'germanContract'],
  ['DE', false, false, 'none'],
  ['NL', true, false, 'dutch'],
  ['GB', true, true, 'none'],
])('in %s, prepaid %s and repayment switched on %s gives %s', (country, isPrepaid, isOn, mode) => {
  inCountry(country);
  expect(repaymentModeOf(isPrepaid, isOn)).toBe(mode);
});

// The last column joins the names of the facts that are true, in the order in which debtOf lists
// them. Prepaid orders go by event code, in either case, or payment status, and ignore
// isRepayAllowed; the other modes do the reverse.
test.each<[RepaymentMode, Partial<OrderHistoryEntry>, string]>([
  ['germanPrepaid', { eventCode: 'ChargeBack', isRepayAllowed: false }, 'isChargedBack canRepay'],
  ['germanPrepaid', { paymentStatus: 'REPAYMENT_REQUIRED' }, 'isChargedBack canRepay'],
  ['germanPrepaid', { isRepayAllowed: true, repaymentAttemptSuccess: true }, ''],
  ['germanContract', { isRepayAllowed: true }, 'isChargedBack canRepay'],
  ['germanContract', { repaymentAttemptSuccess: true }, 'isChargedBack isRepaid'],
  ['dutch', { repaymentAttemptSuccess: true }, 'isChargedBack'],
  ['dutch', { eventCode: 'CHARGEBACK' }, ''],
  ['none', { eventCode: 'CHARGEBACK', isRepayAllowed: true, repaymentAttemptSuccess: true }, ''],
])('%s: an order with %j shows "%s"', (mode, fields, shown) => {
  const facts = Object.entries(debtOf(entry(fields), mode)).filter(([, isSo]) => isSo);
  expect(facts.map(([name]) => name).join(' ')).toBe(shown);
});
