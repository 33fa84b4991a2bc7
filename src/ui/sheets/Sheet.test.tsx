import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, Text } from 'react-native';
import { LayerHost } from './Layer';
import { Sheet } from './Sheet';

jest.useFakeTimers();
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

test('the backdrop, the back button and the reader’s escape gesture close the newest sheet only, and nothing under it can be reached', () => {
  const closeFirst = jest.fn();
  const closeSecond = jest.fn();
  const page = (isSecondOpen: boolean) => (
    <LayerHost>
      <Text>Halaman</Text>
      <Sheet visible={isSecondOpen} title="Kedua" onClose={closeSecond}>
        {null}
      </Sheet>
      <Sheet visible title="Pertama" onClose={closeFirst}>
        {null}
      </Sheet>
    </LayerHost>
  );
  const { rerender } = render(page(false));
  expect(screen.getByRole('heading')).toHaveTextContent('Pertama');
  expect(screen.queryByText('Halaman')).toBeNull();

  rerender(page(true));
  expect(screen.getByRole('heading')).toHaveTextContent('Kedua');
  // The second tap of a double tap on the button that opened the sheet.
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(closeSecond).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByTestId('backdrop'));
  pressBack();
  fireEvent(screen.getByRole('heading'), 'accessibilityEscape');
  expect(closeSecond).toHaveBeenCalledTimes(3);
  expect(closeFirst).not.toHaveBeenCalled();

  rerender(page(false));
  pressBack();
  expect(closeFirst).toHaveBeenCalledTimes(1);
});

test('the keyboard is dismissed when a sheet opens, and not again while it is open', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const page = (visible: boolean, text: string) => (
    <LayerHost>
      <Sheet visible={visible} onClose={() => {}}>
        <Text>{text}</Text>
      </Sheet>
    </LayerHost>
  );
  const { rerender } = render(page(false, 'a'));
  expect(dismiss).not.toHaveBeenCalled();
  rerender(page(true, 'a'));
  rerender(page(true, 'b'));
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a locked backdrop ignores taps', () => {
  const close = jest.fn();
  render(
    <Sheet visible lockBackdrop title="Terkunci" onClose={close}>
      {null}
    </Sheet>,
  );
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  expect(close).toHaveBeenCalledTimes(1);
});

test('a second tap falls on nothing where the first has closed a sheet, and a tap elsewhere counts', () => {
  const page = (visible: boolean) => (
    <LayerHost>
      <Sheet visible={visible} title="Judul" onClose={() => {}}>
        {null}
      </Sheet>
    </LayerHost>
  );
  const { rerender } = render(page(true));
  const touch = { nativeEvent: { pageX: 300, pageY: 250 } };
  fireEvent(screen.getByRole('button', { name: 'Tutup' }), 'startShouldSetResponderCapture', touch);
  rerender(page(false));
  const guards = () => [screen.toJSON()].flat().slice(1);
  expect(guards()).toMatchObject([{ props: { style: { left: 270, top: 220, width: 60, height: 60 } } }]);
  act(() => jest.advanceTimersByTime(300));
  expect(guards()).toEqual([]);
});
