import { withState } from '@/common/config/fixtures';
import { TemporaryMemory } from './TemporaryMemory';
import {
  isGuestUser,
  isUserHasMultipleSims,
  isUserLoggedIn,
  noteCustomer,
  userHasAttachedMsisd,
} from './userState';

const withUser = (userDetails?: object) => withState({ oldReducer: { userDetails } });

test.each([
  [undefined, [false, false, true, false]],
  [{ type: 'registeredUser', phone: 'NO NUMBER', msisdns: ['1'] }, [true, false, false, false]],
  [{ type: 'guest', phone: '1', msisdns: ['1', '2'] }, [false, true, true, true]],
  [{ type: 'newUser' }, [false, false, true, false]],
])('signed in, guest, has a number, has several: %j is %j', (user, answers) => {
  withUser(user);
  expect([isUserLoggedIn(), isGuestUser(), userHasAttachedMsisd(), isUserHasMultipleSims()]).toEqual(answers);
});

const emma = { type: 'registeredUser', crmId: '1', emailId: 'Emma@tuvora.example' };

test.each([
  ['a customer whose address is spelt otherwise', true, emma, { ...emma, emailId: 'emma@tuvora.example' }],
  ['another customer', false, emma, { ...emma, crmId: '2' }],
  ['nobody after a sign-out', false, emma, undefined],
  ['a guest who enters their name', true, undefined, { type: 'guest', crmId: '3' }],
  ['a guest who signs in', false, { type: 'guest' }, emma],
])('%s is the one who began it: %j', (_who, isStillHere, began, now) => {
  withUser(began);
  const isHere = noteCustomer();
  withUser(now);
  expect(isHere()).toBe(isStillHere);
});

test('what one customer began is gone for the next', () => {
  const memory = TemporaryMemory.getInstance();
  memory.setRenewalType('topup-renew', { cap: 10 }, true);
  memory.setPaymentOpeningState(true);
  memory.setPostpaidNLAddressData({ city: 'Utrecht' });
  expect(memory.getPaymentOpeningState()).toEqual({ _value: true, _retryPayment: false });
  expect(memory.getRenewalType()).toEqual({ _type: 'topup-renew', _item: { cap: 10 }, _value: true });
  memory.clearAll();
  expect(memory.getRenewalType()._type).toBeFalsy();
  expect(memory.getPaymentOpeningState()._value).toBeFalsy();
  expect(memory.getPostpaidNLData()).toMatchObject({ _firstName: '', _addressInfo: {} });
});
