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

/** Changes only the reply's `data`. */
const withData =
  (change: Change): Tamper =>
  (body, status) => [status, { ...body, data: changeFields(body.data, change) }];

/** Records inside other records are null, and so are lists inside the records of a list. */
export const withoutNested = withData((value, _key, isInList) =>
  isRecord(value) && (isInList || !Array.isArray(value)) ? null : value,
);

/** The fields that identify a record. No server leaves them out. */
const IDENTITY = /^((demo_|live_|bank_|notification_type_)?id|ticket|symbol|account|attribute)$/;
const DATE = /^\d{4}[-.]\d\d[-.]\d\d/;

const halfOf = (key: string) => [...key].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 2;

/** Applies `odd` to every date and to half of all other values, so that one fault doesn't hide the others. */
const withOdd = (half: number, odd: (value: unknown) => unknown) =>
  withData((value, key) => {
    const isOdd = halfOf(key) === half || DATE.test(String(value));
    return isRecord(value) || IDENTITY.test(key) || !isOdd ? value : odd(value);
  });

export const withNulls = withOdd(0, (value) =>
  DATE.test(String(value)) ? '0000-00-00 00:00:00'.slice(0, String(value).length) : null,
);
export const withoutFields = withOdd(1, () => undefined);
