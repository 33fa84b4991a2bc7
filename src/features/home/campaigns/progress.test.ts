import { leftArrowVal, lotSideConverter, lotText, wholePercent } from './progress';

it.each([
  [0, '0', 0],
  [0.3, '0.3', 1],
  [1.2049, '1.2', 2],
  [3.456, '3.46', 4],
  [10.05, '10.1', 6],
  [10.04, '10.0', 6],
  [12.345, '12.35', 6],
  [undefined, '0', 6],
])('shows %s lots as %s, with expression %s', (lots, text, expression) => {
  expect([lotText(lots), lotSideConverter(lots)]).toEqual([text, expression]);
});

it.each([
  [0.4, 360, 640, 15.5],
  [20.9, 360, 820, 23.5],
  [20, 360, 640, 30],
  [20, 400, 820, 25],
  [50, 360, 640, 27],
  [undefined, 400, 820, 27],
  [101, 400, 820, 0],
])('places the arrow at %s %% in a window of %s × %s', (percent, width, height, offset) => {
  expect(leftArrowVal(wholePercent(percent), { width, height })).toBe(offset);
});
