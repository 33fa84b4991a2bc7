import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import type { NetworkNotice } from '@/store/general';
import { openNetworkAlert } from '@/store/overlays';
import { NetworkAlertBottomSheet } from './NetworkAlertBottomSheet';

const show = (notice: NetworkNotice) => {
  act(() => openNetworkAlert(notice));
  render(
    <Provider store={store}>
      <NetworkAlertBottomSheet />
    </Provider>,
  );
};

test.each<[NetworkNotice['type'], string, number]>([
  ['no-connection', 'Coba Lagi', 1],
  [undefined, 'Kembali', 0],
])('with the type %s the button "%s" runs the operation again %s times', (type, name, times) => {
  const retryCallback = jest.fn(() =>
    expect(store.getState().generalReducer.networkBottomSheet.visible).toBe(false),
  );
  show({ type, retryCallback });
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(retryCallback).not.toHaveBeenCalled();

  act(() => openNetworkAlert({ type, retryCallback }));
  const button = screen.getByRole('button', { name });
  // The second tap of a double tap can come before the notice has gone.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(retryCallback).toHaveBeenCalledTimes(times);
  expect(screen.queryByRole('heading')).toBeNull();
});

test('after an interrupted transaction it says where to look', () => {
  show({ screen: 'ChartScreen' });
  expect(
    screen.getByText('Mohon cek halaman Order untuk memastikan status Open Order Anda.'),
  ).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Mengerti' }));
  expect(screen.queryByRole('heading')).toBeNull();
});
