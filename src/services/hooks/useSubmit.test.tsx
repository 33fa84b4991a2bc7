import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import type { ApiReply } from '@/model/api';
import { isOnline } from '@/platform/network';
import { CONNECTION_TEXT } from '@/pure/replies';
import { GATEWAY_NOT_READY, TIMEOUT_MARKER } from '@/services/request';
import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { closeAlertBottomSheet, closeNetworkBottomSheet } from '@/store/general';
import { removeToastController } from '@/store/overlays';
import { setUser } from '@/store/session';
import { useSubmit } from './useSubmit';

jest.mock('@/platform/network', () => ({ isOnline: jest.fn() }));
jest.useFakeTimers();

const isFocused = jest.fn();
const page = { isFocused, addListener: () => () => {} } as unknown;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={page as ComponentProps<typeof NavigationContext>['value']}>
    {children}
  </NavigationContext>
);

const send = jest.fn();
const onDone = jest.fn();
const open = (options?: Parameters<typeof useSubmit>[1]) => {
  const { result } = renderHook(() => useSubmit(send, { onDone, ...options }), { wrapper });
  return {
    tap: (times = 1) =>
      act(async () => {
        for (let tap = 0; tap < times; tap++) void result.current[0]('fields');
      }),
    isBusy: () => result.current[1],
  };
};
const toast = () => store.getState().generalReducer.toastController.message;
const notices = () => {
  const { alertBottomSheet, networkBottomSheet } = store.getState().generalReducer;
  if (alertBottomSheet.visible) return alertBottomSheet.description;
  return networkBottomSheet.visible ? (networkBottomSheet.screen ?? 'connection') : 'none';
};

beforeEach(() => {
  jest.clearAllMocks();
  send.mockReset().mockResolvedValue({ status: 1 });
  isFocused.mockReturnValue(true);
  jest.mocked(isOnline).mockResolvedValue(true);
  store.dispatch(setUser({ personal_info: { user_id: 7 } }));
  store.dispatch(closeAlertBottomSheet());
  store.dispatch(closeNetworkBottomSheet());
  removeToastController();
});

test('a double tap sends once, and the button is free again a second after the end', async () => {
  const { tap, isBusy } = open();
  await tap(2);
  expect(send.mock.calls).toEqual([['fields']]);
  expect(onDone).toHaveBeenCalledWith({ status: 1 });
  expect(isBusy()).toBe(true);
  await tap();
  expect(send).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(1000));
  expect(isBusy()).toBe(false);
  await tap();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a refused form can be sent again at once, also after the clock was set back', async () => {
  send.mockImplementationOnce(async () => {
    jest.setSystemTime(Date.now() - 3_600_000);
    return { status: 0 };
  });
  const { tap, isBusy } = open();
  await tap();
  act(() => jest.advanceTimersByTime(500));
  expect(isBusy()).toBe(false);
});

test('a flow that is left while it is sent, and opened anew, is not sent again', async () => {
  let refuse = (_reply: ApiReply) => {};
  send.mockImplementationOnce(() => new Promise((resolve) => (refuse = resolve)));
  const flow = ['referralDocuments'] as const;
  await open({ flow }).tap();
  const reopened = open({ flow });
  await reopened.tap();
  expect(send).toHaveBeenCalledTimes(1);
  expect(toast()).toMatch('masih diproses');

  await act(async () => refuse({ status: 0 }));
  await reopened.tap();
  expect(send).toHaveBeenCalledTimes(2);
});

test('after a refusal the button is free as soon as no second tap of a double tap can follow', async () => {
  send.mockResolvedValue({ status: 0 });
  const { tap, isBusy } = open();
  await tap(2);
  expect([send.mock.calls.length, isBusy()]).toEqual([1, true]);
  act(() => jest.advanceTimersByTime(500));
  expect(isBusy()).toBe(false);
});

test('with a guard for each item, one does not wait for another, and a later tap learns why it sends nothing', async () => {
  const replies: ((reply: ApiReply) => void)[] = [];
  send.mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  const { result } = renderHook(() => useSubmit(send, { perItem: true }), { wrapper });
  const tap = (id: number) => act(async () => void result.current[0]({ id }));
  await tap(1);
  await tap(1);
  expect(toast()).toBe('');
  await tap(2);
  expect(send.mock.calls).toEqual([[{ id: 1 }], [{ id: 2 }]]);

  await act(async () => replies[1]!({ status: 1 }));
  act(() => jest.advanceTimersByTime(1000));
  const isSending = result.current[2];
  expect([isSending({ id: 1 }), isSending({ id: 2 })]).toEqual([true, false]);
  await tap(1);
  expect(send).toHaveBeenCalledTimes(2);
  expect(toast()).toMatch('masih diproses');
});

const refusal = (id: string) => ({ status: 0, errors: [{ message: { id } }] });
test.each([
  ['a refused reply', () => Promise.resolve(refusal('Saldo kurang')), {}, 'Saldo kurang'],
  [
    'a refusal by status',
    () => Promise.reject({ status: 422, data: refusal('Saldo kurang') }),
    {},
    'Saldo kurang',
  ],
  [
    'the gateway’s refusal',
    () => Promise.reject({ status: 400, data: { errors: 'Invalid SL price' } }),
    {},
    'Invalid SL price',
  ],
  [
    'a text in `errors.message`',
    () => Promise.resolve({ status: 0, errors: { message: 'Tutup' } }),
    {},
    'Tutup',
  ],
  [
    'a record in place of a text',
    () => Promise.resolve({ status: 0, errors: { message: { id: { amount: 'Salah' } } } }),
    {},
    CONNECTION_TEXT,
  ],
  ['a refusal without a text', () => Promise.reject({ status: 404, data: undefined }), {}, CONNECTION_TEXT],
  [
    'an order before the gateway is ready',
    () => Promise.reject(GATEWAY_NOT_READY),
    { screen: 'TradeScreen' },
    GATEWAY_NOT_READY,
  ],
  ['a time-out', () => Promise.reject(TIMEOUT_MARKER), {}, 'connection'],
  ['a time-out of money', () => Promise.reject(TIMEOUT_MARKER), { screen: 'WithDraw' }, 'WithDraw'],
  ['a lost connection of money', () => Promise.reject('Network Error'), { screen: 'OverBook' }, 'OverBook'],
  [
    'a gateway that gave up on money',
    () => Promise.reject({ status: 504 }),
    { screen: 'WithDraw' },
    'WithDraw',
  ],
  ['a forced sign-out', () => Promise.resolve(undefined), {}, 'none'],
] as const)('%s is no success', async (_, answer, options, notice) => {
  send.mockImplementation(answer);
  const { tap, isBusy } = open(options);
  await tap();
  expect(onDone).not.toHaveBeenCalled();
  expect(notices()).toBe(notice);
  act(() => jest.advanceTimersByTime(1000));
  expect(isBusy()).toBe(false);
});

test('a session that ends while the connection is looked at takes the form with it', async () => {
  jest.mocked(isOnline).mockImplementationOnce(async () => {
    sessionScope.begin();
    return true;
  });
  await open().tap();
  expect(send).not.toHaveBeenCalled();
});

test('offline, nothing is sent until the notice’s button sends it', async () => {
  jest.mocked(isOnline).mockResolvedValueOnce(false);
  const { tap, isBusy } = open();
  await tap();
  expect(send).not.toHaveBeenCalled();
  expect(isBusy()).toBe(false);

  const { type, retryCallback } = store.getState().generalReducer.networkBottomSheet;
  expect(type).toBe('no-connection');
  await act(async () => retryCallback!());
  expect(send).toHaveBeenCalledWith('fields');
});

test.each([
  ['a success', {}, { status: 1 }, 'done', 'none'],
  ['a refusal', {}, refusal('Saldo kurang'), 'refused', 'Saldo kurang'],
  [
    'a refusal that the page shows itself',
    { onRefused: () => {} },
    refusal('Saldo kurang'),
    'refused',
    'Saldo kurang',
  ],
  ['a time-out', {}, null, 'unknown', 'connection'],
  ['a time-out of money', { screen: 'WithDraw' }, null, 'unknown', 'WithDraw'],
] as const)(
  'on a covered page the caller and the user still get %s',
  async (_, options, reply, end, notice) => {
    isFocused.mockReturnValue(false);
    send.mockImplementation(() => (reply ? Promise.resolve(reply) : Promise.reject(TIMEOUT_MARKER)));
    const onSettled = jest.fn();
    const { result } = renderHook(() => useSubmit(send, { onDone, onSettled, ...options }), { wrapper });
    const outcome = await act(() => result.current[0]());
    expect(outcome).toMatchObject({ end });
    expect(onSettled.mock.calls).toEqual([[outcome, []]]);
    expect(onDone).not.toHaveBeenCalled();
    expect(notices()).toBe(notice);
  },
);

test('nothing follows for another user', async () => {
  send.mockImplementation(() =>
    sessionScope.run(async () => {
      sessionScope.begin();
      return { status: 1 };
    }),
  );
  await open().tap();
  expect(onDone).not.toHaveBeenCalled();
});

test('someone who isn’t signed in reads why they were refused', async () => {
  store.dispatch(setUser(null));
  for (const [status, notice] of [
    [401, 'Token habis'],
    [503, 'none'],
  ] as const) {
    send.mockRejectedValueOnce({ status, data: refusal('Token habis') });
    await open().tap();
    expect(notices()).toBe(notice);
    store.dispatch(closeAlertBottomSheet());
  }
});
