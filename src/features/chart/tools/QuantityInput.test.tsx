import { fireEvent, screen } from '@testing-library/react-native';
import { renderRoute } from '@/services/testing';
import { store } from '@/store';
import { setUser } from '@/store/session';
import { QuantityInput } from './QuantityInput';

test.each([
  ['0.1', undefined, '0.2'],
  ['1', undefined, '2'],
  ['2', '1', '3'],
])('a company steps from %s down to %s and up to %s', (value, ...expected) => {
  store.dispatch(setUser({ corporate_info: { is_corporate: true } }));
  const onValueChange = jest.fn();
  const Page = () => <QuantityInput value={value} onValueChange={onValueChange} />;
  renderRoute('symbolDetail', { symbolDetail: Page });
  const after = (name: string) => {
    onValueChange.mockClear();
    fireEvent.press(screen.getByRole('button', { name }));
    return onValueChange.mock.lastCall?.[0];
  };
  expect([after('Kurangi lot'), after('Tambah lot')]).toEqual(expected);
});
