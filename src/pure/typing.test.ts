import { caretIn, readEdit } from './typing';

/** "|" marks the caret. */
const edit = (typed: string, value = '', lastText = value) =>
  readEdit(typed.replace('|', ''), typed.indexOf('|'), value, {
    text: lastText,
    caret: lastText.length,
    inserted: '',
    removed: '',
  });

test.each([
  ['a key', '1,5000|', '1,500', undefined, '0', ''],
  ['a key inside', '12|,500', '1,500', undefined, '2', ''],
  ['a separator deleted', '1|500', '1,500', undefined, '', ','],
  ['a separator deleted where none was typed', '1|500', '1,500', '1500', '', ','],
  ['a paste over a part', '1,25|0', '1,500', undefined, '25', '50'],
  ['a key before the value was shown', '15000|', '1,500', '1500', '0', ''],
])('tells %s', (_name, typed, value, lastText, inserted, removed) => {
  expect(edit(typed, value, lastText)).toMatchObject({ inserted, removed });
});

test.each([
  ['15000|', '15,000|'],
  ['2|500,000', '2|,500,000'],
  ['12|3,456', '12|3,456'],
  ['|,500,000', '|500,000'],
  ['1,234,|67', '123,4|67'],
  ['0|500', '|500'],
  ['12.|345', '12.|34'],
  ['1,|5', '1.|5'],
  ['12.35|4', '12.35|'],
  ['0|5', '0|.5'],
  ['12a|3', '12|3'],
])('where %p was typed, the caret is at %p', (typed, shown) => {
  const text = shown.replace('|', '');
  expect(caretIn(text, edit(typed))).toBe(shown.indexOf('|'));
});
