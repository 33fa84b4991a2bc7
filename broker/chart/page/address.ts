import { CHART_TYPE, type ChartType, type TimeFrame } from '@/model/chartMessages';

const query = new URLSearchParams(location.search);

export const FRAME_LABELS: [TimeFrame, string][] = [
  ['1', '1m'],
  ['5', '5m'],
  ['15', '15m'],
  ['30', '30m'],
  ['1H', '1H'],
  ['4H', '4H'],
  ['1D', '1D'],
  ['1W', '1W'],
  ['1M', '1M'],
];

/** The order ticket asks for four hours as 240 minutes. Unknown values give 30 minutes. */
export const timeFrameOf = (value: unknown) =>
  value === '240' ? '4H' : (FRAME_LABELS.find(([frame]) => frame === value)?.[0] ?? '30');

export const chartTypeOf = (value: unknown): ChartType =>
  Object.values(CHART_TYPE).find((type) => String(type) === String(value)) ?? CHART_TYPE.candles;

/** On the product page, the user trades on the chart, and the app brings a tool bar of its own. */
const isTrading = query.get('mode') === 'v2';

export const address = {
  symbol: query.get('symbol') ?? '',
  label: query.get('label') || (query.get('symbol') ?? ''),
  frame: timeFrameOf(query.get('res')),
  type: chartTypeOf(query.get('charttype')),
  isDark: query.get('theme') === 'Dark',
  isTrading,
  hasHeader: query.get('showheader') === '1',
  hasToolBar: query.get('showtoolbar') === '1' && !isTrading,
};
