import type { AdrData } from '@/model/signals';
import { accepts, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { findInstrument, type Instrument } from '../../market/catalogue';
import { averageRange, inPips } from '../../market/range';
import { confidenceAt, sentimentAt } from '../../market/sentiment';
import { sentimentChartPath } from '../../pages/charts';
import { refuseUnless } from '../../refusal';
import { HOUR_MS, jakartaTime } from '../../serverTime';

export const instrumentIn = ({ query }: { query: { symbol: string } }) => {
  const instrument = findInstrument(query.symbol);
  refuseUnless(instrument, 'Produk tidak ditemukan.');
  return instrument;
};

const rangeHelp = ({ name, type }: Instrument) => `
<h2>Average Daily Range</h2>
<p class="card-paragraf">Average Daily Range (ADR) adalah rata-rata jarak antara harga tertinggi dan terendah ${name} dalam satu hari, dihitung dari 14 hari terakhir dalam ${type === 'INDEX' ? 'poin' : 'pip'}.</p>
<h3>Bagaimana menggunakannya?</h3>
<p class="card-paragraf">Bandingkan range hari ini dengan ADR. Bila range hari ini sudah mendekati atau melewati ADR, ruang gerak harga pada hari itu biasanya tinggal sedikit.</p>
<p class="card-paragraf">ADR juga membantu Anda menentukan jarak Stop Loss dan Take Profit yang wajar.</p>`;

/** Analysts' research and news sentiment for a product. */
export const research = signedIn({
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
