import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { alertError, showToast } from '@/store/overlays';
import { RootToast } from './RootToast';

jest.useFakeTimers();
const show = () =>
  render(
    <Provider store={store}>
      <RootToast />
    </Provider>,
  );
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a second toast within three seconds takes the place of the first, for its own three seconds', () => {
  show();
  act(() => showToast('Pertama'));
  wait(2000);
  act(() => showToast('Kedua', 'error'));
  expect(screen.queryByText('Pertama')).toBeNull();
  wait(2000);
  expect(screen.getByText('Kedua')).toBeOnTheScreen();
  wait(1000);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(store.getState().generalReducer.toastController.visible).toBe(false);
});

test('an error takes other toasts off the screen, but no error', () => {
  show();
  for (const type of ['success', 'info'] as const) {
    act(() => showToast('Tersimpan', type));
    act(() => alertError('Ditolak'));
    expect(screen.queryByText('Tersimpan')).toBeNull();
  }
  act(() => showToast('Sesi Anda berakhir', 'error'));
  act(() => alertError('Ditolak'));
  expect(screen.getByText('Sesi Anda berakhir')).toBeOnTheScreen();
});
