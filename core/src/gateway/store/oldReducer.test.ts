import * as actions from './oldActions';
import { type OldReducerState, oldReducer } from './oldReducer';

const start = oldReducer(undefined, { type: 'start' });
const after = (...sent: ReturnType<typeof actions.updateUser>[]): OldReducerState =>
  sent.reduce(oldReducer, start);

it('keeps the biometric enrolment when the user record is replaced', () => {
  const enrolled = actions.updateUser({ type: 'registeredUser', enrollmentStatus: 'enrolled' });
  expect(after(enrolled, actions.updateUser()).userDetails).toEqual({ enrollmentStatus: 'enrolled' });
  expect(after(enrolled, actions.updateUser({ enrollmentStatus: '' })).userDetails).toEqual({
    enrollmentStatus: 'enrolled',
  });
  expect(after(actions.updateUserPlanType('prepaid')).userDetails).toEqual({ planType: 'prepaid' });
});

it('holds one address or none', () => {
  const [home, work] = [{ city: 'Lyon' }, { city: 'Bonn' }];
  expect(after(actions.updateAddress(home), actions.updateAddress(work)).addresses).toEqual([work]);
  expect(after(actions.updateAddress(home), actions.updateAddress(null)).addresses).toEqual([]);
});

it('keeps the voucher while the lines of the cart change', () => {
  const [voucher, lines] = [{ code: 'SUMMER', amount: null }, [{ id: 1 }]];
  const filled = [actions.couponAdded(voucher), actions.updateRefreshCart(lines)];
  expect(after(...filled).cartNew).toEqual({ coupon: voucher, products: lines });
  expect(after(...filled, actions.couponRemoved()).cartNew).toEqual({ coupon: undefined, products: lines });
  expect(after(actions.updateRefreshCart(lines)).cartNew.coupon).toEqual({});
});

it('takes tracked products as a list, one by one, or not at all', () => {
  const tracked = (products: unknown) =>
    after(actions.updateCartTrackingProducts(products)).cartTrackingProducts;
  expect([tracked([{ id: 1 }]), tracked({ id: 1 }), tracked('text'), tracked(null)]).toEqual([
    [{ id: 1 }],
    [{ id: 1 }],
    [],
    [],
  ]);
});

it('forgets everything at sign-out', () => {
  const used = after(
    actions.updateUser({ type: 'registeredUser' }),
    actions.updateGuestLogin(true),
    actions.storePaymentDetailId('card-1'),
    actions.getIntialLoadDashboard(false),
  );
  const left = oldReducer(used, actions.clearAllRedux());
  expect(left).toEqual(start);
  expect(left).not.toHaveProperty('guestLogin');
  expect(left).not.toHaveProperty('paymentDetailId');
});

it('names each action type once', () => {
  const types = Object.values(actions).map(({ type }) => type);
  expect(new Set(types).size).toBe(types.length);
});
