import { act, fireEvent, screen } from '@testing-library/react-native';
import type { FilterOption } from '@/model/filter';
import { navigate } from '@/services/navigation';
import { renderRoute, resetApp } from '@/services/testing';
import Filter from './Filter';

const data = [
  { name: 'Semua', value: 0 },
  { name: 'Pemula', value: 1, active: 1 },
  { name: 'Mahir', value: 2 },
];
const selectAll = { multipleSelect: true, useSelectAll: true };

test.each<[string, object, string[], string, number[] | undefined]>([
  ['the whole group is preselected', {}, [], 'Simpan', [0]],
  ['a level is preselected', { level: 2 }, [], 'Simpan', [2]],
  ['a single choice is replaced', { level: 2 }, ['Pemula'], 'Simpan', [1]],
  ['an empty choice cannot be saved', { level: 2 }, ['Mahir'], 'Simpan', undefined],
  ['pressed options follow the active ones', selectAll, ['Mahir', 'Semua'], 'Simpan', [1, 2, 0]],
  ['a given list goes before the active ones', { ...selectAll, tutorialLevel: [] }, ['Mahir'], 'Simpan', [2]],
  ['all are chosen at once', selectAll, ['Pilih Semua'], 'Simpan', [0, 1, 2]],
  ['a reset hands back the whole group', { level: 2 }, [], 'Reset', [0]],
])('%s', (_case, params, presses, button, expected) => {
  resetApp();
  const callback = jest.fn<void, [FilterOption[]]>();
  jest.spyOn(console, 'error').mockImplementation(() => {}); // There is no page to go back to.
  renderRoute('Filter', { Filter }, { listData: [{ title: 'Level', data }], callback, ...params });
  for (const name of presses) fireEvent.press(screen.getByRole('checkbox', { name }));
  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(callback.mock.calls[0]?.[0].map(({ value }) => value)).toEqual(expected);
});

test('a filter page to which another list returns starts with that list’s choice', () => {
  resetApp();
  const listData = [{ title: 'Produk', data: [{ name: 'Emas', value: 'XAUUSD' }] }];
  renderRoute('Filter', { Filter }, { listData, callback: jest.fn() });
  fireEvent.press(screen.getByRole('checkbox', { name: 'Emas' }));
  act(() => navigate('Filter', { listData: [{ title: 'Level', data }], callback: jest.fn() }));
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName('Semua');
});
