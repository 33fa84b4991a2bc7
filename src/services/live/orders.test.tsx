import { act, renderHook } from '@testing-library/react-native';
import { getGatewayForwarder } from '@/services/gateway';
import { store } from '@/store';
import { setCloseOrderModal, setCloseOrderProfit } from '@/store/general';
import { takeOutOrder, useOrderStore } from './orders';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.useFakeTimers();

const gateway = jest.mocked(getGatewayForwarder);
const second = () => act(() => jest.advanceTimersByTimeAsync(1000));
const reply = (...profits: string[]) => ({
  data: profits.map((profit, index) => ({ ticket: index + 1, profit })),
  total_nett_profit: '-1,234.50',
});

test('each list is one call; orders that stay as they are stay the same objects', async () => {
  gateway.mockImplementation(async (payload) => (payload?.type === 'open' ? reply('1', '2') : {}));
  const open = renderHook(() => useOrderStore()).result;
  const pending = renderHook(() => useOrderStore({ type: 'pending', symbol: 'EURUSD' })).result;
  expect(open.current).toBeUndefined();

  await second();
  expect(gateway).toHaveBeenCalledTimes(2);
  expect(open.current).toMatchObject({ orders: [{ ticket: 1 }, { ticket: 2 }], PL: -1234.5 });
  expect(pending.current).toEqual({ orders: [], PL: 0 });

  const [first, last] = open.current!.orders;
  gateway.mockResolvedValue(reply('1', '3'));
  await second();
  expect(open.current!.orders[0]).toBe(first);
  expect(open.current!.orders[1]).not.toBe(last);

  act(() => takeOutOrder(1));
  expect(open.current!.orders).toMatchObject([{ ticket: 2 }]);
});

const modal = () => store.getState().generalReducer.closeOrderModal;
const accept = (type_order: 'open' | 'pending', close_ticket: number) =>
  act(() => {
    store.dispatch(setCloseOrderModal({ close_ticket, type_order }));
    store.dispatch(setCloseOrderProfit({ closeId: type_order }));
  });

test('the order in the close modal follows the list', async () => {
  gateway.mockResolvedValue(reply('1', '2'));
  const { result } = renderHook(() => useOrderStore());
  await second();
  store.dispatch(setCloseOrderModal({ activeTrade: result.current!.orders[1] }));
  gateway.mockResolvedValue(reply('1', '7'));
  await second();
  expect(modal().activeTrade).toEqual({ ticket: 2, profit: '7' });
});

test('a closed order stays away until a poll sent after the close lists its rest', async () => {
  gateway.mockResolvedValue(reply('1', '2'));
  const { result } = renderHook(() => useOrderStore());
  await second();
  gateway.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 500, reply('1', '2'))));
  await second();

  accept('open', 2);
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(result.current!.orders).toMatchObject([{ ticket: 1 }]);
  expect(modal().close_ticket).toBe(2);

  await second();
  expect(result.current!.orders).toHaveLength(2);
  expect(modal().close_ticket).toBe('');
});

test('after a deletion the pending list loads again', async () => {
  gateway.mockResolvedValue(reply('1'));
  const { result } = renderHook(() => useOrderStore({ type: 'pending' }));
  await second();
  accept('pending', 1);
  expect(result.current).toBeUndefined();
});
