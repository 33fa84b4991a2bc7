import type { EconomicEvent, SignalPerformanceRow, TopMoverRow, TradingSignal } from '@/model/signals';
import { withBroker } from '../../testing';

const { call, signIn } = withBroker();
const ask = async (path: string) => (await signIn('demo@qiva.test')).api('GET', `/v3/${path}`);
const rows = async <Row>(path: string) => (await ask(path)).body.data as Row[];

it('lists the signals of a source, and finds an old one again by its period', async () => {
  const signals = await rows<TradingSignal>('trading-signals/list?source_id=4');
  expect(new Set(signals.map(({ source }) => source))).toEqual(new Set(['Signal Centre']));
  const oldest = signals.at(-1)!;
  expect(oldest.is_expired).toBe(true);
  expect(
    await rows(`trading-signals/latest-signal?symbol=${oldest.symbol[0]}&period_id=${oldest.period_id}`),
  ).toEqual([oldest]);
});

it('sorts the performance as asked', async () => {
  const list = await rows<SignalPerformanceRow>(
    'signal-performance/list?page=1&interval=28&order=avg_profit desc',
  );
  const profits = list.map(({ avg_profit }) => avg_profit);
  expect(profits.length).toBeGreaterThan(10);
  expect(profits).toEqual([...profits].sort((one, other) => other - one));
});

it('ranks the given symbols by their move in one direction', async () => {
  for (const [symbol, bid] of [
    ['EURUSD', 0.9],
    ['GBPUSD', 0.5],
    ['AUDUSD', 2],
  ] as const)
    await call('PUT', `/control/quotes/${symbol}`, { bid, ask: bid });
  const movers = await rows<TopMoverRow>(
    'top-movers/list?type=down&symbol[]=EURUSD.m&symbol[]=GBPUSD.m&symbol[]=AUDUSD.m&server=QIVA-Demo&limit=10',
  );
  expect(movers.map(({ symbol }) => symbol)).toEqual(['GBPUSD.m', 'EURUSD.m']);
});

it('has past events of the wanted levels with their figures, and refuses a reversed period', async () => {
  const path = 'trading-tool/economic-event?symbol=USDJPY&level[]=high&page=1&start_date=2020-03-01';
  const events = await rows<EconomicEvent>(`${path}&end_date=2020-03-31`);
  expect(events).toHaveLength(10);
  expect(events.every(({ level, actual }) => level === 'high' && actual)).toBe(true);
  expect((await fetch(events[0]!.img_url)).status).toBe(200);
  expect((await ask(`${path}&end_date=2020-02-28`)).status).toBe(400);
});
