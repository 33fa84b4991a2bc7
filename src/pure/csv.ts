/** A table with a row for each record under the fields of the first. A cell is the JSON text of its value. */
export const toCsv = (records: object[]) => {
  const fields = Object.keys(records[0] ?? {});
  const rows = (records as Record<string, unknown>[]).map((record) =>
    fields.map((field) => cell(record[field])),
  );
  return [fields, ...rows].map((row) => row.join(',')).join('\r\n');
};

const cell = (value: unknown) =>
  JSON.stringify(value, (_field, inner) => (inner === null ? '' : inner))?.replace(TEXT, escapeFormula);

const TEXT = /"(?:[^"\\]|\\.)*"/g;

/**
 * Guards against formula injection: a quote or separator inside a text can make a spreadsheet start a new
 * cell, in which "=" would begin a formula. Such signs are escaped, and parse back to the same text.
 */
const escapeFormula = (text: string) =>
  text.replace(
    /(^"|[,;])(\s*)([=+@-])/g,
    (_match, start: string, space: string, sign: string) =>
      `${start}${space}\\u00${sign.charCodeAt(0).toString(16)}`,
  );
