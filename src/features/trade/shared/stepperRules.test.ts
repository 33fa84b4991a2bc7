import { lotStep, microLotStep, press, priceStep, typeLot, typePrice } from './stepperRules';

it.each([
  ['0.1', '0.09', '0.2'],
  ['1', '0.9', '2'],
  ['1.5', '1', '3'],
  ['0.01', undefined, '0.02'],
  ['', '0.01', '0.01'],
])('steps the micro lot %p to %p and %p', (lot, ...expected) => {
  const bounds = { minimumValue: 0.01 };
  expect([press(lot, -1, microLotStep, bounds), press(lot, 1, microLotStep, bounds)]).toEqual(expected);
});

it('tests its bounds before the step, and never goes below 0', () => {
  expect(press('0.45', 1, microLotStep, { maximumValue: '0.5' })).toBe('0.6');
  expect(press('0.5', 1, microLotStep, { maximumValue: '0.5' })).toBeUndefined();
  expect(press('0.5', -1, lotStep(1), { minimumValue: 0.1 })).toBe('0');
});

it("writes a stepped price with the quote's decimals", () => {
  expect(press('1.199', 1, priceStep(0.001), { digit: 3 })).toBe('1.200');
});

it.each([
  ['0', '', 0.1, '0.'],
  ['05', '0', 0.1, '0.5'],
  ['0', '0.', 0.1, '0'],
  ['0', '', 1, '1'],
  ['1,5', '1', 0.1, '1.5'],
  ['0.123', '0.12', 0.01, undefined],
  ['1..', '1.', 0.1, undefined],
  ['12345678901', '1234567890', 0.1, undefined],
])('takes the lot %p typed over %p (unit %p) as %p', (typed, previous, unit, lot) => {
  expect(typeLot(typed, previous, unit)).toBe(lot);
});

it("limits a typed price to the quote's decimals", () => {
  expect([typePrice('1.123456', 5), typePrice('1.123456')]).toEqual([undefined, '1.123456']);
});
