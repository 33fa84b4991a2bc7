import type { AdrData, TradingSignal } from '@/model/signals';
import { withBroker } from '../../testing';

const { call, signIn, origin } = withBroker();
const ask = async (path: string) => {
  const { api } = await signIn('demo@qiva.test');
  return api('GET', `/v3/trading-signals/${path}`);
};

it.each([
  ['EURUSD', 1.08, 1.0802],
  ['XAUUSD', 2400, 2400.3],
])('advises on %s at its price, until a level is reached', async (symbol, bid, ask_) => {
  await call('PUT', `/control/quotes/${symbol}`, { bid, ask: ask_ });
  const latest = async () => (await ask(`latest-signal?symbol=${symbol}`)).body.data[0] as TradingSignal;
  const signal = await latest();
  const [entry, target, stop] = [signal.entry, signal.target_profit, signal.stop_loss].map(Number);
  const isBuy = signal.potential === 'BUY';
  expect(entry).toBe(isBuy ? ask_ : bid);
  expect([target! > entry!, stop! < entry!, signal.is_expired]).toEqual([isBuy, isBuy, false]);
  expect((await fetch(signal.image_chart!)).headers.get('content-type')).toContain('svg');

  await call('PUT', `/control/quotes/${symbol}`, { bid: stop, ask: stop });
  expect(await latest()).toEqual({ ...signal, is_expired: true });
});

it('knows no signals for an index, and nothing of an unknown product', async () => {
  expect((await ask('latest-signal?symbol=DJ')).body.data).toEqual([]);
  expect((await ask('latest-signal?symbol=ABC')).status).toBe(400);
});

it.each([
  // 1.6 times a day's movement of 0.4 % of 1.08, in pips of 0.0001
  ['EURUSD', 1.08, 69],
  // 1.6 times 0.8 % of 40000, in points
  ['DJ', 40_000, 512],
  // 1.6 times 0.9 % of 5000, in whole points of an index with two digits
  ['SP', 5000, 72],
])('tells the average range of %s in the unit of its kind', async (symbol, bid, total) => {
  await call('PUT', `/control/quotes/${symbol}`, { bid, ask: bid });
  const { data } = (await ask(`average-daily-range?symbol=${symbol}&server=QIVA-Demo`)).body as {
    data: AdrData;
  };
  expect(data.total).toBe(total);
});

it.each([
  ['index.php?score=-100', 'Sangat Bearish'],
  ['index.php?score=100', 'Sangat Bullish'],
  ['index.php?score=0&source=android?time=51', 'Netral'],
  ['index.php?score=<script>', 'Netral'],
  ['confidential.php?type=high', 'Tinggi'],
])('draws the gauge %s', async (path, reading) => {
  const page = await (await fetch(`${origin()}/sentiment/${path}`)).text();
  expect(page).toContain(`aria-label="${reading}`);
  expect(page).not.toContain('<script>');
});
