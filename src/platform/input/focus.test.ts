import { AccessibilityInfo, type GestureResponderEvent, type HostInstance } from 'react-native';
import { rememberPress, saveFocus, takeFocus } from './focus';

jest.useFakeTimers();

const view = (name: string) => ({ name, isConnected: true }) as unknown as HostInstance;
const press = (control: HostInstance) =>
  rememberPress({ currentTarget: control } as unknown as GestureResponderEvent);
const open = (layer: HostInstance, isHere?: () => boolean) => {
  const close = saveFocus(isHere);
  takeFocus(layer);
  return close;
};
/** Where the screen reader has been led since the last call. */
const visited = () => {
  jest.runAllTimers();
  const { mock } = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
  return mock.calls.splice(0).map(([target]) => (target as unknown as { name: string }).name);
};

test.each(['closes before the second opens', 'closes under the second'])(
  'the reader enters each sheet, and returns to the page where the first one %s',
  (order) => {
    press(view('button'));
    const closeFirst = open(view('first'));
    expect(visited()).toEqual(['first']);

    press(view('row of the first'));
    if (order === 'closes before the second opens') closeFirst();
    const closeSecond = open(view('second'));
    if (order === 'closes under the second') closeFirst();
    expect(visited()).toEqual(['second']);

    closeSecond();
    expect(visited()).toEqual(['button']);
  },
);

test('the reader stays on the page to which a sheet led, before it closed or right after', () => {
  press(view('button'));
  let isHere = true;
  const close = open(view('sheet'), () => isHere);
  close();
  isHere = false;
  expect(visited()).toEqual([]);

  const closeNext = open(view('sheet'), () => isHere);
  takeFocus(view('page'));
  closeNext();
  expect(visited()).toEqual(['page']);
});
