import { toCsv } from './csv';

it('writes values as JSON texts under the fields of the first record', () => {
  const first = { _id: 1, txt: '{"lot":0.1}\n', pl: null, ct: undefined };
  const table = toCsv([first, { _id: 2, txt: 'é', pl: null, err: 'not a column' }]);
  expect(table).toBe('_id,txt,pl,ct\r\n1,"{\\"lot\\":0.1}\\n","",\r\n2,"é","",');
});

/** The cells of a line as spreadsheets see them: they know doubled quotes, but no backslashes. */
const cellsOf = (line: string, separator: string) => {
  const cells = [''];
  let isQuoted = false;
  for (const sign of line.replaceAll('""', '')) {
    if (sign === '"') isQuoted = !isQuoted;
    else if (sign === separator && !isQuoted) cells.push('');
    else cells[cells.length - 1] += sign;
  }
  return cells;
};

it.each([
  '=1+1',
  '+1',
  '-1+1',
  '@SUM(1)',
  ' =1',
  'a",=1',
  'a";\u00a0=1',
  '",=1,"',
  '{"a":["x",-2]}',
  { deep: [-2, ',=1'] },
])('holds no formula for %j, and the same value', (value) => {
  const [, row = ''] = toCsv([{ value }]).split('\r\n');
  const cells = [...cellsOf(row, ','), ...cellsOf(row, ';')];
  expect(cells.filter((cell) => /^\s*[=+@-](?!\d+$)/.test(cell))).toEqual([]);
  expect(JSON.parse(row)).toEqual(value);
});
