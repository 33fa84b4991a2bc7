import type { PriceTick } from '@/model/market';
import { fixFloatingPoint } from '@/pure/numbers';
import { anyText, oneOf, text } from '../http/fields';
import { findInstrument, type Instrument } from '../market/catalogue';
import type { Market } from '../market/market';
import { cents, marginRate } from '../market/money';
import { serverTime } from '../serverTime';
import { IDENTITY, instrumentIn, marketMode, type Modes } from './modes';

/** The app shows a point's value per tenth of a lot. */
const SHOWN_LOTS = 0.1;

export const tick = (instrument: Instrument, symbol: string, market: Market): PriceTick => {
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
    poin_usd: fixFloatingPoint(pointValue),
    total_poin_usd: cents(Math.abs(points) * pointValue).toFixed(2),
  };
};

export const prices: Modes = {
  price: marketMode({ symbol: text, type: oneOf('').optional(), ...IDENTITY }, ({ market, fields }) => ({
    data: fields.symbol.split(',').flatMap((symbol) => {
      const instrument = findInstrument(symbol);
      return instrument ? [tick(instrument, symbol, market)] : [];
    }),
  })),

  'product-detail': marketMode(
    { symbol: text, server: anyText, usergroup: anyText },
    ({ client, raw, fields }) => {
      const instrument = instrumentIn(fields);
      const { contract, swap } = instrument;
      const data = {
        contract,
        margin_calculation: `${marginRate(instrument, client.accounts[String(raw.body.login)])}% dari nilai kontrak`,
        swap_long: `${swap.buy}%`,
        swap_short: `${swap.sell}%`,
      };
      // The server of the live accounts sends the record as JSON text.
      return { data: fields.server === 'QIVA-Live' ? JSON.stringify(data) : data };
    },
  ),

  /** How many seconds the caller's clock is ahead of the server's. */
  208: marketMode({ token: text, 'data[0][servertime]': text }, ({ market, fields }) => {
    const metatime = serverTime(market.now());
    const [theirs, ours] = [fields['data[0][servertime]'], metatime.replaceAll('.', '-')].map((time) =>
      Date.parse(`${time}Z`),
    );
    return { data: { metadiff: (theirs! - ours!) / 1000, metatime } };
  }),
};
