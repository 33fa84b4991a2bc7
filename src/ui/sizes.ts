import { use } from 'react';
import { platformName } from '@/platform/device';
import { frameSize, statusBarHeight } from '@/platform/display/frame';
import { DimensionContext } from './styles';

/**
 * Lengths are written in units of a design frame of 360 × 640 and scaled when a style table is built:
 * `wp` by the width, `hp` by the height, and `nz` (fonts) by the usable long side.
 */
export const wp = (units: number) => (units / 360) * frameSize().width;
export const hp = (units: number) => (units / 640) * frameSize().height;
/** `wp` that stays the same when the display turns: for what also shows over the full-screen chart. */
export const sp = (units: number) => (units / 360) * Math.min(frameSize().width, frameSize().height);
export const nz = (units: number) => Math.round((units * scalingHeight) / 680);

/** How far texts follow the phone's own text size. */
export const MAX_TEXT_SCALE = 1.3;
/** Less where there is no room for more: figures may be neither cut nor broken. */
export const TIGHT_TEXT_SCALE = 1.15;

const MIN_NOTCH_SCREEN_HEIGHT = 780;
const NOTCH_HEIGHT = 78;

const usableLongSide = () => {
  const { width, height } = frameSize();
  if (width > height) return width;
  if (platformName === 'android') return height - statusBarHeight();
  return height >= MIN_NOTCH_SCREEN_HEIGHT ? height - NOTCH_HEIGHT : height;
};

/** In a lower window, as over a browser's keyboard or in a split screen, texts stay as on the smallest phones. */
const MIN_LONG_SIDE = 568;

/** Cached, since building styles reads it thousands of times. Updated when the frame changes. */
let scalingHeight = Math.max(MIN_LONG_SIDE, usableLongSide());

/** On a tall phone the fonts, which grow with its height, are large for its width already. */
export const tightTextScale = () =>
  Math.min(TIGHT_TEXT_SCALE, Math.max(1, (TIGHT_TEXT_SCALE * wp(680)) / scalingHeight));

export const changeDimensionSize = () => {
  scalingHeight = Math.max(MIN_LONG_SIDE, usableLongSide());
};

/** @public New for each size of the frame. `babel.config.js` has components pass it to the functions above. */
export const useDimension = () => use(DimensionContext);
