import { barLotStep, calculateIntialLot, lotError, lotStep, microLotStep, typeLot } from './lots';
import { press } from './stepperRules';

const MICRO = { minimumValue: 0.01 };
it.each([
  ['0.1', microLotStep, MICRO, '0.09', '0.2'],
  ['1', microLotStep, MICRO, '0.9', '2'],
  ['1.5', microLotStep, MICRO, '1', '3'],
  ['0.01', microLotStep, MICRO, undefined, '0.02'],
  ['', microLotStep, MICRO, '0.01', '0.01'],
  ['0.45', microLotStep, { ...MICRO, maximumValue: '0.47' }, '0.3', '0.47'],
  ['0.47', microLotStep, { ...MICRO, maximumValue: '0.47' }, '0.4', undefined],
  ['0.3', lotStep(0.1), { minimumValue: 0.1 }, '0.2', '0.4'],
  ['0.25', lotStep(0.1), { minimumValue: 0.1 }, '0.1', '0.3'],
  ['1.4', lotStep(1), { minimumValue: 1 }, '1', '2.4'],
  ['0.5', lotStep(1), { minimumValue: 1 }, undefined, '1.5'],
  ['0.28', barLotStep, MICRO, '0.2', '0.4'],
  ['0.15', barLotStep, MICRO, '0.14', '0.3'],
  ['1.1', barLotStep, MICRO, '0.1', '2.1'],
  ['2.5', barLotStep, MICRO, '1.5', '3.5'],
  ['1.5', barLotStep, { minimumValue: 1 }, '1', '2.5'],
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

it('knows the lots that an account trades', () => {
  const errors = [0.3, 0.45, 1.1].map((lot) => [0.01, 0.1, 1].map((unit) => !!lotError(lot, unit)));
  expect(errors).toEqual([
    [false, false, true],
    [false, true, true],
    [false, false, true],
  ]);
});

it.each([
  ['no order yet', undefined, 0.01, 0.1],
  ['a micro lot on a micro account', '0.05', 0.01, 0.01],
  ['a micro lot on another account', '0.05', 0.1, 0.1],
  ['a lot between micro and mini', 0.095, 0.01, 0.1],
  ['a mini lot', '0.9', 0.01, 0.1],
  ['whole lots', '2.3', 0.01, 1],
  ['a mini lot on an account of whole lots', '0.2', 1, 1],
  ['no order yet on an account of whole lots', undefined, 1, 1],
])('starts after %s', (_, lot, unit, expected) =>
  expect(calculateIntialLot(lot === undefined ? undefined : { lot }, { lot: unit })).toBe(expected),
);
