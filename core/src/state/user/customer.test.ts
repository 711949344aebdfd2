import { createAppStore } from '@test/store';
import { inCountry } from '@/common/config/fixtures';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import { updateAddress, updateUser } from '@/gateway/store/oldActions';
import type { UserDetails } from '@/gateway/store/oldState';
import { customer } from './customer';

const account: UserDetails = {
  type: 'registeredUser',
  emailId: 'emma@tuvora.example',
  crmId: '7',
  phone: '2',
  msisdns: ['1', '2'],
  planType: 'prepaid',
};
const names = { firstName: 'Emma', lastName: 'Clarke' };
const emma: UserDetails = { ...account, ...names, showfor: ['loyal'] };
const noah: UserDetails = { ...emma, planType: undefined, phone: 'NO NUMBER', msisdns: [] };
const unnamedNoah = { ...noah, firstName: undefined, lastName: undefined, showfor: undefined };
const guest: UserDetails = { type: 'newUser', ...names, emailId: 'new@tuvora.example', password: 'Secret1!' };

/** The record of `before`, once the customer's record was told what happened. */
function after(before: UserDetails | undefined, tell: () => void) {
  const store = createAppStore();
  store.dispatch(updateUser(before));
  store.dispatch(updateAddress({ city: 'Leeds' }));
  tell();
  const { userDetails, addresses } = store.getState().oldReducer;
  return { ...userDetails, hasAddress: addresses.length > 0 };
}

const session = (msisdn: string[] | null, selectedMsisdn?: string) => ({
  data: {
    getSessionStatus: {
      email: 'emma@tuvora.example',
      crmId: '7',
      msisdn,
      showfor: ['new'],
      enrollmentStatus: 'enrolled',
    } satisfies SessionStatus,
  },
  payload: { selectedMsisdn },
  status: 'success' as const,
  message: '',
});
const enrollmentStatus = 'enrolled';

beforeEach(() => inCountry('GB'));

test.each<[string, UserDetails | undefined, () => void, UserDetails, { hasAddress: boolean }?]>([
  [
    'signs in: nothing is left of whoever bought before',
    guest,
    () => customer.signedIn({ email: 'emma@tuvora.example', crmId: '7', msisdn: ['2', '1'] }),
    { ...account, planType: undefined, msisdns: ['2', '1'] },
  ],
  [
    'signs in without a number',
    undefined,
    () => customer.signedIn({ email: 'emma@tuvora.example', crmId: '7', msisdn: null }),
    unnamedNoah,
  ],
  [
    'has a session with the selected number, asked for it',
    { ...emma, password: 'Secret1!', companyDetails: {} },
    () => customer.sessionRenewed(session(['1', '2'], '2')),
    { ...emma, enrollmentStatus, showfor: ['new'] },
  ],
  [
    'has a session with the selected number, asked for the first one: the segments are the other number’s',
    emma,
    () => customer.sessionRenewed(session(['1', '2'])),
    { ...emma, enrollmentStatus },
  ],
  [
    'has a session without the selected number',
    emma,
    () => customer.sessionRenewed(session(['1', '3'], '2')),
    { ...emma, enrollmentStatus, showfor: ['new'], phone: '1', msisdns: ['1', '3'] },
  ],
  [
    'has a session without a number, in the middle of an order',
    noah,
    () => customer.sessionRenewed(session(null)),
    { ...noah, enrollmentStatus, showfor: ['new'] },
  ],
  [
    'has a session without a number, and no order',
    noah,
    () => customer.sessionRenewed(session(null), { forgetsBuyer: true }),
    { ...unnamedNoah, enrollmentStatus, showfor: ['new'] },
  ],
  [
    'picks a number to buy for',
    emma,
    () => customer.numberSelected('1', 'account'),
    { ...account, showfor: ['loyal'], phone: '1' },
  ],
  ['picks a number', emma, () => customer.numberSelected('1'), { ...account, ...names, phone: '1' }],
  ['picks a contract', emma, () => customer.numberSelected('1', 'segments'), { ...emma, phone: '1' }],
  ['orders without a session', {}, () => customer.buyerEntered(guest), guest],
  [
    'orders as a customer: the order changes no more than it has asked for',
    emma,
    () => customer.buyerEntered({ ...guest, emailId: undefined, firstName: 'Em' }),
    { ...emma, firstName: 'Em' },
  ],
  [
    'leaves an order: a guest is forgotten',
    guest,
    () => customer.buyerForgotten(),
    {},
    { hasAddress: false },
  ],
  ['leaves an order: a customer stays', emma, () => customer.buyerForgotten(), emma],
  [
    'leaves an order: the name of an account without a number goes',
    noah,
    () => customer.buyerForgotten(),
    unnamedNoah,
    { hasAddress: false },
  ],
])('%s', (_, before, tell, user, { hasAddress } = { hasAddress: true }) => {
  expect(after(before, tell)).toEqual({ ...user, hasAddress });
});

test('where an account has one number, the session selects it', () => {
  inCountry('DE');
  expect(after(emma, () => customer.sessionRenewed(session(['1', '2'], '2'))).phone).toBe('1');
});
