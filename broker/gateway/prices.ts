import type { PriceTick } from '@/model/market';
import { CATALOGUE, findInstrument, type Instrument } from '../market/catalogue';
import type { Market } from '../market/market';
import { cents } from '../market/money';
import { serverTime } from '../serverTime';
import { instrumentIn, type Modes } from './modes';

/** The app reckons money per tenth of a lot. */
const SHOWN_LOTS = 0.1;

const tick = (instrument: Instrument, symbol: string, market: Market): PriceTick => {
  const { digits, increment, contract, quote, name, spread } = instrument;
  const { bid, ask, open, high, low, last, time } = market.quote(instrument);
  const points = Math.round((bid - open) * 10 ** digits);
  const pointValue = (contract * SHOWN_LOTS * market.dollars(quote)) / 10 ** digits;
  return {
    symbol,
    symbol_map: name,
    bid: bid.toFixed(digits),
    ask: ask.toFixed(digits),
    high: high.toFixed(digits),
    low: low.toFixed(digits),
    lastbid: last.toFixed(digits),
    lastupdate: serverTime(time),
    digit: String(digits),
    direction: Math.sign(bid - last),
    spread: String(spread),
    poin: Math.abs(points),
    poin_direction: points < 0 ? 'down' : 'up',
    poin_increment: increment,
    poin_usd: Number(pointValue.toPrecision(6)),
    total_poin_usd: cents(Math.abs(points) * pointValue).toFixed(2),
  };
};

const change = ({ poin, poin_direction, bid, digit }: PriceTick) => {
  const distance = poin / 10 ** Number(digit);
  const isRise = poin_direction === 'up';
  return (distance / (Number(bid) + (isRise ? -distance : distance))) * (isRise ? 100 : -100);
};

export const prices: Modes = {
  price: ({ market, fields }) => ({
    data: String(fields.symbol ?? '')
      .split(',')
      .flatMap((symbol) => {
        const instrument = findInstrument(symbol);
        return instrument ? [tick(instrument, symbol, market)] : [];
      }),
  }),

  /** The instruments that moved furthest today, with the change in percent. */
  'top-mover': ({ market }) => ({
    data: CATALOGUE.map((instrument) => tick(instrument, instrument.code, market))
      .map((quote) => ({ ...quote, change: Number(change(quote).toFixed(2)) }))
      .toSorted((one, other) => Math.abs(other.change) - Math.abs(one.change))
      .slice(0, 10),
  }),

  'product-detail': ({ fields }) => {
    const { contract, margin, swap } = instrumentIn(fields);
    const data = {
      contract,
      margin_calculation: `${margin}% dari nilai kontrak`,
      swap_long: `${swap.buy}%`,
      swap_short: `${swap.sell}%`,
    };
    // The server of the live accounts hands its records on as texts.
    return { data: fields.server === 'QIVA-Live' ? JSON.stringify(data) : data };
  },

  /** How far the caller's clock is ahead of the server's, to the quarter of an hour: a time zone. */
  208: ({ market, fields }) => {
    const metatime = serverTime(market.now());
    const [theirs, ours] = [fields.servertime, metatime.replaceAll('.', '-')].map((time) =>
      Date.parse(`${time}Z`),
    );
    const quarters = Math.round((theirs! - ours!) / 900_000);
    return { data: { metadiff: (quarters || 0) * 900, metatime } };
  },
};
