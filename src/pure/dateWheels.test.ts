import { wheelsOf, clampDate } from './dateWheels';

const turned = (
  date: Date,
  unit: string,
  label: string,
  ...options: [limits?: object, minuteStep?: number]
) => {
  const wheel = wheelsOf(date, 'datetime', ...options).find((other) => other.unit === unit)!;
  return wheel.dateAt(wheel.labels.indexOf(label));
};

test.each<[what: string, turned: Date, expected: Date]>([
  ['a shorter month', turned(new Date(2024, 0, 31), 'month', 'Feb'), new Date(2024, 1, 29)],
  ['a year without that day', turned(new Date(2024, 1, 29), 'year', '2023'), new Date(2023, 1, 28)],
  [
    'beyond the latest',
    turned(new Date(2024, 4, 20), 'month', 'Dec', { latest: new Date(2024, 9, 15) }),
    new Date(2024, 9, 15),
  ],
  [
    'before the earliest',
    turned(new Date(2024, 4, 20), 'date', '1', { earliest: new Date(2024, 4, 10) }),
    new Date(2024, 4, 10),
  ],
  [
    'minutes in steps',
    turned(new Date(2024, 4, 1, 10, 30), 'minute', '45', {}, 15),
    new Date(2024, 4, 1, 10, 45),
  ],
])('a wheel turned to %s', (_what, date, expected) => expect(date).toEqual(expected));

test('years reach from limit to limit', () => {
  const limits = { earliest: new Date(2024, 0, 1), latest: new Date(2026, 0, 1) };
  expect(wheelsOf(new Date(2025, 0, 1), 'date', limits)[2]).toMatchObject({
    labels: ['2024', '2025', '2026'],
    row: 1,
  });
});

test('a date within its limits is handed back as it came', () => {
  const date = new Date(2024, 4, 1);
  expect(clampDate(date, { earliest: new Date(2024, 0, 1), latest: new Date(2025, 0, 1) })).toBe(date);
});
