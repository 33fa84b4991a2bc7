import { calculateTimer, dateStringToMoment, getInitialDateForm, getInitialDateTimeForm } from './dateFields';
import {
  ageCalculator,
  dateText,
  datetimeDisplayFormatter,
  getTimeDate,
  getTimeFromSql,
  isTimeGiven,
  shiftServerTime,
  toMs,
  zoneName,
} from './dates';

const SERVER = 'YYYY.MM.DD HH:mm:ss';
const SHOWN = 'DD MMM YYYY | HH:mm:ss';

const at = (time: string) => jest.useFakeTimers({ now: new Date(time) });
const now = '2024-02-01T10:15:30';
at(now);
beforeEach(() => at(now));
afterAll(() => jest.useRealTimers());

test.each([
  [
    'forward over midnight',
    shiftServerTime('2024.01.31 20:00:00', 25200, SERVER, SHOWN),
    '01 Feb 2024 | 03:00:00',
  ],
  [
    'back',
    shiftServerTime('2024-02-01 03:00:00', -25200, 'YYYY-MM-DD HH:mm:ss', SERVER),
    '2024.01.31 20:00:00',
  ],
  [
    'another pattern',
    shiftServerTime('2024.01.31 09:05:59', 0, 'YYYY-MM-DD HH:mm', 'DD MMM YYYY | H:mm'),
    '31 Jan 2024 | 9:05',
  ],
  ['no time of day', shiftServerTime('2024.01.31', 0, SERVER, SHOWN), '31 Jan 2024 | 00:00:00'],
  ['no date at all', shiftServerTime('-', 0, SERVER, SHOWN), '-'],
])('server time: %s', (_, shown, expected) => {
  expect(shown).toBe(expected);
});

test.each([
  [getTimeDate('2024-01-31 23:59:00'), '31-01-2024'],
  [getTimeFromSql('2024-01-31 09:05:59'), '09:05'],
  [datetimeDisplayFormatter('2024-01-31 09:05'), 'Wed 31 Jan, 09:05'],
  [datetimeDisplayFormatter('2024-1-5 9:05'), 'Fri 05 Jan, 09:05'],
  [datetimeDisplayFormatter('2024-01-05T09:05:00'), 'Fri 05 Jan, 09:05'],
  [datetimeDisplayFormatter('2024-01-05 25:00'), '-'],
  [datetimeDisplayFormatter('0000-00-00'), '-'],
  [datetimeDisplayFormatter('2023-02-29'), '-'],
  [getTimeDate('0000-00-00 00:00:00'), '-'],
  [getTimeDate(undefined), '-'],
  [getTimeFromSql(''), '-'],
  [dateText('1970-01-01 07:00:00'), '-'],
  [dateText('1970-01-01T00:00:00Z'), '-'],
  [dateText('1970-01-01'), '01 Jan 1970'],
  [datetimeDisplayFormatter('1964-05-17', 'DD MMM YYYY'), '17 May 1964'],
  [dateText('soon'), '-'],
  [getInitialDateForm(), '2024-02-01'],
  [getInitialDateTimeForm(), '2024-02-01 10:15'],
  [dateStringToMoment(new Date(2024, 0, 31, 9, 5, 59)), '2024-01-31 09:05'],
  [toMs(59), '00:59'],
  [toMs(125), '02:05'],
])('%p is %p', (shown, expected) => {
  expect(shown).toBe(expected);
});

test.each([
  '',
  '-',
  undefined,
  null,
  '0000.00.00 00:00:00',
  '1900.01.00 00:00:00',
  '1970/01/01 00:00',
  '1970-01-01 00:00:00',
])('%p is no expiry', (time) => {
  expect(isTimeGiven(time)).toBe(false);
});

test("a date in the server's pattern is an expiry", () => {
  expect(isTimeGiven('2024.01.31 20:00:00')).toBe(true);
});

test.each([
  ['2024-02-01T10:00:00', '10:15'],
  ['2024-02-01T10:15:30', '10:30'],
  ['2024-02-01T23:29:59', '23:30'],
  ['2024-02-01T23:50:00', undefined],
])('at %s the next quarter hour to choose is %s', (time, first) => {
  at(time);
  expect(calculateTimer()[0]?.value).toBe(first);
});

test('quarter hours end with the given time and are labelled for the wheel', () => {
  expect(calculateTimer(new Date('2024-02-01T10:45:30'))).toEqual([
    { value: '10:30', label: '10   30' },
    { value: '10:45', label: '10   45' },
  ]);
});

test.each([
  ['2003-02-01', 21],
  ['2003-02-02', 20],
  ['0000-00-00', Number.NaN],
  ['not a date', Number.NaN],
  [undefined, Number.NaN],
])('someone born on %s is %p', (birth, age) => {
  expect(ageCalculator(birth, new Date())).toBe(age);
});

test.each([
  [-420, 'WIB'],
  [-480, 'WITA'],
  [-540, 'WIT'],
  [-60, 'UTC+01:00'],
])('with the offset %d the phone is in %s', (offset, name) => {
  const clock = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  expect(zoneName()).toBe(name);
  clock.mockRestore();
});
