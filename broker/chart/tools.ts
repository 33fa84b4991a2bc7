/** Everything that the chart page can draw. The tool catalogue is made of these lists. */

export interface IndicatorTool {
  /** The indicator's name in the charting library. */
  value: string;
  title: string;
  group: string;
  /** Drawn over the prices, and not in a pane of its own. */
  isUpper?: boolean;
  /** Only where the library's defaults differ from what traders use. */
  params?: number[];
}

const grouped = <Tool>(group: string, tools: Tool[]) => tools.map((tool) => ({ ...tool, group }));

export const INDICATORS: IndicatorTool[] = [
  ...grouped('Tren', [
    { value: 'MA', title: 'Moving Average', isUpper: true, params: [20, 50] },
    { value: 'EMA', title: 'Exponential Moving Average', isUpper: true, params: [9, 21] },
    { value: 'SMA', title: 'Smoothed Moving Average', isUpper: true, params: [14, 1] },
    { value: 'BOLL', title: 'Bollinger Bands', isUpper: true },
    { value: 'SAR', title: 'Parabolic SAR', isUpper: true },
    { value: 'BBI', title: 'Bull and Bear Index', isUpper: true },
    { value: 'DMI', title: 'Directional Movement (ADX)' },
    { value: 'DMA', title: 'Difference of Moving Averages' },
    { value: 'TRIX', title: 'TRIX' },
  ]),
  ...grouped('Osilator', [
    { value: 'RSI', title: 'Relative Strength Index (RSI)', params: [14] },
    { value: 'MACD', title: 'MACD' },
    { value: 'KDJ', title: 'Stochastic (KDJ)' },
    { value: 'CCI', title: 'Commodity Channel Index (CCI)' },
    { value: 'WR', title: 'Williams %R', params: [14] },
    { value: 'AO', title: 'Awesome Oscillator' },
    { value: 'MTM', title: 'Momentum' },
    { value: 'ROC', title: 'Rate of Change' },
    { value: 'BIAS', title: 'Bias' },
    { value: 'PSY', title: 'Psychological Line' },
    { value: 'BRAR', title: 'BRAR' },
    { value: 'CR', title: 'CR Energy' },
  ]),
  ...grouped('Volume', [
    { value: 'VOL', title: 'Volume', params: [20] },
    { value: 'OBV', title: 'On Balance Volume' },
    { value: 'PVT', title: 'Price Volume Trend' },
    { value: 'VR', title: 'Volume Ratio' },
    { value: 'EMV', title: 'Ease of Movement' },
  ]),
];

const dot = (x: number, y: number) => `M${x - 1.5} ${y}a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0`;

/** `icon` is a path in a square of 24. */
export const DRAWING_TOOLS = [
  ...grouped('Garis', [
    { value: 'segment', title: 'Trend Line', icon: `M6 18 18 6${dot(5, 19)}${dot(19, 5)}` },
    { value: 'rayLine', title: 'Ray', icon: `M6 18 21 3${dot(5, 19)}` },
    { value: 'straightLine', title: 'Extended Line', icon: `M3 21 21 3${dot(9, 15)}${dot(15, 9)}` },
    { value: 'horizontalStraightLine', title: 'Horizontal Line', icon: `M2 12h20${dot(12, 12)}` },
    { value: 'horizontalRayLine', title: 'Horizontal Ray', icon: `M6 12h16${dot(4, 12)}` },
    { value: 'horizontalSegment', title: 'Horizontal Segment', icon: `M6 12h12${dot(4, 12)}${dot(20, 12)}` },
    { value: 'verticalStraightLine', title: 'Vertical Line', icon: `M12 2v20${dot(12, 12)}` },
    { value: 'priceLine', title: 'Price Line', icon: `M6 17h16${dot(4, 17)}M7 7h10v6H7z` },
  ]),
  ...grouped('Kanal & Fibonacci', [
    { value: 'fibonacciLine', title: 'Fibonacci Retracement', icon: 'M3 4h18M3 10h18M3 14h18M3 20h18' },
    { value: 'parallelStraightLine', title: 'Parallel Channel', icon: 'M3 14 17 3M7 21 21 10' },
    { value: 'priceChannelLine', title: 'Price Channel', icon: 'M3 11 15 3M4 17 20 7M9 21 21 13' },
  ]),
  ...grouped('Bentuk', [
    { value: 'rectangle', title: 'Rectangle', icon: 'M4 6h16v12H4z' },
    { value: 'circle', title: 'Circle', icon: 'M4 12a8 8 0 1 0 16 0a8 8 0 1 0 -16 0' },
    { value: 'triangle', title: 'Triangle', icon: 'M12 4 21 19H3z' },
    { value: 'brush', title: 'Brush', icon: 'M3 17c4-14 7-12 8-5s5 8 10-5' },
  ]),
];

/** The groups with their tools, in the order in which they first appear. */
export const groupsOf = <Tool extends { group: string }>(tools: Tool[]) =>
  [...new Set(tools.map(({ group }) => group))].map(
    (name) => [name, tools.filter(({ group }) => group === name)] as const,
  );
