import { findInstrument } from '../market/catalogue';

export const symbolIconPath = (symbol: string) => `/files/uploads/symbol/${symbol}.svg`;

/** Each currency and metal has a coin: its colour and its sign. */
const COINS: Record<string, [string, string]> = {
  USD: ['#2f8f6b', '$'],
  EUR: ['#3a62b5', '€'],
  GBP: ['#8a4fa3', '£'],
  JPY: ['#d4504a', '¥'],
  AUD: ['#dc9a2b', 'A$'],
  NZD: ['#2d8fa8', 'N$'],
  CAD: ['#c2473d', 'C$'],
  CHF: ['#b03a5b', 'Fr'],
  XAU: ['#d3a125', 'Au'],
  XAG: ['#8f9aa7', 'Ag'],
  XPT: ['#7d8fa5', 'Pt'],
  XPD: ['#a08b79', 'Pd'],
  COPPER: ['#b86f3d', 'Cu'],
  CLS10: ['#37474f', 'Oil'],
  BRENT: ['#4a5a63', 'Br'],
  NGAS: ['#3d7ea6', 'Gas'],
};

const coin = (asset: string, x: number, radius: number, signX = x) => {
  const [colour, sign] = COINS[asset] ?? ['#4e7db6', asset.slice(0, 3)];
  const size = sign.length > 2 ? 9 : sign.length > 1 ? 10.5 : 14;
  return `<circle cx="${x}" cy="16" r="${radius}" fill="${colour}" stroke="#fff" stroke-width="2"/>
<text x="${signX}" y="${16 + size * 0.36}" font-family="sans-serif" font-size="${size}" font-weight="700" fill="#fff" text-anchor="middle">${sign}</text>`;
};

/** A pair shows both its currencies, everything else one coin. */
export const symbolIcon = (symbol: string) => {
  const instrument = findInstrument(symbol);
  if (!instrument) return undefined;
  const { type, base, quote } = instrument;
  const coins = type === 'FOREX' ? coin(quote, 34, 13, 36.5) + coin(base, 14, 13) : coin(base, 24, 15);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 32">${coins}</svg>`;
};
