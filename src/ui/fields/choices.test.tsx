import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { store } from '@/store';
import { Checkbox } from './Checkbox';
import { Radio } from './Radio';
import { RadioButtons1 } from './RadioButtons1';
import { Switch } from './Switch';

describe('Checkbox', () => {
  const box = () => screen.getByRole('checkbox');

  test('shows its value, and reports only presses', () => {
    const onCheckChange = jest.fn();
    render(<Checkbox label="Setuju" value onCheckChange={onCheckChange} />);
    expect(onCheckChange).not.toHaveBeenCalled();
    fireEvent.press(box());
    screen.rerender(<Checkbox label="Setuju" value={false} onCheckChange={onCheckChange} />);
    screen.rerender(<Checkbox label="Setuju" value onCheckChange={onCheckChange} />);
    expect(onCheckChange.mock.calls).toEqual([[false]]);
    expect(box()).toBeChecked();
  });

  test('what must be read first sends the user there', () => {
    const readFirst = jest.fn();
    render(<Checkbox label="Setuju" readOnly readOnlyChange={readFirst} />);
    fireEvent.press(box());
    expect(readFirst).toHaveBeenCalledWith();
    expect(box()).not.toBeChecked();
  });
});

test.each<[label: string, whenTrue: boolean, whenFalse: boolean]>([
  ['Close Order', true, false],
  ['Close By', false, true],
  ['TIDAK', false, true],
  ['', true, false],
  ['Based on Price', false, false],
])('the radio "%s" is marked as its pair has it', (label, whenTrue, whenFalse) => {
  const isMarked = (checked?: boolean) => {
    const { unmount } = render(<Radio label={label} checked={checked} />);
    const { checked: marked } = screen.getByRole('radio').props.accessibilityState;
    unmount();
    return marked;
  };
  expect([isMarked(true), isMarked(false), isMarked()]).toEqual([whenTrue, whenFalse, false]);
});

test('words press neither their box nor their circle', () => {
  const onChange = jest.fn();
  render(
    <View>
      <Checkbox label="Setuju" onCheckChange={onChange} />
      <RadioButtons1 items={[{ label: 'Ya', value: 1 }]} onValueChange={onChange} />
    </View>,
  );
  for (const words of ['Setuju', 'Ya']) fireEvent.press(screen.getByText(words));
  expect(onChange).not.toHaveBeenCalled();
});

test('a question reports an answer only when it differs from its value', () => {
  const onValueChange = jest.fn();
  const items = [
    { label: 'Ya', value: 1 },
    { label: 'Tidak', value: 0 },
  ];
  render(<RadioButtons1 items={items} value={1} onValueChange={onValueChange} />);
  for (const answer of ['Ya', 'Tidak']) fireEvent.press(screen.getByRole('radio', { name: answer }));
  expect(onValueChange.mock.calls).toEqual([[0]]);
});

describe('Switch', () => {
  jest.useFakeTimers();
  const toggle = () => screen.getByRole('switch');

  test('is locked for 800 ms after a change', () => {
    const setValue = jest.fn();
    render(<Switch name="Notifikasi" setValue={setValue} />);
    fireEvent.press(toggle());
    act(() => jest.advanceTimersByTime(799));
    fireEvent.press(toggle());
    expect(setValue.mock.calls).toEqual([[true]]);
    act(() => jest.advanceTimersByTime(1));
    fireEvent.press(toggle());
    expect(setValue.mock.calls).toEqual([[true], [false]]);
  });

  test('can be used as soon as it is no longer disabled', () => {
    const setValue = jest.fn();
    render(<Switch name="Notifikasi" disabled setValue={setValue} />);
    fireEvent.press(toggle());
    expect(setValue).not.toHaveBeenCalled();
    screen.rerender(<Switch name="Notifikasi" setValue={setValue} />);
    fireEvent.press(toggle());
    expect(setValue).toHaveBeenCalledWith(true);
  });

  test('says why it waits, each time it is pressed', () => {
    const setValue = jest.fn();
    render(<Switch name="Stop Loss" info disabled setValue={setValue} />);
    fireEvent.press(toggle());
    expect(store.getState().generalReducer.toastController).toMatchObject({ visible: true, type: 'info' });
    expect(setValue).not.toHaveBeenCalled();
  });
});
