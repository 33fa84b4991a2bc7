import { typePrice } from './typePrice';

const EURUSD = { digit: '5', bid: '1.08345' };
const GOLD = { digit: '2', bid: '2385.10' };
const OIL = { digit: '2', bid: '78.45' };
const NIKKEI = { digit: 0, bid: '39310' };
const DAX = { digit: 1, bid: '18450.5' };

/** Types the text key by key. */
const type = (keys: string, quote: typeof GOLD | typeof NIKKEI) =>
  [...keys].reduce((held, key) => typePrice(held + key, quote) ?? held, '');

it.each([
  ['2.380', GOLD, '2380'],
  ['2.380,50', GOLD, '2380.50'],
  ['2380.505', GOLD, '2380.50'],
  ['39.250', NIKKEI, '39250'],
  ['18.400,5', DAX, '18400.5'],
  ['18400,55', DAX, '18400.5'],
  ['4.02', GOLD, '4.02'],
  ['78,455', OIL, '78.45'],
  ['1,083456', EURUSD, '1.08345'],
])('understands the typed price %s', (keys, quote, price) => {
  expect(type(keys, quote)).toBe(price);
});

it('understands a pasted price', () => {
  expect(['2.380,50', '2,380.50'].map((text) => typePrice(text, GOLD))).toEqual(['2380.50', '2380.50']);
});
