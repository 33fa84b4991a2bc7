import { acceptLot, stepLot } from './lotField';

it.each([
  ['0', '', '0.'],
  ['05', '0', '0.5'],
  ['05', '0.5', '05'],
  ['0.50', '0.5', '0.5'],
  ['0.29', '0.2', '0.29'],
  ['1,5', '1,', '1.5'],
  ['', '1', ''],
  ['1.234', '1.23', undefined],
  ['1.2.', '1.2', undefined],
  ['.', '', undefined],
  ['12345678901', '1234567890', undefined],
])('typing %j over %j gives %j', (typed, previous, lot) => expect(acceptLot(typed, previous)).toBe(lot));

it.each([
  ['0.01', undefined, '0.02'],
  ['0.09', '0.08', '0.1'],
  ['0.1', '0.09', '0.2'],
  ['0.28', '0.2', '0.4'],
  ['1', '0.9', '2'],
  ['1.1', '0.1', '2.1'],
  ['0.', undefined, '0.01'],
  ['', undefined, undefined],
])('%j steps down to %j and up to %j', (lot, down, up) =>
  expect([stepLot(lot, -1, false), stepLot(lot, 1, false)]).toEqual([down, up]),
);

it("doesn't step a company below one lot", () =>
  expect([stepLot('1', -1, true), stepLot('2', -1, true)]).toEqual([undefined, '1']));
