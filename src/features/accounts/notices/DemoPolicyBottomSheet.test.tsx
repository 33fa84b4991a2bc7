import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { onBackPress } from '@/platform/input/backButton';
import { navigate } from '@/services/navigation';
import { advanceTime, type Answer, general, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setDemoInvalidPolicy } from '@/store/general';
import { DemoPolicyBottomSheet } from './DemoPolicyBottomSheet';

jest.mock('@/services/navigation');

const showSheet = async (answer: Answer) => {
  const calls = serve((path) => (path === '/v3/account/submit-privacy-policy' ? answer : 'unreachable'));
  jest.useFakeTimers({ now: new Date(2025, 1, 3) });
  resetApp();
  await signedIn();
  store.dispatch(setDemoInvalidPolicy(true));
  render(
    <Provider store={store}>
      <DemoPolicyBottomSheet />
    </Provider>,
  );
  return calls;
};

it('takes the consent once, and closes', async () => {
  const calls = await showSheet([200, { status: 1 }]);
  fireEvent.press(screen.getByText('Setuju'));
  fireEvent.press(screen.getByRole('button'));
  await advanceTime(0);
  expect(calls.filter(({ method }) => method === 'POST').map(({ body }) => body)).toEqual([
    { is_agree: 1, submit_date: '2025-02-03' },
  ]);
  expect(general().toastController.message).toContain('Berhasil menyetujui');
  expect(screen.queryByText('Setuju')).toBeNull();
});

it('stays after a failure and at the back button', async () => {
  const pageBelow = jest.fn(() => true);
  onBackPress(pageBelow);
  await showSheet([400]);
  fireEvent.press(screen.getByText('Setuju'));
  await advanceTime(1000);
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(pageBelow).not.toHaveBeenCalled();
  expect(screen.getByText('Setuju')).toBeTruthy();
});

it('leads to the terms', async () => {
  await showSheet('silent');
  fireEvent.press(screen.getByText('di sini'));
  expect(navigate).toHaveBeenCalledWith('staticPage', { slug: 'terms-condition' });
  expect(general().isDemoPolicyInvalid).toBe(false);
});
