import { act, renderHook } from '@testing-library/react-native';
import { getGatewayForwarder } from '@/services/gateway';
import { useAccountSummaryStore } from '@/services/live';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.useFakeTimers();

const gateway = jest.mocked(getGatewayForwarder);
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test('the last figures stay on the next page until newer ones come, however long that takes', async () => {
  gateway.mockResolvedValue({ data: { balance: '25283.89', 'margin free': 21000 } });
  const former = renderHook(() => useAccountSummaryStore());
  await pass(1);
  former.unmount();
  await pass(1);

  gateway.mockReturnValue(new Promise(() => {}));
  const { result } = renderHook(() => useAccountSummaryStore());
  await pass(10);
  expect(result.current).toMatchObject({ balance: 25283.89, margin_free: 21000 });
});
