export const objectToArray = <Value>(record: Record<string, Value> = {}) => Object.values(record);

/** Choices of a select list from a record of value to label. */
export const objToArray = (record: Record<string, string>) =>
  Object.entries(record).map(([value, label]) => ({ label, value }));

/** The entries whose field holds the text, in capitals or not. */
export const searchInArray = <Key extends string, Entry extends Record<Key, string>>(
  text: string,
  list: Entry[],
  field: Key,
) => list.filter((entry) => entry[field].toLowerCase().includes(text.toLowerCase()));

/** Reads "?a=1&b=x%20y". Every value stays a text. */
export const convertQueryParamsIntoObject = (query: string) => {
  const parameters: Record<string, string> = {};
  for (const parameter of query.slice(1).split('&')) {
    const [name = '', ...value] = parameter.split('=');
    if (name) parameters[decode(name)] = decode(value.join('='));
  }
  return parameters;
};

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text; // A "%" that stands for itself.
  }
};

export const pick = <Values extends object>(values: Values, keys: (keyof Values)[]) =>
  Object.fromEntries(keys.map((key) => [key, values[key]])) as Partial<Values>;
