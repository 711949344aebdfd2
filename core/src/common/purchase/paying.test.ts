import { isPaid } from './paymentOutcome';
import { toMinorUnits } from './paymentRequest';
import { isSafePaymentPage, paymentMethodUpdatePath, readPaymentReturn } from './paymentReturn';

test.each([
  ['authorised', undefined, true, true],
  ['Received', undefined, true, true],
  ['Pending', 'TUV1', false, true],
  [undefined, 'TUV1', false, true],
  [undefined, undefined, false, false],
  ['Refused', 'TUV1', false, false],
  ['cancelled', 'TUV1', false, false],
  ['Error', 'TUV1', false, false],
])(
  'the code %s with the order %s is paid: %s, and sent directly: %s',
  (resultCode, orderId, paid, direct) => {
    const reply = { resultCode, additionalData: { orderId } };
    expect([isPaid(reply), isPaid(reply, { direct: true })]).toEqual([paid, direct]);
  },
);

test('amounts are sent as whole minor units', () => {
  expect([9.99, 19.99, '1', 1.005, undefined].map(toMinorUnits)).toEqual([999, 1999, 100, 101, 0]);
});

test.each([
  ['tuvora-payment://?redirectResult=a%2Bb+c&more=1', { isCancelled: false, redirectResult: 'a+b+c' }],
  ['ruzuvezivid-adyencheckout://x?a=1&redirectResult=b#c', { isCancelled: false, redirectResult: 'b' }],
  ['tuvora-payment://?redirectResult=100%', { isCancelled: false, redirectResult: '100%' }],
  ['tuvora-payment://?RESULTCODE=Cancelled&redirectResult=b', { isCancelled: true }],
  ['tuvora-payment://', { isCancelled: false }],
  ['https://bank.example/?back=tuvora-payment://?redirectResult=forged', undefined],
])('the address %s returns %j', (address, expected) => {
  expect(readPaymentReturn(address)).toEqual(expected);
});

test('what came from outside cannot add to the query of an account change', () => {
  expect(paymentMethodUpdatePath('a%20b', 'c&orderRef=d')).toBe(
    '/api/v1/shopper-redirect/pm-update?orderRef=a%20b&redirectResult=c%26orderRef%3Dd',
  );
});

test('a payment page is https, or the sandbox’s', () => {
  const pages = ['https://bank.example', 'http://localhost:4400/services/bank'];
  const others = ['http://bank.example', 'http://localhost:4400@bank.example/', 'javascript:1', ''];
  expect([...pages, ...others].filter(isSafePaymentPage)).toEqual(pages);
});
