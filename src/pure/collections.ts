/** Choices of a select list from a record of value to label. */
export const objToArray = (record: Record<string, string>) =>
  Object.entries(record).map(([value, label]) => ({ label, value }));

export const pick = <Values extends object>(values: Values, keys: (keyof Values)[]) =>
  Object.fromEntries(keys.map((key) => [key, values[key]])) as Partial<Values>;

/** Leaves out records that lack any of these fields, without which they can't be shown. */
export const completeRecords = <Item extends object>(items: Item[] | null | undefined, ...fields: string[]) =>
  (items ?? []).filter((item) => fields.every((field) => (item?.[field as keyof Item] ?? '') !== ''));
