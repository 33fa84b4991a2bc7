import type { DataLoaderGetBarsParams, KLineData, Period } from 'klinecharts';
import { CHART_TYPE, type ChartType, type TimeFrame } from '@/model/chartMessages';
import type { Bar } from '../../market/tape';
import { BARS_PER_PAGE, type Feed } from '../feed';
import { address } from './address';
import { chart, yOf } from './chart';
import { el, stage } from './dom';
import { look, setLook, TAG_HEIGHT } from './look';

const POLL_MS = 1000;
const TIMEOUT_MS = 8000;

const PERIODS: Record<TimeFrame, Period> = {
  1: { type: 'minute', span: 1 },
  5: { type: 'minute', span: 5 },
  15: { type: 'minute', span: 15 },
  30: { type: 'minute', span: 30 },
  '1H': { type: 'hour', span: 1 },
  '4H': { type: 'hour', span: 4 },
  '1D': { type: 'day', span: 1 },
  '1W': { type: 'week', span: 1 },
  '1M': { type: 'month', span: 1 },
};

export const market: Omit<Feed, 'bars'> = { bid: 0, ask: 0, digits: 5, tick: 0.00001, lotValue: 0 };
export const formatPrice = (price: number) => price.toFixed(market.digits);
export const onTick = (price: number) =>
  Number(formatPrice(Math.max(1, Math.round(price / market.tick)) * market.tick));

/** The heights of the bid's and the ask's tags on the axis. Without an ask line, both are the bid's. */
export const quoteHeights = () => {
  const bid = yOf(market.bid);
  return { bid, ask: look.hasAskLine ? Math.min(yOf(market.ask), bid - TAG_HEIGHT) : bid };
};

/** The bars of one time frame. Replies for an earlier series are dropped. */
let series = { frame: address.frame, bars: [] as Bar[], hasOlder: true };
export const timeFrame = () => series.frame;

const status = el('p', { className: 'status' }, 'Memuat grafik…');
status.setAttribute('role', 'status');
stage.append(status);

const wait = () => new Promise((resolve) => setTimeout(resolve, POLL_MS));

/** Retries until the broker answers. Undefined after a refusal or a change of the time frame. */
const read = async (range: Record<string, string> = {}) => {
  const asked = series;
  const query = new URLSearchParams({ symbol: address.symbol, res: asked.frame, ...range });
  for (;;) {
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(), TIMEOUT_MS);
    const reply = await fetch(`/chart/bars?${query}`, { signal: abort.signal }).catch(() => undefined);
    const feed: Feed | undefined = reply?.ok ? await reply.json().catch(() => undefined) : undefined;
    clearTimeout(timer);
    if (asked !== series) return undefined;
    status.hidden = Boolean(feed);
    if (feed) {
      const { bars, ...quote } = feed;
      Object.assign(market, quote);
      return bars;
    }
    const isRefused = reply?.status === 400;
    status.textContent = isRefused ? 'Grafik produk ini tidak tersedia.' : 'Menghubungkan kembali…';
    if (isRefused) return undefined;
    await wait();
  }
};

const heikenAshi = (bars: Bar[]) => {
  let before: Bar | undefined;
  return bars.map((bar) => {
    const close = (bar.open + bar.high + bar.low + bar.close) / 4;
    const open = ((before ?? bar).open + (before ?? bar).close) / 2;
    before = { ...bar, open, close, high: Math.max(bar.high, open), low: Math.min(bar.low, open) };
    return before;
  });
};

const shownBars = () =>
  (look.type === CHART_TYPE.heikenAshi ? heikenAshi(series.bars) : [...series.bars]) as KLineData[];

/** Counts the library's resets, which cancel its requests for older bars. */
let starts = 0;
let update: ((bar: KLineData) => void) | undefined;

const getBars = async ({ type, callback }: DataLoaderGetBarsParams) => {
  if (type === 'init') {
    starts += 1;
    return callback(shownBars(), { forward: series.hasOlder });
  }
  const start = starts;
  const older = await read({ before: String(series.bars[0]!.timestamp) });
  if (start !== starts) return;
  if (!older) return callback([], false);
  series.bars.unshift(...older);
  series.hasOlder = older.length === BARS_PER_PAGE;
  callback(shownBars().slice(0, older.length), { forward: series.hasOlder });
};

const follow = async (followed: typeof series) => {
  for (;;) {
    await wait();
    if (followed !== series) return;
    // A frame without a size is hidden.
    if (document.hidden || innerWidth === 0) continue;
    const last = followed.bars.at(-1)!;
    const bars = await read({ from: String(last.timestamp) });
    if (!bars?.length) continue;
    // After a long pause there is a gap between the old and the new bars.
    if (bars[0]!.timestamp !== last.timestamp) return void showTimeFrame(followed.frame);
    followed.bars.splice(-1, 1, ...bars);
    for (const bar of shownBars().slice(-bars.length)) update?.(bar);
  }
};

let announceReady: () => void;
/** Resolves once the first bars are drawn. */
export const whenReady = new Promise<void>((resolve) => (announceReady = resolve));

/** The former time frame stays on the chart until the new one has come. */
export const showTimeFrame = async (frame: TimeFrame) => {
  series = { frame, bars: [], hasOlder: false };
  const bars = await read();
  if (!bars) return;
  Object.assign(series, { bars, hasOlder: bars.length === BARS_PER_PAGE });
  if (!chart.getSymbol()) {
    chart.setSymbol({ ticker: address.label, pricePrecision: market.digits, volumePrecision: 0 });
    chart.setDataLoader({
      getBars: (request) => (series.bars.length > 0 ? getBars(request) : undefined),
      subscribeBar: ({ callback }) => void (update = callback),
    });
  }
  chart.setPeriod(PERIODS[frame]);
  announceReady();
  void follow(series);
};

export const showChartType = (type: ChartType) => {
  const changesBars = (type === CHART_TYPE.heikenAshi) !== (look.type === CHART_TYPE.heikenAshi);
  setLook({ type });
  if (changesBars) chart.resetData();
};
