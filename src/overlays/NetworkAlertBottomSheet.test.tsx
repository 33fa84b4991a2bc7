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

test.each<[NetworkNotice['type'], number]>([
  ['no-connection', 1],
  [undefined, 0],
])('with the type %s the button runs the operation again %s times', (type, times) => {
  const retryCallback = jest.fn(() =>
    expect(store.getState().generalReducer.networkBottomSheet.visible).toBe(false),
  );
  show({ type, retryCallback });
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(retryCallback).not.toHaveBeenCalled();

  act(() => openNetworkAlert({ type, retryCallback }));
  fireEvent.press(screen.getByRole('button', { name: 'Kembali' }));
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
