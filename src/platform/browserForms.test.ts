import { readdirSync } from 'node:fs';

test('browser forms end as their phone forms do: otherwise the browser gets the phone’s', () => {
  const files = readdirSync(__dirname).filter((file) => !file.includes('.test.'));
  const browserForms = files.filter((file) => file.includes('.web.'));
  expect(files).toEqual(expect.arrayContaining(browserForms.map((file) => file.replace('.web', ''))));
});
