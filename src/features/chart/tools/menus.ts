import { CHART_TYPE, type ChartType, type ShapeKind, type TimeFrame } from '@/model/chartMessages';
import type { IconName } from '@/ui/Icon';

export type MenuKey = 'changeInterval' | 'bartype' | 'indicators' | 'drawing' | 'delete' | 'hide';

/** `label` is the tool bar's text, `reported` what analytics calls it. */
export const TIME_FRAMES: { title: string; value: TimeFrame; label: string; reported: string }[] = [
  { title: '1 Minute', value: '1', label: '1m', reported: '1Min' },
  { title: '5 Minutes', value: '5', label: '5m', reported: '5Mins' },
  { title: '15 Minutes', value: '15', label: '15m', reported: '15Mins' },
  { title: '30 Minutes', value: '30', label: '30m', reported: '30Mins' },
  { title: '1 Hour', value: '1H', label: '1H', reported: '1Hr' },
  { title: '4 Hours', value: '4H', label: '4H', reported: '4Hrs' },
  { title: '1 Day', value: '1D', label: '1D', reported: '1Day' },
  { title: '1 Week', value: '1W', label: '1W', reported: '1Week' },
  { title: '1 Month', value: '1M', label: '1M', reported: '1Month' },
];

export const timeFrameOf = (wanted: string): (typeof TIME_FRAMES)[number] =>
  TIME_FRAMES.find(({ value }) => value === wanted) ?? timeFrameOf('30');

export const CHART_TYPES: { title: string; value: ChartType; glyph: IconName }[] = [
  { title: 'Line Chart', value: CHART_TYPE.line, glyph: 'chart-line' },
  { title: 'Bars Chart', value: CHART_TYPE.bars, glyph: 'chart-no-axes-column' },
  { title: 'Area', value: CHART_TYPE.area, glyph: 'chart-area' },
  { title: 'Candlestick', value: CHART_TYPE.candles, glyph: 'chart-candlestick' },
  { title: 'Heiken Ashi', value: CHART_TYPE.heikenAshi, glyph: 'chart-column-stacked' },
];

export const chartTypeOf = (wanted: number): (typeof CHART_TYPES)[number] =>
  CHART_TYPES.find(({ value }) => value === wanted) ?? chartTypeOf(CHART_TYPE.candles);

export const shapeChoices = (verb: string): { title: string; value: ShapeKind }[] => [
  { title: `${verb} Drawing`, value: 'drawing' },
  { title: `${verb} Indikator`, value: 'indicator' },
  { title: `${verb} Drawing & Indikator`, value: 'all' },
];
