import type { BestPerformingSignalRow, SignalPerformanceRow } from '@/model/signals';
import { accepts, oneOf } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import { pageNumber, paginate } from '../../http/paging';
import type { Instrument } from '../../market/catalogue';
import { cents } from '../../market/money';
import { seeded } from '../../market/random';
import { COVERED, latestSignal, SOURCES } from '../../market/signals';
import { DAY_MS } from '../../serverTime';
import { sourceId, sourcesOf, toTradingSignal } from './tradingSignals';

/** What a product's signals earned in dollars, at up to two a day from each source. */
const results = (instrument: Instrument, sources: typeof SOURCES, days: number, now: Date) =>
  sources.flatMap(({ id }) =>
    Array.from({ length: days }, (_, age) => {
      const day = Math.floor(now.getTime() / DAY_MS) - age;
      const random = seeded(day * 1000 + COVERED.indexOf(instrument) * 10 + Number(id));
      const trade = () => (random() < 0.56 ? 1 : -1) * (10 + random() * 40);
      return random() < 0.5 ? [trade()] : [trade(), trade()];
    }).flat(),
  );

const performanceOf = (instrument: Instrument, sources: typeof SOURCES, days: number, now: Date) => {
  const trades = results(instrument, sources, days, now);
  const wins = trades.filter((profit) => profit > 0).length;
  return {
    product_name: instrument.name,
    total_trade: trades.length,
    profit_signal_percentage: Math.round((wins / trades.length) * 1000) / 10,
    avg_profit: cents(trades.reduce((sum, profit) => sum + profit, 0) / trades.length),
  };
};

const COLUMNS = ['symbol', 'total_trade', 'profit_signal_percentage', 'avg_profit'] as const;
const order = oneOf(...COLUMNS.flatMap((column) => [`${column} asc`, `${column} desc`]));

const SIGNAL_HELP = `
<h2>Trading Signal QIVA</h2>
<p>Trading Signal adalah informasi potensi pergerakan harga, lengkap dengan level Take Profit dan Stop Loss, dari Autochartist, Trading Central, dan Signal Centre.</p>
<p>Signal hanya untuk referensi dan bukan rekomendasi trading. Semua transaksi menjadi tanggung jawab nasabah sepenuhnya.</p>`;

const PERFORMANCE_HELP = `
<h2>Performa Signal</h2>
<p>Hasil dari semua signal yang selesai dalam periode yang Anda pilih, dihitung untuk transaksi 0.1 lot.</p>
<h3>Total Trades</h3>
<p>Jumlah signal yang telah selesai.</p>
<h3>%Profit Signals</h3>
<p>Persentase signal yang berakhir dengan profit.</p>
<h3>Average P/L</h3>
<p>Rata-rata profit atau loss per signal, dalam dolar AS.</p>`;

/** How the signals of the last weeks have done. */
export const performance = signedIn({
  'GET /v3/signal-performance/list': accepts(
    { query: { page: pageNumber, interval: oneOf('7', '28'), order, source_id: sourceId } },
    ({ world, query }) => {
      const [column, direction] = query.order.split(' ') as [(typeof COLUMNS)[number], string];
      const rows = COVERED.map((instrument) => ({
        symbol: instrument.code,
        ...performanceOf(instrument, sourcesOf(query.source_id), Number(query.interval), world.now()),
      })) satisfies SignalPerformanceRow[];
      rows.sort((one, other) =>
        column === 'symbol' ? one.symbol.localeCompare(other.symbol) : one[column] - other[column],
      );
      if (direction === 'desc') rows.reverse();
      const { items, total } = paginate(rows, query.page, 50);
      return new Reply({ status: 1, data: items, totalCount: total });
    },
  ),

  'GET /v3/signal-performance/attributes': () => ({
    attributes: { static_content: { data: [{ content: PERFORMANCE_HELP }] } },
  }),

  /** Each source's best product of the week, among those that it has a signal for now. */
  'GET /v3/signal-performance/best-performing': (call) => {
    const { world } = call;
    const data = SOURCES.map((source): BestPerformingSignalRow => {
      const [best] = COVERED.map((instrument) => latestSignal(instrument, world.market))
        .filter((signal) => signal.source === source.name)
        .map((signal) => ({
          ...toTradingSignal(signal, call),
          ...performanceOf(signal.instrument, [source], 7, world.now()),
        }))
        .sort((one, other) => other.avg_profit - one.avg_profit);
      return best!;
    });
    return new Reply({ status: 1, data, content_tooltips: SIGNAL_HELP });
  },
});
