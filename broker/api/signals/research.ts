import type { AdrData, TradingSignal } from '@/model/signals';
import { accepts, id, text } from '../../http/fields';
import { type Call, signedIn } from '../../http/operations';
import { findInstrument, type Instrument, SYMBOL_SUFFIXES } from '../../market/catalogue';
import { averageRange, inPips } from '../../market/range';
import { confidenceAt, sentimentAt } from '../../market/sentiment';
import { isOver, latestSignal, type Signal } from '../../market/signals';
import { sentimentChartPath, signalChartPath } from '../../pages/charts';
import { symbolIconPath } from '../../pages/symbolIcon';
import { refuseUnless } from '../../refusal';
import { jakartaTime } from '../../serverTime';

const instrumentIn = ({ query }: { query: { symbol: string } }) => {
  const instrument = findInstrument(query.symbol);
  refuseUnless(instrument, 'Produk tidak ditemukan.');
  return instrument;
};

const toTradingSignal = (signal: Signal, { world, origin }: Call): TradingSignal => {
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
    is_lasttick: true,
  };
};

const rangeHelp = ({ name, type }: Instrument) => `
<h2>Average Daily Range</h2>
<p class="card-paragraf">Average Daily Range (ADR) adalah rata-rata jarak antara harga tertinggi dan terendah ${name} dalam satu hari, dihitung dari 14 hari terakhir dalam ${type === 'INDEX' ? 'poin' : 'pip'}.</p>
<h3>Bagaimana menggunakannya?</h3>
<p class="card-paragraf">Bandingkan range hari ini dengan ADR. Bila range hari ini sudah mendekati atau melewati ADR, ruang gerak harga pada hari itu biasanya tinggal sedikit.</p>
<p class="card-paragraf">ADR juga membantu Anda menentukan jarak Stop Loss dan Take Profit yang wajar.</p>`;

const HOUR_MS = 3_600_000;

/** What analysts and the news say of a product. */
export const research = signedIn({
  'GET /v3/trading-signals/latest-signal': accepts(
    { query: { symbol: text, period_id: id.optional() } },
    (call) => {
      const instrument = instrumentIn(call);
      if (instrument.type === 'INDEX') return [];
      return [toTradingSignal(latestSignal(instrument, call.world.market), call)];
    },
  ),

  'GET /v3/trading-signals/average-daily-range': accepts(
    { query: { symbol: text, server: text } },
    (call): AdrData => {
      const instrument = instrumentIn(call);
      const total = inPips(averageRange(instrument, call.world.market), instrument);
      return { total, content: rangeHelp(instrument) };
    },
  ),

  'GET /v3/trading-signals/sentiment-scored': accepts({ query: { symbol: text } }, (call) => {
    const hour = new Date(Math.floor(call.world.now().getTime() / HOUR_MS) * HOUR_MS);
    return [{ score: sentimentAt(instrumentIn(call), hour), created_date: jakartaTime(hour) }];
  }),

  'GET /v3/trading-signals/sentiment-confidence': accepts({ query: { symbol: text } }, (call) => [
    { type: confidenceAt(instrumentIn(call), call.world.now()) },
  ]),

  'GET /v3/trading-signals/sentiment-history': accepts({ query: { symbol: text } }, (call) => [
    { image_chart: call.origin + sentimentChartPath(instrumentIn(call).code) },
  ]),
});
