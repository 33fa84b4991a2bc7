type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

/** Deep-merges changes into a record. Lists and values are replaced, null removes. */
export const merge = (target: object, changes: object) => {
  const fields = target as Fields;
  for (const [name, value] of Object.entries(changes)) {
    if (value === null) delete fields[name];
    else if (isRecord(value) && Object.hasOwn(fields, name) && isRecord(fields[name]))
      merge(fields[name], value);
    else fields[name] = value;
  }
};
