import type { ChartCommand } from '@/model/chartMessages';
import type { PriceTick, ProductRecord, TradeOrder } from '@/model/market';
import { resetApp, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setAvailableProducts, setCheckMetaTokenResult, setCurrentActiveAccount } from '@/store/session';

export const SYMBOL = 'EURUSD.m';

export const order = (fields: Partial<TradeOrder> = {}) =>
  ({
    ticket: 7,
    symbol: SYMBOL,
    cmd: 'buy',
    volume: '1.00',
    open_price: '1.10000',
    SL: '0.000000',
    TP: '0.000000',
    expired_time: '0000.00.00 00:00:00',
    digits: 5,
    ...fields,
  }) as TradeOrder;

export const quote = (bid: number) =>
  ({
    symbol: SYMBOL,
    bid: bid.toFixed(5),
    ask: (bid + 0.0002).toFixed(5),
    digit: 5,
    poin_increment: 1,
    poin_usd: 0.1,
  }) as PriceTick;

/** A signed-in client with a live account that may trade `SYMBOL`. */
export const startTrader = async () => {
  resetApp();
  await signedIn();
  store.dispatch(setCurrentActiveAccount({ id: '700201', live_id: 4201, server: 'mt4', usergroup: 'live' }));
  store.dispatch(setCheckMetaTokenResult(true));
  store.dispatch(
    setAvailableProducts([{ label: 'EUR/USD', type: 'FOREX', symbols: [SYMBOL] } as ProductRecord]),
  );
};

/** Stands in for the chart page. `take` gives the names of what was posted since it was last called. */
export const createPage = () => {
  const posted: ChartCommand[] = [];
  let taken = 0;
  return {
    post: (command: ChartCommand) => void posted.push(command),
    last: (name: ChartCommand['event']) => posted.findLast(({ event }) => event === name),
    take: () => posted.slice(taken, (taken = posted.length)).map(({ event }) => event),
  };
};
