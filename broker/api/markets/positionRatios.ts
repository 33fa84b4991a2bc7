import type { PositionRatio } from '@/model/market';
import { CATALOGUE, type Instrument, SYMBOL_SUFFIXES } from '../../market/catalogue';
import { seeded } from '../../market/random';

/** The side that most open positions are on, and its share. */
const positionRatio = ({ code }: Instrument, index: number): PositionRatio => {
  const random = seeded(index);
  return {
    product: code,
    direction: random() < 0.5 ? 'buy' : 'sell',
    percentage: 51 + Math.floor(random() * 38),
    symbol: SYMBOL_SUFFIXES.map((suffix) => code + suffix),
  };
};

const all = CATALOGUE.map(positionRatio);

export const positionRatios = (productSymbol?: string) =>
  productSymbol ? all.filter(({ product }) => product === productSymbol) : all;
