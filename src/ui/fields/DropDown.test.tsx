import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { closeAlert } from '@/store/overlays';
import { DropDown } from './DropDown';

const asked = () => store.getState().generalReducer.selectBottomSheet;
const alert = () => store.getState().generalReducer.alertBottomSheet;
const press = () => fireEvent.press(screen.getByTestId('inp_dropdown'));
const choose = (value: string | number) => act(() => asked().stateCallback(value));

const cities = [
  { value: 1, label: 'Bandung', kodepos: '40111' },
  { value: 2, label: 'Bogor', kodepos: '16111' },
];

test('shows its value and nothing else, and reports a new choice with the whole option', () => {
  const onChangeItem = jest.fn();
  const field = (value: string | null) => (
    <DropDown items={cities} value={value} placeholder="-Pilih Kota Anda-" onChangeItem={onChangeItem} />
  );
  // Servers send the same id sometimes as a text, sometimes as a number.
  render(field('2'));
  expect(screen.getByText('Bogor')).toBeOnTheScreen();
  press();
  expect(asked()).toMatchObject({ visible: true, selectedItem: 2, placeholder: 'Cari Kota ' });
  choose(2);
  choose(1);
  expect(onChangeItem.mock.calls).toEqual([[cities[0]]]);
  expect(screen.getByText('Bogor')).toBeOnTheScreen();
  screen.rerender(field(null));
  expect(screen.getByText('-Pilih Kota Anda-')).toBeOnTheScreen();
});

test.each([
  ['is cleared', { items: cities }, [[null]]],
  ['stays until there is a list', { items: [] }, []],
  ['stays while the list is loading', { items: cities, loading: true }, []],
  ['stays in a read-only field', { items: cities, disabled: true }, []],
])('a value that the list lacks %s', (_name, props, calls) => {
  const onValueChange = jest.fn();
  render(<DropDown value={404} onValueChange={onValueChange} {...props} />);
  expect(onValueChange.mock.calls).toEqual(calls);
});

test('entries of groups are told apart by their headers', () => {
  const group = (label_header: string, id: number) => ({
    id,
    label_header,
    list_sub_item: [[{ id, label_header, sub_label: 'Umum', value: 0 }]],
  });
  const groups = [group('Akun', 1), group('Deposit', 2)];
  const onChangeItem = jest.fn();
  render(<DropDown dropdownWithHeader items={groups} groupId={1} value={0} onChangeItem={onChangeItem} />);
  press();
  const { stateCallback, selectedItem } = store.getState().generalReducer.selectHeaderBottomSheet;
  expect(selectedItem?.label_header).toBe('Akun');
  act(() => stateCallback(groups[1]!.list_sub_item[0]![0]!));
  expect(onChangeItem).toHaveBeenCalledWith({ value: 0, label: 'Umum', label_header: 'Deposit', id: 2 });
});

test.each([
  ['an empty list', { items: [] }, 'Please Select Previous Field.'],
  ['no list', { items: null, alertMessage: 'Pilih provinsi dulu.' }, 'Pilih provinsi dulu.'],
  ['a disabled field', { items: [], disabled: true }, undefined],
])('%s opens an alert at most', (_name, props, description) => {
  closeAlert();
  render(<DropDown {...props} />);
  press();
  expect(alert()).toMatchObject({ visible: !!description, ...(description && { description }) });
});

test('a field that leads elsewhere does so while it is disabled too', () => {
  const onlyPress = jest.fn();
  render(<DropDown disabled onlyPress={onlyPress} />);
  press();
  expect(onlyPress).toHaveBeenCalledWith();
});
