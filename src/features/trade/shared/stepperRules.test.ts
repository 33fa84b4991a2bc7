import { fixedStep, microLotStep, press, typeLot, typePrice } from './stepperRules';

const MICRO = { minimumValue: 0.01 };
it.each([
  ['0.1', microLotStep, MICRO, '0.09', '0.2'],
  ['1', microLotStep, MICRO, '0.9', '2'],
  ['1.5', microLotStep, MICRO, '1', '2'],
  ['0.15', microLotStep, MICRO, '0.1', '0.2'],
  ['0.01', microLotStep, MICRO, undefined, '0.02'],
  ['', microLotStep, MICRO, '0.01', '0.01'],
  ['0.45', microLotStep, { ...MICRO, maximumValue: '0.47' }, '0.4', '0.47'],
  ['0.47', microLotStep, { ...MICRO, maximumValue: '0.47' }, '0.4', undefined],
  ['0.15', fixedStep(0.1), { minimumValue: 0.1 }, '0.1', '0.2'],
  ['0.3', fixedStep(0.1), { minimumValue: 0.1 }, '0.2', '0.4'],
  ['1.4', fixedStep(1), { minimumValue: 1 }, '1', '2'],
  ['0.5', fixedStep(1), { minimumValue: 1 }, undefined, '1'],
  ['1.199', fixedStep(0.001), { digit: 3 }, '1.198', '1.200'],
  ['1.23456', fixedStep(0.00001), { digit: 5 }, '1.23455', '1.23457'],
])('%p steps down and up', (text, step, bounds, ...expected) => {
  expect([press(text, -1, step, bounds), press(text, 1, step, bounds)]).toEqual(expected);
});

it.each([
  ['0', '', 0.1, '0.'],
  ['05', '0', 0.1, '0.5'],
  ['0', '0.', 0.1, '0'],
  ['05', '0.5', 0.1, '0.5'],
  ['01.5', '1.5', 0.1, undefined],
  ['0123', '123', 0.1, undefined],
  ['0', '', 1, '1'],
  ['1,5', '1', 0.1, '1.5'],
  ['1e2', '12', 0.1, '12'],
  [' 0.5 lot', '', 0.1, '0.5'],
  ['0.123', '0.12', 0.01, undefined],
  ['1..', '1.', 0.1, undefined],
  ['12345678901', '1234567890', 0.1, undefined],
])('takes the lot %p typed over %p (unit %p) as %p', (typed, previous, unit, lot) => {
  expect(typeLot(typed, previous, unit)).toBe(lot);
});

it("limits a typed price to the quote's decimals", () => {
  expect([typePrice('1.123456', 5), typePrice('1.123456')]).toEqual([undefined, '1.123456']);
});
