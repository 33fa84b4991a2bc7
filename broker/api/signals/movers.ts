import type { TopMoverRow, TopTrendingProduct } from '@/model/signals';
import { tick } from '../../gateway/prices';
import { accepts, numeric, oneOf, repeated, text } from '../../http/fields';
import { type Call, signedIn } from '../../http/operations';
import { findInstrument } from '../../market/catalogue';
import { dayChartPath } from '../../pages/charts';
import { positionRatios } from '../markets/positionRatios';

const moverOf = (symbol: string, { world, origin }: Call): TopMoverRow[] => {
  const instrument = findInstrument(symbol);
  if (!instrument) return [];
  const { bid, open } = world.market.quote(instrument);
  return [
    {
      symbol,
      product_name: instrument.name,
      poin_direction: bid < open ? 'down' : 'up',
      poin_percent: Number((((bid - open) / open) * 100).toFixed(2)),
      market_status: 'open',
      total_poin_usd: tick(instrument, symbol, world.market).total_poin_usd,
      last_chart: origin + dayChartPath(instrument.code),
    },
  ];
};

/** The share of accounts that hold each product, in percent. */
const HOLDERS = {
  XAUUSD: 64.2,
  EURUSD: 31.5,
  CLS10: 22.8,
  GBPUSD: 18.4,
  NQ: 15.1,
  USDJPY: 12.7,
  GBPJPY: 9.3,
  DJ: 7.6,
  XAGUSD: 5.2,
  AUDUSD: 4.4,
};

export const movers = signedIn({
  'GET /v3/top-movers/list': accepts(
    {
      query: {
        type: oneOf('up', 'down').optional(),
        'symbol[]': repeated(text),
        server: text,
        limit: numeric,
      },
    },
    (call) =>
      call.query['symbol[]']
        .flatMap((symbol) => moverOf(symbol, call))
        .filter(({ poin_direction }) => !call.query.type || poin_direction === call.query.type)
        .sort((one, other) => Math.abs(other.poin_percent) - Math.abs(one.poin_percent))
        .slice(0, call.query.limit),
  ),

  'GET /v3/top/trending': accepts({ query: { server: text } }, () =>
    Object.entries(HOLDERS).map(([code, trader_percentage]): TopTrendingProduct => {
      const { direction, percentage, symbol } = positionRatios(code)[0]!;
      return {
        product_code: code,
        product_name: findInstrument(code)!.name,
        market_status: 'open',
        open_position_ratio: { direction, percentage, symbol, trader_percentage },
      };
    }),
  ),
});
