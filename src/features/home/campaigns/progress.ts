import type { Size } from '@/platform/display/frame';

/** Drops the decimals, but shows even the slightest progress as one percent. */
export const wholePercent = (percent = NaN) => (percent > 0 && percent < 1 ? 1 : Math.trunc(percent));

export const lotText = (lots?: number) => {
  const plain = String(lots || 0);
  if (plain.length <= 4) return plain;
  const rounded = Number(lots).toFixed(2);
  return rounded[3] === '0' ? Number(lots).toFixed(1) : rounded;
};

/** The mascot's expression, from 0 to 6. */
export const lotSideConverter = (lots = NaN) => {
  if (lots === 0) return 0;
  return lots > 0 && lots < 5 ? Math.floor(lots) + 1 : 6;
};

/** Each row: the percentage up to which it holds, the offset, and a narrow window's if that differs. */
const ARROW_OFFSETS: [number, number, number?][] = [
  [1, 13, 15.5],
  [2, 13.2],
  [3, 11],
  [4, 12],
  [5, 13],
  [6, 13.6],
  [19, 27],
  [20, 25, 30],
  [23, 26, 27.2],
  [37, 27],
  [39, 23, 24.2],
  [40, 21, 28.5],
  [57, 27],
  [59, 23, 26],
  [60, 21.5, 26.4],
  [77, 27],
  [79, 22.5, 27.4],
  [80, 21, 25.9],
  [95, 27],
  [97, 35, 38],
  [98, 34, 37],
  [99, 33, 36],
  [100, 31, 34],
  [Infinity, 0, 3],
];

export const isNarrow = ({ width }: Size) => Math.trunc(width) < 370;

/** Where the arrow stands under the bar's tooltip, in design units from its left edge. */
export const leftArrowVal = (percent: number, frame: Size) => {
  const [, offset, narrowOffset = offset] = ARROW_OFFSETS.find(([limit]) => percent <= limit) ?? [0, 27];
  if (!isNarrow(frame)) return offset;
  return percent === 20 && Math.trunc(frame.height) > 800 ? 23.5 : narrowOffset;
};
