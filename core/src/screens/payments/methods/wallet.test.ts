import type { SavedPaymentMethod, SavedPaymentMethods } from '@/common/types/paymentMethods';
import { rowTextsOf, type Wallet, type WalletFacts, walletOf } from './wallet';

const visa = { id: 'v', type: 'scheme', brand: 'visa', lastFour: '1234' };
const sepa = { id: 's', type: 'sepadirectdebit', brand: 'sepadirectdebit', iban: 'DE01' };
const payPal = { id: 'p', type: 'paypal', brand: 'paypal', shopperEmail: 'a@b.example' };

const prepaid = (country: string, reply: WalletFacts['reply'], content = {}) =>
  walletOf({ country, reply, content, isPrepaidUser: true });
const contract = (country: string, reply?: SavedPaymentMethods, content = {}) =>
  walletOf({
    country,
    content,
    isPrepaidUser: false,
    reply: {
      defaultPaymentMethod: sepa,
      paymentMethods: [{ type: 'sepadirectdebit' }, { type: 'paypal' }],
      user: { isPaymentMethodUpdateAllowed: true },
      ...reply,
    },
  });
const pending = { user: { changeBankAccountPending: true, isPaymentMethodUpdateAllowed: true } };
const byIdeal = { changePostpaidPaymentMethodEnabled: ['ideal'] };

test.each<[string, Wallet, Partial<Wallet>]>([
  [
    'FR, nothing saved',
    prepaid('FR', {}),
    { lacksPreferred: true, isEmpty: false, addableTypes: ['scheme', 'paypal'], showsHowItWorks: true },
  ],
  [
    'GB explains nothing',
    prepaid('GB', { savedPaymentMethods: null }),
    { showsHowItWorks: false, otherMethods: [] },
  ],
  ['NL puts PayPal first', prepaid('NL', {}), { addableTypes: ['paypal', 'scheme'] }],
  [
    'DE hides Sofort',
    prepaid('DE', {}, { hideKlarnaPay: true }),
    { addableTypes: ['paypal', 'scheme', 'klarna_paynow'] },
  ],
  [
    'DE hides Klarna',
    prepaid('DE', {}, { hideKlarnaPayNow: true }),
    { addableTypes: ['paypal', 'scheme', 'directEbanking'] },
  ],
  ['DE waits for an account', prepaid('DE', { savedPaymentMethods: [sepa] }), { lacksPreferred: false }],
  ['FR doesn’t', prepaid('FR', { savedPaymentMethods: [sepa] }), { lacksPreferred: true }],
  ['prepaid with a change pending', prepaid('DE', pending), { addableTypes: [], defaultHasMenu: false }],
  [
    'the default is listed once',
    prepaid('GB', { defaultPaymentMethod: payPal, savedPaymentMethods: [payPal, visa] }),
    { payPalMethods: [], otherMethods: [visa] },
  ],
  [
    'the default pays for another number’s contract, too',
    prepaid('DE', { defaultPaymentMethod: { ...visa, actions: { deletable: false } } }),
    { defaultHasMenu: false },
  ],
  [
    'a German contract',
    contract('DE', { savedPaymentMethods: [visa, { ...sepa, id: 't', iban: 'DE02' }] }),
    {
      addableTypes: [],
      defaultHasMenu: false,
      accountTypes: ['sepadirectdebit', 'paypal'],
      existingIbans: ['DE01', 'DE02'],
    },
  ],
  ['a British one', contract('GB'), { defaultHasMenu: true, isEmpty: false }],
  ['… that nothing is saved for', contract('GB', { defaultPaymentMethod: null }), { isEmpty: true }],
  ['a change is pending', contract('DE', pending), { accountTypes: undefined }],
  ['no change is allowed', contract('DE', { user: null }), { accountTypes: undefined }],
  ['a Dutch contract', contract('NL', {}, byIdeal), { isIdealChangeMode: true, accountTypes: ['ideal'] }],
  ['… paid by card', contract('NL', { defaultPaymentMethod: visa }, byIdeal), { isIdealChangeMode: false }],
])('%s', (_, wallet, expected) => expect(wallet).toMatchObject(expected));

test('beside a saved bank account only a Mastercard has a menu, unless there is a contract', () => {
  const saved = { savedPaymentMethods: [sepa, visa] };
  expect(prepaid('GB', saved).hasMenu(visa)).toBe(false);
  expect(prepaid('GB', saved).hasMenu({ ...visa, brand: 'mc' })).toBe(true);
  expect(prepaid('NL', { savedPaymentMethods: [visa] }).hasMenu(visa)).toBe(true);
  expect(contract('DE', { ...saved, defaultPaymentMethod: payPal }).hasMenu(visa)).toBe(true);
  expect(contract('DE', pending).hasMenu(visa)).toBe(false);
});

test.each<[SavedPaymentMethod, appVersion: string, object]>([
  [
    { ...visa, expiryMonth: '3', expiryYear: '2030' },
    'New',
    { cardNumberText: '**** **** **** 1234', expiryText: '3/2030' },
  ],
  [
    { id: 'n', number: '99', expiryMonth: '3', holderName: 'Al' },
    '',
    { cardNumberText: '********99', expiryText: '', nameText: 'AL' },
  ],
  [sepa, 'new', { cardNumberText: 'DE01', nameText: '' }],
  [{ ...payPal, brand: null }, 'new', { cardType: 'paypal', cardNumberText: '', nameText: 'A@B.EXAMPLE' }],
])('the texts of row %#', (method, appVersion, texts) => {
  expect(rowTextsOf(method, prepaid('GB', { defaultPaymentMethod: method }, { appVersion }))).toMatchObject(
    texts,
  );
});
