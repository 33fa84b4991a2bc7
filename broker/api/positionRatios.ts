import type { PositionRatio } from '@/model/market';
import { CATALOGUE, type Instrument, SYMBOL_ENDINGS } from '../market/catalogue';
import { seeded } from '../market/random';

/** How the positions of all clients lean: more than half of them are on the given side. */
const positionRatio = ({ code }: Instrument, index: number): PositionRatio => {
  const random = seeded(index);
  return {
    product: code,
    direction: random() < 0.5 ? 'buy' : 'sell',
    percentage: 51 + Math.floor(random() * 38),
    symbol: SYMBOL_ENDINGS.map((ending) => code + ending),
  };
};

const all = CATALOGUE.map(positionRatio);

export const positionRatios = (productSymbol?: string) =>
  productSymbol ? all.filter(({ product }) => product === productSymbol) : all;
