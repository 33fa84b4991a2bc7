import { Platform } from 'react-native';
import { controlProps } from './roles';

test('a tab is one on Android and a button on an iPhone, and says that it is the current one', () => {
  const tab = { role: 'tab', 'aria-current': true } as const;
  expect(controlProps(tab)).toEqual({ role: 'tab', 'aria-selected': true });
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(controlProps(tab)).toEqual({ accessibilityRole: 'button', 'aria-selected': true });
});
