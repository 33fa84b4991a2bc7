import { updatedAtParser } from './updatedAt';

beforeAll(() => jest.useFakeTimers({ now: new Date('2024-02-01T10:15:30') }));
afterAll(() => jest.useRealTimers());

test.each([
  [new Date('2024-01-31T11:16:00'), undefined, 'Today | 11:16'],
  ['2024-01-30 09:30:00', undefined, '2 days ago | 09:30'],
  ['2024-01-30 09:30:00', 'time-only', '09:30'],
  ['2024-01-30 09:30:00', 'day-only', '2 days ago'],
] as const)('%p in mode %p reads %p', (time, mode, shown) => {
  expect(updatedAtParser(time, mode)).toBe(shown);
});
