import { barsOf, TIME_FRAMES } from './bars';
import { findInstrument } from './catalogue';
import { createMarket } from './market';

const [EURO, NIKKEI] = [findInstrument('EURUSD')!, findInstrument('NK')!];
let time: number;
const open = () => {
  time = Date.parse('2026-03-18T09:59:30Z');
  return createMarket(1, () => new Date(time));
};

it.each(TIME_FRAMES)('has a history of %s that is unbroken and ends at the bid', (frame) => {
  const market = open();
  time += 45_000;
  market.tick(45);
  for (const instrument of [EURO, NIKKEI]) {
    const bars = barsOf(instrument, market, frame, { count: 500 });
    expect(bars.length).toBeGreaterThan(140);
    expect(bars.at(-1)!.close).toBe(market.quote(instrument).bid);
    const broken = bars.filter(({ timestamp, open: first, high, low, close }, index) => {
      const next = bars[index + 1];
      const joins = !next || (next.open === close && next.timestamp > timestamp);
      return !joins || high < Math.max(first, close) || low > Math.min(first, close) || low <= 0;
    });
    expect(broken).toEqual([]);
  }
});

it('makes a day of its hours', () => {
  const market = open();
  const [day, today] = barsOf(EURO, market, '1D', { count: 2 });
  const hours = barsOf(EURO, market, '1H', { count: 99, from: day!.timestamp, before: today!.timestamp });
  expect(hours).toHaveLength(24);
  expect(day).toMatchObject({
    open: hours[0]!.open,
    high: Math.max(...hours.map(({ high }) => high)),
    low: Math.min(...hours.map(({ low }) => low)),
    close: hours.at(-1)!.close,
  });
});

it('follows a held quote into a new bar, and leaves the past as it was', () => {
  const market = open();
  const before = barsOf(EURO, market, '30', { count: 5 });
  time += 60_000;
  market.hold(EURO, { bid: 1.2, ask: 1.2001 });
  expect(barsOf(EURO, market, '30', { count: 6 })).toEqual([
    ...before,
    expect.objectContaining({ timestamp: Date.parse('2026-03-18T10:00:00Z'), high: 1.2, close: 1.2 }),
  ]);
});
