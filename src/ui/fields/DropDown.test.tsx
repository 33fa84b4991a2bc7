import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { store } from '@/store';
import { closeAlert } from '@/store/overlays';
import { DropDown, type DropDownHandle } from './DropDown';

const asked = () => store.getState().generalReducer.selectBottomSheet;
const alert = () => store.getState().generalReducer.alertBottomSheet;
const press = () => fireEvent.press(screen.getByTestId('inp_dropdown'));
const choose = (value: string | number) => act(() => asked().stateCallback(value));

const cities = [
  { value: 1, label: 'Bandung', kodepos: '40111' },
  { value: '1', label: 'Bogor', kodepos: '16111' },
];

test('what was chosen is told once, with all that is known of it', () => {
  const onChangeItem = jest.fn();
  render(
    <DropDown
      items={cities}
      defaultValue={{ label: 'Jakarta' }}
      placeholder="-Pilih Kota Anda-"
      onChangeItem={onChangeItem}
    />,
  );
  expect(screen.getByText('Jakarta')).toBeOnTheScreen();
  press();
  expect(asked()).toMatchObject({ visible: true, selectedItem: null, placeholder: 'Cari Kota ' });
  choose('1');
  choose('1');
  expect(onChangeItem.mock.calls).toEqual([[cities[1]]]);
  expect(screen.getByText('Bogor')).toBeOnTheScreen();
  press();
  expect(asked().selectedItem).toBe('1');
});

test('a screen fills and empties the field', () => {
  const field = createRef<DropDownHandle>();
  const onChangeItem = jest.fn();
  render(<DropDown ref={field} items={cities} defaultValue={cities[0]} onChangeItem={onChangeItem} />);
  act(() => field.current?.selectItem(null));
  expect(onChangeItem).not.toHaveBeenCalled();
  expect(screen.getByText('Bandung')).toBeOnTheScreen();

  act(() => field.current?.selectItem('1'));
  act(() => field.current?.selectItem(null));
  act(() => field.current?.selectItem(404));
  const nothing = { value: null, label: '' };
  expect(onChangeItem.mock.calls).toEqual([[cities[1]], [nothing], [nothing]]);
  expect(screen.getByText('Please Select')).toBeOnTheScreen();
});

test('entries of groups are told apart by their headers', () => {
  const group = (label_header: string, id: number) => ({
    id,
    label_header,
    list_sub_item: [[{ id, label_header, sub_label: 'Umum', value: 0 }]],
  });
  const groups = [group('Akun', 1), group('Deposit', 2)];
  const onChangeItem = jest.fn();
  render(<DropDown dropdownWithHeader items={groups} onChangeItem={onChangeItem} />);
  press();
  const { stateCallback } = store.getState().generalReducer.selectHeaderBottomSheet;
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
