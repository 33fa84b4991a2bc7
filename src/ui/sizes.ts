import { createContext, use } from 'react';
import { platformName } from '@/platform/device';
import { frameSize, type Size, statusBarHeight } from '@/platform/display/frame';

/** How far texts follow the phone's own text size. */
export const MAX_TEXT_SCALE = 1.3;
/** The limit for figures, which have little room and must be neither cut off nor wrapped. */
export const TIGHT_TEXT_SCALE = 1.15;

const MIN_NOTCH_SCREEN_HEIGHT = 780;
const NOTCH_HEIGHT = 78;
/** Fonts shrink no further when the window gets lower, as in a split screen or above a browser's keyboard. */
const MIN_LONG_SIDE = 568;

const usableLongSide = ({ width, height }: Size) => {
  if (width > height) return width;
  if (platformName === 'android') return height - statusBarHeight();
  return height >= MIN_NOTCH_SCREEN_HEIGHT ? height - NOTCH_HEIGHT : height;
};

/**
 * Lengths are written in units of a design frame of 360 × 640, and these functions scale them to the current
 * frame. Style tables and components get them from `createUseStyles` and `useSizes`, and so follow the frame.
 */
export const currentSizes = () => {
  const frame = frameSize();
  const { width, height } = frame;
  const longSide = Math.max(MIN_LONG_SIDE, usableLongSide(frame));
  const wp = (units: number) => (units / 360) * width;
  return {
    frame,
    /** By the width. */
    wp,
    /** By the height. */
    hp: (units: number) => (units / 640) * height,
    /** `wp` that stays the same when the display turns: for what also shows over the full-screen chart. */
    sp: (units: number) => (units / 360) * Math.min(width, height),
    /** For fonts: by the usable long side. */
    nz: (units: number) => Math.round((units * longSide) / 680),
    /** Less on a tall phone: its fonts grow with its height, and are already large for its width. */
    tightTextScale: Math.min(TIGHT_TEXT_SCALE, Math.max(1, (TIGHT_TEXT_SCALE * wp(680)) / longSide)),
  };
};

export type Sizes = ReturnType<typeof currentSizes>;
export type Scale = Sizes['wp'];

export const SizesContext = createContext(currentSizes());

export const useSizes = () => use(SizesContext);
