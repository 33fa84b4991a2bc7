import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { Datepicker } from './Datepicker';
import { DateTimePicker } from './DateTimePicker';
import { InputText2 } from './InputText2';

test('a text field names its errors one by one and lets a password be read', () => {
  const onChangeText = jest.fn();
  render(
    <InputText2
      label="Password"
      secureTextEntry
      showPassword
      error={['Minimal 8 karakter', 'Satu angka']}
      onChangeText={onChangeText}
    />,
  );
  const field = screen.getByLabelText('Password');
  expect(screen.getByText(/Minimal 8 karakter/)).toBeOnTheScreen();
  expect(screen.getByText(/Satu angka/)).toBeOnTheScreen();

  expect(field.props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Tampilkan' }));
  expect(field.props.secureTextEntry).toBe(false);
  fireEvent.changeText(field, 'Rahasia');
  expect(onChangeText).toHaveBeenCalledWith('Rahasia');
});

test('a disabled text field takes no typing', () => {
  render(<InputText2 disabled label="Lot" value={12} />);
  expect(screen.getByDisplayValue('12').props.editable).toBe(false);
});

describe('Datepicker', () => {
  const asked = () => store.getState().generalReducer.datepickerBottomSheet;

  test('shows a day that arrives late, and reports only a picked one', () => {
    const onDateChange = jest.fn();
    const field = (date: string) => <Datepicker label="Lahir" date={date} onDateChange={onDateChange} />;
    render(field(''));
    expect(screen.getByText('Please Select Date')).toBeOnTheScreen();
    screen.rerender(field('1990-12-31'));
    expect(screen.getByText('31 Dec 1990')).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('button'));
    expect(asked()).toMatchObject({ date: new Date(1990, 11, 31), mode: 'date', minimumDate: false });
    act(() => asked().stateCallback(new Date(1991, 0, 2, 15)));
    screen.rerender(field('1991-01-02'));
    expect(onDateChange.mock.calls).toEqual([['1991-01-02']]);
  });
});

test('a date and time field keeps its value until another is confirmed', () => {
  const onDateChange = jest.fn();
  render(<DateTimePicker date="2024.05.01 10:30:00" onDateChange={onDateChange} />);
  const field = () => screen.getByRole('button', { name: 'Wed 01 May, 10:30' });
  fireEvent.press(field());
  fireEvent.press(screen.getByText('Close'));
  expect(onDateChange).not.toHaveBeenCalled();
  fireEvent.press(field());
  fireEvent.press(screen.getByText('Select'));
  expect(onDateChange.mock.calls).toEqual([['2024-05-01 10:30']]);
});
