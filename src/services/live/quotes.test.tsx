import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { onForegroundChange } from '@/platform/foreground';
import { getGatewayForwarder } from '@/services/gateway';
import { accountScope } from '@/services/scopes';
import { store } from '@/store';
import { setCurrentActiveAccount } from '@/store/session';
import { getQuote, readQuote, refreshQuote, useHasPrice, useQuote, useQuoteFeed } from './quotes';

jest.mock('@/services/gateway', () => ({ getGatewayForwarder: jest.fn() }));
jest.mock('@/platform/foreground', () => ({ isInForeground: () => true, onForegroundChange: jest.fn() }));
jest.useFakeTimers();

const foregroundListeners = jest.mocked(onForegroundChange).mock.calls.map(([listener]) => listener);

const gateway = jest.mocked(getGatewayForwarder);
const second = () => act(() => jest.advanceTimersByTimeAsync(1000));
const quote = (symbol: string, bid: string) => ({ symbol, bid });

const drawn = jest.fn();
const Price = ({ symbol }: { symbol: string }) => {
  const bid = useQuote(symbol)?.bid ?? '-';
  drawn(symbol, bid);
  return <Text>{`${symbol} ${bid}`}</Text>;
};
const Feed = () => {
  useQuoteFeed(['EURUSD', 'XAUUSD', 'USDJPY']);
  return null;
};

beforeEach(() => {
  drawn.mockClear();
  gateway.mockReset();
});

test('one call a second brings all quotes, and draws only what changed', async () => {
  render(
    <>
      <Price symbol="EURUSD" />
      <Price symbol="XAUUSD" />
      <Feed />
    </>,
  );
  expect(screen.getByText('EURUSD -')).toBeTruthy();

  gateway.mockResolvedValue({
    data: [quote('EURUSD', '1.08'), quote('XAUUSD', '2300'), quote('USDJPY', '150')],
  });
  await second();
  expect(gateway).toHaveBeenCalledTimes(1);
  expect(gateway.mock.calls[0]![0]).toEqual({
    mode: 'price',
    symbol: 'EURUSD,XAUUSD,USDJPY',
    identify: true,
  });
  expect(screen.getByText('EURUSD 1.08')).toBeTruthy();
  expect(getQuote('USDJPY')?.bid).toBe('150');

  drawn.mockClear();
  gateway.mockResolvedValue({ data: { 0: quote('EURUSD', '1.08'), 1: quote('XAUUSD', '2301') } });
  await second();
  expect(drawn.mock.calls).toEqual([['XAUUSD', '2301']]);
});

test('a screen full of prices is drawn in turns, each price once', async () => {
  const symbols = Array.from({ length: 30 }, (_, index) => `SYM${index}`);
  render(
    <View>
      {symbols.map((symbol) => (
        <Price key={symbol} symbol={symbol} />
      ))}
    </View>,
  );
  drawn.mockClear();
  gateway.mockResolvedValue({ data: symbols.map((symbol) => quote(symbol, '1')) });
  await second();
  expect(drawn.mock.calls.length).toBeLessThan(30);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(drawn.mock.calls).toEqual(symbols.map((symbol) => [symbol, '1']));
});

test('a symbol that alone is no longer quoted has no price, whatever comes for the others', async () => {
  gateway.mockResolvedValue({ data: [quote('EURUSD', '1.08'), quote('XAUUSD', '2300')] });
  render(<Feed />);
  await second();
  gateway.mockResolvedValue({ data: [quote('XAUUSD', '2301')] });
  await second();
  expect([getQuote('EURUSD'), getQuote('XAUUSD')?.bid]).toEqual([undefined, '2301']);
});

test('the prices of an account that the user left are gone at once', async () => {
  gateway.mockResolvedValue({ data: [quote('EURUSD', '1.08')] });
  render(<Price symbol="EURUSD" />);
  await second();
  act(() => void store.dispatch(setCurrentActiveAccount({ id: '700202' })));
  expect(screen.getByText('EURUSD -')).toBeTruthy();
});

test.each([
  ['a newer one', () => second()],
  ['another account', async () => accountScope.begin()],
])('a quote that was asked for at once yields to %s', async (_what, happen) => {
  gateway.mockResolvedValue({ data: [quote('EURUSD', '1.08')] });
  render(<Price symbol="EURUSD" />);
  await second();
  gateway.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(resolve, 1500, { data: [quote('EURUSD', '1.07')] })),
  );
  void refreshQuote('EURUSD');
  gateway.mockResolvedValue({ data: [quote('EURUSD', '1.09')] });
  await happen();
  const known = getQuote('EURUSD')?.bid;
  gateway.mockResolvedValue({});
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(getQuote('EURUSD')?.bid).toBe(known);
});

const Ticket = () => <Text>{`${useQuote('EURUSD')?.bid ?? 'none'} ${useHasPrice('EURUSD')}`}</Text>;

test('an order goes out at a price of now only', async () => {
  const known = { data: [quote('EURUSD', '1.08')] };
  const after = async (seconds: number, text: string) => {
    for (let passed = 0; passed < seconds; passed++) await second();
    expect(screen.getByText(text)).toBeTruthy();
  };
  gateway.mockResolvedValue(known);
  const { unmount } = render(<Ticket />);
  await after(1, '1.08 true');

  // The price of an earlier visit
  unmount();
  await second();
  gateway.mockRejectedValue({ status: 400 });
  render(<Ticket />);
  await after(0, '1.08 false');
  await after(2, 'none false');

  gateway.mockResolvedValue(known);
  await after(1, '1.08 true');
  gateway.mockResolvedValue({ data: [] });
  await after(1, '1.08 false');
  await after(2, 'none false');

  gateway.mockResolvedValue(known);
  await after(1, '1.08 true');
  gateway.mockRejectedValue({ status: 400 });
  await after(14, '1.08 true');
  await after(3, 'none false');

  gateway.mockResolvedValue(known);
  await after(1, '1.08 true');
  // Back from another app
  act(() => foregroundListeners.forEach((listener) => listener()));
  expect(getQuote('EURUSD')).toBeUndefined();
  await after(1, '1.08 true');
});

test('a poll from before the ticket opened takes no price from it', async () => {
  render(<Price symbol="XAUUSD" />);
  gateway.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(resolve, 500, { data: [quote('XAUUSD', '2300')] })),
  );
  await second();
  render(<Ticket />);
  gateway.mockResolvedValue({ data: [quote('EURUSD', '1.08')] });
  await act(() => refreshQuote('EURUSD'));
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(screen.getByText('1.08 true')).toBeTruthy();
});

test("an order takes no other symbol's price", async () => {
  gateway.mockResolvedValue({ data: [quote('XAUUSD', '2300'), quote('GBPUSD', '1.27')] });
  expect(await readQuote('AUDUSD')).toBeUndefined();
  expect((await readQuote('GBPUSD'))?.bid).toBe('1.27');
});
