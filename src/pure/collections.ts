/** Choices of a select list from a record of value to label. */
export const objToArray = (record: Record<string, string>) =>
  Object.entries(record).map(([value, label]) => ({ label, value }));

export const pick = <Values extends object>(values: Values, keys: (keyof Values)[]) =>
  Object.fromEntries(keys.map((key) => [key, values[key]])) as Partial<Values>;
