import { changeBox } from './digitBoxes';

const boxesOf = (row: string) => [...row].map((digit) => digit.replace('_', ''));

it.each<
  [what: string, before: string, index: number, text: string, after: string, focus?: number | undefined]
>([
  ['a digit', '______', 0, '4', '4_____', 1],
  ['the last digit', '12345_', 5, '6', '123456', 5],
  ['a deletion', '123456', 2, '', '12_456', undefined],
  ['a letter', '1_____', 1, 'x', '1_____', undefined],
  ['a letter beside a digit', '1_____', 0, '1x', '1_____', undefined],
  ['a digit behind the old one', '111111', 2, '17', '117111', 3],
  ['a digit before the old one', '111111', 2, '71', '117111', 3],
  ['the same digit again', '111111', 0, '11', '111111', 1],
  ['a whole code', '______', 3, '123 456', '123456', 5],
  ['a whole code behind a digit', '111111', 5, '1123456', '123456', 5],
  ['a whole code in place of a digit that it holds', '11111', 0, '12345', '12345', 4],
  ['too many digits', '_____', 0, '1234567', '12345', 4],
  ['the rest of a code', '12____', 2, '3456', '123456', 5],
  ['a part, around a digit that stays', '1_9___', 1, '234', '1294__', 3],
  ['a part, without a gap', '111111', 3, '1456', '111456', 5],
])('takes %s', (_, before, index, text, after, focus) => {
  expect(changeBox(boxesOf(before), index, text)).toEqual({ boxes: boxesOf(after), focus });
});

it('tells by the cursor on which side the old digit stands', () => {
  expect(changeBox(boxesOf('111111'), 0, '1234561', true).boxes.join('')).toBe('123456');
  expect(changeBox(boxesOf('111111'), 0, '1234561', false).boxes.join('')).toBe('234561');
});
