import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { navigate } from '@/services/navigation';
import { store } from '@/store';
import type { DateRequest } from '@/store/general';
import {
  closeRootSheets,
  openDatepicker,
  openHeaderSelectDialog,
  openMenuDialog,
  openSelectDialog,
} from '@/store/overlays';
import { DatepickerBottomSheet } from './DatepickerBottomSheet';
import { MenuBottomSheet } from './MenuBottomSheet';
import { SelectBottomSheet } from './SelectBottomSheet';
import { SelectHeaderBottomSheet } from './SelectHeaderBottomSheet';

jest.mock('@/services/navigation');

const show = (overlay: ReactNode) => render(<Provider store={store}>{overlay}</Provider>);
const choices = () => screen.queryAllByRole('radio').map(({ props }) => props.accessibilityLabel);
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const cities = ['Bandung', 'Banyuwangi', 'Bogor', 'Depok', 'Jakarta', 'Malang', 'Solo'].map(
  (label, value) => ({
    value,
    label,
  }),
);

afterEach(() => act(closeRootSheets));

describe('the list', () => {
  test('hands over the choice, and stays for a question that this leads to', () => {
    const stateCallback = jest.fn(() =>
      openSelectDialog({ items: cities.slice(4), selectedItem: 5, stateCallback: () => {} }),
    );
    show(<SelectBottomSheet />);
    act(() => openSelectDialog({ items: cities.slice(0, 4), stateCallback }));
    choose('Bogor');
    expect(stateCallback.mock.calls).toEqual([[2]]);
    expect(choices()).toEqual(['Jakarta', 'Malang', 'Solo']);
    expect(screen.getByRole('radio', { name: 'Malang' })).toBeChecked();
    choose('Solo');
    expect(choices()).toEqual([]);
  });

  test('is searched from seven entries on, afresh at each opening', () => {
    const open = (count: number) =>
      act(() => openSelectDialog({ items: cities.slice(0, count), stateCallback: () => {} }));
    show(<SelectBottomSheet />);
    open(6);
    expect(screen.queryByPlaceholderText('Cari...')).toBeNull();
    open(7);
    fireEvent.changeText(screen.getByPlaceholderText('Cari...'), 'BAN');
    expect(choices()).toEqual(['Bandung', 'Banyuwangi']);
    open(7);
    expect(choices()).toHaveLength(7);
  });

  test('leads to a new bank account without an answer', () => {
    const stateCallback = jest.fn();
    show(<SelectBottomSheet />);
    act(() => openSelectDialog({ items: cities, bottomButton: true, stateCallback }));
    press('Tambah Rekening');
    expect(navigate).toHaveBeenCalledWith('addBankAccount', { origin: 'manualDeposit' });
    expect(stateCallback).not.toHaveBeenCalled();
    expect(choices()).toEqual([]);
  });
});

test('of entries with the same position in two groups, the chosen one is marked', () => {
  const group = (label_header: string, id: number, ...labels: string[]) => ({
    id,
    label_header,
    list_sub_item: [labels.map((sub_label, value) => ({ id, label_header, sub_label, value }))],
  });
  const items = [group('Akun', 1, 'Buka', 'Tutup'), group('Dana', 2, 'Setor', 'Tarik')];
  const selectedItem = items[1]!.list_sub_item[0]![1]!;
  const stateCallback = jest.fn();
  show(<SelectHeaderBottomSheet />);
  act(() => openHeaderSelectDialog({ items, selectedItem, stateCallback }));
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  expect(screen.getByRole('radio', { name: 'Tarik' })).toBeChecked();
  choose('Buka');
  expect(stateCallback.mock.calls[0][0]).toBe(items[0]!.list_sub_item[0]![0]);
});

test('a menu runs the action of the pressed row and closes', () => {
  const handlePress = jest.fn();
  show(<MenuBottomSheet />);
  act(() => openMenuDialog({ titleMenu: 'Opsi', items: [{ label: 'Lihat', handlePress }] }));
  press('Lihat');
  expect(handlePress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Opsi')).toBeNull();
});

describe('the date picker', () => {
  const date = new Date(2024, 4, 20, 10);
  const pick = (request: Partial<DateRequest>) => {
    const stateCallback = jest.fn();
    show(<DatepickerBottomSheet />);
    act(() => openDatepicker({ date, stateCallback, ...request }));
    const wheels = screen.getAllByRole('slider').map(({ props }) => props.accessibilityLabel);
    press('Select');
    expect(screen.queryByText('Select')).toBeNull();
    return [stateCallback.mock.calls[0][0], wheels.length];
  };
  const [minimumDate, maximumDate] = [new Date(2024, 0, 1), new Date(2024, 3, 1)];

  test.each<[string, Partial<DateRequest>, Date, number]>([
    ['hands back the date it was given', {}, date, 3],
    ['keeps to its limits', { minimumDate, maximumDate }, maximumDate, 3],
    ['asks for the time too', { minimumDate, maximumDate, mode: 'datetime' }, maximumDate, 5],
    ['is a plain one with a single limit', { maximumDate, mode: 'time' }, date, 3],
  ])('%s', (_name, request, picked, wheels) => expect(pick(request)).toEqual([picked, wheels]));

  test.each([
    ['decrement', new Date(2024, 1, 20, 10)],
    ['increment', new Date(2024, 5, 30)],
  ])('counts every %s, also before the wheel has scrolled, up to its limit', (actionName, picked) => {
    const stateCallback = jest.fn();
    show(<DatepickerBottomSheet />);
    act(() => openDatepicker({ date, stateCallback, minimumDate, maximumDate: new Date(2024, 5, 30) }));
    for (let step = 0; step < 3; step++)
      fireEvent(screen.getByLabelText('Bulan'), 'accessibilityAction', { nativeEvent: { actionName } });
    press('Select');
    expect(stateCallback).toHaveBeenCalledWith(picked);
  });
});
