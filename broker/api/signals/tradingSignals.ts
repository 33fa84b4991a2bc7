import type { TradingSignal } from '@/model/signals';
import { accepts, id, oneOf, text } from '../../http/fields';
import { type Call, signedIn } from '../../http/operations';
import { SYMBOL_SUFFIXES } from '../../market/catalogue';
import { COVERED, findSignal, isOver, latestSignal, type Signal, SOURCES } from '../../market/signals';
import { signalChartPath } from '../../pages/charts';
import { symbolIconPath } from '../../pages/symbolIcon';
import { jakartaTime } from '../../serverTime';
import { instrumentIn } from './research';

export const toTradingSignal = (signal: Signal, { world, origin }: Call): TradingSignal => {
  const { id, instrument, side, entry, target, stop, source, since } = signal;
  const { code, name, digits } = instrument;
  return {
    symbol: SYMBOL_SUFFIXES.map((suffix) => code + suffix),
    product: name.replace(/\W/g, ''),
    product_name: name,
    image: origin + symbolIconPath(code),
    image_chart: origin + signalChartPath(id),
    period: jakartaTime(since),
    period_id: id,
    article_id: id,
    potential: side === 'buy' ? 'BUY' : 'SELL',
    entry: entry.toFixed(digits),
    target_profit: target.toFixed(digits),
    stop_loss: stop.toFixed(digits),
    source,
    is_expired: isOver(signal, world.market),
    is_lasttick: !signal.isPending,
  };
};

/** Undefined asks for all sources. */
export const sourceId = oneOf(...SOURCES.map((source) => source.id)).optional();
export const sourcesOf = (wanted?: string) => SOURCES.filter((source) => !wanted || source.id === wanted);

export const tradingSignals = signedIn({
  /** The last two signals of every product, or the last six of one. */
  'GET /v3/trading-signals/list': accepts(
    { query: { symbol: text.optional(), source_id: sourceId } },
    (call) => {
      const { symbol, source_id } = call.query;
      const wanted = symbol && instrumentIn({ query: { symbol } });
      const ages = wanted ? [0, 1, 2, 3, 4, 5] : [0, 1];
      return COVERED.filter((instrument) => !wanted || instrument === wanted)
        .flatMap((instrument) => ages.map((age) => latestSignal(instrument, call.world.market, age)))
        .filter(({ source }) => sourcesOf(source_id).some(({ name }) => name === source))
        .sort((one, other) => other.since.getTime() - one.since.getTime())
        .map((signal) => toTradingSignal(signal, call));
    },
  ),

  'GET /v3/trading-signals/latest-signal': accepts(
    { query: { symbol: text, period_id: id.optional() } },
    (call) => {
      const instrument = instrumentIn(call);
      if (!COVERED.includes(instrument)) return [];
      const { market } = call.world;
      const chosen = findSignal(market, Number(call.query.period_id));
      return [
        toTradingSignal(chosen?.instrument === instrument ? chosen : latestSignal(instrument, market), call),
      ];
    },
  ),
});
