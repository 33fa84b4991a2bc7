import { act, renderHook } from '@testing-library/react-native';
import { getGatewayForwarder } from '@/services/gateway';
import { store } from '@/store';
import { setCloseOrderModal } from '@/store/general';
import { getOrder, readOrders, takeOrders, useOrderStore } from './orders';
import { isTaken } from './takenOrders';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.useFakeTimers();

const gateway = jest.mocked(getGatewayForwarder);
const second = () => act(() => jest.advanceTimersByTimeAsync(1000));
const reply = (...profits: string[]) => ({
  data: profits.map((profit, index) => ({ ticket: index + 1, cmd: 'buy', profit })),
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
});

test('an order that comes without its side is listed all the same', async () => {
  gateway.mockResolvedValue({ data: [{ ticket: '1', profit: '-5' }, { profit: '2' }] });
  const { result } = renderHook(() => useOrderStore({ symbol: 'USDJPY' }));
  await second();
  expect(result.current?.orders).toEqual([{ ticket: 1, cmd: '', profit: '-5', hedge_pair: [] }]);
});

test('the price of an order is that of a list which is still read', async () => {
  const listed = (current_price: string) => ({ data: [{ ticket: 1, cmd: 'buy', current_price }] });
  gateway.mockResolvedValue(listed('1.08'));
  const former = renderHook(() => useOrderStore({ symbol: 'GBPUSD' }));
  await second();
  former.unmount();
  await second();
  gateway.mockResolvedValue(listed('1.09'));
  renderHook(() => useOrderStore({ symbol: 'GBPUSD', reason: '2' }));
  await second();
  expect(getOrder(1)?.current_price).toBe('1.09');
});

const modal = () => store.getState().generalReducer.closeOrderModal;

test('the order in the close modal follows the list', async () => {
  gateway.mockResolvedValue(reply('1', '2'));
  const { result } = renderHook(() => useOrderStore());
  await second();
  store.dispatch(setCloseOrderModal({ activeTrade: result.current!.orders[1] }));
  gateway.mockResolvedValue(reply('1', '7'));
  await second();
  expect(modal().activeTrade).toMatchObject({ ticket: 2, profit: '7' });
});

test.each([
  ['closed', true, [1]],
  ['refused', false, [1, 2]],
])(
  'an order that is %s stays taken until a list that was asked for afterwards',
  async (_end, isDone, listed) => {
    gateway.mockResolvedValue(reply('1', '2'));
    const list = renderHook(() => useOrderStore()).result;
    const tickets = () => list.current!.orders.map(({ ticket }) => ticket);
    await second();
    let answer = (_reply: object) => {};
    gateway.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
    await second();

    let reportOutcome = (_isDone: boolean) => {};
    act(() => void (reportOutcome = takeOrders([2])));
    expect([tickets(), isTaken(2)]).toEqual([[1, 2], true]);
    act(() => reportOutcome(isDone));
    await act(async () => answer(reply('1', '2')));
    expect([tickets(), isTaken(2)]).toEqual([listed, true]);

    // What is left of a partial close can be closed in turn.
    await second();
    expect([tickets(), isTaken(2)]).toEqual([[1, 2], false]);
  },
);

test('a late list frees no order that is being closed again since', async () => {
  takeOrders([2])(false);
  let answer = (_reply: object) => {};
  gateway.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  const read = readOrders();
  takeOrders([2]);
  answer(reply('1', '2'));
  await read;
  expect(isTaken(2)).toBe(true);
});
