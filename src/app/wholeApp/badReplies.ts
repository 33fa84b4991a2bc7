import type { Tamper } from './testing';

/** What a server may send in place of a good reply. */

export const refused: Tamper = () => [200, { status: 0, error: 1, error_code: 400, errors: 'Ditolak.' }];

export const withoutData: Tamper = (body, status) => [status, { ...body, data: null }];

/** Gives a field's new value; undefined leaves the field out. */
type Change = (value: unknown, key: string, isInList: boolean) => unknown;

const isRecord = (value: unknown): value is object => !!value && typeof value === 'object';

const changeFields = (value: unknown, change: Change, isInList = false): unknown => {
  if (Array.isArray(value)) return value.map((item) => changeFields(item, change, true));
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).map(([key, field]) => {
    const changed = change(field, key, isInList);
    return [key, changed === field ? changeFields(field, change, isInList) : changed];
  });
  return Object.fromEntries(fields);
};

export const withoutLists: Tamper = (body, status) => [
  status,
  changeFields(body, (value) => (Array.isArray(value) ? null : value)),
];

/** Leaves alone what lies beside the reply's `data`. */
const withData =
  (change: Change): Tamper =>
  (body, status) => [status, { ...body, data: changeFields(body.data, change) }];

/** The lists of the listed records are missing, and all records inside records. */
export const withoutNested = withData((value, _key, isInList) =>
  isRecord(value) && (isInList || !Array.isArray(value)) ? null : value,
);

/** What a record is known by: no server leaves it out. */
const IDENTITY = /^((demo_|live_|bank_|notification_type_)?id|ticket|symbol|account|attribute)$/;
const DATE = /^\d{4}[-.]\d\d[-.]\d\d/;

const halfOf = (key: string) => [...key].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 2;

/** Half of all texts and numbers are odd, so that one doesn't hide what the others do. And every date is. */
const withOdd = (half: number, odd: (value: unknown) => unknown) =>
  withData((value, key) => {
    const isOdd = halfOf(key) === half || DATE.test(String(value));
    return isRecord(value) || IDENTITY.test(key) || !isOdd ? value : odd(value);
  });

export const withNulls = withOdd(0, (value) =>
  DATE.test(String(value)) ? '0000-00-00 00:00:00'.slice(0, String(value).length) : null,
);
export const withoutFields = withOdd(1, () => undefined);
