type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

/** Lays the changes over a record, records within it included; lists and values are replaced. */
export const merge = (target: object, changes: object) => {
  const fields = target as Fields;
  for (const [name, value] of Object.entries(changes)) {
    if (name === '__proto__') continue;
    if (isRecord(value) && isRecord(fields[name])) merge(fields[name], value);
    else fields[name] = value;
  }
};
