/*
 * Runs the helpers from `numbers` on sample input, with one test each for cards, expiry dates and
 * IBANs. The card rows pass the grouped text on to `cardOf` and `isCardNumber`, just as the form
 * judges its grouped values.
 */
import { cardOf, groupCardNumber, groupExpiry, groupIban, isCardNumber, isIban, readExpiry } from './numbers';

// The third row types 16 digits; an amex is cut to 15, and those pass the check.
test.each([
  ['4111-1111-1111-1111', '4111 1111 1111 1111', 'visa', true],
  ['4111111111111112', '4111 1111 1111 1112', 'visa', false],
  ['3700000000000029', '3700 000000 00002', 'amex', true],
  ['2222400070000005', '2222 4000 7000 0005', 'mc', true],
  ['5019555544445555', '5019 5555 4444 5555', 'dankort', true],
  ['6771798021000008', '6771 7980 2100 0008', 'maestro', true],
  ['42424', '4242 4', 'visa', false],
  ['', '', undefined, false],
])('the card %s reads %s, is a %s and can be right: %s', (typed, shown, brand, isRight) => {
  expect([groupCardNumber(typed), cardOf(shown).brand, isCardNumber(shown)]).toEqual([shown, brand, isRight]);
});

test('an expiry is understood however it is typed, and holds to the end of its month', () => {
  expect(['0330', '330', '1/30', '03/2030', '12/', '1'].map(groupExpiry)).toEqual([
    '03/30',
    '03/30',
    '01/30',
    '03/30',
    '12',
    '1',
  ]);
  // One hour before April, local time: 03/30 still holds, 02/30 is over.
  const isOver = (text: string) => readExpiry(text, new Date(2030, 2, 31, 23))?.isOver;
  expect(['03/30', '02/30', '13/30', '03/3'].map(isOver)).toEqual([false, true, undefined, undefined]);
});

test('an IBAN is grouped and checked', () => {
  expect(groupIban('nl91abna0417164300')).toBe('NL91 ABNA 0417 1643 00');
  const ibans = ['NL91 ABNA 0417 1643 00', 'DE89370400440532013000', 'DE89370400440532013001', 'DE89'];
  expect(ibans.map(isIban)).toEqual([true, true, false, false]);
});
