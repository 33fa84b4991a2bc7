import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { io } from 'socket.io-client';
import { leaveSession } from '@/services/storedSession/end';
import { storeAccessTokenObj } from '@/services/storedSession/tokens';
import { advanceTime, resetApp, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setInLoginSession } from '@/store/session';
import { useNotificationEvents, useSocket } from './notificationSocket';

jest.mock('socket.io-client', () => ({
  io: jest.fn(() => ({
    on: jest.fn(),
    off: jest.fn().mockReturnThis(),
    emit: jest.fn(),
    disconnect: jest.fn(),
  })),
}));
jest.useFakeTimers();

const Switcher = () => {
  useSocket();
  return null;
};
const Home = () => {
  useNotificationEvents(() => {});
  return null;
};
const app = (hasHome: boolean) => (
  <Provider store={store}>
    <Switcher />
    {hasHome && <Home />}
  </Provider>
);
const sockets = () => jest.mocked(io).mock.results.map(({ value }) => value);

test('one connection lasts from the sign-in to the end of the session, and its events wait for Home', async () => {
  resetApp();
  await signedIn();
  const { rerender } = await render(app(false));
  expect(sockets()).toEqual([]);

  await act(async () => store.dispatch(setInLoginSession(true)));
  const [first] = sockets();
  first.on.mock.calls[0][1]({ event_code: 'ALL-EVENT-NOTIFICATION', data: [{ unique_id: '7' }] });
  await rerender(app(true));
  await rerender(app(true));
  expect(sockets()).toHaveLength(1);
  expect(first.emit.mock.calls).toEqual([
    ['notifications', 'join'],
    ['notifications', 'mark-as-sent', { unique_id: '7' }],
  ]);

  await storeAccessTokenObj({ access_token: 'renewed' });
  expect(first.disconnect).toHaveBeenCalled();
  const { auth } = jest.mocked(io).mock.calls[1]![1]!;
  expect(await new Promise(auth as (send: (value: unknown) => void) => void)).toEqual({ token: 'renewed' });

  await act(async () => void leaveSession());
  await advanceTime(1000);
  expect(sockets()[1].disconnect).toHaveBeenCalled();
  expect(sockets()).toHaveLength(2);
});
