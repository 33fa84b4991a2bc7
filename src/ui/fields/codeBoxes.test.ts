import { changeBox, deleteBefore, NO_CODE } from './codeBoxes';

/** Takes the six boxes as a text such as "12_4__", with "_" for an empty one. */
const boxes = (text: string) => ({ digits: [...text].map((digit) => digit.replace('_', '')), cursor: 0 });
const read = ({ digits, cursor }: typeof NO_CODE) => [
  digits.map((digit) => digit || '_').join(''),
  cursor + 1,
];

test.each<[string, string, number, string, string, number]>([
  ['a digit goes in and the cursor on', '12____', 3, '7', '127___', 4],
  ['the last digit keeps the cursor', '12345_', 6, '6', '123456', 6],
  ['a deleted digit leaves and the cursor goes back', '123456', 6, '', '12345_', 5],
  ['the digit after a deletion fills the gap', '12345_', 5, '57', '123457', 6],
  ['… also when it was typed before the one there', '12345_', 5, '75', '123457', 6],
  ['a whole code fills all boxes from any', '______', 4, '123456', '123456', 6],
])('%s', (_name, before, box, text, after, cursor) => {
  expect(read(changeBox(boxes(before), box - 1, text))).toEqual([after, cursor]);
});

test.each([
  ['a letter', '12____', 3, 'x'],
  ['a sign', '12____', 3, '-'],
  ['five digits', '______', 1, '12345'],
  ['a code with a blank', '______', 1, '12 456'],
  ['a code into a filled box', '1_____', 1, '1123456'],
  ['a second digit where none is missing', '12____', 1, '19'],
])('%s changes nothing', (_name, before, box, text) => {
  const start = boxes(before);
  expect(changeBox(start, box - 1, text)).toBe(start);
});

test.each([
  ['1234__', 5, '123___', 3],
  ['1_____', 2, '______', 1],
])('the delete key in an empty box takes the digit before: %s', (before, box, after, cursor) => {
  expect(read(deleteBefore(boxes(before), box - 1))).toEqual([after, cursor]);
});
