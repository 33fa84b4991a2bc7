import { formatCurrency, setMaximumNumber, typeAmount, typeRupiah } from './amounts';
import { numberWithSeparator } from './numbers';
import { caretIn, type Edit, readEdit } from './typing';

const dollars = (edit: Edit) => formatCurrency(typeAmount(edit));
const rupiah = (edit: Edit) => formatCurrency(typeAmount(edit, ',', '.,'));
const wealth = (edit: Edit) => numberWithSeparator(typeRupiah(edit))!;

/**
 * Types keys into a field that shows what `read` makes of each edit. "|" is the caret, "<" Backspace and ">"
 * Delete. With `isLate` the next key arrives while the field still holds what was typed.
 */
const type = (read: (edit: Edit) => string, keys: string[], { field = '', isLate = false } = {}) => {
  let [before = '', after = ''] = field.split('|');
  let value = before + after;
  let last: Edit | undefined;
  for (const key of keys) {
    if (key === '<') before = before.slice(0, -1);
    else if (key === '>') after = after.slice(1);
    else before += key;
    const edit = { ...readEdit(before + after, before.length, value, last), isForward: key === '>' };
    value = read(edit);
    last = { ...edit, shown: value };
    if (isLate) continue;
    const caret = caretIn(value, edit);
    [before, after] = [value.slice(0, caret), value.slice(caret)];
  }
  return after && !isLate ? `${before}|${after}` : value;
};

test.each([
  ['1500000', '1,500,000', '1,500,000', '1.500.000'],
  ['1234,', '1,234.', '1,234.', '1.234'],
  ['12,5', '12.5', '12.5', '12'],
  ['12.5.7', '12.57', '12.57', '12'],
  ['25,000', '25,000', '25,000', '25.000'],
  ['1234,567', '1,234.56', '1,234.56', '1.234'],
  ['12.345', '12.34', '12,345', '12.345'],
  ['1.500.000,50', '1,500,000.50', '1,500,000.50', '1.500.000'],
  ['1,500,000.50', '1,500,000.50', '1,500,000.50', '1.500.000'],
  ['Rp 1.500.000,-', '1,500,000', '1,500,000', '1.500.000'],
  ['$1,234.567', '1,234.56', '1,234.56', '1.234'],
  ['0500', '500', '500', '500'],
  ['5x6', '56', '56', '56'],
  ['x', '', '', ''],
])('%p shows %p dollars, %p rupiah and, pasted, %p of wealth', (text, inDollars, inRupiah, inWealth) => {
  expect(type(wealth, [text])).toBe(inWealth);
  for (const isLate of [false, true]) {
    expect(type(dollars, [...text], { isLate })).toBe(inDollars);
    expect(type(rupiah, [...text], { isLate })).toBe(inRupiah);
  }
  expect([dollars, rupiah].map((read) => type(read, [text]))).toEqual([inDollars, inRupiah]);
});

test('each digit of a typed wealth shows at once', () => {
  const typed = [...'1.500.0'].map((_key, index) => type(wealth, [...'1.500.0'.slice(0, index + 1)]));
  expect(typed).toEqual(['1', '1', '15', '150', '1.500', '1.500', '15.000']);
});

test.each([
  ['1|,500,000', '<2', '2|,500,000'],
  ['1,|500,000', '<', '|500,000'],
  ['1|,500,000', '>', '1|00,000'],
  ['1,500|', '<<<<', ''],
  ['1,2|34.56', '9', '12,9|34.56'],
  ['12|345', '.', '12.|34'],
  ['12|345', ',', '12,|345'],
  ['1,|500', 'x', '1|,500'],
  ['1|,000,000', '<', '|000,000'],
  ['1|,000,000', '<x2', '2|,000,000'],
  ['0|', '5', '5'],
  ['|1,500', '0', '|1,500'],
  ['1,500.50|', '0', '1,500.50'],
  ['1,500.5|', '<<0', '15,000'],
])('%p becomes by %p %p', (field, keys, expected) => {
  expect(type(dollars, [...keys], { field })).toBe(expected);
});

test.each([
  ['150', 100],
  ['', 0],
  ['.', 0],
  ['007', '7'],
  ['000', '0'],
  ['0.5', '0.5'],
  ['12,5', '12.5'],
])('the percentage %p becomes %p', (typed, expected) => {
  expect(setMaximumNumber(typed, 100)).toBe(expected);
});
