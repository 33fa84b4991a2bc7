import { INDEX_REGIONS } from '../fixtures/economicEvents';
import { findInstrument } from '../market/catalogue';
import { FLAGS } from './flags';

export const symbolIconPath = (symbol: string) => `/files/uploads/symbol/${symbol}.svg`;
export const GLOW_PATH = '/files/uploads/glow.svg';

/** Indices that aren't listed here are American. */
const INDEX_FLAGS: Record<string, string> = { ...INDEX_REGIONS, DAX: 'DE', HK: 'HKD', KOSPI: 'KRW' };

const on = (colour: string, path: string) =>
  `<rect width="24" height="24" fill="${colour}"/><path d="${path}" fill="#fff"/>`;
const INGOT = 'M5 16l2-5h10l2 5zM8 10l1-2h6l1 2z';
const INGOTS = 'M4 17l1.5-4h5l1.5 4zM12.5 17l1.5-4h5l1.5 4zM8.2 12l1.5-4h5l1.5 4z';
const DROP = 'M12 4.5c3 4 5 6.5 5 9.5a5 5 0 0 1-10 0c0-3 2-5.5 5-9.5z';
const FLAME =
  'M13 4c.5 4 4.5 5.5 4.5 10a5.5 5.5 0 0 1-11 0c0-2.5 1.5-4 2.5-5.5c.5 1.5 1 2 2 2.5c-.5-3 .5-5.5 2-7z';

const COMMODITIES: Record<string, string> = {
  XAU: on('#d3a125', INGOTS),
  XAG: on('#8f9aa7', INGOTS),
  XPT: on('#5f7893', INGOT),
  XPD: on('#a08b79', INGOT),
  COPPER: on('#b86f3d', INGOT),
  CLS10: on('#25303c', DROP),
  BRENT: on('#2d6f78', DROP),
  NGAS: on('#3d7ea6', FLAME),
};

/** Draws a thin ring around the disc, so that a white flag has an edge. */
const disc = (drawing: string, x: number, radius: number) =>
  `<g transform="translate(${x - radius} ${16 - radius}) scale(${radius / 12})">
<circle cx="12" cy="12" r="13.5" fill="#fff"/><g clip-path="url(#disc)">${drawing}</g><circle cx="12" cy="12" r="11.7" fill="none" stroke="#25303c" stroke-opacity="0.2" stroke-width="0.6"/></g>`;

/** A pair shows the flags of both its currencies, an index that of its country. */
export const symbolIcon = (symbol: string) => {
  const instrument = findInstrument(symbol);
  if (!instrument) return undefined;
  const { type, code, base, quote } = instrument;
  const flag = (currency: string) => FLAGS.get(currency) ?? '';
  const discs =
    type === 'FOREX'
      ? disc(flag(quote), 34, 12) + disc(flag(base), 14, 12)
      : disc(type === 'INDEX' ? flag(INDEX_FLAGS[code] ?? 'USD') : (COMMODITIES[base] ?? ''), 24, 14);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 32"><clipPath id="disc"><circle cx="12" cy="12" r="12"/></clipPath>${discs}</svg>`;
};

/** The app shows a figure in front of this glow. */
export const GLOW = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 60">
<radialGradient id="glow"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
<rect width="120" height="60" fill="url(#glow)"/>
</svg>`;
