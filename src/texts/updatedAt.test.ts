import { updatedAtParser } from './updatedAt';

test.each([
  ['2024-02-02 07:00:00', 'Today | 07:00'],
  ['2024-02-01 00:10:00', 'Today | 00:10'],
  ['2024-01-31 23:16:00', 'a day ago | 23:16'],
  ['2024-01-30 09:30:00', '2 days ago | 09:30'],
  [undefined, '-'],
])('%p reads %p', (time, shown) => {
  expect(updatedAtParser(time, '2024-02-01')).toBe(shown);
});
