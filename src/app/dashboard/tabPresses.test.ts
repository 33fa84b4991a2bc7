import type { ProductRecord } from '@/model/market';
import { getCurrentRoute, innerJump, navigate, type TabName } from '@/services/navigation';
import { loadProducts } from '@/services/session';
import { requestMetaAccessToken } from '@/services/session/account/gatewayToken';
import { store } from '@/store';
import { setAvailableProducts, setCheckMetaTokenResult, setTradeableSymbol } from '@/store/session';
import { pressTab } from './tabPresses';

jest.mock('@/services/navigation');
jest.mock('@/services/session/account/accountData');
jest.mock('@/services/session/account/gatewayToken');

const gold = { product: 'GOLD', product_symbol: 'XAUUSD', symbols: ['XAUUSD.m'] } as unknown as ProductRecord;

const highlight = jest.fn();
const press = (tab: TabName) => {
  pressTab(tab, highlight);
  jest.advanceTimersByTime(500);
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(setAvailableProducts([gold]));
  store.dispatch(setTradeableSymbol(['XAUUSD.m']));
});

test.each<TabName>(['Home', 'Market', 'Order', 'More'])('%s selects its tab', (tab) => {
  press(tab);
  expect(innerJump).toHaveBeenCalledWith(tab);
});

test('Trade opens the page of the first product that can be traded', () => {
  press('Trade');
  const product = { symbolId: 'XAUUSD.m', productId: 'GOLD', productSymbol: 'XAUUSD', directEmitter: true };
  expect(navigate).toHaveBeenCalledWith('symbolDetail', product);
  expect(innerJump).not.toHaveBeenCalled();
});

test('Order is lit at once, gives its lists half a second, and yields to another tab', () => {
  pressTab('Order', highlight);
  jest.advanceTimersByTime(499);
  expect(innerJump).not.toHaveBeenCalled();
  expect(highlight).toHaveBeenLastCalledWith('Order');
  press('More');
  expect(jest.mocked(innerJump).mock.calls).toEqual([['More']]);
  expect(highlight).toHaveBeenLastCalledWith();
});

describe('without a product to trade', () => {
  beforeEach(() => {
    store.dispatch(setTradeableSymbol([]));
  });

  test('the products are read before the page opens, unless the user has left by then', async () => {
    const readGold = async () => {
      store.dispatch(setTradeableSymbol(['XAUUSD.m']));
      return undefined;
    };
    jest.mocked(loadProducts).mockImplementationOnce(readGold);
    press('Trade');
    await jest.runAllTimersAsync();
    expect(navigate).toHaveBeenCalledTimes(1);

    store.dispatch(setTradeableSymbol([]));
    jest.mocked(loadProducts).mockImplementationOnce(readGold);
    jest.mocked(getCurrentRoute).mockReturnValueOnce({ name: 'Home', key: 'Home-1' });
    press('Trade');
    await jest.runAllTimersAsync();
    expect(navigate).toHaveBeenCalledTimes(1);
  });

  test('Trade says so, and the other tabs open', async () => {
    press('Trade');
    await jest.runAllTimersAsync();
    expect(navigate).not.toHaveBeenCalled();
    expect(store.getState().generalReducer.networkBottomSheet.visible).toBe(true);
    press('Market');
    press('Order');
    expect(jest.mocked(innerJump).mock.calls).toEqual([['Market'], ['Order']]);
  });
});

test.each<TabName>(['Market', 'Trade', 'Order'])('%s waits for the gateway to know the client', (tab) => {
  store.dispatch(setCheckMetaTokenResult(false));
  press(tab);
  expect(innerJump).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();

  const [onReady] = jest.mocked(requestMetaAccessToken).mock.lastCall ?? [];
  onReady?.();
  jest.advanceTimersByTime(500);
  expect([...jest.mocked(innerJump).mock.calls, ...jest.mocked(navigate).mock.calls]).toHaveLength(1);
});
