import { act, renderHook } from '@testing-library/react-native';
import { getGatewayForwarder } from '@/services/gateway';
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
