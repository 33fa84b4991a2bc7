import { readdirSync } from 'node:fs';

test('a .web file has its native twin’s extension: otherwise the browser gets the native file', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
    (file) => !file.includes('.test.'),
  );
  const webFiles = files.filter((file) => file.includes('.web.'));
  expect(files).toEqual(expect.arrayContaining(webFiles.map((file) => file.replace('.web', ''))));
});
