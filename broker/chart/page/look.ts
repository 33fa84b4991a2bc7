import type { OverlayFigure } from 'klinecharts';
import { CHART_TYPE, type ChartType } from '@/model/chartMessages';
import { theme } from '@/ui/theme';
import { address } from './address';
import { chart } from './chart';

export const FONT = 'Montserrat, system-ui, sans-serif';

export const COLORS = {
  up: '#1fae7a',
  down: theme.red1,
  buy: '#2e79d5',
  sell: theme.red1,
  sl: '#d97a12',
  tp: theme.greenDemo,
  accent: '#3d8bea',
  lines: ['#f2a33a', '#9b6cf0', '#3d8bea', '#e85fb0', '#22b3c7'],
};

const NIGHT = {
  ground: '#1f2832',
  raised: '#2c3846',
  grid: '#28333f',
  rule: '#364556',
  muted: '#9aa6be',
  ink: '#eef2f7',
};
const LIGHT = {
  ground: '#ffffff',
  raised: theme.lightGrey,
  grid: '#f0f3f6',
  rule: theme.progressColor,
  muted: theme.textGrey,
  ink: theme.dark1,
};

export const look = {
  isDark: address.isDark,
  type: address.type,
  hasGrid: true,
  hasAskLine: false,
  hasExtremes: false,
  hasOhlc: address.hasHeader,
};

export const palette = () => (look.isDark ? NIGHT : LIGHT);

const CANDLE_TYPES = {
  [CHART_TYPE.bars]: 'ohlc',
  [CHART_TYPE.candles]: 'candle_solid',
  [CHART_TYPE.line]: 'area',
  [CHART_TYPE.area]: 'area',
  [CHART_TYPE.heikenAshi]: 'candle_solid',
} as const satisfies Record<ChartType, string>;

export const setLook = (change: Partial<typeof look> = {}) => {
  Object.assign(look, change);
  const { ground, grid, rule, muted, ink } = palette();
  const { up, down, accent, lines } = COLORS;
  for (const [name, color] of Object.entries({ ...palette(), up, down, accent, brand: theme.greenDemo }))
    document.documentElement.style.setProperty(`--${name}`, color);
  document.documentElement.dataset.theme = look.isDark ? 'dark' : 'light';

  const font = { family: FONT, size: 10 };
  const axis = { axisLine: { color: rule }, tickLine: { show: false }, tickText: { ...font, color: muted } };
  const gridLine = { color: grid, style: 'solid' } as const;
  const extreme = { show: look.hasExtremes, color: muted, textFamily: FONT, textSize: 10 };
  const cross = {
    line: { color: muted },
    text: {
      ...font,
      color: ground,
      backgroundColor: muted,
      borderColor: muted,
      paddingLeft: 6,
      paddingRight: 6,
    },
  };
  const shade = look.type === CHART_TYPE.area ? '55' : '00';
  const marks = (opacity: string) => [
    { upColor: up + opacity, downColor: down + opacity, noChangeColor: muted },
  ];

  chart.setStyles({
    grid: { show: look.hasGrid, horizontal: gridLine, vertical: gridLine },
    xAxis: axis,
    yAxis: axis,
    separator: { color: rule },
    crosshair: { horizontal: cross, vertical: cross },
    candle: {
      type: CANDLE_TYPES[look.type],
      bar: {
        upColor: up,
        upBorderColor: up,
        upWickColor: up,
        downColor: down,
        downBorderColor: down,
        downWickColor: down,
        noChangeColor: muted,
        noChangeBorderColor: muted,
        noChangeWickColor: muted,
      },
      area: {
        lineColor: accent,
        backgroundColor: [
          { offset: 0, color: `${accent}00` },
          { offset: 1, color: accent + shade },
        ],
        point: { color: accent, radius: 3, animation: false, rippleRadius: 0 },
      },
      // The library would mark the last close, which isn't the bid in Heiken Ashi. quote.ts marks the bid.
      priceMark: { high: extreme, low: extreme, last: { show: false } },
      tooltip: { showRule: 'none' },
    },
    indicator: {
      tooltip: { showRule: 'none' },
      bars: marks('aa'),
      circles: marks(''),
      lines: lines.map((color) => ({ color, size: 1.25 })),
    },
    overlay: {
      text: {
        ...font,
        color: ink,
        backgroundColor: `${ground}cc`,
        borderSize: 0,
        paddingTop: 1,
        paddingBottom: 1,
      },
      point: {
        color: accent,
        activeColor: accent,
        radius: 5,
        activeRadius: 6,
        borderSize: 10,
        activeBorderSize: 10,
      },
    },
  });
};

export const levelLine = (points: [number, number][], color: string, dashes?: number[]): OverlayFigure => ({
  type: 'line',
  attrs: { coordinates: points.map(([x, y]) => ({ x, y })) },
  styles: { color, size: 1, style: dashes ? 'dashed' : 'solid', dashedValue: dashes },
});

export const TAG_HEIGHT = 18;

export const axisTag = (
  text: string,
  y: number,
  width: number,
  fill: string,
  color = '#fff',
): OverlayFigure => ({
  type: 'text',
  attrs: { x: 0, y, width, text, baseline: 'middle' },
  styles: {
    color,
    backgroundColor: fill,
    family: FONT,
    size: 10,
    weight: 700,
    borderSize: 0,
    borderRadius: 2,
    paddingLeft: 4,
    paddingRight: 2,
    paddingTop: 4,
    paddingBottom: 3,
  },
});
