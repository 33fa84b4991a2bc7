import { AccessibilityInfo } from 'react-native';
import { announce } from './announce';

jest.useFakeTimers();

test('a form’s errors are said in order, each once, and of a PIN’s progress only the latest', () => {
  for (const text of ['Email tidak valid', 'Nama wajib diisi', 'Email tidak valid']) announce(text);
  jest.runAllTimers();
  for (const digits of [1, 2, 3]) announce(`${digits} dari 6`, 'PIN');
  jest.runAllTimers();
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  expect(said.map(([text]) => text)).toEqual(['Email tidak valid\nNama wajib diisi', '3 dari 6']);
});
